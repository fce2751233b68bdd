/*
 * Draws the scrolling list of lotteries for one tab of the hall. The store's latest periods and
 * the tab go into the list lookup, and each record found becomes a row keyed by its lottery code.
 */
import { FlatList } from "react-native";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { useAppSelector } from "@/store";
import { getLotteryListByGroupName, type LotterySectionKey } from "@/store/lottery/lists";
import { HallRow } from "./HallRow";

/** The lotteries of one tab. */
export function HallPage({ tab }: { tab: LotterySectionKey }) {
  // The lookup runs again on each render, so new periods in the store reach the rows. Lottery
  // codes must be unique within a tab, since they are the row keys.
  const periods = useAppSelector((state) => state.Lottery.lotteryLatelyLpVo);
  return (
    <FlatList
      testID={`hall-${tab.key}`}
      data={getLotteryListByGroupName(tab, periods)}
      keyExtractor={({ lotteryCode }) => lotteryCode}
      renderItem={({ item }) => <HallRow record={item} />}
      ListHeaderComponent={<VerticalSpacer size={Screen.width(10)} />}
      ListEmptyComponent={<EmptyText />}
      windowSize={5}
    />
  );
}
