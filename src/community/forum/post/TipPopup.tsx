/*
 * Lets a member choose one of the offered amounts and send it as a tip for a post. TipBox holds
 * the choice and passes it up; TipPopup sends it, closes and sorts the outcome into success,
 * refusal or doubt. The parent learns of a success through onTipped and of a missing answer
 * through onDoubt; a refusal is dealt with here.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { sendMoney } from "@/domain/money/sendMoney";
import { ApiForumPostTip, type Num } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { isGuest } from "@/store/member";

interface TipPopupProps {
  postId: Num;
  visible: boolean;
  close: () => void;
  /**
   * Lets the parent mark the post as tipped without loading it again.
   */
  onTipped: () => void;
  /** No answer came: only the server knows whether the tip was taken. */
  onDoubt: () => void;
}

/** Gives the writer of a post one of the amounts that the operator offers. */
export function TipPopup({ postId, visible, close, onTipped, onDoubt }: TipPopupProps) {
  // The second value is true while a tip is on its way, and drives the spinner of the send button.
  const [tip, isSending] = useBusyPress(async (amount: string) => {
    // The choice comes as it stands in the setting, perhaps with spaces: " 10" is sent as "10".
    const tipAmount = amount.trim();
    // Reached when no amount is offered, since the choice is then empty. Nothing is sent, and the
    // popup stays open.
    if (!tipAmount) return RT.toast("请输入打赏金额");
    // A post is tipped once: another amount is no other tip.
    const reply = await sendMoney(["forum/post/tip", postId], () =>
      ApiForumPostTip({ postId, tipAmount }),
    );
    // Comes before the outcome is sorted, so the popup closes after success, refusal and doubt
    // alike.
    close();
    // The order matters: a missing reply has to be caught before its msg is read. A reply with a
    // msg gets no toast here, and neither does one that leaves the user a guest; the general words
    // are for a refusal that brings none of its own.
    if (isSuccess(reply)) {
      RT.toast("打赏成功");
      onTipped();
    } else if (reply === undefined) onDoubt();
    // The client has said why a login ends.
    else if (reply && !reply.msg && !isGuest()) RT.toast("打赏失败");
  });
  return (
    <PopView visible={visible} onTouchOutside={close}>
      <TipBox tip={tip} isSending={isSending} close={close} />
    </PopView>
  );
}

interface TipBoxProps {
  tip: (amount: string) => void;
  isSending: boolean;
  close: () => void;
}

/**
 * The grid of amounts and the send button. The choice stays in here until it is sent, so the popup
 * above does not redraw on each press.
 */
function TipBox({ tip, isSending, close }: TipBoxProps) {
  // One text with commas between the amounts.
  const amounts = useAppSelector((state) => state.App.serviceConfig.forum_post_tip_money);
  // Blank pieces are dropped: "5,10,,20" gives 5, 10 and 20. Without this an empty setting would
  // offer one blank choice, since splitting an empty text still yields one piece.
  const offered = amounts.split(",").filter((amount) => amount.trim() !== "");
  // Starts with the first amount, or with an empty text when there is none. It is read at mount
  // only, so a later change of the setting does not move the choice.
  const [selected, setSelected] = useState(offered[0] ?? "");
  const { buttonColor, buttonFrontColor } = useTheme();
  return (
    <View style={styles.box} testID="tip-box">
      <Text style={styles.title}>我要打赏</Text>
      <TouchableOpacity testID="close-tip" style={styles.cross} onPress={close}>
        <Icon name="guanbi1" size={Screen.width(40)} color="#999" />
      </TouchableOpacity>
      <View style={styles.grid}>
        {offered.map((amount) => {
          // Compares the untrimmed text, the same that pressing an amount stores.
          const isSelected = amount === selected;
          return (
            <View key={amount} style={styles.cell}>
              <TouchableOpacity
                style={[styles.amount, isSelected && { backgroundColor: buttonColor }]}
                onPress={() => setSelected(amount)}
              >
                <Text style={[styles.amountText, isSelected && { color: buttonFrontColor }]}>
                  {amount}元
                </Text>
              </TouchableOpacity>
            </View>
          );
        })}
      </View>
      <LoadingButton
        testID="send-tip"
        title="立即打赏"
        loading={isSending}
        containerStyle={styles.send}
        textStyle={[styles.sendText, { color: buttonFrontColor }]}
        onClick={() => tip(selected)}
      />
    </View>
  );
}

/**
 * Cells of 25% put four amounts in a row. The gaps are padding inside the cells, because margins
 * would add to the width and push the fourth to the next row.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(700),
    padding: Screen.width(30),
    borderRadius: Screen.width(20),
    backgroundColor: "#f5f5f5",
  },
  title: { color: "#333", fontSize: Screen.size(34), fontWeight: "bold", textAlign: "center" },
  cross: {
    position: "absolute",
    top: Screen.width(14),
    right: Screen.width(14),
    padding: Screen.width(14),
  },
  grid: { flexDirection: "row", flexWrap: "wrap", marginVertical: Screen.width(24) },
  cell: { width: "25%", padding: Screen.width(8) },
  amount: {
    height: Screen.width(76),
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
  },
  amountText: { color: "#333", fontSize: Screen.size(28) },
  send: {
    alignSelf: "center",
    width: Screen.width(360),
    height: Screen.width(80),
    borderRadius: Screen.width(40),
  },
  sendText: { fontSize: Screen.size(30), fontWeight: "bold" },
});
