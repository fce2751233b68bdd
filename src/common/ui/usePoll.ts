import { useEffect, useEffectEvent } from "react";
import { poll } from "../logic/poll";

/**
 * Asks again every so many milliseconds, 0 for never: see `poll`. It always runs the newest `ask`,
 * also while other screens lie above; whoever doesn't want that gives 0 then.
 */
export function usePoll(ask: () => unknown, every: number): void {
  const askNow = useEffectEvent(ask);
  useEffect(() => (every > 0 ? poll(() => askNow(), every) : undefined), [every]);
}
