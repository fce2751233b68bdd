import type { Gesture, TrackPoint } from "./types";

/** A button that the member drags to the right. */
export function followSlider(
  button: HTMLElement,
  travel: number,
  onMove: (distance: number) => void,
  onRelease: (gesture: Gesture) => void,
): void {
  let pressedAt = 0;
  let left = 0;
  let top = 0;
  let points: TrackPoint[] = [];
  let holding: number | undefined;
  let ended = false;

  const note = (event: PointerEvent, kind: TrackPoint["kind"]) => {
    points.push({
      x: Math.round(event.clientX),
      y: Math.round(event.clientY),
      time: Date.now() - pressedAt,
      kind,
    });
    const start = points[0] as TrackPoint;
    onMove(Math.max(0, Math.min(travel, Math.round(event.clientX) - start.x)));
  };

  button.addEventListener("pointerdown", (event) => {
    if (ended || holding !== undefined) return;
    holding = event.pointerId;
    // Further moves arrive here even when the thumb leaves the button.
    button.setPointerCapture(event.pointerId);
    const place = button.getBoundingClientRect();
    left = place.left;
    top = place.top;
    pressedAt = Date.now();
    points = [];
    note(event, "press");
  });
  button.addEventListener("pointermove", (event) => {
    if (event.pointerId === holding) note(event, "move");
  });
  button.addEventListener("pointerup", (event) => {
    if (event.pointerId !== holding) return;
    note(event, "release");
    holding = undefined;
    ended = true;
    onRelease({ pressedAt, releasedAt: Date.now(), left, top, points });
  });
  // A call or a gesture of the phone took the thumb away: that is no answer.
  button.addEventListener("pointercancel", (event) => {
    if (event.pointerId !== holding) return;
    holding = undefined;
    onMove(0);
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

  const note = (event: PointerEvent, kind: TrackPoint["kind"]) => {
    const place = picture.getBoundingClientRect();
    const x = Math.round(event.clientX - place.left);
    const y = Math.round(event.clientY - place.top);
    points.push({ x, y, time: Date.now() - pressedAt, kind });
    return { x, y };
  };
  picture.addEventListener("pointerdown", (event) => {
    if (ended || !event.isPrimary) return;
    if (taps === 0) pressedAt = Date.now();
    taps += 1;
    const { x, y } = note(event, "tap");
    onTap(x, y, taps);
  });
  picture.addEventListener("pointermove", (event) => {
    if (!ended && taps > 0) note(event, "move");
  });

  const end = () => {
    if (ended || taps === 0) return undefined;
    ended = true;
    return { pressedAt, releasedAt: Date.now(), left: 0, top: 0, points };
  };
  return { end };
}
