/*
 * Puts a control panel over a running game: leave, reload, see the central and the platform
 * balance, and move money to the platform. Opening it refreshes both balances, which are then read
 * from the store and not from the answers. A transfer checks the member and the amount, sends, and
 * tells the outcome in a note that fades by itself, or in a toast if the panel is gone by then.
 * The refresh and the transfer each have their own busy flag, so one does not block the other.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard, Platform, Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import { movable } from "@/common/logic/decimal";
import { secondTapOver } from "@/common/logic/timing";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsMounted } from "@/common/ui/useIsMounted";
import { mayTransfer } from "@/domain/games/platforms";
import { transferPlatform } from "@/domain/money/platformTransfer";
import { isSuccess } from "@/net/reply";
import { refusals } from "@/shell/guards";
import { useBalance } from "@/shell/member";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch, useAppSelector } from "@/store";
import { refreshPlatformBalance } from "@/store/dsf/operations";
import { isGuest, isPromotion } from "@/store/member";
import { balanceText } from "@/store/money";
import { getUserBalance, getUserInfo } from "@/store/user/operations";
import { SlidingValue } from "./SlidingValue";
import { TurningIcon } from "./TurningIcon";

interface ConsoleProps {
  /**
   * Matched exactly against the codes in the store, without the looser comparison that the lobbies
   * use.
   */
  platformCode: string;
  /** A game played for nothing, which no money reaches. */
  isTrial: boolean;
  /**
   * Serves the close button, the back key and the overlay's own dismissal alike.
   */
  onClose: () => void;
  /** Leaves the game. */
  onExit: () => void;
  /**
   * The panel does not close itself after this call.
   */
  onReload: () => void;
}

/** Over a running game: the way out, a fresh start, both balances, and money for the platform. */
export const GameConsolePanel = ({ visible, ...panel }: ConsoleProps & { visible: boolean }) => (
  <PopView visible={visible} onGone={panel.onClose} onBackKey={panel.onClose} testID="console">
    <Console {...panel} />
  </PopView>
);

/** A line that says for three seconds how it went. */
function useNote(): [note: string, say: (text: string) => void] {
  // The text is wrapped in an object so that saying the same thing twice still counts as a change.
  // With a bare string React would skip the second one, and its time would not start anew.
  const [note, setNote] = useState({ text: "" });
  // Each note clears the timer of the one before. A note at 0 seconds and another at 2 leave the
  // second in view until 5, where the first timer would have wiped it at 3. The cleanup also runs
  // when the panel goes away.
  useEffect(() => {
    if (!note.text) return;
    const timer = setTimeout(() => setNote({ text: "" }), 3000);
    return () => clearTimeout(timer);
  }, [note]);
  return [note.text, (text) => setNote({ text })];
}

function Console({ platformCode, isTrial, onClose, onExit, onReload }: ConsoleProps) {
  const balance = useBalance();
  // Undefined when the store has no platform of this code. The reads below allow for that with
  // optional chaining.
  const platform = useAppSelector((state) =>
    state.Dsf.platformList.find((one) => one.platformCode === platformCode),
  );
  const [note, say] = useNote();
  const isMounted = useIsMounted();
  // Kept as text, as the field gives it. The link beside the field fills it from the central
  // balance, and does nothing while that balance is unknown.
  const [amount, setAmount] = useState("");
  // Counts the presses on reload. The icon takes the number as its turns, so each press sets off
  // one more.
  const [reloads, setReloads] = useState(0);
  // Lets the keyboard listener take the focus away from the amount field.
  const field = useRef<TextInputHandle>(null);

  // Asks one after another: member, central balance, platform balance. Also run when the panel
  // opens, not by the button alone.
  const [refresh, isRefreshing] = useBusyPress(async () => {
    // Where the login has ended, the answer would only say so once more, over the way out.
    if (isGuest()) return;
    // A failed member request ends the whole round, as the outer catch takes it. Thrown errors
    // stop here, so the panel stays usable with the old figures.
    try {
      await dispatch(getUserInfo());
      // Has its own catch, so that a failure here does not keep the platform's balance from being
      // asked for.
      await dispatch(getUserBalance()).catch(() => undefined);
      await dispatch(refreshPlatformBalance(platformCode));
    } catch {
      // The balances before stay in view.
    }
  });
  // An effect event sees the latest refresh without being a dependency, so the effect below can
  // run at mount alone. The braces matter: they keep the promise from being returned, which React
  // would take for a cleanup function.
  const open = useEffectEvent(() => {
    refresh();
  });
  useEffect(() => open(), []);

  // On Android the keyboard can be put away while the field keeps its focus, and a further tap
  // would then not bring it back. Blurring the field lets the next tap focus it afresh. The
  // listener is removed with the panel.
  useEffect(() => {
    if (Platform.OS !== "android") return;
    const hidden = Keyboard.addListener("keyboardDidHide", () => field.current?.blur());
    return () => hidden.remove();
  }, []);

  // The checks run from the cheapest on, and nothing is sent until they pass. Each early return
  // leaves the typed amount in place, so it can be corrected or sent again.
  const [transfer, isSending] = useBusyPress(async () => {
    // Nor could they call it back: the way out of a platform is closed to them.
    if (isPromotion()) return say(refusals.promotion);
    if (!amount) return say("请输入金额");
    const reply = await transferPlatform("transIn", platformCode, amount);
    // Without a reply there is nothing to report, so it ends without a note.
    if (!reply) return;
    // A refusal shows the server's own message where there is one, otherwise the general text.
    if (!isSuccess(reply)) return say(reply.msg || "转账失败");
    // The field stays open to typing during the request. If 100 was sent and 200 stands there now,
    // 200 is kept; the field is emptied if it still holds what was sent.
    setAmount((now) => (now === amount ? "" : now));
    // A text in the reply's data is shown as the outcome. Data of another kind, or none, gives the
    // general success text.
    const outcome = typeof reply.data === "string" && reply.data ? reply.data : "转账成功";
    // The note lives inside the panel, so after closing it nobody would see it. The toast adds the
    // platform's name, as the panel no longer gives the context.
    if (isMounted()) say(outcome);
    else RT.toast(`${platform?.platformName ?? ""}${outcome}`);
    // Holds the busy state a little longer after a success, so a hasty second tap still meets a
    // disabled button.
    await secondTapOver();
  });

  // The platform's balance may also be loading at the request of another screen. Then its own
  // figure and the refresh button show it, while the central balance waits on this panel's refresh
  // alone.
  const isAsked = isRefreshing || platform?.loading === true;
  return (
    <Pressable style={styles.box} onPress={Keyboard.dismiss}>
      {note ? (
        <Text testID="console-note" style={styles.note}>
          {note}
        </Text>
      ) : null}
      <View style={styles.head}>
        <View>
          <Text style={styles.title}>游戏控制台</Text>
          <Text style={styles.subtitle}>快速操作与转账</Text>
        </View>
        <TouchableOpacity testID="console-close" hitSlop={Screen.width(20)} onPress={onClose}>
          <Icon name="close" size={Screen.size(44)} color="#888" />
        </TouchableOpacity>
      </View>

      <View style={styles.row}>
        <TouchableOpacity testID="game-exit" style={[styles.action, styles.exit]} onPress={onExit}>
          <Icon name="U+E606" size={Screen.size(44)} color="#d8383a" />
          <Text style={[styles.actionTitle, styles.exitTitle]}>退出游戏</Text>
        </TouchableOpacity>
        <TouchableOpacity
          testID="game-reload"
          style={styles.action}
          onPress={() => {
            // Counted before the reload is passed on, so the icon turns whatever the game does
            // with the call.
            setReloads(reloads + 1);
            onReload();
          }}
        >
          <TurningIcon
            name="U+E758"
            size={Screen.size(44)}
            color="#2a7de1"
            turns={reloads}
            duration={520}
          />
          <Text style={styles.actionTitle}>刷新游戏</Text>
        </TouchableOpacity>
      </View>

      <View style={styles.row}>
        <View testID="central-balance" style={styles.card}>
          <Text style={styles.caption}>可用额度</Text>
          <SlidingValue value={balanceText(balance)} isAsked={isRefreshing} />
        </View>
        <View testID="platform-balance" style={styles.card}>
          <Text style={styles.caption}>平台额度</Text>
          <SlidingValue value={balanceText(platform?.balance)} isAsked={isAsked} />
        </View>
        <TouchableOpacity
          testID="console-refresh"
          disabled={isAsked}
          style={styles.refresh}
          onPress={() => refresh()}
        >
          <TurningIcon
            name="U+E758"
            size={Screen.size(40)}
            color="#2a7de1"
            turns={isAsked}
            duration={900}
          />
        </TouchableOpacity>
      </View>

      {mayTransfer(platform) && !isTrial ? (
        <>
          <Text style={styles.label}>转入金额</Text>
          <View style={styles.field}>
            <Text style={styles.sign}>¥</Text>
            <MoneyField
              ref={field}
              // Only whole yuan can come back.
              decimals={0}
              testID="console-amount"
              style={styles.input}
              placeholder="请输入金额"
              value={amount}
              onChangeText={setAmount}
            />
            <TouchableOpacity
              testID="console-all"
              hitSlop={Screen.width(16)}
              onPress={() => balance != null && setAmount(movable(balance))}
            >
              <Text style={styles.all}>全部转入</Text>
            </TouchableOpacity>
          </View>
          <LoadingButton
            testID="console-confirm"
            title={isSending ? "处理中…" : "确认"}
            disabled={isSending}
            containerStyle={[styles.confirm, isSending && styles.busy]}
            textStyle={styles.confirmTitle}
            onClick={transfer}
          />
        </>
      ) : null}
    </Pressable>
  );
}

/**
 * The colours are fixed and do not follow the theme. In the amount row, minWidth 0 lets the input
 * shrink so that the link beside it keeps its place, and overflow on the note clips its background
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(670),
    padding: Screen.width(32),
    borderRadius: Screen.width(24),
    backgroundColor: "#fff",
  },
  note: {
    marginBottom: Screen.width(20),
    padding: Screen.width(16),
    borderRadius: Screen.width(10),
    overflow: "hidden",
    backgroundColor: "#fff4e0",
    color: "#9a5b00",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  head: { flexDirection: "row", justifyContent: "space-between" },
  title: { color: "#222", fontSize: Screen.size(34), fontWeight: "bold" },
  subtitle: { marginTop: Screen.width(6), color: quietText, fontSize: Screen.size(24) },
  row: { flexDirection: "row", columnGap: Screen.width(20), marginTop: Screen.width(24) },
  action: {
    flex: 1,
    height: Screen.width(128),
    borderRadius: Screen.width(16),
    backgroundColor: "#eef5fd",
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(8),
  },
  actionTitle: { color: "#2a7de1", fontSize: Screen.size(28) },
  exit: { backgroundColor: "#fdf0f0" },
  exitTitle: { color: "#d8383a" },
  card: {
    flex: 1,
    padding: Screen.width(18),
    borderRadius: Screen.width(16),
    backgroundColor: "#f5f6f8",
  },
  caption: { marginBottom: Screen.width(6), color: quietText, fontSize: Screen.size(24) },
  refresh: { width: Screen.width(60), alignItems: "center", justifyContent: "center" },
  label: { marginTop: Screen.width(28), color: "#555", fontSize: Screen.size(26) },
  field: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(88),
    marginTop: Screen.width(12),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(14),
    borderWidth: 1,
    borderColor: "#dfe2e7",
  },
  sign: { marginRight: Screen.width(10), color: "#222", fontSize: Screen.size(34) },
  input: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    padding: 0,
    color: "#222",
    fontSize: Screen.size(32),
  },
  all: { color: "#2a7de1", fontSize: Screen.size(26) },
  confirm: { height: Screen.width(84), marginTop: Screen.width(28), borderRadius: 999 },
  busy: { opacity: 0.6 },
  confirmTitle: { fontSize: Screen.size(32) },
});
