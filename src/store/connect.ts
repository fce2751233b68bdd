import type { OverlayKey } from "@/common/overlay/stack";
import type { SiteMessage } from "@/net/catalogue";

/** What the store needs from the rooms above it. */
export interface StoreParts {
  openHome(): void;
  /** Ends start-up: `Home` takes the place of `Welcome`. */
  replaceWelcomeByHome(): void;
  /** Puts the popup on the overlay stack; its close buttons dispatch `closeUserNoMessage`. */
  showMessagePopup(messages: SiteMessage[]): OverlayKey;
}

let connected: StoreParts | undefined;

/** Called once at start, before the first operation runs. */
export const connectStore = (parts: StoreParts): void => {
  connected = parts;
};

export const storeParts = (): StoreParts => {
  if (!connected) throw new Error("connectStore has not been called");
  return connected;
};
