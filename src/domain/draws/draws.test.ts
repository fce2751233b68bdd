/*
 * Checks the pure rules behind the results of a draw: its summaries, the ball fills by zone, and
 * the translation between the operator's words and the defaults. Thresholds and zones come from
 * the real `drawLook` table, so a change there can fail these cases.
 */
import { describe, expect, it } from "vitest";
import { defaultDxds, parseDXDSText, resetDXDSText } from "./dxds";
import { ballFill, drawLook } from "./looks";
import { readIndex, readSum } from "./summary";

describe("the summary of a draw", () => {
  // The rows lie on both sides of each threshold: 10 and 11 for K3, 13 and 14 for PCDD and 3D, 22
  // and 23 for SSC.
  it.each([
    ["K3", "1,2,3", "6小双"],
    ["K3", "3,3,4", "10小双"],
    ["K3", "4,4,3", "11大单"],
    ["PCDD", "4,5,4", "13小单"],
    ["3D", "5,5,4", "14大双"],
    ["SSC", "9,9,4,0,0", "22小双"],
    ["SSC", "9,9,5,0,0", "23大单"],
  ])("%s %s", (type, numbers, text) => {
    const read = readSum(numbers.split(","), drawLook(type)?.bigFrom ?? 0);
    expect(`${read?.sum}${read?.size}${read?.parity}`).toBe(text);
  });

  it("does not exist while the draw is awaited", () => {
    // Splitting an empty text gives a list with one empty text, so that counts as awaited just
    // like an empty list.
    expect(readSum([""], 11)).toBeUndefined();
    expect(readSum([], 11)).toBeUndefined();
    expect(readIndex([""])).toBeUndefined();
  });

  it.each([
    ["5,5", "和", [true, true], [false, false]],
    ["3,7", "熊", [false, true], [false, false]],
    ["8,0", "牛", [true, false], [true, true]],
  ])("reads the index digits %s", (numbers, trend, rises, even) => {
    const read = readIndex(numbers.split(","));
    expect(read?.trend).toBe(trend);
    expect([read?.champion.rises, read?.runnerUp.rises]).toEqual(rises);
    expect([read?.champion.even, read?.runnerUp.even]).toEqual(even);
  });
});

// With seven balls and one in the back zone, only index 6 reaches 7 - 1; with two, index 5 does as
// well. For SSQ the name "blue" selects `deepBlue`.
it.each([
  ["SSQ", undefined, ["theme", "deepBlue"]],
  ["SSQ", "red", ["theme", "theme"]],
  ["SSQ", "blue", ["deepBlue", "deepBlue"]],
  ["DLT", undefined, ["yellow", "yellow"]],
  ["DLT", "blue", ["blue", "blue"]],
  ["DLT", "yellow", ["yellow", "yellow"]],
])("fills the last two balls of %s in colour %s", (type, color, fills) => {
  const look = drawLook(type);
  expect(look && [5, 6].map((index) => ballFill(look, index, 7, color))).toEqual(fills);
});

describe("the operator's words for big, small, odd and even", () => {
  // 双倍 contains 双, itself a default word. Replacing word after word could turn 大 into 双倍 and then
  // 对倍.
  const words = { ...defaultDxds, k3DA: "双倍", k3SHUANG: "对" };

  it.each(["大", "小", "单", "双", "大 双", "小单"])(
    "%s survives the way there and back",
    (text) => {
      expect(resetDXDSText(parseDXDSText(text, words), words)).toBe(text);
    },
  );

  it("replaces no replacement", () => {
    expect(parseDXDSText("大", words)).toBe("双倍");
    const swapped = { ...defaultDxds, k3DA: "小", k3XIAO: "大" };
    expect(parseDXDSText("大小", swapped)).toBe("小大");
  });

  it("skips empty words and takes special characters literally", () => {
    // An empty word on either side drops its pair, so 大 stays as it is. In a plain
    // `String.replace`, "$&" would insert the matched text instead.
    const odd = { ...defaultDxds, k3DA: "", k3XIAO: "$&(" };
    expect(resetDXDSText("小", { ...defaultDxds, k3DA: "" })).toBe("小");
    expect(parseDXDSText("大小", odd)).toBe("大$&(");
    expect(resetDXDSText("$&(", odd)).toBe("小");
  });
});
