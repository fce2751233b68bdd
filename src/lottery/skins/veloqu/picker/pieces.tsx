/*
 * Gathers this skin's parts into two sets, officialPieces and creditPieces, in the shapes that the
 * shared pickers define. The official set joins components of the neighbouring modules with a help
 * line, while the credit set has its head and its tile here. For a credit option CreditTile
 * settles the columns and Face the look, both by the same tests for dice and balls, so that width
 * and look agree. Sizes belongs to neither set: it shows an official picker of its own, with its
 * own loading and retry.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { creditHelp, ruleOf } from "@/domain/plays/credit/help/creditHelp";
import type { CreditPicker } from "@/domain/plays/credit/types";
import { isOnSigns } from "@/domain/plays/signPlays";
import { oddsTexts } from "@/lottery/credit/picker/CreditOdds";
import {
  OptionCell,
  type OptionProps,
  type PricedOption,
  useIsPicked,
} from "@/lottery/credit/picker/OptionCell";
import type { CreditPieces, PickerHeadProps } from "@/lottery/credit/picker/pieces";
import { ThreeNumbers } from "@/lottery/credit/picker/ThreeNumbers";
import { optionsOf, shownPickers } from "@/lottery/credit/slip/picks";
import type { PickerPieces } from "@/lottery/official/picker/LotteryNumbPicker";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { PickRows } from "@/lottery/official/picker/PickRows";
import { isDice, skinLook } from "../look";
import { Help } from "./Help";
import { OfficialOption } from "./OfficialOption";
import { oddsText } from "./odds";
import { RowHead } from "./RowHead";
import { placeNumber } from "./threeNumbers";
import { BallTile, ClothTile, clothColumns, WordTile, waveOf, wordColumns } from "./tiles";

function PlayHelp({ picker }: { picker: NumberPicker }) {
  const { lotteryTypeCode } = picker.get();
  const help = useLiveState(picker, (state) => state.pickConfig?.help ?? "");
  const records = useLiveState(picker, (state) => state.MemRewardSeekArrOrigin);
  // Once MemRewardSeekArr has entries, Help gets no prizes. While it is empty, every original
  // record is listed there with its name and odds, and a missing name becomes empty text.
  const stands = useLiveState(picker, (state) => state.MemRewardSeekArr.length > 0);
  return (
    <Help
      text={help}
      look={skinLook(lotteryTypeCode)}
      inOdds={isDice(lotteryTypeCode)}
      prizes={
        stands
          ? []
          : records.map((record) => [record.rewardName ?? "", oddsText(lotteryTypeCode, record)])
      }
    />
  );
}

/** Official play in the clothes of this skin. */
export const officialPieces: PickerPieces = { Option: OfficialOption, RowHead, Head: PlayHelp };

/** Big, small, odd and even: they stand above the sums of K3. */
export function Sizes({ sizes }: { sizes: NumberPicker }) {
  // The hooks stand before the early return, because React needs the same hooks in the same order
  // on each render, with or without a pickConfig.
  const pickConfig = useLiveState(sizes, (state) => state.pickConfig);
  const loading = useLiveState(sizes, (state) => state.seekLoading);
  const { accent, onGround } = sizes.look;
  if (!pickConfig) return null;
  // A seekLoading of 2 shows the rows and 1 the spinner; any other value shows the text that calls
  // loadOdds again when pressed.
  return loading === 2 ? (
    <PickRows picker={sizes} pickConfig={pickConfig} Option={OfficialOption} RowHead={RowHead} />
  ) : (
    <View style={styles.sizes}>
      {loading === 1 ? (
        <ActivityIndicator color={onGround} />
      ) : (
        <Text
          testID="sizes-retry"
          style={[styles.retry, { color: accent }]}
          onPress={sizes.loadOdds}
        >
          加载失败，点击重试
        </Text>
      )}
    </View>
  );
}

/**
 * A picker without a rule gives empty text instead of undefined, so two such neighbours count as
 * having the same rule.
 */
const ruleText = (lotteryTypeCode: string, { code }: CreditPicker): string =>
  ruleOf(creditHelp(lotteryTypeCode as LotteryTypeCode), code)?.rule ?? "";

/** The picker's name, and its rule unless the one above it has the same. */
function CreditHead({ slip, picker, hasTitle }: PickerHeadProps) {
  const { lotteryTypeCode } = slip.get();
  const look = skinLook(lotteryTypeCode);
  const rule = ruleText(lotteryTypeCode, picker);
  const pickers = shownPickers(slip.get());
  // For the first picker the index is -1, which gives undefined, so its rule is shown. Only the
  // direct neighbour counts: with the rules A, A, B, A the first, third and fourth heads show
  // theirs. The lookup goes by identity, so picker has to be an object out of shownPickers.
  const before = pickers[pickers.indexOf(picker) - 1];
  const isNew = !before || ruleText(lotteryTypeCode, before) !== rule;
  return (
    <View style={styles.head}>
      {hasTitle && <Text style={[styles.title, { color: look.onBand }]}>{picker.title}</Text>}
      <Help text={isNew ? rule : ""} look={look} />
    </View>
  );
}

function columnsOf(props: OptionProps): number {
  // This is asked for each option and not for the whole picker. One or two digits or a single
  // other character, such as 7, 27 or 大, count as a ball unless the content style is text or
  // missing; 123 or a word of two characters does not.
  if (isBall(props)) return isWave(props) ? 6 : 5;
  return wordColumns(optionsOf(props.picker).length);
}

/** An option of credit play: a number on a ball, anything else on a tile. */
function CreditTile(props: OptionProps) {
  const { slip, picker } = props;
  const onCloth = isDice(slip.get().lotteryTypeCode);
  // On cloth the picker's code alone decides: SBTH gives six columns and a code that is not in the
  // table four. Elsewhere a picker of eight words gets four columns and one of seven gets three.
  const columns = onCloth ? clothColumns(picker.code) : columnsOf(props);
  return (
    <OptionCell {...props} inARow={columns} style={styles.cell}>
      <Face {...props} />
    </OptionCell>
  );
}

const isWave = ({ picker }: OptionProps) => picker.contentStyle === "lhcBall";
/** Beside numbers, big, small, odd and even stand on balls, too. */
const isBall = ({ picker: { contentStyle = "text" }, option }: OptionProps): boolean =>
  contentStyle !== "text" && /^(\d{1,2}|\D)$/.test(option.content);

function Face(props: OptionProps) {
  const { slip, option } = props;
  const { lotteryCode, lotteryTypeCode, playwayGroupCurr } = slip.get();
  // Several odds of one option become one text with slashes between them. An empty list joins to
  // empty text, for which the tiles draw no odds line.
  const tile = {
    isPicked: useIsPicked(props),
    label: option.content,
    odds: oddsTexts(props).join("/"),
    look: skinLook(lotteryTypeCode),
  };
  // Dice come before the test for balls, as in CreditTile; otherwise a single digit would get a
  // ball in a cell measured for cloth.
  if (isDice(lotteryTypeCode)) return <ClothTile {...tile} />;
  if (!isBall(props)) {
    const hasNumbers = isOnSigns(playwayGroupCurr?.playwayTypeCode);
    const lottery = { lotteryCode, lotteryTypeCode };
    // Leaving lottery undefined is what keeps WordTile from adding the line of numbers.
    return <WordTile {...tile} lottery={hasNumbers ? lottery : undefined} />;
  }
  // An undefined colour lets BallTile use its default, the accent of the look; null would not do
  // so.
  return <BallTile {...tile} colour={isWave(props) ? waveOf(option.content) : undefined} />;
}

/**
 * Made once, outside any render, since a component created while rendering would be a new type
 * each time and React would mount it afresh, losing its state.
 */
const Numbers = (props: PricedOption) => <ThreeNumbers {...props} step={placeNumber} />;

/** Credit play in the clothes of this skin. */
export const creditPieces: CreditPieces = { Option: CreditTile, Numbers, Head: CreditHead };

const styles = StyleSheet.create({
  head: { paddingHorizontal: Screen.width(16), paddingTop: Screen.width(16) },
  cell: { alignItems: "center", paddingVertical: Screen.width(10) },
  // As high as the options that come.
  sizes: { height: Screen.width(140), alignItems: "center", justifyContent: "center" },
  retry: { padding: Screen.width(30), fontSize: Screen.size(28) },
  title: { paddingBottom: Screen.width(12), fontSize: Screen.size(28), textAlign: "center" },
});
