/*
 * Checks pages built from a text: which background colour they take from marks in it, and how they
 * treat a caller's styles and missing texts.
 */
import { expect, it } from "vitest";
import { createdUEditorWeb, createdWeb } from "./pageBuilders";

/**
 * Reads the colour back from the rule in the finished page; undefined means that no such rule was
 * written.
 */
const pageColour = (content: string) =>
  /body \{ background-color: (.*?) !important \}/.exec(createdUEditorWeb(content))?.[1];

it.each([
  [
    "the last of several marks",
    `<p data-background="background-color:red;"></p>
    <p data-background="background-image:none; background-color: rgb(1, 2, 3)"></p>`,
    "rgb(1, 2, 3)",
  ],
  [
    "nothing for a picture alone",
    `<p data-background="background-image:url(a.png);"></p>`,
    undefined,
  ],
  ["nothing for a mark without colour", `<p data-background="background-color:;"></p>`, undefined],
  [
    "nothing that ends the style",
    `<p data-background="background-color:red}</style>"></p>`,
    undefined,
  ],
  ["nothing without a mark", "<p>background-color: red</p>", undefined],
])("the page's background takes %s", (_, content, colour) => {
  expect(pageColour(content)).toBe(colour);
});

it("lets a caller's styles override the page's own, and takes missing texts", () => {
  for (const build of [createdWeb, createdUEditorWeb]) {
    // The caller's rule must stand last before the closing tag, since of equally strong rules the
    // later one wins.
    expect(build("<b>x</b>", "p { color: red }")).toMatch(/p \{ color: red \}<\/style>/);
    // Null content and left-out styles must build the same page as empty strings.
    expect(build(null)).toBe(build("", ""));
  }
});
