/*
 * Draws the login screen and leaves the login itself to the form object from useLoginForm. The
 * site's template picks a skin, and this component builds every part and link that a skin can
 * name, then hands them all to EntryForm with the skin. Typing goes through form.type into the
 * form's state, which comes back as the values of the fields. A press of the button or the
 * keyboard's submit key runs form.submit, which shows its own messages and does the landing.
 */
import type { ReactNode } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useDoubleBackExit } from "@/shell/doubleBackExit";
import { NavigationUtil } from "@/shell/navigation";
import type { RouteParams } from "@/shell/routes";
import { CodeField } from "../form/CodeField";
import { EntryField } from "../form/EntryField";
import { EntryForm } from "../form/EntryForm";
import { type EntryLink, EntryLinks } from "../form/EntryLinks";
import { skinNamed } from "../form/look";
import { openService, ServiceLine } from "../form/ServiceLine";
import { SubmitButton } from "../form/SubmitButton";
import { useEntrySite } from "../form/useEntrySite";
import { useLook } from "../form/useLook";
import { useTrialLink } from "../form/useTrialLink";
import { RememberRow } from "./RememberRow";
import { type LoginSkin, loginSkins } from "./skins";
import { useLoginForm } from "./useLoginForm";

const openRegister = () => NavigationUtil.goPage("Register");

/**
 * The route may be missing altogether. Its one parameter used here is goHome, which turns the
 * header's way back into a way home.
 */
export function Login({ route }: { route?: { params?: RouteParams["Login"] } }) {
  const { template } = useEntrySite();
  // The same name picks the skin and the look, so wording and measurements belong together.
  const name = skinNamed(template?.login);
  const skin = loginSkins[name];
  const look = useLook(name, "login");
  const { form, state, asksForCode } = useLoginForm();
  const trial = useTrialLink();
  const isRequired = isOn(template?.isLoginFirst);

  // Where a login is required, nothing but the header leads to the service, and not in every skin.
  const opensService = skin.forgot.opensService || (isRequired && skin.headerLinks !== undefined);
  // A skin with header links opens the service where a login is required. On a site without that
  // rule the same skin only shows the toast, unless its own opensService is set.
  const forgot = () => (opensService ? openService() : RT.toast("请联系客服"));
  // Each name that a skin may list needs an entry here, but the entry can be undefined: register
  // where the skin has none, browse where a login is required.
  const links: Record<LoginSkin["links"][number], EntryLink | undefined> = {
    register: skin.register && { ...skin.register, onPress: openRegister, testID: "go-register" },
    try: trial,
    forgot: { ...skin.forgot, onPress: forgot, testID: "forgot" },
    browse: isRequired
      ? undefined
      : {
          label: "先去逛逛",
          onPress: () => NavigationUtil.navigate("IndexPage"),
          testID: "browse",
        },
  };

  // The code counts only while its field is shown; otherwise an account and a password are enough.
  const isFull = state.memberAccount && state.password && (!asksForCode || state.verifyCode);
  // Skins without needsFullForm never wait: an empty form goes on to form.submit, which toasts
  // what is missing.
  const isWaiting = skin.needsFullForm === true && !isFull;
  const submit = () => {
    // The fields call this too, so dimming the button alone would not hold back an incomplete
    // form.
    if (isWaiting) return;
    Keyboard.dismiss();
    // Not awaited. A second press during a run is absorbed by the form, which keeps one run at a
    // time.
    form.submit();
  };

  // The last visible field submits: the password without a code field, the code field otherwise.
  // Leaving the account field asks whether that account is exempt from the captcha. The forgot
  // link goes to the remember row only if the skin doesn't list it among its links.
  const parts: Record<LoginSkin["order"][number], ReactNode> = {
    fields: (
      <View style={look.fields}>
        <EntryField
          look={look.field}
          field="memberAccount"
          testID="login-account"
          placeholder={skin.account}
          value={state.memberAccount}
          onChange={(memberAccount) => form.type({ memberAccount })}
          onBlur={form.checkExemption}
        />
        <EntryField
          look={look.field}
          field="password"
          testID="login-password"
          isSecret
          placeholder={skin.password}
          value={state.password}
          onChange={(password) => form.type({ password })}
          onSubmit={asksForCode ? undefined : submit}
        />
        {asksForCode ? (
          <CodeField
            look={look.field}
            value={state.verifyCode}
            onChange={(verifyCode) => form.type({ verifyCode })}
            onSubmit={submit}
            picture={form.picture}
          />
        ) : null}
      </View>
    ),
    remember: (
      <RememberRow
        look={look}
        skin={skin}
        isOn={state.remembers}
        onToggle={form.toggleRemember}
        onForgot={skin.links.includes("forgot") ? undefined : forgot}
      />
    ),
    submit: (
      <SubmitButton
        look={look.submit}
        title={skin.submit}
        isDimmed={isWaiting}
        onPress={submit}
        testID="login-submit"
      />
    ),
    links: (
      <EntryLinks
        style={look.card ? styles.cardLinks : styles.links}
        links={skin.links.map((link) => links[link])}
        colour={look.link}
        leadColour={look.text}
      />
    ),
    service: <ServiceLine textColour={look.text} colour={look.link} />,
  };

  // A required login wins over goHome: with both set, the way is "none".
  return (
    <>
      {isRequired ? <ExitOnBack /> : null}
      <EntryForm
        look={look}
        skin={skin}
        parts={parts}
        links={links}
        way={isRequired ? "none" : route?.params?.goHome ? "home" : "back"}
        logo={skin.ownLogo ? <OwnLogo colour={look.link} /> : undefined}
        card={{
          title: "登录",
          tab: {
            label: "注册新用户",
            icon: "person-add-outline",
            side: "right",
            onPress: openRegister,
            testID: "go-register",
          },
        }}
      />
    </>
  );
}

/** Where a login is required there is nothing to go back to. */
function ExitOnBack() {
  // A hook can't be called conditionally, so this component exists to be mounted or not.
  useDoubleBackExit();
  return null;
}

/**
 * The radius of 92 is half of 184, which makes a circle. Borders of 7 on both sides leave 170 for
 * the icon of 96.
 */
const OwnLogo = ({ colour }: { colour: string }) => (
  <View style={styles.logoPlace}>
    <View style={styles.logo}>
      <Icon name="person" size={Screen.width(96)} color={colour} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  links: { marginTop: Screen.width(24), marginBottom: Screen.width(40) },
  cardLinks: { marginTop: Screen.width(20) },
  logoPlace: {
    paddingTop: Screen.width(170),
    paddingBottom: Screen.width(60),
    alignItems: "center",
  },
  logo: {
    width: Screen.width(184),
    height: Screen.width(184),
    borderRadius: Screen.width(92),
    borderWidth: Screen.width(7),
    borderColor: "#e2e0e0",
    backgroundColor: "#ffffff",
    alignItems: "center",
    justifyContent: "center",
  },
});
