/*
 * Records what a finger does on the captcha as timed points, for a slider or for taps on a
 * picture. listen evens out pointer and touch events into four calls with a Finger; followSlider
 * and followTaps build their points on these and report progress while the gesture runs. The
 * finished Gesture comes through onRelease for the slider, but for taps only when the caller asks
 * with end. Either one yields a single gesture.
 */
import type { Gesture, TrackPoint } from "./types";

interface Finger {
  id: number;
  isFirst: boolean;
  clientX: number;
  clientY: number;
}

/** What fingers do on an element. Web views older than Android 7.1 know touches, but no pointers. */
function listen(
  element: HTMLElement,
  hear: Record<"down" | "move" | "up" | "cancel", (finger: Finger) => void>,
): void {
  const follow = (kind: string, tell: (finger: Finger) => void) => {
    // One kind of event is enough: listening to both would report the same finger twice.
    if (window.PointerEvent) {
      element.addEventListener(`pointer${kind}`, (event) => {
        const { pointerId: id, isPrimary: isFirst, clientX, clientY } = event as PointerEvent;
        tell({ id, isFirst, clientX, clientY });
      });
      return;
    }
    // Names that differ between the two kinds; move and cancel fall through to their own name.
    const names: Record<string, string> = { down: "start", up: "end" };
    element.addEventListener(`touch${names[kind] || kind}`, (event) => {
      // One touch event can carry several fingers that changed together.
      for (const touch of Array.from((event as TouchEvent).changedTouches)) {
        const { identifier: id, clientX, clientY } = touch;
        tell({ id, isFirst: id === 0, clientX, clientY });
      }
    });
  };
  follow("down", hear.down);
  follow("move", hear.move);
  follow("up", hear.up);
  follow("cancel", hear.cancel);
}

/** A button that the member drags to the right. */
export function followSlider(
  button: HTMLElement,
  travel: number,
  onMove: (distance: number) => void,
  onRelease: (gesture: Gesture) => void,
): void {
  // Times of the points count from this moment.
  let pressedAt = 0;
  let left = 0;
  let top = 0;
  let points: TrackPoint[] = [];
  // The finger that pressed first. Others are ignored until it is lifted or cancelled.
  let holding: number | undefined;
  let ended = false;

  const note = ({ clientX, clientY }: Finger, kind: TrackPoint["kind"]) => {
    points.push({
      x: Math.round(clientX),
      y: Math.round(clientY),
      time: Date.now() - pressedAt,
      kind,
    });
    // The press itself, since down empties the list before noting it. With a travel of 200 and a
    // press at x 40, a move to 30 gives 0 and one to 260 gives 200, not 220.
    const start = points[0] as TrackPoint;
    onMove(Math.max(0, Math.min(travel, Math.round(clientX) - start.x)));
  };

  listen(button, {
    down(finger) {
      if (ended || holding !== undefined) return;
      holding = finger.id;
      // Further moves arrive here even when the thumb leaves the button. Touches do so by themselves.
      if (window.PointerEvent) button.setPointerCapture(finger.id);
      const place = button.getBoundingClientRect();
      left = place.left;
      top = place.top;
      pressedAt = Date.now();
      points = [];
      note(finger, "press");
    },
    move(finger) {
      if (finger.id === holding) note(finger, "move");
    },
    up(finger) {
      if (finger.id !== holding) return;
      // Noted before the gesture is handed over, so the release is its last point and the button
      // stands at its final place.
      note(finger, "release");
      holding = undefined;
      ended = true;
      onRelease({ pressedAt, releasedAt: Date.now(), left, top, points });
    },
    // A call or a gesture of the phone took the thumb away: that is no answer.
    cancel({ id }) {
      // ended stays false, so the member can press again; that press starts a new list of points.
      if (id !== holding) return;
      holding = undefined;
      onMove(0);
    },
  });
}

/** Taps on a picture, until `end`, which answers with nothing as long as there was none. */
export function followTaps(
  picture: HTMLElement,
  onTap: (x: number, y: number, count: number) => void,
): { end: () => Gesture | undefined } {
  const points: TrackPoint[] = [];
  let pressedAt = 0;
  let taps = 0;
  let ended = false;

  const note = ({ clientX, clientY }: Finger, kind: TrackPoint["kind"]) => {
    // Measured for each point, as the picture may have moved. With its left edge at 20, a tap at
    // 95 gives x 75.
    const place = picture.getBoundingClientRect();
    const x = Math.round(clientX - place.left);
    const y = Math.round(clientY - place.top);
    points.push({ x, y, time: Date.now() - pressedAt, kind });
    return { x, y };
  };
  const ignore = () => undefined;
  listen(picture, {
    down(finger) {
      if (ended || !finger.isFirst) return;
      // Has to come before note, which counts the time from here.
      if (taps === 0) pressedAt = Date.now();
      taps += 1;
      const { x, y } = note(finger, "tap");
      onTap(x, y, taps);
    },
    move(finger) {
      // Moves before the first tap have no start time to count from and are dropped.
      if (!ended && taps > 0) note(finger, "move");
    },
    up: ignore,
    cancel: ignore,
  });

  const end = () => {
    // Without a tap the recording stays open, so the caller can ask again later.
    if (ended || taps === 0) return undefined;
    ended = true;
    // The points are already relative to the picture, so there is no offset to tell.
    return { pressedAt, releasedAt: Date.now(), left: 0, top: 0, points };
  };
  return { end };
}
