/*
 * Shows a box over the thread in which the member types a reply and sends it. The parent decides
 * whether the box is visible, while the text belongs to this component, so closing the box by the
 * cross, the cancel button or a touch outside loses nothing. An accepted reply closes the box,
 * empties the field and then reports to the parent, in that order; a failed one changes nothing.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { Apireply } from "@/net/catalogue";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { tellOutcome } from "./outcome";

interface FollowUpProps {
  /**
   * The thread to which the reply is added, and not the id of its latest entry.
   */
  rootFeedbackId: string | number;
  visible: boolean;
  /**
   * Has to set visible to false in the parent; the box cannot hide itself.
   */
  close: () => void;
  /** The platform has accepted it. */
  onSent: () => void;
}

/** Adds something to a thread. What is typed stays until it has been sent. */
export function FollowUp({ rootFeedbackId, visible, close, onSent }: FollowUpProps) {
  // Survives closing for as long as the parent keeps this component mounted, visible or not.
  const [content, setContent] = useState("");
  const [send, isSending] = useBusyPress(async () => {
    // Spaces and line breaks alone count as empty and are not sent. Otherwise the content goes out
    // exactly as typed, including blanks at its ends.
    if (!content.trim()) return RT.toast("请输入反馈内容");
    const texts = { done: "反馈提交成功", refused: "提交失败" };
    // Waits for the platform's answer. Unless it is a success, the box stays open with the text in
    // it, ready for another try.
    if (!(await tellOutcome(Apireply({ rootFeedbackId, content }), texts))) return;
    close();
    // Needed because the component outlives the closing: without it the next opening would show
    // the reply that was just sent.
    setContent("");
    // Comes last, when the reply is stored, so that a parent reloading the thread asks for it
    // after the platform has accepted the addition.
    onSent();
  });
  // The box is controlled from outside, and its three ways of closing share the one callback. The
  // input stops at 300 characters, the same limit that the counter beneath it shows.
  return (
    <PopView visible={visible} onTouchOutside={close}>
      <View style={styles.box} testID="follow-up-box">
        <Text style={styles.title}>反馈</Text>
        <TouchableOpacity testID="close-follow-up" style={styles.cross} onPress={close}>
          <Icon name="close" size={Screen.width(40)} color="#999" />
        </TouchableOpacity>
        <View style={styles.field}>
          <TextInput
            testID="follow-up-content"
            style={styles.input}
            placeholder="请输入反馈内容 (6-300字)"
            multiline
            maxLength={300}
            value={content}
            onChangeText={setContent}
          />
          <Text style={styles.count}>{content.length}/300</Text>
        </View>
        <View style={styles.buttons}>
          <LoadingButton
            title="取消"
            containerStyle={[styles.button, styles.quiet]}
            textStyle={styles.quietText}
            onClick={close}
          />
          <LoadingButton
            testID="send-follow-up"
            title="确认回复"
            loading={isSending}
            containerStyle={[styles.button, content.length < 6 && styles.short]}
            textStyle={[styles.buttonText, content.length < 6 && styles.shortText]}
            onClick={send}
          />
        </View>
      </View>
    </PopView>
  );
}

/**
 * The input takes the height that the counter leaves within the fixed field, so a long reply
 * scrolls inside it and the box keeps its size. Both buttons have flex 1 and share the row
 * equally.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(640),
    padding: Screen.width(30),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: { textAlign: "center", fontSize: Screen.size(32), fontWeight: "600", color: "#333" },
  cross: {
    position: "absolute",
    top: Screen.width(10),
    right: Screen.width(10),
    padding: Screen.width(16),
  },
  field: {
    height: Screen.width(300),
    marginVertical: Screen.width(30),
    padding: Screen.width(20),
    borderRadius: Screen.width(12),
    backgroundColor: "#f5f5f5",
  },
  input: {
    flex: 1,
    padding: 0,
    textAlignVertical: "top",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(42),
    color: "#333",
  },
  count: { alignSelf: "flex-end", fontSize: Screen.size(22), color: quietText },
  buttons: { flexDirection: "row", columnGap: Screen.width(24) },
  button: { flex: 1, width: undefined, height: Screen.width(76), borderRadius: Screen.width(38) },
  buttonText: { fontSize: Screen.size(28) },
  quiet: { backgroundColor: "#eee" },
  quietText: { fontSize: Screen.size(28), color: "#666" },
  short: { backgroundColor: "#999" },
  shortText: { color: "#fff" },
});
