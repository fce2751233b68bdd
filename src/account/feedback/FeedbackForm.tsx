/*
 * Collects a type, a title and a text, and sends them as new feedback. The fields live in the
 * component's state; a module-level map holds them past the form's life when the login changed
 * while it was open, and gives them back to the same member's next form. An accepted submission
 * clears the fields, waits a moment, closes the screen and then tells the screen that opened it.
 * The list of types opens over the fields and closes once another field is used.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard, Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { secondTapOver } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { Apifeedback } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTheme } from "@/store/config/theme";
import { tellOutcome } from "./outcome";
import { questionTypeName, questionTypes } from "./questionTypes";

const texts = { done: "反馈提交成功", refused: "提交失败" };

/** What a login has ended under, by its writer. */
const cutOff = new Map<string, { feedbackType: number; title: string; content: string }>();

/** Writes to the operator's staff. */
export function FeedbackForm({ route }: ScreenProps<"FeedbackForm">) {
  const close = useCloseScreen();
  const { memberAccount = "" } = useMember();
  // Fixed when the form mounts, because by the time it goes the member and the login may both be
  // different. The draft must be filed under whoever wrote it, and the old login is needed for the
  // comparison in leave.
  const [{ writer, login, before }] = useState(() => ({
    writer: memberAccount,
    login: currentLogin(),
    before: cutOff.get(memberAccount),
  }));
  // A kept draft wins over the first type in the list. The ?? matters, since a code of 0 would be
  // a valid choice that || would drop.
  const [feedbackType, setFeedbackType] = useState<number>(
    before?.feedbackType ?? questionTypes[0].code,
  );
  const [choosesType, setChoosesType] = useState(false);
  const [title, setTitle] = useState(before?.title ?? "");
  const [content, setContent] = useState(before?.content ?? "");
  // Under the same login the member left of their own accord or has sent the text, so a kept draft
  // is dropped. Under another login the fields are saved. For example, a title "A" typed before
  // the login ended is there again when the same account next opens the form, while another
  // account finds nothing.
  const leave = useEffectEvent(() => {
    if (login === currentLogin()) cutOff.delete(writer);
    else cutOff.set(writer, { feedbackType, title, content });
  });
  // Runs the cleanup on unmount only. As an effect event, leave still sees the latest fields
  // there, where a plain closure would hold those of the first render.
  useEffect(() => () => leave(), []);

  // Busy until the form has gone: a second press would send the same once more.
  const [submit, isBusy] = useBusyPress(async () => {
    // Blank input such as "  " trims to nothing and stops here with a toast. The trimmed form is
    // only tested; what is sent is the text as typed.
    if (!title.trim()) return RT.toast("请输入标题");
    if (!content.trim()) return RT.toast("请输入内容");
    // After a failure the form stays open with its fields untouched, so the member can press
    // again.
    if (!(await tellOutcome(Apifeedback({ feedbackType, title, content }), texts))) return;
    // Cleared before the wait, so that a login ending meanwhile can't file text that has already
    // been sent as a draft.
    setTitle("");
    setContent("");
    await secondTapOver();
    close();
    route.params?.onFeedbackSuccess?.();
  });

  const closeTypes = () => setChoosesType(false);
  // The Pressable around the form takes the tap itself, and with "handled" the ScrollView then
  // leaves the keyboard up, so it has to be dismissed by hand.
  const leaveFields = () => {
    closeTypes();
    Keyboard.dismiss();
  };

  // Letting the children handle taps means that a button works at the first press, even with the
  // keyboard open.
  return (
    <PageView title="意见反馈" content="normal">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Pressable style={styles.form} onPress={leaveFields}>
          <Text style={styles.label}>类型</Text>
          <View style={styles.typeField}>
            <TouchableOpacity
              testID="feedback-type"
              style={[styles.field, styles.type]}
              onPress={() => setChoosesType(!choosesType)}
            >
              <Text style={styles.text}>{questionTypeName(feedbackType)}</Text>
              <Icon name="jiantou1-down" size={Screen.width(30)} color="#999" />
            </TouchableOpacity>
            {choosesType ? (
              <TypeChoice
                chosen={feedbackType}
                choose={(type) => {
                  setFeedbackType(type);
                  setChoosesType(false);
                }}
              />
            ) : null}
          </View>
          <Text style={styles.label}>标题</Text>
          <TextInput
            testID="feedback-title"
            style={[styles.field, styles.text]}
            placeholder="请输入标题"
            value={title}
            onChangeText={setTitle}
            onFocus={closeTypes}
          />
          <Text style={styles.label}>内容</Text>
          <View style={[styles.field, styles.contentField]}>
            <TextInput
              testID="feedback-content"
              style={[styles.text, styles.content]}
              placeholder="请详细描述您的问题或建议"
              multiline
              maxLength={300}
              value={content}
              onChangeText={setContent}
              onFocus={closeTypes}
            />
            <Text style={styles.count}>限制{content.length}/300字</Text>
          </View>
          <LoadingButton
            testID="send-feedback"
            title="发表反馈"
            loading={isBusy}
            containerStyle={styles.send}
            textStyle={styles.sendText}
            onClick={submit}
          />
        </Pressable>
      </ScrollView>
    </PageView>
  );
}

/**
 * Keeps no state: the form owns both the chosen code and whether the list is shown.
 */
function TypeChoice({ chosen, choose }: { chosen: number; choose: (type: number) => void }) {
  const { buttonColor } = useTheme();
  return (
    <View style={styles.types}>
      {questionTypes.map(({ code, name }) => (
        <TouchableOpacity
          key={code}
          testID={`type-${code}`}
          style={styles.typeRow}
          onPress={() => choose(code)}
        >
          <Text style={[styles.text, code === chosen && { color: buttonColor }]}>{name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The list of types hangs at 96, which is the field's height of 88 and a gap of 8. It is
 * positioned absolutely, so it doesn't push the other fields down, and the zIndex of typeField
 * lifts it above them. In the style arrays contentField comes after field, so its height of 340
 * replaces the 88.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  form: { flexGrow: 1, padding: Screen.width(30) },
  label: {
    marginTop: Screen.width(10),
    marginBottom: Screen.width(16),
    fontSize: Screen.size(28),
    color: "#333",
  },
  field: {
    height: Screen.width(88),
    marginBottom: Screen.width(20),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  text: { fontSize: Screen.size(28), color: "#333" },
  typeField: { zIndex: 1 },
  type: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  types: {
    position: "absolute",
    top: Screen.width(96),
    left: 0,
    right: 0,
    paddingVertical: Screen.width(10),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.15)",
  },
  typeRow: {
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    justifyContent: "center",
  },
  contentField: { height: Screen.width(340), paddingVertical: Screen.width(20) },
  content: { flex: 1, padding: 0, textAlignVertical: "top", lineHeight: Screen.size(42) },
  count: { alignSelf: "flex-end", fontSize: Screen.size(22), color: quietText },
  send: { marginTop: Screen.width(40), borderRadius: Screen.width(44) },
  sendText: { fontSize: Screen.size(32) },
});
