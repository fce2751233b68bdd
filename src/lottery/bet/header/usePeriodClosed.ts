import { useEffect, useEffectEvent, useRef } from "react";

/**
 * Calls `closed` each time that betting on the period named `onSale` has ended and another one, or
 * none, has taken its place. While not `active` it keeps quiet.
 */
export function usePeriodClosed(
  onSale: string | undefined,
  active: boolean,
  closed: (onSale: string | undefined) => void,
): void {
  const tell = useEffectEvent(() => {
    if (active) closed(onSale);
  });
  const before = useRef(onSale);
  useEffect(() => {
    const hasClosed = before.current !== undefined && before.current !== onSale;
    before.current = onSale;
    if (hasClosed) tell();
  }, [onSale]);
}
