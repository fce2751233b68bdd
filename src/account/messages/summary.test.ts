/*
 * Checks `summaryOf` against pairs of HTML and expected text: joined paragraphs, unseen parts,
 * entities, a stray "<" and missing input.
 */
import { expect, it } from "vitest";
import { summaryOf } from "./summary";

it.each([
  ["<p>甲</p><p>乙</p>", "甲 乙"],
  ['<p><img src="a.png"></p>\n<p>&nbsp;</p>', ""],
  ["<style>p { color: red }</style><!-- <p>草稿</p> -->满<b>100</b>送10", "满 100 送10"],
  ["A&amp;B &#20013;&#x56fd; &unknown; &#9999999;", "A&B 中国 &unknown; &#9999999;"],
  ["3 < 5", "3 5"],
  [undefined, ""],
])("the summary of %j", (html, summary) => {
  expect(summaryOf(html)).toBe(summary);
});
