/*
 * Pins text, colour and openness for both kinds of order, with statuses as numbers and as strings.
 * Status 5 tells the kinds apart: expired for a deposit, unknown and still open for a withdrawal.
 */
import { expect, it } from "vitest";
import { outcomeOf } from "./outcome";

const grey = "#cfcfcf";
const green = "#3cab25";
const red = "#db443c";

it.each([
  ["recharge", 1, "未处理", grey],
  ["recharge", "2", "处理中", grey],
  ["recharge", "3", "充值成功", green],
  ["recharge", 4, "充值失败", red],
  ["recharge", 5, "已过期", red],
  ["recharge", 0, "", grey],
  ["withdrawal", 0, "未处理", grey],
  ["withdrawal", 1, "处理中", grey],
  ["withdrawal", 3, "提款成功", green],
  ["withdrawal", "4", "提款失败", red],
  ["withdrawal", 5, "", grey],
  ["withdrawal", undefined, "", grey],
] as const)("a %s with status %j has come to %j", (type, status, text, colour) => {
  // Grey and open must go together, so openness needs no column.
  expect(outcomeOf(type, status)).toEqual({ text, colour, isOpen: colour === grey });
});
