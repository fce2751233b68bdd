/*
 * Exercises the opening rules as plain functions, without a store or a screen. Each case builds a
 * config holding just the parameters it depends on, then compares the list, choice or message that
 * comes back. The form cases share one set of fields, which is safe because the check only reads
 * them.
 */
import { describe, expect, it } from "vitest";
import type { ServiceConfig } from "@/store/config/types";
import {
  openableTypes,
  openingFields,
  openingProblem,
  openingWays,
  stillOffered,
} from "./openingRules";

const parameters = (set: Partial<ServiceConfig>) => set as ServiceConfig;

// The result follows the order of the candidates in the code, agent before member, so "1,2" gives
// [2, 1]. Settings are text and types are numbers, hence the loose comparison.
it.each([
  ["0", []],
  ["", []],
  ["1", [1]],
  ["2", [2]],
  ["1,2", [2, 1]],
  [undefined, [2]],
])("the setting %j lets agents open %j", (setting, types) => {
  expect(openableTypes(parameters({ porxy_create_user_member_type: setting }))).toEqual(types);
});

it("gives way to what is still on offer", () => {
  const both = { is_open_porxy_create_user: "1", is_account_as_promote_code: "0" };
  expect(openingWays(parameters(both))).toEqual(["account", "link"]);
  const linksOnly = openingWays(parameters({ ...both, is_open_porxy_create_user: "0" }));
  expect(stillOffered("account", linksOnly)).toBe("link");
  expect(stillOffered("account", openingWays(parameters({})))).toBeUndefined();
});

describe("the form", () => {
  const column = (attributeValue: string, isMust: number) => ({
    attributeValue,
    attributeName: attributeValue,
    message: `请输入${attributeValue}`,
    isMust,
  });
  // Of these four, verifyCode is dropped and memberAccount serves only for the name's rule, so
  // realName and qq remain as columns.
  const fields = openingFields(
    [column("memberAccount", 1), column("verifyCode", 1), column("realName", 1), column("qq", 0)],
    parameters({}),
  );

  // The name is judged before the columns. "long enough" has a permitted length but contains a
  // space. Blanks count as missing, the optional qq is never demanded, and the column's message
  // ends in a space.
  it.each([
    ["short", {}, "请输入6-16位,字母/数字/下划线,任意组成的用户名"],
    ["long enough", {}, "请输入6-16位,字母/数字/下划线,任意组成的用户名"],
    ["newbie66", { realName: "  " }, "请输入realName "],
    ["newbie66", { realName: "王小明" }, undefined],
  ])("%s with %j: %s", (name, typed, problem) => {
    expect(openingProblem(name, typed, fields)).toBe(problem);
  });
});
