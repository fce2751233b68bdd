/*
 * Fetches the newest red-bag records and shows them as lines of account, amount and time in a
 * window of fixed height. usePage supplies the list, its state and the retry. One draw function
 * makes the line for both arrangements: a looping scroller when there are more records than fit,
 * standing lines otherwise. A failed load puts a text to tap in their place.
 */
import { StyleSheet, View } from "react-native";
import { isOff } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import { maskedAccount } from "@/domain/winners/winnerTexts";
import { ApigetNewestRedBagRecord, type RedBagRecord } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useConfig } from "@/store/config/read";

/**
 * The lines in view at once, and the limit for standing still: four records stay put, five begin
 * to run.
 */
const rows = 4;
const height = Screen.width(160);

/** Who has just got something out of a red bag, running by. */
export function WinnersTicker() {
  const isTimeHidden = isOff(useConfig("common_config").isShowRedBagRecordItemTime);
  const {
    data = [],
    pageState,
    retry,
  } = usePage({
    // A reply without data or list becomes an empty array, so that length and map below have
    // something to work on.
    load: async () => dataOf(await ApigetNewestRedBagRecord({ limit: 999 }))?.list ?? [],
  });
  // A hidden time keeps its room through opacity, since a row with two children instead of three
  // would push the amount to the right edge.
  const draw = ({ memberAccount, amount, creationTime }: RedBagRecord) => (
    <View testID="red-bag-winner" style={styles.row}>
      <Text numberOfLines={1} style={[styles.text, styles.account]}>
        {maskedAccount(memberAccount)}
      </Text>
      <Text style={styles.text}>{`喜中${amount}`}</Text>
      <Text style={[styles.text, isTimeHidden && styles.hidden]}>{creationTime}</Text>
    </View>
  );
  return (
    <View style={styles.window}>
      {pageState === 3 ? (
        <Text testID="retry-winners" style={[styles.text, styles.retry]} onPress={retry}>
          加载失败，点击重试
        </Text>
      ) : data.length > rows ? (
        <VerticalLoopScroller
          data={data}
          height={height}
          slidesPerView={rows}
          loopTime={2000}
          scrollEnabled={false}
          renderItem={({ item }) => draw(item)}
        />
      ) : (
        // So few stand all in view.
        data.map((record) => (
          <View key={`${record.memberAccount}/${record.creationTime}`} style={styles.still}>
            {draw(record)}
          </View>
        ))
      )}
    </View>
  );
}

/**
 * A row has flex 1 and no height of its own, so a standing line takes its height from still: a
 * quarter of the window, 40 of 160 units.
 */
const styles = StyleSheet.create({
  window: { width: Screen.width(600), height, marginVertical: Screen.width(30) },
  still: { height: height / rows },
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  account: { width: Screen.width(120) },
  text: { color: "#fff", fontSize: Screen.size(24), lineHeight: Screen.size(34) },
  hidden: { opacity: 0 },
  retry: { paddingVertical: Screen.width(60), textAlign: "center" },
});
