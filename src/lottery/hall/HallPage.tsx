import { FlatList, StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { useAppSelector } from "@/store";
import { getLotteryListByGroupName, type LotterySectionKey } from "@/store/lottery/lists";
import { HallRow } from "./HallRow";

/** The lotteries of one tab. */
export function HallPage({ tab }: { tab: LotterySectionKey }) {
  const periods = useAppSelector((state) => state.Lottery.lotteryLatelyLpVo);
  return (
    <FlatList
      testID={`hall-${tab.key}`}
      data={getLotteryListByGroupName(tab, periods)}
      keyExtractor={({ lotteryCode }) => lotteryCode}
      renderItem={({ item }) => <HallRow record={item} />}
      ListHeaderComponent={<VerticalSpacer size={Screen.width(10)} />}
      ListEmptyComponent={<Text style={styles.empty}>暂无数据</Text>}
      windowSize={5}
    />
  );
}

const styles = StyleSheet.create({
  empty: {
    marginTop: Screen.width(200),
    color: "#999",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
});
