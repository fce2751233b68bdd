/*
 * Shows the maintenance notice and keeps asking the server whether the platform is back. The
 * route's params are turned into a complete notice, whose skin picks either the fixed page or the
 * skinned one with code, title, text and links. While the screen is in view, a poll runs the
 * check; once the server answers with success, the screen closes, returns to unfinished work or
 * goes to Home, depending on how far the app had started and who is logged in.
 */
import { LinearGradient } from "expo-linear-gradient";
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useIsInView } from "@/common/ui/useIsInView";
import { useOnce } from "@/common/ui/useOnce";
import { usePoll } from "@/common/ui/usePoll";
import { ApirefreshServerTime } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { dispatch, store } from "@/store";
import { logInAgain } from "@/store/app/operations";
import { isGuest } from "@/store/member";
import { getNoReadMsgCount } from "@/store/user/operations";
import { leftToRight } from "../header/gradient";
import { InsetFrame } from "../InsetFrame";
import { openURLasync } from "../links";
import { isInFront, isOpen, NavigationUtil } from "../navigation";
import { returnToUnfinished } from "../returnToUnfinished";
import type { ScreenProps } from "../routes";
import { useCloseScreen } from "../useCloseScreen";
import { Chip, Robot } from "./drawings";
import { GradientText } from "./GradientText";
import { type MaintenanceNotice, maintenanceNotice } from "./notice";
import { type Skin, skins } from "./skins";

const patience = 30_000;

/** The platform is down for maintenance: its own notice, in the skin that it names, until it is back. */
export const Maintenance = ({ route }: ScreenProps<"Maintenance">) => {
  const close = useCloseScreen();
  const isInView = useIsInView();
  const goOn = useOnce(async () => {
    // A rejected request becomes undefined instead of an error, so a failed check ends here and
    // the notice stays up for a later poll.
    if (!isSuccess(await ApirefreshServerTime().catch(() => undefined))) return;
    // The notice has ended a start: that screen begins anew.
    if (!store.getState().App.appIsReady) return close();
    // A failed login is swallowed on purpose of going on: the steps below still run, and isGuest
    // then reads whatever state the store was left in.
    await dispatch(logInAgain()).catch(() => undefined);
    // The notice has ended the login, and with it the count of letters.
    dispatch(getNoReadMsgCount()).catch(() => undefined);
    // The awaits above take time, and another screen may have come to the front meanwhile.
    // Navigating then would pull the member away from it.
    if (!isInFront("Maintenance")) return;
    // Whoever was logging in or registering goes on with the form.
    if (isGuest() && (isOpen("Login") || isOpen("Register"))) close();
    else if (!returnToUnfinished()) NavigationUtil.navigate("Home");
  });
  // Out of view the interval is 0 instead of the usual value, so the polling depends on the screen
  // being visible.
  usePoll(goOn, isInView ? patience : 0);

  const notice = maintenanceNotice(route.params?.data);
  // This test also narrows the type: past it, notice.skin is one of the SkinName values and can
  // index skins, which "default" could not.
  return notice.skin === "default" ? (
    <FixedNotice />
  ) : (
    <SkinnedNotice notice={notice} skin={skins[notice.skin]} />
  );
};

/**
 * Takes no notice at all, so a title, text or links sent along with the "default" template do not
 * appear.
 */
const FixedNotice = () => (
  <View style={[styles.page, styles.fixed]}>
    <ActivityIndicator size="large" color="#db443c" />
    <View style={styles.fixedBox}>
      <Text style={styles.fixedText}>系统升级，暂时无法访问。</Text>
      <Text style={styles.fixedText}>给您造成的不便，敬请谅解。</Text>
    </View>
  </View>
);

/**
 * The status bar gets dark signs for the one title colour "#333" and light ones otherwise, also
 * when the title is a pair of gradient colours. A new skin with another dark title would therefore
 * get a light bar.
 */
const SkinnedNotice = ({ notice, skin }: { notice: MaintenanceNotice; skin: Skin }) => (
  <LinearGradient colors={skin.page} style={styles.page}>
    <InsetFrame barStyle={skin.title === "#333" ? "dark-content" : "light-content"}>
      <ScrollView contentContainerStyle={styles.column}>
        {skin.robot ? <Robot size={Screen.width(400)} look={skin.robot} /> : null}
        <Code text={notice.showCode} skin={skin} />
        <Title text={notice.title} colour={skin.title} />
        <Text style={[styles.content, { color: skin.text }]}>{notice.content}</Text>
        {notice.links.map(({ text, url }, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the list is fixed, and links may repeat
            key={place}
            style={styles.button}
            onPress={() => openURLasync(url)}
          >
            <LinearGradient colors={skin.button} {...leftToRight} style={StyleSheet.absoluteFill} />
            <Text style={[styles.buttonText, { color: skin.buttonText }]}>{text}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </InsetFrame>
  </LinearGradient>
);

/**
 * Draws the code sign by sign: "503" becomes a gradient 5, a chip and a gradient 3.
 */
const Code = ({ text, skin }: { text: string; skin: Skin }) => (
  <View style={styles.code} testID="maintenance-code">
    {[...text].map((sign, place) => {
      // The place keeps repeated signs apart: "500" gives the keys 05, 10 and 20.
      const key = `${place}${sign}`;
      // Zero has to be caught before the digit test below, which it would pass as well.
      if (sign === "0") return <Chip key={key} size={Screen.width(160)} colour={skin.chip} />;
      // Letters, spaces and dashes are left out, so a code without digits leaves the row empty.
      if (!/\d/.test(sign)) return null;
      // The gradient's id carries the place, since two equal digits, as in "55", would otherwise
      // share one id on the page.
      return (
        <GradientText
          key={key}
          id={`digit-${place}`}
          text={sign}
          width={Screen.width(128)}
          height={Screen.width(200)}
          fontSize={Screen.width(210)}
          colours={skin.code}
        />
      );
    })}
  </View>
);

/**
 * A single colour gives ordinary text, which can wrap; a pair of colours needs the SVG drawing,
 * with a fixed area and a single line.
 */
const Title = ({ text, colour }: { text: string; colour: Skin["title"] }) =>
  typeof colour === "string" ? (
    <Text style={[styles.title, { color: colour }]}>{text}</Text>
  ) : (
    <GradientText
      id="headline"
      text={text}
      width={Screen.width(750)}
      height={Screen.width(172)}
      fontSize={Screen.width(72)}
      colours={colour}
    />
  );

/**
 * The button's radius of 45 is half its height of 90, which rounds the ends fully. Its hidden
 * overflow clips the gradient, which fills the button as an absolute layer, to that shape.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  column: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: Screen.height(60),
  },
  code: { flexDirection: "row", alignItems: "center", marginTop: Screen.height(20) },
  title: {
    marginVertical: Screen.height(40),
    paddingHorizontal: Screen.width(40),
    fontSize: Screen.width(60),
    fontWeight: "bold",
    textAlign: "center",
  },
  content: {
    alignSelf: "stretch",
    marginHorizontal: Screen.width(70),
    marginBottom: Screen.height(50),
    fontSize: Screen.size(30),
    lineHeight: Screen.size(50),
  },
  button: {
    width: Screen.width(560),
    height: Screen.height(90),
    marginBottom: Screen.height(30),
    borderRadius: Screen.height(45),
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { fontSize: Screen.size(32) },
  fixed: { alignItems: "center", justifyContent: "center", backgroundColor: "#fff" },
  fixedBox: {
    marginTop: Screen.height(50),
    padding: Screen.width(40),
    borderRadius: Screen.size(12),
    backgroundColor: "#f5f5f5",
  },
  fixedText: { fontSize: Screen.size(30), lineHeight: Screen.size(54), color: "#666" },
});
