import type { StyleProp, TextStyle } from "react-native";
import { Text } from "@/common/ui/Text";
import { useClock } from "@/domain/periods/serverClock";
import { stageAt, timeLeft } from "./countdown";
import type { RedBagActivity } from "./useRedBag";

interface RedBagStatusProps {
  activity: RedBagActivity | undefined;
  /** What stands before the time that is left. */
  labels: { before: string; running: string };
  /** When nothing goes on. */
  over: string;
  style?: StyleProp<TextStyle>;
}

/** Counts to the start and then to the end. Only this text is drawn again each second. */
export function RedBagStatus({ activity, labels, over, style }: RedBagStatusProps) {
  const text = useClock((now) => {
    if (!activity) return over;
    if (now === 0) return "";
    const stage = stageAt(activity, now);
    if (stage === "over") return over;
    return labels[stage] + timeLeft((stage === "before" ? activity.begin : activity.end) - now);
  });
  return (
    <Text testID="red-bag-status" style={[{ fontVariant: ["tabular-nums"] }, style]}>
      {text}
    </Text>
  );
}

/** Whether the activity lies ahead or runs. */
export const useIsPlanned = (activity: RedBagActivity | undefined): boolean =>
  useClock((now) => activity !== undefined && now > 0 && stageAt(activity, now) !== "over");
