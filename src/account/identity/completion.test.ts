/*
 * Checks which steps are asked, how entries fill the hidden characters, and what counts as one
 * typed character. The tests share one member, of whom each changes only what it needs.
 */
import { expect, it } from "vitest";
import {
  cellCharacters,
  completeItems,
  type IdentityQuestion,
  identitySteps,
  isStepDone,
} from "./completion";

const known = {
  memberAccount: "anna88",
  mobile_buquan_item: "138****1234",
  realname_buquan_item: "*小*",
  bankcardno_buquan_item: "622202****",
};
/**
 * Shortens the items for the comparison: "mobile_buquan_item" becomes "mobile".
 */
const kinds = (question: Partial<IdentityQuestion>) =>
  identitySteps({ ...known, ...question }).map(({ item }) => item.split("_")[0]);

// An empty or missing item is passed over, even if that leaves no step at all. The type may be
// text or a number.
it("asks in the order of the items, for those that are known", () => {
  expect(kinds({ need_buquan_item_type: "120" })).toEqual(["realname"]);
  expect(kinds({ need_buquan_item_type: 230 })).toEqual(["realname", "bankcardno"]);
  expect(kinds({ need_buquan_item_type: 400, realname_buquan_item: "" })).toEqual([
    "mobile",
    "bankcardno",
  ]);
  expect(kinds({ need_buquan_item_type: 110, mobile_buquan_item: undefined })).toEqual([]);
});

it("draws as many items as the type says; an unknown type asks one", () => {
  // The choice is random, hence 60 draws: were three outcomes equally likely, one would be missed
  // in fewer than one of a billion runs. Comparing sets also rules out any other combination.
  const draws = (type?: number) =>
    Array.from({ length: 60 }, () => kinds({ need_buquan_item_type: type }).join());
  expect(new Set(draws(320))).toEqual(
    new Set(["mobile,realname", "mobile,bankcardno", "realname,bankcardno"]),
  );
  expect(new Set(draws(999))).toEqual(new Set(["mobile", "realname", "bankcardno"]));
});

// "5678" fills the four stars of the number, and 王明 goes around the 小 that is known. The bank card
// has no entry and so no value in the result.
it("fills the hidden characters from the left and leaves out what was not entered", () => {
  const steps = identitySteps({ ...known, need_buquan_item_type: 400 });
  expect(
    completeItems(steps, { mobile_buquan_item: "5678", realname_buquan_item: "王明" }),
  ).toEqual({ mobileBuquanItem: "13856781234", realnameBuquanItem: "王小明" });
});

it.each([
  ["realname_buquan_item", "*小*", "王·", true],
  ["realname_buquan_item", "王*", "䶮", true],
  ["realname_buquan_item", "龙*", "𠮷", true],
  ["realname_buquan_item", "*小*", "王a", false],
  ["realname_buquan_item", "*小*", undefined, false],
  ["realname_buquan_item", "王小", undefined, true],
  ["mobile_buquan_item", "138****1234", "5678", true],
  ["mobile_buquan_item", "138****1234", undefined, false],
  ["mobile_buquan_item", "13800001234", undefined, true],
] as const)("%s %s with %s: %s", (item, masked, entry, done) => {
  // Splitting gives one piece more than there are stars: "*小*" makes three pieces, so 2 are
  // hidden.
  const hidden = masked.split("*").length - 1;
  expect(isStepDone({ item, masked, hidden }, entry)).toBe(done);
});

// 𠮷 takes two UTF-16 units, so the length of the text would count it twice.
it("counts neither blanks nor emoticons, and rare characters once", () => {
  expect(cellCharacters(" 1 😀2　𠮷")).toEqual(["1", "2", "𠮷"]);
});
