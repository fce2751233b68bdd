import { Fragment, type ReactNode } from "react";
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import type { RouteParams } from "@/shell/routes";
import { useTheme } from "@/store/config/theme";
import { type EntryLink, EntryLinks } from "../form/EntryLinks";
import { EntryPage } from "../form/EntryPage";
import { FootPicture } from "../form/FootPicture";
import { lookOf, skinNamed } from "../form/looks";
import { ServiceLine } from "../form/ServiceLine";
import { SideTabCard } from "../form/SideTabCard";
import { SubmitButton } from "../form/SubmitButton";
import { useEntrySite } from "../form/useEntrySite";
import { useTrialLink } from "../form/useTrialLink";
import { isRequired } from "./columns";
import { RegisterFields } from "./RegisterFields";
import type { RegisterState } from "./registerForm";
import { type RegisterSkin, registerSkins } from "./skins";
import { TermsCheckbox } from "./TermsCheckbox";
import { useRegisterForm } from "./useRegisterForm";

const openLogin = () => NavigationUtil.goPage("Login");

const isFull = ({ fields, columns, acceptsTerms }: RegisterState): boolean =>
  ["memberAccount", "password", "repassword"].every((field) => fields[field]) &&
  columns.shown.every((column) => !isRequired(column) || fields[column.attributeValue]) &&
  acceptsTerms;

export function Register({ route }: { route?: { params?: RouteParams["Register"] } }) {
  const { template, siteName } = useEntrySite();
  const name = skinNamed(template?.register);
  const skin = registerSkins[name];
  const look = lookOf(name, useTheme());
  const { form, state, parameters } = useRegisterForm();
  const trial = useTrialLink();

  const links: Record<RegisterSkin["links"][number], EntryLink | undefined> = {
    login: skin.login && { ...skin.login, onPress: openLogin, testID: "go-login" },
    try: trial,
  };
  const submit = () => {
    Keyboard.dismiss();
    form.submit();
  };

  const parts: Record<RegisterSkin["order"][number], ReactNode> = {
    fields: (
      <RegisterFields
        look={look}
        form={form}
        state={state}
        parameters={parameters}
        hasLabels={skin.hasLabels}
      />
    ),
    terms: (
      <View style={[styles.terms, { marginHorizontal: Screen.width(look.aside ?? 0) }]}>
        <TermsCheckbox
          checked={state.acceptsTerms}
          onPress={form.toggleTerms}
          variant={skin.terms.box}
          labelStyle={{ color: skin.terms.colour ?? look.text }}
        />
        <TouchableOpacity
          testID="open-terms"
          style={styles.termsLink}
          onPress={() => NavigationUtil.goPage("Provision")}
        >
          <Text numberOfLines={1} style={[styles.termsText, { color: look.link }]}>
            《{siteName}服务条款》
          </Text>
        </TouchableOpacity>
      </View>
    ),
    submit: (
      <SubmitButton
        look={look.submit}
        title={skin.submit}
        isDimmed={skin.dimsUntilFull === true && !isFull(state)}
        onPress={submit}
        testID="register-submit"
      />
    ),
    links: (
      <EntryLinks
        style={skin.hasLabels ? styles.rightLinks : styles.links}
        links={skin.links.map((link) => links[link])}
        colour={look.link}
        leadColour={look.text}
      />
    ),
    service: <ServiceLine textColour={look.text} colour={look.link} />,
  };
  const body = skin.order.map((part) => <Fragment key={part}>{parts[part]}</Fragment>);

  return (
    <EntryPage
      look={look}
      title={skin.title}
      way={route?.params?.goHome ? "home" : "back"}
      right={
        skin.headerLinks && (
          <EntryLinks
            style={styles.headerLinks}
            links={skin.headerLinks.map((link) => links[link])}
            colour={look.header.link ?? look.header.colour}
          />
        )
      }
      logo={skin.hasLabels ? <View style={styles.underHeader} /> : undefined}
    >
      {skin.onCard ? (
        <SideTabCard
          title="注册"
          tab={{
            label: "返回登录",
            icon: "log-in-outline",
            side: "left",
            onPress: openLogin,
            testID: "go-login",
          }}
        >
          {body}
        </SideTabCard>
      ) : (
        <View style={look.form}>{body}</View>
      )}
      {skin.foot ? (
        <FootPicture
          waves={skin.foot}
          isFramed={(template?.indexApp || template?.index) === "gasatu2"}
        />
      ) : null}
    </EntryPage>
  );
}

const styles = StyleSheet.create({
  links: { marginTop: Screen.width(24), marginBottom: Screen.width(40) },
  rightLinks: { justifyContent: "flex-end", paddingHorizontal: Screen.width(30) },
  headerLinks: { paddingRight: Screen.width(28) },
  underHeader: { height: Screen.height(88) + Screen.width(24) },
  terms: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(12) },
  termsLink: { flexShrink: 1, minHeight: Screen.width(88), justifyContent: "center" },
  termsText: { fontSize: Screen.size(24) },
});
