/*
 * Turns the text packed by a captcha page back into sizes, times and pointer track for Captchas to
 * judge. A cursor moves through fixed-width base-64 numbers, so the order of the reads is the
 * format. Text of the wrong length or alphabet gives undefined.
 */
import type { Behaviour, TrackPoint } from "@/account/captcha/page/types";

const DIGITS = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ-~";
const HEAD_LENGTH = 35;
const POINT_LENGTH = 13;
const KINDS = ["press", "move", "release", "tap"] as const;

/** What a captcha page has packed (`packRecord`); nothing when the text is no such record. */
export function readRecord(packed: string): Behaviour | undefined {
  let at = 0;
  const unsigned = (length: number) => {
    const digits = packed.slice(at, at + length);
    at += length;
    return [...digits].reduce((sum, digit) => sum * 64 + DIGITS.indexOf(digit), 0);
  };
  // The sign is read before its three digits: "0010" is -64.
  const signed = () => (packed[at++] === "0" ? -1 : 1) * unsigned(3);

  if (!/^[\w~-]+$/.test(packed) || packed.includes("_")) return undefined;
  const head = {
    pressedAt: unsigned(7),
    releasedAt: unsigned(7),
    width: unsigned(3),
    height: unsigned(3),
    pieceWidth: unsigned(3),
    pieceHeight: unsigned(3),
    left: unsigned(3),
    top: unsigned(3),
  };
  const count = unsigned(3);
  if (packed.length !== HEAD_LENGTH + count * POINT_LENGTH) return undefined;
  const points: TrackPoint[] = [];
  for (let index = 0; index < count; index++) {
    // Points are stored as steps from the one before: x steps of 10 and -3 give 10 and 7.
    const before = points[index - 1] ?? { x: 0, y: 0, time: 0 };
    points.push({
      x: before.x + signed(),
      y: before.y + signed(),
      time: before.time + unsigned(4),
      kind: KINDS[Number(packed[at++])] ?? "move",
    });
  }
  return { ...head, points };
}
