/*
 * Puts the register screen together from a skin, a look and the form. The site's template picks
 * the skin, which settles texts, links and the order of the parts, while the look brings colours
 * and sizes. useRegisterForm supplies the state to draw and the form that takes typing, ticking
 * and submitting, so nothing typed is kept here. EntryForm then receives the finished parts by
 * name.
 */
import type { ReactNode } from "react";
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { isOpen, NavigationUtil } from "@/shell/navigation";
import type { RouteParams } from "@/shell/routes";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { EntryForm } from "../form/EntryForm";
import { type EntryLink, EntryLinks } from "../form/EntryLinks";
import { skinNamed } from "../form/look";
import { ServiceLine } from "../form/ServiceLine";
import { SubmitButton } from "../form/SubmitButton";
import { useEntrySite } from "../form/useEntrySite";
import { useLook } from "../form/useLook";
import { useTrialLink } from "../form/useTrialLink";
import { RegisterFields } from "./RegisterFields";
import { isFormFull } from "./registerRules";
import { type RegisterSkin, registerSkins } from "./skins";
import { TermsCheckbox } from "./TermsCheckbox";
import { useRegisterForm } from "./useRegisterForm";

export function Register({ route }: { route?: { params?: RouteParams["Register"] } }) {
  const { template, siteName } = useEntrySite();
  const name = skinNamed(template?.register);
  const skin = registerSkins[name];
  const look = useLook(name, "register");
  const { form, state, parameters } = useRegisterForm();
  const trial = useTrialLink();
  const close = useCloseScreen();
  // The login below still knows where its own way back leads.
  const openLogin = () => (isOpen("Login") ? close() : NavigationUtil.goPage("Login"));

  // Keyed by the skin's own link names, so a name added to RegisterSkin doesn't compile until it
  // has an entry here. A skin without a login text leaves that entry undefined.
  const links: Record<RegisterSkin["links"][number], EntryLink | undefined> = {
    login: skin.login && { ...skin.login, onPress: openLogin, testID: "go-login" },
    try: trial,
  };
  // Feeds nothing but the dimming of the button, and that only for skins with dimsUntilFull. The
  // submit below doesn't look at it.
  const isFull = isFormFull(state.fields, state.columns, parameters);
  // The keyboard is put away first, so that it doesn't cover what form.submit may bring up, such
  // as the question about the terms.
  const submit = () => {
    Keyboard.dismiss();
    form.submit();
  };

  // Has a node for each name that a skin's order can hold; the type makes a missing one a compile
  // error. The terms row holds two separate presses: the box ticks, the site's name opens the
  // text.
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
          look={look.tickBox}
          checked={state.acceptsTerms}
          onPress={form.toggleTerms}
          labelStyle={{ color: look.terms ?? look.text }}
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
        isDimmed={skin.dimsUntilFull === true && !(state.acceptsTerms && isFull)}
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

  // Without a route or params the way is "back"; only a set goHome makes it "home". Skins with
  // labels get an empty block as logo, which keeps the height of underHeader free at the top.
  return (
    <EntryForm
      look={look}
      skin={skin}
      parts={parts}
      links={links}
      way={route?.params?.goHome ? "home" : "back"}
      logo={skin.hasLabels ? <View style={styles.underHeader} /> : undefined}
      card={{
        title: "注册",
        tab: {
          label: "返回登录",
          icon: "log-in-outline",
          side: "left",
          onPress: openLogin,
          testID: "go-login",
        },
      }}
    />
  );
}

/**
 * The sizes are worked out once, when the module loads. flexShrink lets a long site name be cut to
 * its single line instead of pushing the row too wide, and minHeight keeps the link easy to hit
 * although its text is small.
 */
const styles = StyleSheet.create({
  links: { marginTop: Screen.width(24), marginBottom: Screen.width(40) },
  rightLinks: { justifyContent: "flex-end", paddingHorizontal: Screen.width(30) },
  underHeader: { height: Screen.height(88) + Screen.width(24) },
  terms: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(12) },
  termsLink: { flexShrink: 1, minHeight: Screen.width(88), justifyContent: "center" },
  termsText: { fontSize: Screen.size(24) },
});
