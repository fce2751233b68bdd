import { useEffect, useRef } from "react";

/**
 * Calls `closed` each time that betting on the period named `onSale` has ended and another one, or
 * none, has taken its place. While not `active` it keeps quiet.
 */
export function usePeriodClosed(
  onSale: string | undefined,
  active: boolean,
  closed: (onSale: string | undefined) => void,
): void {
  const newest = useRef({ active, closed });
  useEffect(() => {
    newest.current = { active, closed };
  });
  const before = useRef(onSale);
  useEffect(() => {
    const hasClosed = before.current !== undefined && before.current !== onSale;
    before.current = onSale;
    if (hasClosed && newest.current.active) newest.current.closed(onSale);
  }, [onSale]);
}
