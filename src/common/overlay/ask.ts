import type { ReactElement } from "react";
import { ROVirivir, whenOverlayGone } from "./stack";

/**
 * Shows an overlay that ends in an answer, and closes it with that answer. Resolves with nothing
 * when the overlay goes without one, whoever took it away, so that a caller never waits for ever.
 */
export function askOverlay<Answer>(
  draw: (answer: (given?: Answer) => void) => ReactElement,
): Promise<Answer | undefined> {
  return new Promise((resolve) => {
    const key = ROVirivir.show(
      draw((given) => {
        resolve(given);
        ROVirivir.hide(key);
      }),
    );
    whenOverlayGone(key, () => resolve(undefined));
  });
}
