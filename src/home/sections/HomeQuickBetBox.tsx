/*
 * Shows a randomly drawn bet for one fixed lottery and play, and carries it to the bet screen on
 * request. A draw is made when the box mounts and again on a press of the redraw button; the drawn
 * numbers and the picker they came from live together in one state value. The box stays away when
 * the lottery is not on offer, the configuration switches it off, or no draw could be made.
 * Confirming here only navigates with the numbers filled in.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { isOn, same } from "@/common/logic/isOn";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { PlaySelection } from "@/domain/betting/playSelection";
import { DrawBallsDefault } from "@/domain/draws/DrawResult";
import { randOrderBallList } from "@/domain/plays/official/randomPick";
import { findPlay } from "@/domain/plays/official/tables";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/**
 * These three constants belong together: their codes find the picker, and the whole objects travel
 * to the bet screen. The line that names the play in the box is written out separately, so a
 * change of play has to reach that text too.
 */
const lottery = { lotteryCode: "CQSSC", lotteryTypeCode: "SSC", lotteryName: "欢乐生肖" };
const playwayGroupCurr = { playwayTypeName: "五星", playwayTypeCode: "WX" };
const playwayCurr = { playwayName: "直选复式", playwayCode: "WXZXFS" };

/** One random bet of this play. */
function drawPick() {
  const { lotteryTypeCode } = lottery;
  const { playwayTypeCode } = playwayGroupCurr;
  const { playwayCode } = playwayCurr;
  // A play without an entry in the tables gives no picker. The draw is then skipped, the result is
  // undefined, and the box renders nothing.
  const pickConfig = findPlay(lotteryTypeCode, playwayTypeCode, playwayCode)?.picker;
  const picked =
    pickConfig && randOrderBallList({ pickConfig, lotteryTypeCode, playwayTypeCode, playwayCode });
  // The picker stays beside its numbers so that the bet is later handed over with the same rules
  // it was drawn by.
  return picked ? { pickConfig, selectArr: picked.selectArr } : undefined;
}

/** Offers a random bet; the bet screen opens with it, and there the member decides. */
export function HomeQuickBetBox() {
  const theme = useTheme();
  const { isShowQuickBetBox, homeQuickBetConfig } = useConfig("app_config");
  const { themeColor } = homeQuickBetConfig;
  // Yields a plain boolean, so other changes to the lottery list do not render the box again as
  // long as the answer stays the same. A lottery whose supportPlayway equals 2 does not count as
  // offered.
  const isOffered = useAppSelector((state) =>
    state.Lottery.lotteryList.some(
      (one) => one.lotteryCode === lottery.lotteryCode && !same(one.supportPlayway, 2),
    ),
  );
  // The function is passed without being called, so React runs it once on mount and not on each
  // render. The redraw button passes it in the same way as an updater; it ignores the previous
  // pick and returns a new one.
  const [pick, setPick] = useState(drawPick);
  // This exit must stay below the hooks above, since React needs them to run in the same order on
  // each render.
  if (!isOffered || !isOn(isShowQuickBetBox) || !pick) return null;

  const bet = () => {
    const { selectArr, pickConfig } = pick;
    // The spreads add the names and codes of group and play to the selection, which makes it
    // complete without a second lookup. The count is fixed at 1 because a draw stands for a single
    // bet.
    const selection: PlaySelection = {
      betContent: selectArr,
      betCount: 1,
      rpRate: 0,
      position: null,
      pickConfig,
      ...playwayGroupCurr,
      ...playwayCurr,
    };
    // The numbers go along twice, as the bare selection and inside the one finished entry of
    // creditSelectArr. Both come from the same pick and must not drift apart.
    NavigationUtil.goPage("LotteryPurchase", {
      ...lottery,
      selectArr,
      playwayGroupCurr,
      playwayCurr,
      creditSelectArr: [selection],
    });
  };

  // The balls need one flat list of strings, while a pick is grouped by position: [[3],[0],[7]]
  // would be shown as "3", "0", "7".
  return (
    <View testID="quick-bet" style={[styles.box, { backgroundColor: theme.bg3 }]}>
      <View style={styles.line}>
        <View style={styles.title}>
          <View style={[styles.badge, { backgroundColor: themeColor }]}>
            <HotLetters />
          </View>
          <Text style={[styles.name, { color: theme.text333 }]}>{lottery.lotteryName}</Text>
        </View>
        <Pressable
          testID="other-numbers"
          style={styles.title}
          hitSlop={10}
          onPress={() => setPick(drawPick)}
        >
          <Icon name="U+E758" size={Screen.size(28)} color={theme.text333} />
          <Text style={[styles.other, { color: theme.text333 }]}>换一组</Text>
        </Pressable>
      </View>
      <Text style={[styles.small, { color: theme.text757575 }]}>全网最火爆彩票，随机规格体验</Text>
      <Text style={[styles.small, { color: theme.text757575 }]}>五星直选-复式</Text>
      <View style={styles.line}>
        <DrawBallsDefault
          lotteryTypeCode={lottery.lotteryTypeCode}
          list={pick.selectArr.flat().map(String)}
          renderPlus={false}
          isRand={false}
          groupStyle={styles.balls}
        />
        <Pressable
          testID="quick-bet-go"
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: themeColor },
            pressed && styles.pressed,
          ]}
          onPress={bet}
        >
          <Text style={styles.buttonText}>确认投注</Text>
        </Pressable>
      </View>
    </View>
  );
}

/** "HOT", drawn: small letters of a font stand higher in their line than the eye wants. */
const HotLetters = () => (
  <Svg width={Screen.width(50)} height={Screen.width(16)} viewBox="0 0 50 16">
    <Path
      d="M5 1 3 15M15 1l-2 14M4 8h10M26 2c8 0 6 12-2 12s-6-12 2-12M34 2h14M41 2l-2 13"
      stroke="#fff"
      strokeWidth={3.2}
      fill="none"
    />
  </Svg>
);

/**
 * The box has a fixed height, and its four lines share out what is left over evenly. The balls
 * take the width that remains beside the button, less a gap of 60.
 */
const styles = StyleSheet.create({
  box: {
    height: Screen.width(250),
    marginTop: Screen.width(24),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(16),
    justifyContent: "space-evenly",
    boxShadow: "0 2px 8px rgba(202,202,202,0.3)",
  },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  badge: {
    width: Screen.width(72),
    height: Screen.width(28),
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  name: { fontSize: Screen.size(30) },
  other: { fontSize: Screen.size(28) },
  small: { fontSize: Screen.size(20) },
  balls: { flex: 1, justifyContent: "space-between", marginRight: Screen.width(60) },
  button: {
    width: Screen.width(190),
    height: Screen.width(60),
    borderRadius: Screen.width(30),
    alignItems: "center",
    justifyContent: "center",
  },
  pressed: { opacity: 0.7 },
  buttonText: { color: "#fff", fontSize: Screen.size(30) },
});
