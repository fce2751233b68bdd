import { useState } from "react";
import { useOnce } from "./useOnce";

/** A press as `useOnce` makes it, and whether it is under way, for the button that shows it. */
export function useBusyPress<Args extends unknown[]>(
  run: (...args: Args) => Promise<unknown>,
): [press: (...args: Args) => Promise<unknown>, isBusy: boolean] {
  const [isBusy, setIsBusy] = useState(false);
  const press = useOnce(async (...args: Args) => {
    setIsBusy(true);
    try {
      await run(...args);
    } finally {
      setIsBusy(false);
    }
  });
  return [press, isBusy];
}
