import type { ComponentType, ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useCentred } from "@/common/ui/useCentred";
import { useLiveState } from "@/common/ui/useLiveState";
import { GroupButton, GroupColumn } from "@/lottery/bet/picker/GroupColumn";
import { IndexRule } from "@/lottery/bet/zhishu/IndexRule";
import type { PlaywayNode } from "@/net/catalogue";
import { RetryView } from "@/shell/ui/RetryView";
import type { NumberPicker } from "./numberPicker";
import { OddsLines } from "./OddsText";
import type { PickOptionProps } from "./OptionCell";
import { PickOption } from "./PickOption";
import { PickRows, type RowProps, UsualRowHead } from "./PickRows";
import { PositionBoxes } from "./PositionBoxes";
import { playsOf } from "./picks";
import { TypedEntries } from "./TypedEntries";

export interface LotteryNumbPickerProps {
  picker: NumberPicker;
  /** The play groups on offer. */
  playwayTree: readonly PlaywayNode[];
  pieces?: PickerPieces;
}

/** What a skin draws in its own way. The usual pieces stand where it names none. */
export interface PickerPieces {
  /** The tile of a ball, a word or dice. */
  Option?: ComponentType<PickOptionProps>;
  /** Above the options of a row. */
  RowHead?: ComponentType<RowProps>;
  /** Above all options: the odds that belong to no single one. */
  Head?: ComponentType<{ picker: NumberPicker }>;
}

const noPieces: PickerPieces = {};

/** Play groups at the left, the group's plays along the top, and the play in view below them. */
export function LotteryNumbPicker({ picker, playwayTree, pieces }: LotteryNumbPickerProps) {
  return (
    <GroupColumn
      look={picker.look}
      groups={playwayTree.map((group) => (
        <Group key={group.playwayTypeCode} picker={picker} group={group} />
      ))}
    >
      <PlayBar picker={picker} />
      <PlayContent picker={picker} pieces={pieces} />
    </GroupColumn>
  );
}

function Group({ picker, group }: { picker: NumberPicker; group: PlaywayNode }) {
  const code = group.playwayTypeCode;
  const isOpen = useLiveState(picker, (state) => state.playwayGroupCurr?.playwayTypeCode === code);
  const hasBets = useLiveState(picker, ({ creditSelectArr }) =>
    creditSelectArr.some(({ playwayTypeCode }) => playwayTypeCode === code),
  );
  const open = () => {
    if (picker.get().seekLoading !== 1) picker.open(group);
  };
  return (
    <GroupButton group={group} look={picker.look} isOpen={isOpen} hasBets={hasBets} open={open} />
  );
}

/** The plays of the group in view. A few are `isSpread` over the width of the bar. */
export function PlayBar({
  picker,
  isSpread = false,
}: {
  picker: NumberPicker;
  isSpread?: boolean;
}) {
  const group = useLiveState(picker, (state) => state.playwayGroupCurr);
  const current = useLiveState(picker, (state) => state.playwayCurr?.playwayCode);
  const { accent, onAccent, faint, plays: style } = picker.look;
  const { row, item } = useCentred(current);
  const plays = playsOf(group);
  const onButtons = style === "buttons";
  if (onButtons && plays.length < 2) return null;
  return (
    <ScrollView
      // Another group starts at its first play.
      key={group?.playwayTypeCode}
      {...row}
      horizontal
      keyboardShouldPersistTaps="handled"
      style={styles.plays}
      contentContainerStyle={[styles.playList, isSpread && styles.spread]}
      showsHorizontalScrollIndicator={false}
    >
      {plays.map((play) => {
        const isOpen = play.playwayCode === current;
        return (
          <Pressable
            key={play.playwayCode}
            testID={`play-${play.playwayCode}`}
            style={
              onButtons
                ? [styles.playButton, { backgroundColor: isOpen ? accent : faint }]
                : [styles.play, isSpread && styles.spread]
            }
            onLayout={item(play.playwayCode ?? "")}
            onPress={() => !isOpen && picker.open(group, play)}
          >
            <Text style={[styles.playText, isOpen && { color: onButtons ? onAccent : accent }]}>
              {play.playwayName}
            </Text>
            {!onButtons && <View style={[styles.mark, isOpen && { backgroundColor: accent }]} />}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/** The odds and the options of the play in view, or what stands in their place while they load. */
export function PlayContent({
  picker,
  pieces: { Option = PickOption, RowHead = UsualRowHead, Head = LooseOdds } = noPieces,
  children,
}: Pick<LotteryNumbPickerProps, "picker" | "pieces"> & {
  /** Between the odds and the options. */
  children?: ReactNode;
}) {
  const pickConfig = useLiveState(picker, (state) => state.pickConfig);
  const play = useLiveState(picker, (state) => state.playwayCurr);
  const loading = useLiveState(picker, (state) => state.seekLoading);
  if (!play) return null;
  // The server offers a play that this version doesn't know: the others can still be chosen.
  const { onGround } = picker.look;
  if (!pickConfig) return <RetryView textColor={onGround} tryTips="" tips="暂无开启的玩法" />;
  if (loading === 1) return <LoadingView />;
  if (loading === 3) return <RetryView textColor={onGround} onPress={picker.loadOdds} />;
  return (
    <ScrollView
      key={play.playwayCode}
      testID="play-content"
      contentContainerStyle={styles.scrolled}
      keyboardShouldPersistTaps="handled"
    >
      <Head picker={picker} />
      <IndexRule lotteryTypeCode={picker.get().lotteryTypeCode} />
      {children}
      {pickConfig.simplex ? (
        <TypedEntries picker={picker} />
      ) : (
        <PickRows picker={picker} pickConfig={pickConfig} Option={Option} RowHead={RowHead} />
      )}
      <PositionBoxes picker={picker} />
    </ScrollView>
  );
}

function LooseOdds({ picker }: { picker: NumberPicker }) {
  const records = useLiveState(picker, (state) => state.MemRewardSeekArrOrigin);
  const hasOddsByOption = useLiveState(picker, (state) => state.MemRewardSeekArr.length > 0);
  return hasOddsByOption ? null : <OddsLines picker={picker} records={records} />;
}

const styles = StyleSheet.create({
  plays: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderBottomColor: "#eee" },
  playList: { paddingHorizontal: Screen.width(8) },
  play: {
    height: Screen.width(80),
    paddingHorizontal: Screen.width(16),
    alignItems: "center",
    justifyContent: "center",
  },
  spread: { flexGrow: 1 },
  playButton: {
    height: Screen.width(56),
    marginVertical: Screen.width(14),
    marginHorizontal: Screen.width(8),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(28),
    justifyContent: "center",
  },
  playText: { color: "#333", fontSize: Screen.size(28) },
  mark: {
    position: "absolute",
    bottom: 0,
    width: Screen.width(48),
    height: Screen.width(5),
    borderRadius: Screen.width(3),
  },
  scrolled: { padding: Screen.width(16), paddingBottom: Screen.width(40) },
});
