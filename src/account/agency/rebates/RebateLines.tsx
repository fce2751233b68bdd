import { createDateTheme } from "@/common/logic/datePicker";
import { usePicker } from "@/common/overlay/Picker";
import type { RebateRates, RebateStep } from "@/net/catalogue";
import { ChoiceRow } from "@/shell/ui/FormRow";
import { useTheme } from "@/store/config/theme";
import { type RebateGame, rateChoices, rateLabel, rateLine } from "./rebates";

interface RebateLinesProps {
  games: readonly RebateGame[];
  /** What is chosen so far, in per cent. */
  rates: RebateRates;
  /** The agent's own rates: no more than these can be passed on. */
  own: RebateRates;
  /** The platform's table of lottery rates. */
  steps: readonly RebateStep[];
  onChoose: (rate: RebateRates) => void;
}

/** A line for each kind of game, whose press opens the wheel with the rates on offer. */
export function RebateLines({ games, rates, own, steps, onChoose }: RebateLinesProps) {
  const theme = useTheme();
  const openPicker = usePicker();
  return games.map((game) => {
    const label = rateLabel(game, rates, steps);
    const choose = () => {
      const choices = rateChoices(game, own, steps);
      const line = rateLine(choices, rates[game.field]);
      openPicker({
        ...createDateTheme(theme),
        pickerData: choices.map((choice) => choice.label),
        selectedValue: [choices[line]?.label ?? ""],
        onPickerConfirm: (_, [line = 0]) => onChoose({ [game.field]: choices[line]?.rate }),
      });
    };
    return (
      <ChoiceRow
        key={game.kind}
        testID={`rate-${game.kind}`}
        label={`${game.abbrName}返点：`}
        value={label}
        icon="U+E65B"
        onPress={choose}
      />
    );
  });
}
