/*
 * Heads the screen of an index lottery with a band for the last closing and the period on sale,
 * then a row of tabs, then the picks. A tab press goes to `box`, and `IndexBox` reads that same
 * `box` to show its content over the area of the picks. The band and the tabs lie outside that
 * area and stay in reach.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DropButtons } from "@/lottery/bet/draws/DropButtons";
import { IndexBox } from "@/lottery/bet/zhishu/IndexBox";
import { LastClosing } from "@/lottery/bet/zhishu/LastClosing";
import { indexTabs, useIndexBox } from "@/lottery/bet/zhishu/useIndexBox";
import { shortPeriod } from "../sheets/periodNotice";
import type { BandProps } from "./DrawBand";
import { PeriodBox } from "./PeriodBox";

/** An index lottery: how the last period closed, the period on sale, and the figures' tabs. */
export function IndexBand({ core, look, children }: BandProps) {
  // One instance serves the tabs, `IndexBox` and the `close` of `DropButtons`. They have to share
  // it, or a press on a tab would not reach the box that is drawn below.
  const box = useIndexBox(core);
  // There may be no record yet, or one without a last period. The notice then replaces the number
  // and `LastClosing` is left out.
  const { record } = core;
  // A tab is known to `box.press` by its position in `indexTabs`, so the order of that list
  // carries meaning. The names serve as keys and must differ.
  return (
    <>
      <View style={[styles.band, { backgroundColor: look.band }]} testID="index-header">
        <View style={styles.half}>
          <Text style={[styles.text, { color: look.quiet }]}>
            {record?.last ? `${shortPeriod(record.last.periodsNumber)}出仓指数` : "暂无开奖记录"}
          </Text>
          {record?.last && <LastClosing core={core} textColour={look.onBand} />}
        </View>
        <PeriodBox core={core} look={look} />
      </View>
      <View style={[styles.tabs, { backgroundColor: look.band }]}>
        {indexTabs.map((name, tab) => (
          <Pressable
            key={name}
            testID={`index-tab-${tab}`}
            style={styles.tab}
            onPress={() => box.press(tab)}
          >
            <Text style={[styles.tabText, { color: look.onBand }]}>{name}</Text>
            <Icon name="caret-down" size={Screen.width(20)} color={look.quiet} />
          </Pressable>
        ))}
      </View>
      <View style={styles.fill}>
        {children}
        <IndexBox core={core} box={box} chartColour={look.accent}>
          <DropButtons core={core} close={box.close} />
        </IndexBox>
      </View>
    </>
  );
}

/**
 * `half` takes 52 percent, as the narrower draw does in `DrawBand`, and `PeriodBox` stretches over
 * the other 48.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  band: { flexDirection: "row", minHeight: Screen.width(136) },
  half: {
    width: "52%",
    alignItems: "center",
    justifyContent: "center",
    borderRightWidth: 1,
    borderRightColor: "rgba(0,0,0,0.08)",
  },
  text: { fontSize: Screen.size(24) },
  tabs: {
    flexDirection: "row",
    height: Screen.width(64),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "rgba(0,0,0,0.08)",
  },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Screen.width(8),
  },
  tabText: { fontSize: Screen.size(26) },
});
