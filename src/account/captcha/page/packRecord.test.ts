import { expect, it } from "vitest";
import { packRecord } from "./packRecord";

it("packs the sizes, and every point as its difference from the one before", () => {
  const packed = packRecord({
    pressedAt: 100,
    releasedAt: 64 ** 7 + 164,
    width: 300,
    height: 180.4,
    pieceWidth: 55,
    pieceHeight: 180,
    left: 36,
    top: 242,
    points: [
      { x: 60, y: 10, time: 0, kind: "press" },
      { x: 55, y: 10, time: 64, kind: "move" },
      { x: 120, y: 8, time: 164, kind: "release" },
    ],
  });
  const head = ["000001A", "000002A", "04I", "02Q", "00T", "02Q", "00A", "03O", "003"];
  const points = ["100Y100a00000", "0005100000101", "10110002001A2"];
  expect(packed).toBe([...head, ...points].join(""));
});
