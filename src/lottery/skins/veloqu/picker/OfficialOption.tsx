/*
 * Draws one option of an official play, taking both the width of its cell and the tile that fills
 * it from the lottery type and the play's template. OfficialOption reckons the width from the
 * number of columns; Tile, inside the cell, follows the live state for the pick and the odds. Both
 * ask for dice first and look at the template only after that, so a new kind of option needs a
 * branch in each of them.
 */
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import { optionValue } from "@/domain/plays/official/selection";
import { isOnSigns } from "@/domain/plays/signPlays";
import {
  OptionCell,
  optionLabel,
  type PickOptionProps,
  useIsPicked,
} from "@/lottery/official/picker/OptionCell";
import { isDice, skinLook } from "../look";
import { oddsText, sharedRecord } from "./odds";
import {
  BallTile,
  ClothTile,
  clothColumns,
  headWidth,
  WordTile,
  waveOf,
  wholeWidth,
  wordColumns,
} from "./tiles";

/** An option of official play. */
export function OfficialOption(props: PickOptionProps) {
  // A head beside the row takes 120 of the 718 design units. Five balls then get floor(598 / 5) =
  // 119 each, against floor(718 / 5) = 143 without it; rounding down keeps the row from running
  // over.
  const room = props.picker.look.rowHeads === "beside" ? wholeWidth - headWidth : wholeWidth;
  const width = Screen.width(Math.floor(room / columnsOf(props)));
  return (
    <OptionCell {...props} hasOdds={false} width={width}>
      <Tile {...props} />
    </OptionCell>
  );
}

function columnsOf({ picker, pickConfig, row }: PickOptionProps): number {
  const { lotteryTypeCode, playwayCurr } = picker.get();
  if (isDice(lotteryTypeCode)) return clothColumns(playwayCurr?.playwayCode ?? "");
  if (pickConfig.template === "text") {
    // A row's own list goes before that of the play, and with neither the count is 0, which gives
    // three columns.
    return wordColumns((row.ballList ?? pickConfig.ballList ?? []).length);
  }
  return pickConfig.template === "lhcBall" ? 6 : 5;
}

/** What a tap changes of an option. */
function Tile(props: PickOptionProps) {
  const { picker, pickConfig, row, option, index, hasOdds } = props;
  const { lotteryCode, lotteryTypeCode, playwayGroupCurr } = picker.get();
  // Without odds of its own an option falls back on the record shared by the whole play. Where
  // that is undefined too, odds becomes empty text and the tile leaves its line out.
  const record = useLiveState(picker, (state) =>
    hasOdds ? state.MemRewardSeekArr[index] : sharedRecord(state),
  );
  const tile = {
    isPicked: useIsPicked(props),
    label: optionLabel(option),
    odds: record ? oddsText(lotteryTypeCode, record) : "",
    look: skinLook(lotteryTypeCode),
  };
  if (isDice(lotteryTypeCode)) {
    // The label is repeated as often as the row's loop says: 4 with a loop of 3 reads 444, and
    // without a loop it stays 4.
    return <ClothTile {...tile} label={String(tile.label).repeat(row.loop ?? 1)} />;
  }
  switch (pickConfig.template) {
    case "text": {
      const hasNumbers = isOnSigns(playwayGroupCurr?.playwayTypeCode);
      const lottery = { lotteryCode, lotteryTypeCode };
      return <WordTile {...tile} lottery={hasNumbers ? lottery : undefined} />;
    }
    case "lhcBall":
      return <BallTile {...tile} colour={waveOf(String(optionValue(option)))} />;
    case "ssqBall":
    case "dltBall":
      return <BallTile {...tile} colour={row.ballcolor && zoneColours[row.ballcolor]} />;
    default:
      return <BallTile {...tile} />;
  }
}

const zoneColours = { blue: "#218ddd", yellow: "#c98f00" };
