import { useState } from "react";

export type BetPopup = "plays" | "help" | "roadMap" | "lotteries";

/** The popups of a bet screen, of which one is open at a time. */
export interface BetPopups {
  open: (popup: BetPopup) => void;
  /** What the popup itself is given: `<HelpMenu {...popups.of("help")} … />` */
  of: (popup: BetPopup) => { visible: boolean; close: () => void };
}

export function useBetPopups(): BetPopups {
  const [opened, setOpened] = useState<BetPopup>();
  return {
    open: setOpened,
    of: (popup) => ({
      visible: opened === popup,
      // One that closes late leaves the next one open.
      close: () => setOpened((now) => (now === popup ? undefined : now)),
    }),
  };
}
