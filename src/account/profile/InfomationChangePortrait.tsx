/*
 * Lets the member pick a numbered portrait from a grid or upload a picture. The two ways differ: a
 * tap in the grid only marks a portrait, which a separate button then saves, whereas an upload is
 * saved as soon as the picture is stored. Both end in `savePortrait`, which writes `headIcon` on
 * the member's record. The band on top shows the current portrait and applies the operator's rule
 * for uploads.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { secondTapOver } from "@/common/logic/timing";
import { RT, withMask } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { uploadUnderMask } from "@/common/webpage/uploadPicture";
import { ApiUpdateMyInfo } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { gradientColours, leftToRight } from "@/shell/header/gradient";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { Portrait } from "@/shell/ui/Portrait";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { getPortraitsConfig } from "@/store/config/hosts";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { builtInPortrait, storedPath, uploadRule } from "./portraits";

/** Nothing when the server could not be reached; the client has told the member. */
const savePortrait = (headIcon: string) => ApiUpdateMyInfo({ headIcon }).catch(() => undefined);

/** The member's portrait: one of the operator's, or a picture of the member's own. */
export function InfomationChangePortrait() {
  const close = useCloseScreen();
  const theme = useTheme();
  // Portraits are numbered from 1, so a limit of 3 gives 1, 2 and 3. The limit is read once, when
  // the screen opens, and the grid keeps it until the screen closes.
  const [numbers] = useState(() =>
    Array.from({ length: getPortraitsConfig().limit }, (_, place) => place + 1),
  );
  // Undefined until the first tap, and both confirm buttons stay away until then.
  const [chosen, setChosen] = useState<number>();

  const confirm = useOnce(async () => {
    if (chosen === undefined) return;
    // A refusal has been shown; the portrait before stays.
    if (await withMask("修改中", () => savePortrait(builtInPortrait(chosen)))) {
      // Waits before closing, so that the second tap of a double tap doesn't reach the page below.
      await secondTapOver();
      close();
    }
  });

  // Two requests in a row: the first stores the picture, the second writes its path to the
  // member's record. If the first yields nothing, the record isn't touched. The screen closes only
  // once the second has succeeded, and both show the same mask text, so the member sees one
  // action.
  const upload = useOnce(async () => {
    const stored = await uploadUnderMask("修改中");
    if (!stored) return;
    if (isSuccess(await withMask("修改中", () => savePortrait(storedPath(stored))))) {
      close();
    }
  });

  return (
    <PageView
      title="修改头像"
      content="normal"
      right={
        chosen === undefined ? null : (
          <HeaderTextButton testID="confirm-portrait" title="确认" onPress={confirm} />
        )
      }
    >
      <ScrollView bounces={false} overScrollMode="never">
        <CurrentPortrait upload={upload} />
        <View style={styles.grid}>
          {numbers.map((number) => (
            <TouchableOpacity
              key={number}
              testID={`portrait-${number}`}
              style={styles.cell}
              onPress={() => setChosen(number)}
            >
              <View
                style={[
                  styles.frame,
                  { borderColor: number === chosen ? theme.themeColor : "transparent" },
                ]}
              >
                <Portrait path={builtInPortrait(number)} size={Screen.width(133)} />
              </View>
            </TouchableOpacity>
          ))}
        </View>
        {chosen === undefined ? null : (
          <LoadingButton
            title="确认"
            containerStyle={[styles.confirm, { backgroundColor: theme.headerBgColor }]}
            textStyle={[styles.confirmText, { color: theme.headerColor }]}
            onClick={confirm}
          />
        )}
      </ScrollView>
    </PageView>
  );
}

/** The portrait that the member has now. A press replaces it where the operator allows that. */
function CurrentPortrait({ upload }: { upload: () => void }) {
  const theme = useTheme();
  const { headIcon } = useMember();
  const rules = useConfig("common_config").updateUserInfoConfig;
  // The rule answers two separate questions: `invites` decides whether the caption lies over the
  // portrait, `press` what a tap does.
  const { invites, press } = uploadRule(rules?.uploadHeadIconMode);
  // Without gradient colours the band keeps its plain background. With them the gradient is the
  // first child, so it lies behind the portrait.
  const colours = gradientColours(theme.headerBgColorGradient);

  const change = () => {
    // Called straight from the press: a browser opens its chooser only then.
    if (press === "upload") upload();
    // An empty or missing tip from the operator falls back to the built-in sentence.
    if (press === "refuse") RT.toast(rules.uploadHeadIconTips || "不支持自定义上传头像");
  };
  return (
    <View style={[styles.band, { backgroundColor: theme.headerBgColor }]}>
      {colours ? (
        <LinearGradient colors={colours} {...leftToRight} style={StyleSheet.absoluteFill} />
      ) : null}
      <TouchableOpacity
        testID="current-portrait"
        activeOpacity={press === "nothing" ? 1 : 0.8}
        style={styles.current}
        onPress={change}
      >
        <Portrait path={headIcon} size={Screen.width(230)} />
        {invites ? <Text style={styles.caption}>上传头像</Text> : null}
      </TouchableOpacity>
    </View>
  );
}

/**
 * A cell of 20% puts five portraits in a row, so twelve fill two rows and leave two in a third.
 * The frame keeps its border at all times, transparent unless chosen, so marking a portrait
 * doesn't shift the grid. In the band, `overflow` cuts the caption to the circle, whose radius is
 * half of 230.
 */
const styles = StyleSheet.create({
  band: { alignItems: "center", paddingVertical: Screen.width(40) },
  current: {
    width: Screen.width(230),
    height: Screen.width(230),
    borderRadius: Screen.width(115),
    overflow: "hidden",
  },
  caption: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: Screen.width(8),
    paddingBottom: Screen.width(18),
    textAlign: "center",
    color: "#fff",
    fontSize: Screen.size(22),
    backgroundColor: "rgba(0,0,0,0.5)",
  },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    rowGap: Screen.width(16),
    padding: Screen.width(15),
    paddingTop: Screen.width(30),
  },
  cell: { width: "20%", alignItems: "center" },
  frame: { borderWidth: 1.5, borderRadius: Screen.width(80), padding: 1 },
  confirm: {
    width: "90%",
    alignSelf: "center",
    marginTop: Screen.width(20),
    marginBottom: Screen.width(40),
  },
  confirmText: { fontSize: Screen.size(32) },
});
