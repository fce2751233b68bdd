/*
 * Warns a buyer about the payment rules before an order and reports whether to go on.
 * passRechargeTips first looks for a stored time under the member's account and passes straight
 * through if it falls on today. Otherwise it opens the pop and waits for the answer. Ticking the
 * box and confirming stores the current time, which the next call then finds.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { isToday } from "@/common/logic/dates";
import { askOverlay } from "@/common/overlay/ask";
import { ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { storage } from "@/platform/storage";
import { TickBox } from "@/shell/ui/TickBox";
import { store } from "@/store";
import { useTheme } from "@/store/config/theme";

/**
 * When the member last asked not to be told again that day. Whoever else buys on this phone hasn't read
 * it yet.
 */
const silenced = () => ({
  key: "PENDLIST-RECHARGE-TIPS-SHOWDATE",
  id: store.getState().User.userInfo.memberAccount,
});

/** Tells buyers what they are about to do, unless they know it for today. False: they turn back. */
export async function passRechargeTips(): Promise<boolean> {
  // A failed read becomes undefined instead of a rejection, so trouble with the storage doesn't
  // break off the buyer's tap with an error.
  const since = await storage.load<unknown>(silenced()).catch(() => undefined);
  if (isToday(since, Date.now())) return true;
  const answer = await askOverlay<boolean>((answer) => (
    <PopView onBackKey={() => answer(false)}>
      <PendRechargeTipsPop answer={answer} />
    </PopView>
  ));
  // An overlay that ends without an answer gives undefined, which counts as turning back.
  return answer === true;
}

function PendRechargeTipsPop({ answer }: { answer: (goesOn: boolean) => void }) {
  // The tick lives in the pop until it is confirmed; ticking and then cancelling stores nothing.
  const [isKnown, setIsKnown] = useState(false);
  const { themeColor } = useTheme();
  // The first point is an element because part of it is red. It is nested in the Text of its row,
  // as the plain strings are, and so takes on the same style.
  const points = [
    <Text key="pay">
      下单后请在10分钟内完成付款,并<Text style={styles.red}>主动上传付款凭证</Text>
      (转账成功的截图)
    </Text>,
    "无法付款请主动取消订单,避免影响后续充值权益",
    "请按照下单金额进行付款,修改金额造成的损失由您承担",
    "超过10分钟订单将自动撤销,造成损害自行承担！",
  ];
  return (
    <ConfirmBox
      title="温馨提示"
      cancelText="取消"
      confirmText="确认"
      containerStyle={styles.box}
      onCancel={() => answer(false)}
      onConfirm={() => {
        // The save isn't awaited, so the buyer goes on at once. silenced() supplies the same key
        // and account id that the load uses; were they to differ, the tick would have no effect.
        if (isKnown) storage.save({ ...silenced(), data: Date.now() });
        answer(true);
      }}
      content={
        <View style={styles.points}>
          {points.map((point, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the points never change
            <View key={place} style={styles.point}>
              <View style={[styles.number, { backgroundColor: themeColor }]}>
                <Text style={styles.digit}>{place + 1}</Text>
              </View>
              <Text style={styles.text}>{point}</Text>
            </View>
          ))}
          <TickBox
            testID="tips-known"
            isTicked={isKnown}
            label="我已了解,今日不再提示"
            onPress={() => setIsKnown(!isKnown)}
          />
        </View>
      }
    />
  );
}

/**
 * The radius of 18 is half of the side of 36, which makes the numbers' ground a circle.
 */
const styles = StyleSheet.create({
  box: { width: Screen.width(620) },
  points: {
    paddingHorizontal: Screen.width(32),
    paddingBottom: Screen.width(32),
    rowGap: Screen.width(24),
  },
  point: { flexDirection: "row", columnGap: Screen.width(16) },
  number: {
    width: Screen.width(36),
    height: Screen.width(36),
    marginTop: Screen.width(2),
    borderRadius: Screen.width(18),
    alignItems: "center",
    justifyContent: "center",
  },
  digit: { color: "#fff", fontSize: Screen.size(22) },
  text: { flex: 1, color: "#333", fontSize: Screen.size(26), lineHeight: Screen.size(40) },
  red: { color: "#e02020" },
});
