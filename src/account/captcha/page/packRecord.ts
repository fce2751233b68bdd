import type { Behaviour } from "./types";

/** The member's behaviour as the text that the platform reads. */
export function packRecord(behaviour: Behaviour): string {
  const digits = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ-~";
  const unsigned = (value: number, length: number) => {
    let rest = Math.abs(Math.round(value));
    let text = "";
    while (text.length < length) {
      text = digits.charAt(rest % 64) + text;
      rest = Math.floor(rest / 64);
    }
    return text;
  };
  const signed = (value: number) => (value < 0 ? "0" : "1") + unsigned(value, 3);
  const kinds = { press: "0", move: "1", release: "2", tap: "3" };

  const { points } = behaviour;
  const track = points.map((point, index) => {
    const before = points[index - 1] || { x: 0, y: 0, time: 0 };
    return (
      signed(point.x - before.x) +
      signed(point.y - before.y) +
      unsigned(point.time - before.time, 4) +
      kinds[point.kind]
    );
  });
  return (
    unsigned(behaviour.pressedAt, 7) +
    unsigned(behaviour.releasedAt, 7) +
    unsigned(behaviour.width, 3) +
    unsigned(behaviour.height, 3) +
    unsigned(behaviour.pieceWidth, 3) +
    unsigned(behaviour.pieceHeight, 3) +
    unsigned(behaviour.left, 3) +
    unsigned(behaviour.top, 3) +
    unsigned(points.length, 3) +
    track.join("")
  );
}
