import { View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { drawnNumbers } from "../periods/period";
import { DrawResult, type DrawResultProps } from "./DrawResult";

interface DrawBallsViewProps extends Omit<DrawResultProps, "ring" | "size" | "renderPlus"> {
  /** The smaller balls of the panel that shows them beside a button. */
  compact?: boolean;
}

/** A mark-six draw in a draw header: six large balls, a plus sign and the special one. */
export function DrawBallsView({ compact, record, list, ...rest }: DrawBallsViewProps) {
  if (!record) return <View style={{ height: Screen.width(compact ? 88 : 108) }} />;
  return (
    <DrawResult
      {...rest}
      record={record}
      list={(list ?? drawnNumbers(record)).slice(0, 7)}
      ring
      size={compact ? 61.5 : 72}
      renderPlus={false}
    />
  );
}
