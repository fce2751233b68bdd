/*
 * Shows the staff's recommendations for one period of the forum's chosen lottery, with arrows to
 * walk through the periods. The lottery code from the shared forum state goes to
 * useMaterialPeriods, which gives a list of periods and a place in it; the number at that place
 * decides which lines useMaterial loads. The chooser changes that place through choose, and the
 * new number then brings in other lines.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { ForumSection } from "./ForumSection";
import { useForumLottery } from "./forumState";
import { useMaterial, useMaterialPeriods } from "./useMaterial";

/** So many lines are always there, so that the page below stays where it is. */
const leastLines = 5;

/** What the staff recommends for the chosen lottery, period by period, and what of it was right. */
export function Material({ colour }: { colour: string }) {
  const { themeColor } = useTheme();
  const { lotteryCode } = useForumLottery().lottery;
  const chosen = useMaterialPeriods(lotteryCode);
  // With no periods yet the place is -1, so this reads undefined. That undefined switches the
  // request in useMaterial off and keeps the spinner below from showing.
  const number = chosen.periods[chosen.place];
  const material = useMaterial(lotteryCode, number);
  const hasFailed = material.pageState === 3;
  // Fillers are counted only once the lines have loaded. With 2 items this gives 5 - 2 = 3
  // fillers; with 7 it gives -2, which Math.max turns into 0 before an array is made of it.
  const missing = material.pageState === 2 ? leastLines - material.items.length : 0;
  // The list goes to ForumSection only when there is a period, as without one nothing is asked
  // for. In each line only the last three signs of the number are shown, so "2024123" reads as
  // 123期.
  return (
    <ForumSection
      name="material"
      title="资料推荐"
      colour={colour}
      list={number === undefined ? undefined : material}
    >
      <PeriodChooser chosen={chosen} colour={colour} />
      <View style={styles.lines}>
        {material.items.map(({ recommendId, label, content, isBingo }) => (
          <View key={recommendId} testID="material-line" style={styles.line}>
            <Text style={styles.text}>
              <Text style={styles.quiet}>{`${number?.slice(-3)}期-${label}: `}</Text>
              {content}
            </Text>
            {isOn(isBingo) ? (
              <Text style={[styles.hit, { color: themeColor, borderColor: themeColor }]}>中</Text>
            ) : null}
          </View>
        ))}
        {Array.from({ length: Math.max(0, missing) }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all are the same
          <View key={place} style={styles.line}>
            <Text style={styles.quiet}>暂无资料</Text>
          </View>
        ))}
        {number !== undefined && material.pageState === 1 ? (
          <ActivityIndicator size="small" color="#999" style={styles.line} />
        ) : null}
        {hasFailed ? (
          <TouchableOpacity style={styles.line} onPress={material.retry}>
            <Text style={styles.quiet}>加载失败 点击重试</Text>
          </TouchableOpacity>
        ) : null}
      </View>
    </ForumSection>
  );
}

interface PeriodChooserProps {
  /**
   * This is the hook's whole result, typed from the hook itself, so a change to what
   * useMaterialPeriods returns shows up here at compile time.
   */
  chosen: ReturnType<typeof useMaterialPeriods>;
  colour: string;
}

/** Arrows lead to older and newer periods. */
function PeriodChooser({ chosen, colour }: PeriodChooserProps) {
  const { periods, place, older, choose, retry } = chosen;
  const number = periods[place];
  // The place to go to is fixed when the arrow is drawn, and a press hands it to choose. A dimmed
  // arrow is disabled as well as faded, so its place is never chosen.
  const arrow = (name: "older" | "newer", next: number, isDimmed = false) => (
    <TouchableOpacity
      testID={`${name}-period`}
      disabled={isDimmed}
      style={[styles.arrow, isDimmed && styles.dimmed]}
      onPress={() => choose(next)}
    >
      <Icon
        name={name === "older" ? "jiantou-left" : "jiantou-right"}
        size={Screen.width(36)}
        color="#666"
      />
    </TouchableOpacity>
  );
  // Stands in for the left arrow when the place is 0, or -1 with no periods. What it shows depends
  // on how the loading of older periods is going.
  const atOldest = () => {
    if (older === 1) return <ActivityIndicator size="small" color="#999" style={styles.arrow} />;
    // When all periods are known, a dimmed arrow marks the end. While more may come, or with no
    // period at all, an empty box of the arrow's size keeps the label from moving sideways.
    if (older !== 3)
      return older === 2 && number ? arrow("older", 0, true) : <View style={styles.arrow} />;
    // Loading older periods has failed here, so the arrow's spot becomes a button that tries
    // again.
    return (
      <TouchableOpacity testID="retry-periods" style={styles.arrow} onPress={retry}>
        <Icon name="shuaxin" size={Screen.width(36)} color="#666" />
      </TouchableOpacity>
    );
  };
  // With three periods and place 2, the newer arrow is dimmed because 2 is the last index; at
  // place 1 it leads to 2. Without a number, the label stays empty and its border transparent
  // until it is known that there are no periods, so no false "none" flashes up while loading.
  return (
    <View style={styles.chooser}>
      {place > 0 ? arrow("older", place - 1) : atOldest()}
      {number === undefined ? (
        <Text style={[styles.period, older !== 2 && styles.bare]}>
          {older === 2 ? "暂无期数" : ""}
        </Text>
      ) : (
        <Text
          testID="material-period"
          style={[styles.period, { color: colour, borderColor: colour }]}
        >
          第{number}期
        </Text>
      )}
      {number === undefined ? (
        <View style={styles.arrow} />
      ) : (
        arrow("newer", place + 1, place === periods.length - 1)
      )}
    </View>
  );
}

/**
 * Five lines of 72 need 360, which the minimum height of 400 in lines covers, so the block keeps
 * its room while it shows just a spinner or the retry line.
 */
const styles = StyleSheet.create({
  chooser: {
    paddingVertical: Screen.width(16),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(24),
  },
  arrow: {
    width: Screen.width(72),
    height: Screen.width(56),
    alignItems: "center",
    justifyContent: "center",
  },
  dimmed: { opacity: 0.3 },
  period: {
    minWidth: Screen.width(360),
    paddingVertical: Screen.width(10),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(30),
    color: quietText,
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  bare: { borderColor: "transparent" },
  lines: { minHeight: Screen.width(400), paddingHorizontal: Screen.width(24) },
  line: {
    minHeight: Screen.width(72),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#eee",
  },
  text: { flex: 1, color: "#333", fontSize: Screen.size(28) },
  quiet: { color: quietText, fontSize: Screen.size(28) },
  hit: {
    width: Screen.width(40),
    height: Screen.width(40),
    borderWidth: 1,
    borderRadius: Screen.width(20),
    fontSize: Screen.size(22),
    lineHeight: Screen.width(38),
    textAlign: "center",
  },
});
