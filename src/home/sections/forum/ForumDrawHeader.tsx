/*
 * Shows the row of lotteries with the latest draw on homes that lack the rest of the forum. Three
 * variants differ in the look of the row and in how the draw is shown, and each asks the
 * operator's isShowForumTab first. The row and the draw meet in the shared forum state: a press in
 * the row changes the lottery the draw reads.
 */
import { useIsFocused } from "@react-navigation/native";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { isOff, isOn } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { LotteryDrawBoxes } from "@/domain/draws/LotteryDrawBoxes";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { useConfig } from "@/store/config/read";
import { ForumDraw } from "./ForumDraw";
import { darkLotteries, edgedLotteries, ForumLotteries, framedLotteries } from "./ForumLotteries";
import { useForumLottery } from "./forumState";

/** The draws of the forum's lotteries on a home without the forum, where the operator wants them. */
export function ForumDrawHeader({ style }: { style?: StyleProp<ViewStyle> }) {
  // The hidden header mounts no ForumDraw, so the live periods that ForumDraw asks for are not
  // asked for either.
  const { isShowForumTab } = useConfig("app_config");
  return isOff(isShowForumTab) ? null : (
    <View testID="forum-draws" style={style}>
      <ForumLotteries look={edgedLotteries} />
      <ForumDraw />
    </View>
  );
}

/** The same with the time left in boxes. */
export function BoxedDrawHeader() {
  const { isShowForumTab } = useConfig("app_config");
  return isOff(isShowForumTab) ? null : <BoxedDraw />;
}

/**
 * A component of its own, because a hook cannot be called on a condition: this way useLivePeriods
 * runs only while the header is shown. LotteryDrawBoxes is used here without ForumDraw, which
 * would make that call itself.
 */
function BoxedDraw() {
  useLivePeriods(useIsFocused());
  return (
    <View testID="forum-draws" style={styles.boxed}>
      <ForumLotteries look={framedLotteries} />
      <LotteryDrawBoxes lottery={useForumLottery().lottery} />
    </View>
  );
}

/** The same on dark ground, for mark-six lotteries alone. */
export function DarkDrawHeader() {
  const { isShowForumTab } = useConfig("app_config");
  const { lottery } = useForumLottery();
  // For another type of lottery the row stays, so that the member can get back to a mark-six one;
  // only the draw goes. The colours given here come after ForumDraw's own, so this background wins
  // over the lottery's.
  return isOn(isShowForumTab) ? (
    <View testID="forum-draws" style={styles.dark}>
      <ForumLotteries look={darkLotteries} />
      {lottery.lotteryTypeCode === "LHC" ? (
        <ForumDraw
          backgroundColor="#45372b"
          textColor="#fff"
          numberColor="#ff8a7a"
          linkColor="#0e88f5"
        />
      ) : null}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  dark: { backgroundColor: "#342a21" },
  boxed: {
    width: Screen.width(722),
    marginBottom: Screen.width(12),
    alignSelf: "center",
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
});
