/*
 * Shows a line over the options with the highest prize and a way to the rules, badges with the
 * prize levels for one particular play, and a box that lists the odds of each record. Most of what
 * it draws is read from the picker through `useLiveState`, so it follows a change of play or odds
 * without new props. The one state kept here is whether the box is open. `Prize` reads its own
 * part of the picker, apart from the rest of the head.
 */
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { useOddsText } from "@/lottery/official/picker/OddsText";
import { highestPrize } from "@/lottery/official/picker/odds";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import type { GuideRoute } from "@/shell/routes";

/** Above the options of a play: what it wins at most, and its rules. */
export function PlayHead({ picker }: { picker: NumberPicker }) {
  // Taken from the picker at render time, not followed through `useLiveState`. It completes the
  // name of the rules page: "PK10" leads to `PlaywayPK10`. The cast to `GuideRoute` checks nothing
  // at run time, so a type without such a route wouldn't show up when compiling.
  const { lotteryTypeCode } = picker.get();
  // While no play is chosen, `?.` gives undefined, the comparison is false and the badges stay
  // away.
  const isPlayWithLevels = useLiveState(
    picker,
    (state) => state.playwayCurr?.playwayCode === "SXZXZUH",
  );
  // The badges and the box list these same records in the same order. `rewardCode` is the key in
  // both, so it has to be unique within the list.
  const records = useLiveState(picker, (state) => state.MemRewardSeekArrOrigin);
  const [showsOdds, setShowsOdds] = useState(false);
  const close = () => setShowsOdds(false);
  return (
    <>
      <View style={styles.line}>
        <Pressable testID="odds-details" style={styles.link} onPress={() => setShowsOdds(true)}>
          <Prize picker={picker} />
          <Icon name="chevron-forward" size={Screen.width(24)} color="#999" />
        </Pressable>
        <Pressable
          testID="play-rules"
          style={styles.link}
          onPress={() => NavigationUtil.goPage(`Playway${lotteryTypeCode}` as GuideRoute)}
        >
          <Text style={styles.text}>玩法说明</Text>
          <Icon name="chevron-forward" size={Screen.width(24)} color="#999" />
        </Pressable>
      </View>
      {isPlayWithLevels && (
        <View style={styles.badges}>
          {records.map((record) => (
            <Level key={record.rewardCode} picker={picker} record={record} />
          ))}
        </View>
      )}
      <PopView visible={showsOdds} testID="odds-box" onTouchOutside={close}>
        <View style={styles.box}>
          <Text style={styles.title}>赔率详情</Text>
          <ScrollView style={styles.records}>
            {records.map((record) => (
              <OddsRow key={record.rewardCode} picker={picker} record={record} />
            ))}
          </ScrollView>
          <TouchableOpacity testID="close-odds" style={styles.close} onPress={close}>
            <Text style={{ color: picker.look.accent, fontSize: Screen.size(30) }}>关闭</Text>
          </TouchableOpacity>
        </View>
      </PopView>
    </>
  );
}

function Prize({ picker }: { picker: NumberPicker }) {
  const record = useLiveState(picker, (state) => state.MemRewardSeek);
  // Uses the record from the line above, so the two have to stay in this order. Without a record
  // the prize is 0 and the text reads 最高奖金:0元.
  const prize = useLiveState(picker, (state) => (record ? highestPrize(record, state) : 0));
  return (
    <Text style={styles.text} testID="highest-prize">
      最高奖金:<Text style={{ color: picker.look.figure }}>{prize}</Text>元
    </Text>
  );
}

interface RecordProps {
  picker: NumberPicker;
  record: MemRewardSeekBarVo;
}

/**
 * `useOddsText` is a hook, so each record needs a component of its own. Called straight in the
 * `map` above, the number of hooks would change with the length of the list, which React doesn't
 * allow.
 */
const Level = ({ picker, record }: RecordProps) => (
  <View style={styles.badge}>
    <Icon name="trophy" size={Screen.width(30)} color="#ffb400" />
    <Text style={styles.odds}>{useOddsText(picker, record)}</Text>
    <Text style={styles.small}>{record.rewardName}</Text>
  </View>
);

/**
 * Split off for the same reason as `Level`: one record, one call of the hook.
 */
const OddsRow = ({ picker, record }: RecordProps) => (
  <View style={styles.record} testID="odds-line">
    <Text style={styles.text}>赔率：{record.rewardName}</Text>
    <Text style={styles.odds}>{useOddsText(picker, record)}</Text>
  </View>
);

/**
 * `flexGrow: 0` on `records` undoes the growth that a `ScrollView` has by itself. The box is thus
 * as high as its rows need, until `maxHeight` stops it and the rows scroll.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginBottom: Screen.width(12),
  },
  link: { flexDirection: "row", alignItems: "center", height: Screen.width(56) },
  text: { color: "#666", fontSize: Screen.size(26) },
  badges: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-around" },
  badge: { alignItems: "center", marginBottom: Screen.width(12) },
  odds: { color: "#e02020", fontSize: Screen.size(28) },
  small: { color: quietText, fontSize: Screen.size(22) },
  box: {
    width: Screen.width(600),
    padding: Screen.width(28),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: { color: "#333", fontSize: Screen.size(34), textAlign: "center" },
  records: { flexGrow: 0, maxHeight: Screen.height(700), marginVertical: Screen.width(16) },
  record: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingVertical: Screen.width(14),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  close: { alignSelf: "flex-end", padding: Screen.width(12) },
});
