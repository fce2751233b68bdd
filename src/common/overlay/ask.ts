import type { ReactElement } from "react";
import { isOverlayOpen, type OverlayKey, ROVirivir, subscribeOverlays } from "./stack";

/**
 * Shows an overlay that ends in an answer, and closes it with that answer. Resolves with nothing
 * when the overlay goes without one, whoever took it away, so that a caller never waits for ever.
 */
export function askOverlay<Answer>(
  draw: (answer: (given?: Answer) => void) => ReactElement,
): Promise<Answer | undefined> {
  return new Promise((resolve) => {
    let key: OverlayKey | undefined;
    const stop = subscribeOverlays(() => {
      if (key !== undefined && !isOverlayOpen(key)) end();
    });
    const end = (given?: Answer) => {
      stop();
      resolve(given);
    };
    key = ROVirivir.show(
      draw((given) => {
        end(given);
        ROVirivir.hide(key);
      }),
    );
  });
}
