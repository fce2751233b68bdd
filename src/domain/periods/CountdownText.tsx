import { type ComponentType, useEffect, useEffectEvent } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { Text } from "@/common/ui/Text";
import { clockText, countdownDigits } from "./countdown";
import { periodTime } from "./period";
import { useClock } from "./serverClock";

export interface CountdownTemplateProps {
  /** Hours, minutes and seconds as digits: `splitDigits` cuts them. */
  date: string;
  style?: StyleProp<TextStyle>;
}

interface CountdownTextProps {
  /** A date text of the server or milliseconds. */
  endDate?: string | number | null;
  /** Called once for each end that passes, after drawing. Periods move on without it. */
  endCountDown?: () => void;
  /** Draws the digits in `style`; "HH:MM:SS" without one. */
  Template?: ComponentType<CountdownTemplateProps>;
  style?: StyleProp<TextStyle>;
}

/**
 * The time left until `endDate` on the server clock. Only this text is drawn again each second. A
 * screen keeps the clock running while it is in front (`useRunningClock`, `useLivePeriods`).
 */
export function CountdownText({ endDate, endCountDown, Template, style }: CountdownTextProps) {
  const end = periodTime(endDate);
  const digits = useClock((now) => countdownDigits(end, now));
  const ended = useClock((now) => now > 0 && end > 0 && end <= now);

  const tell = useEffectEvent(() => endCountDown?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new end that has passed counts too
  useEffect(() => {
    if (ended) tell();
  }, [ended, end]);

  if (Template) return <Template date={digits} style={style} />;
  return <Text style={[{ fontVariant: ["tabular-nums"] }, style]}>{clockText(digits)}</Text>;
}
