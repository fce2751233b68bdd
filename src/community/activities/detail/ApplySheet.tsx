/*
 * Draws the sheet in which a member writes an application: the activity's title, a text field, a
 * hint, the send button and two optional lines about limits and counts. It keeps only the typed
 * text; whether it is visible, whether it is sending and what happens on sending belong to the
 * page that renders it. Texts and switches come from the `memberactivity_config` settings, with
 * built-in wording where a text is empty.
 */
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { PopView } from "@/common/overlay/PopView";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useActivityColours } from "@/domain/activities/activityColours";
import type { ApplyCounts } from "@/net/catalogue";
import { BottomInsetSpacer } from "@/shell/InsetFrame";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { periodWord } from "./canApply";

/**
 * The limit and its unit are unknown because they may come from the loaded activity or from route
 * parameters, as numbers or as texts; they are only turned into words here.
 */
interface ApplySheetProps {
  visible: boolean;
  title: string;
  allowApplyNum: unknown;
  /**
   * Goes through `periodWord`: unit 10 with a limit of 3 reads "每天可申请3次". A unit that isn't listed
   * there leaves the word out.
   */
  countTimeUnit: unknown;
  counts: ApplyCounts;
  isSending: boolean;
  /**
   * Gets the text as typed; closing the sheet afterwards is up to the caller.
   */
  onSend: (content: string) => void;
  onClose: () => void;
}

/** Where the member writes what the application is about. What was typed stays for the next time. */
export function ApplySheet(sheet: ApplySheetProps) {
  const colours = useActivityColours();
  const { themeColor } = useTheme();
  const config = useConfig("memberactivity_config");
  // Survives closing because the page keeps this component mounted and changes only `visible`.
  // Nothing here clears it after sending, and it goes when the page does.
  const [content, setContent] = useState("");
  const { counts } = sheet;
  // Runs for a touch outside the sheet. The keyboard is dismissed first, as the field takes the
  // focus by itself and may still hold it. When the page hides the sheet after sending, it changes
  // `visible` directly and this isn't called.
  const close = () => {
    Keyboard.dismiss();
    sheet.onClose();
  };
  const label = [styles.label, { color: colours.t8 }];
  const note = [styles.note, { color: colours.tabTextCl }];
  // A missing or null count reads "0次", so the line is complete even while the page passes an
  // empty object for counts that haven't loaded.
  const times = (count: unknown) => <Text style={{ color: themeColor }}>{`${count ?? 0}次`}</Text>;

  return (
    <PopView visible={sheet.visible} onTouchOutside={close} isSheet>
      <View testID="apply-sheet" style={[styles.panel, { backgroundColor: colours.t6 }]}>
        <View style={styles.row}>
          <Text style={label}>申请主题</Text>
          <Text numberOfLines={1} style={[styles.title, { color: colours.t3 }]}>
            {sheet.title}
          </Text>
        </View>
        <View style={styles.row}>
          <Text style={label}>申请内容</Text>
          <TextInput
            testID="apply-content"
            autoFocus
            multiline
            value={content}
            onChangeText={setContent}
            placeholder="填写申请内容"
            placeholderTextColor={colours.t9}
            style={[styles.field, { color: colours.t3, borderColor: colours.bC }]}
          />
        </View>
        <Text style={[styles.hint, { color: config.submitCaseTipsColor || colours.tabTextCl }]}>
          {config.submitCaseTips || "填写示例:【XXX】活动已达标，申请彩金XX元！"}
        </Text>
        <LoadingButton
          testID="apply-send"
          title="立即提交"
          loading={sheet.isSending}
          onClick={() => sheet.onSend(content)}
          containerStyle={[styles.button, { backgroundColor: colours.t5 }]}
          textStyle={{ color: colours.t7 }}
        />
        {isOn(config.isShowApplyTips) ? (
          <View style={styles.tips}>
            <Icon name="wanfashuoming" size={Screen.width(30)} color={themeColor} />
            <Text style={note}>
              温馨提示: {periodWord(sheet.countTimeUnit)}可申请{String(sheet.allowApplyNum ?? "")}次
            </Text>
          </View>
        ) : null}
        {isOn(config.isShowApplyNumInfo) ? (
          <Text testID="apply-counts" style={note}>
            已申请: {times(counts.totalApplyNum)}
            {"    "}申请成功: {times(counts.totalApplySucNum)}
            {"    "}申请失败: {times(counts.totalApplyFailNum)}
          </Text>
        ) : null}
        <BottomInsetSpacer />
      </View>
    </PopView>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: Screen.width(750),
    paddingVertical: Screen.width(47),
    paddingHorizontal: Screen.width(62),
    borderTopLeftRadius: Screen.width(10),
    borderTopRightRadius: Screen.width(10),
  },
  row: { flexDirection: "row", marginBottom: Screen.width(24) },
  label: { width: Screen.width(130), fontSize: Screen.size(29) },
  title: { flex: 1, fontSize: Screen.size(29), fontWeight: "bold" },
  field: {
    flex: 1,
    height: Screen.width(160),
    padding: Screen.width(16),
    borderWidth: 1,
    borderRadius: Screen.width(20),
    fontSize: Screen.size(29),
    textAlignVertical: "top",
  },
  hint: { fontSize: Screen.size(26) },
  button: {
    marginTop: Screen.width(24),
    marginBottom: Screen.width(40),
    borderRadius: Screen.width(57),
  },
  tips: { flexDirection: "row", alignItems: "center", marginBottom: Screen.width(12) },
  note: { fontSize: Screen.size(26) },
});
