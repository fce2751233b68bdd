/*
 * Draws the settings page: rows that open other pages, the diagnosis panel or the line check, a
 * row for updates, a way to log out and the installed version. Two questions run side by side,
 * each with its own usePage: the page asks which package is installed, and UpdateRow asks whether
 * there is a newer one. Neither holds back the page, because their states go only to the parts
 * that show the answers.
 */
import { useState } from "react";
import { StyleSheet, TouchableHighlight, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { askToLogOut } from "@/domain/member/askToLogOut";
import { updates } from "@/platform/updates";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { NetCheckPop } from "@/shell/netCheck/NetCheckPop";
import { PageView } from "@/shell/PageView";
import { checkUpdate } from "@/shell/updates/checkUpdate";
import { showHotReloadPop } from "@/shell/updates/HotReloadPop";
import { useTheme } from "@/store/config/theme";
import { LabelledRow } from "../ui/LabelledRow";
import { DiagnosisPanel } from "./DiagnosisPanel";
import { packageName } from "./packageName";

export function UserSetting() {
  const theme = useTheme();
  const isLoggedIn = useIsLoggedIn();
  // The panel stays mounted and learns from this flag whether it is visible, so closing it only
  // sets the flag back.
  const [diagnoses, setDiagnoses] = useState(false);
  // Only the data is taken. While there is none, the version line at the foot is left out, without
  // a word of loading or failure.
  const installed = usePage({ load: updates.getCurrentPackage }).data;
  return (
    <PageView title="用户设置" appBackgroundColor={theme.bgeee}>
      <VerticalSpacer />
      <LabelledRow
        testID="open-profile"
        label="个人资料"
        onPress={() => NavigationUtil.goPage("PersonalInfomation")}
      />
      <LabelledRow
        testID="open-about"
        label="关于我们"
        onPress={() => NavigationUtil.goPage("About")}
      />
      <LabelledRow testID="diagnose" label="调试信息" onPress={() => setDiagnoses(true)} />
      <LabelledRow testID="choose-line" label="线路切换" onPress={NetCheckPop.startCheckNet} />
      <UpdateRow />
      <VerticalSpacer />
      {isLoggedIn ? (
        <TouchableHighlight
          testID="log-out"
          underlayColor="#ddd"
          style={[styles.logOut, { backgroundColor: theme.bg3 }]}
          onPress={askToLogOut}
        >
          <Text style={[styles.logOutText, { color: theme.text333 }]}>退出登录</Text>
        </TouchableHighlight>
      ) : null}
      {installed ? <Text style={styles.version}>{packageName(installed)}</Text> : null}
      <DiagnosisPanel visible={diagnoses} close={() => setDiagnoses(false)} />
    </PageView>
  );
}

/** Whether there is a newer version. A check that got no answer says so, and can be repeated. */
function UpdateRow() {
  const { text333 } = useTheme();
  const check = usePage({ load: checkUpdate });
  // A package marked failedInstall counts as none: the row then shows the text of its state, and a
  // press does not offer that package again.
  const found = check.data && !check.data.failedInstall ? check.data : undefined;
  // Used only when no update is found: 1 is a check under way, 2 one that was answered, 3 one that
  // failed.
  const said = { 1: "检测中", 2: "已是最新版本", 3: "检测失败，点击重试" }[check.pageState];
  const press = () => {
    // A found update goes first. Without one, a press repeats the check in state 3 and does
    // nothing in states 1 and 2.
    if (found) showHotReloadPop({ codepushUpdate: found });
    else if (check.pageState === 3) check.retry();
  };
  // hasArrow is set by hand because LabelledRow would otherwise draw an arrow for any row with
  // onPress.
  return (
    <LabelledRow
      testID="update"
      label="版本更新"
      hasArrow={false}
      onPress={press}
      value={
        found ? (
          <View style={styles.found}>
            <View style={styles.dot} />
            <Text style={[styles.foundText, { color: text333 }]}>点击更新-{found.label}</Text>
          </View>
        ) : (
          said
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  logOut: {
    height: Screen.width(96),
    alignItems: "center",
    justifyContent: "center",
  },
  logOutText: { fontSize: Screen.size(30) },
  version: {
    marginVertical: Screen.width(30),
    textAlign: "center",
    fontSize: Screen.size(22),
    // The ground of a dark site may be light here.
    color: quietText,
  },
  found: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(10) },
  dot: {
    width: Screen.width(14),
    height: Screen.width(14),
    borderRadius: Screen.width(7),
    backgroundColor: "#f33",
  },
  foundText: { fontSize: Screen.size(28) },
});
