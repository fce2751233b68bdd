import { useEffect } from "react";
import { onBackKey } from "@/platform/backKey";

/** What drops down over a bet screen, and is no overlay, closes with the back key, too. */
export function useClosedByBack(close: () => void): void {
  useEffect(
    () =>
      onBackKey(() => {
        close();
        return true;
      }),
    [close],
  );
}
