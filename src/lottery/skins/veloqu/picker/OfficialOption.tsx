import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import { optionValue } from "@/domain/plays/official/selection";
import {
  OptionCell,
  optionLabel,
  type PickOptionProps,
  useIsPicked,
} from "@/lottery/official/picker/OptionCell";
import { isDice, skinLook } from "../look";
import { oddsText } from "./odds";
import {
  BallTile,
  ClothTile,
  clothColumns,
  headWidth,
  WordTile,
  waveOf,
  wholeWidth,
} from "./tiles";

/** An option of official play. */
export function OfficialOption(props: PickOptionProps) {
  const { picker, pickConfig } = props;
  const { lotteryTypeCode, playwayCurr } = picker.get();
  const onCloth = isDice(lotteryTypeCode);
  const columns = onCloth
    ? clothColumns(playwayCurr?.playwayCode ?? "")
    : pickConfig.template === "text"
      ? pickConfig.pickBallStyle === "pickBallStyle4"
        ? 4
        : 3
      : pickConfig.template === "lhcBall"
        ? 6
        : 5;
  const room = picker.look.rowHeads === "beside" ? wholeWidth - headWidth : wholeWidth;
  return (
    <OptionCell {...props} hasOdds={false} width={Screen.width(Math.floor(room / columns))}>
      <Tile {...props} />
    </OptionCell>
  );
}

/** What a tap changes of an option. */
function Tile(props: PickOptionProps) {
  const { picker, pickConfig, row, option, index, hasOdds } = props;
  const { lotteryCode, lotteryTypeCode } = picker.get();
  const record = useLiveState(picker, ({ MemRewardSeekArr }) =>
    hasOdds ? MemRewardSeekArr[index] : undefined,
  );
  const tile = {
    isPicked: useIsPicked(props),
    label: optionLabel(option),
    odds: record ? oddsText(lotteryTypeCode, record) : "",
    look: skinLook(lotteryTypeCode),
  };
  if (isDice(lotteryTypeCode)) {
    return <ClothTile {...tile} label={String(tile.label).repeat(row.loop ?? 1)} />;
  }
  switch (pickConfig.template) {
    case "text":
      return <WordTile {...tile} lottery={{ lotteryCode, lotteryTypeCode }} />;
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
