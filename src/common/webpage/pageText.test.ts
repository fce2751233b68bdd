/*
 * Checks that values, texts and calls put into a page can't end the script or attribute they stand
 * in, and how addresses are sorted by their scheme. Where a script comes out, the test runs it in
 * a fresh Node context and compares what it yields, so the exact spelling of the escapes may
 * change.
 */
import { runInNewContext } from "node:vm";
import { expect, it } from "vitest";
import { isOtherAppsAddress, isRefusedAddress } from "./addresses";
import { escapeHtml, pageCall, scriptElement, scriptValue } from "./pageText";

/**
 * Holds what could break out of a script or its string: closing and opening tags, a comment's
 * beginning, both quotes, a backslash and the line separator U+2028.
 */
const nasty = `</script><script>alert("1")</script><!-- 'x' & \\ \u2028`;

it("puts any value into a script unchanged, without a tag in its text", () => {
  const text = scriptValue({ token: nasty, none: null });
  expect(text).not.toMatch(/[<\u2028]/);
  // The parentheses make the braces an object; without them they would be read as a block.
  expect(runInNewContext(`(${text})`)).toEqual({ token: nasty, none: null });
});

it("escapes text between tags and in attributes", () => {
  expect(escapeHtml(`<a b="c" d='e'>&amp;`)).toBe(
    "&lt;a b=&quot;c&quot; d=&#39;e&#39;&gt;&amp;amp;",
  );
  expect(escapeHtml(undefined)).toBe("");
});

it("never lets a script end its own element", () => {
  // The second end tag already has its backslash, so only the upper-case one needs escaping. The
  // one match left is the element's own end.
  const element = scriptElement(`var end = "</SCRIPT>"; /<\\/script/.test(end)`);
  expect(element.match(/<\/script/gi)).toHaveLength(1);
});

it("calls a function in a page with any values", () => {
  const script = pageCall<(...values: unknown[]) => void>(
    { script: "given=>{seen.push(...given)}" },
    2,
    nasty,
  );
  const seen: unknown[] = [];
  // The script's last statement is `true;`, and that is what running it gives back.
  expect(runInNewContext(script, { seen })).toBe(true);
  expect(seen).toEqual([2, nasty]);
});

// A scheme counts even behind blanks or control signs, or with a line break inside it, but not
// within a query or as a mere path.
it.each([
  ["javascript:alert(1)", true],
  [" java\nscript:alert(1)", true],
  ["\u0001DATA:text/html,x", true],
  ["file:///etc/hosts", true],
  ["content://media", true],
  ["blob:https://a/b", true],
  ["https://a/?next=javascript:x", false],
  ["mailto:a@b.c", false],
  ["/data", false],
  [undefined, false],
])("refuses %j: %s", (address, refused) => {
  expect(isRefusedAddress(address)).toBe(refused);
});

it.each([
  ["weixin://wap/pay?prepayid=1", true],
  ["tel:10086", true],
  ["HTTPS://a.test/weixin:1", false],
  ["about:blank", false],
  ["data:text/html,x", false],
  ["", false],
])("leaves %j to another app: %s", (address, left) => {
  expect(isOtherAppsAddress(address)).toBe(left);
});
