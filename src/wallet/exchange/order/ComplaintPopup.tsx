/*
 * Lets a member pick a reason, type an optional message and send both as a complaint. The form
 * holds what is typed and passes it up on confirmation; the popup around it does the sending
 * through the caller's send and closes itself when that resolves to true. On false it stays open
 * with the input intact. The pause between two complaints is kept in the popup and not in the
 * form, so it does not depend on the form staying mounted.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { delay } from "@/common/logic/timing";
import { ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { withMask } from "@/common/overlay/RT";
import { useSwipeDown } from "@/common/overlay/useSwipeDown";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import type { ComplaintParams } from "@/net/catalogue";

/** Between two complaints, whatever became of the first. */
const pause = 3000;
/**
 * Used for the field's own limit, for the cut in onChangeText and for the counter. The caption
 * above the field spells out the same number in its text, so the two change together.
 */
const longest = 50;

/**
 * The form does not know which order it is about; the page adds wgdId before it sends.
 */
export type Complaint = Omit<ComplaintParams, "wgdId">;

interface ComplaintPopupProps {
  visible: boolean;
  reasons: readonly string[];
  /** Whether the platform has taken it. */
  send: (complaint: Complaint) => Promise<boolean>;
  onClose: () => void;
}

/** Either side of an order tells the platform what is wrong with it. */
export function ComplaintPopup({ visible, reasons, send, onClose }: ComplaintPopupProps) {
  // Settles once the sending and the pause are both over, which is what useOnce gets to wait for.
  // An answer after 1 second leaves 2 more to wait, one after 5 seconds leaves none.
  const submit = useOnce(async (complaint: Complaint) => {
    // Started before the sending and awaited after it, so that the two run side by side. Awaiting
    // it here would hold back every complaint by 3 seconds.
    const pauseEnds = delay(pause);
    // Closing comes before the rest of the pause, so a member whose complaint was taken does not
    // look at the popup any longer than needed.
    if (await withMask("提交中", () => send(complaint))) onClose();
    await pauseEnds;
  });
  return (
    <PopView visible={visible} onGone={onClose} onBackKey={onClose}>
      <ComplaintForm reasons={reasons} onSubmit={submit} onClose={onClose} />
    </PopView>
  );
}

/**
 * Reason and message live here until confirmation. Cancelling and swiping down both end in onClose
 * and send nothing.
 */
function ComplaintForm({
  reasons,
  onSubmit,
  onClose,
}: Pick<ComplaintPopupProps, "reasons" | "onClose"> & {
  onSubmit: (complaint: Complaint) => void;
}) {
  // The first reason is chosen from the start, so a press on confirm without opening the list
  // sends that one. With no reasons at all it is an empty text. Later changes to reasons do not
  // reach this state.
  const [reason, setReason] = useState(reasons[0] ?? "");
  const [isOpen, setIsOpen] = useState(false);
  // May stay empty. The cut in onChangeText keeps it within the limit even if the field reports
  // more: 60 typed characters are stored as the first 50, and the counter reads 50/50.
  const [message, setMessage] = useState("");
  const swipe = useSwipeDown(onClose);
  return (
    <View {...swipe}>
      <ConfirmBox
        title="反馈与投诉"
        cancelText="取消"
        confirmText="确认"
        containerStyle={styles.box}
        onCancel={onClose}
        onConfirm={() => onSubmit({ fankuitousuTitle: reason, fankuitousuContent: message })}
        content={
          <View style={styles.form}>
            <TouchableOpacity
              testID="complaint-reason"
              style={styles.reason}
              onPress={() => setIsOpen(!isOpen)}
            >
              <Text numberOfLines={1} style={styles.text}>
                {reason}
              </Text>
              <Icon
                name={isOpen ? "chevron-up" : "chevron-down"}
                size={Screen.width(30)}
                color="#999"
              />
            </TouchableOpacity>
            <Text style={styles.caption}>问题描述(限50字)</Text>
            <TextInput
              testID="complaint-message"
              multiline
              maxLength={longest}
              placeholder="请输入留言,可不填！"
              style={styles.field}
              value={message}
              onChangeText={(typed) => setMessage(typed.slice(0, longest))}
            />
            <Text style={styles.count}>{`${message.length}/${longest}`}</Text>
            {isOpen && (
              <View style={styles.list}>
                {reasons.map((one) => (
                  <TouchableOpacity
                    key={one}
                    testID="reason-choice"
                    style={styles.choice}
                    onPress={() => {
                      // Choosing also folds the list, which otherwise goes on covering the caption
                      // and the field below.
                      setReason(one);
                      setIsOpen(false);
                    }}
                  >
                    <Text style={styles.text}>{one}</Text>
                  </TouchableOpacity>
                ))}
              </View>
            )}
          </View>
        }
      />
    </View>
  );
}

/**
 * The list is placed by hand under the reason row: 28 of padding, 80 of row and a gap of 4 make
 * its top of 112. Its left and right repeat the form's padding, so these numbers move together.
 */
const styles = StyleSheet.create({
  box: { width: Screen.width(620) },
  form: { padding: Screen.width(28), backgroundColor: "#f5f5f5" },
  reason: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(80),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
  },
  // Over the rest of the form, and within it: a phone gives it no touches beyond.
  list: {
    position: "absolute",
    top: Screen.width(112),
    left: Screen.width(28),
    right: Screen.width(28),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
  },
  choice: {
    height: Screen.width(64),
    justifyContent: "center",
    paddingHorizontal: Screen.width(20),
  },
  text: { flexShrink: 1, color: "#333", fontSize: Screen.size(27) },
  caption: { marginVertical: Screen.width(20), color: "#666", fontSize: Screen.size(26) },
  field: {
    height: Screen.width(200),
    padding: Screen.width(20),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    color: "#333",
    fontSize: Screen.size(27),
    textAlignVertical: "top",
  },
  count: {
    marginTop: Screen.width(12),
    color: quietText,
    fontSize: Screen.size(24),
    textAlign: "right",
  },
});
