/*
 * Sends HTML as a member could write it through membersText and createdUEditorWeb, loads the
 * result into a browser page and looks at what #content holds. One test compares the remaining
 * markup of unwanted input exactly, one checks that ordinary formatting, links and pictures
 * survive, and one measures line breaks. They look at the parsed page and not just at the string,
 * since the browser's own parser decides what becomes a tag.
 */
import { expect, test } from "@playwright/test";
import { membersText } from "../src/common/webpage/membersHtml";
import { createdUEditorWeb } from "../src/common/webpage/pageBuilders";

// What one member writes for others, in a real browser: it parses as the one of a phone does.

const harm = "window.harm=1;x()";

/**
 * Each key names the case in a failure message; the pair holds the text as written and the exact
 * innerHTML that must remain. The right side is the browser's serialisation, so attribute order,
 * quotes and &amp; count. Some cases set limits: 20,000 paragraphs shrink to 5000, a cell's
 * rowspan of 65534 and colspan of 1000 both become 20, and a table with far too many cells goes
 * altogether while the text after it stays.
 */
const hostile: Record<string, [html: string, left: string]> = {
  "a script": [`a<script>${harm}</script>b`, "ab"],
  "a broken script": [`a<scr<script>ipt>${harm}</script>b`, `aipt&gt;${harm}b`],
  "an end of the page's own script": [`a</script><script>${harm}</script>b`, "ab"],
  "a handler": [`<p onclick="${harm}">a</p>`, "<p>a</p>"],
  "a handler behind a slash": [
    `<img/src=x/onerror=${harm}>`,
    '<img src="x/onerror=window.harm=1;x()" style="max-height: 4000px; object-fit: contain;">',
  ],
  "a frame": [`<iframe srcdoc="<script>${harm}</script>">a</iframe>b`, "b"],
  "an object": ['<object data="x">a</object><embed src="x">b', "b"],
  "a form": ['<form action="//x"><input name="a"><button>c</button></form>', "c"],
  "fields that hide what the text around them is asked": [
    '<form>a<input name="localName"><input name="childNodes"><b>b</b></form><img name="body">c',
    'a<b>b</b><img style="max-height: 4000px; object-fit: contain;">c',
  ],
  "a drawing": [`<svg onload="${harm}"><a href="javascript:${harm}">b</a></svg>c`, "c"],
  "a text that turns into tags when it is read twice": [
    `<math><mtext><table><mglyph><style><!--</style><img title="--&gt;&lt;img src=1 onerror=${harm}&gt;">`,
    "",
  ],
  "a hidden tag": [
    `<noscript><p title="</noscript><img src=x onerror=${harm}>">a</p></noscript>b`,
    "<p>a</p>b",
  ],
  "a page of its own": ['<base href="//x"><meta http-equiv="refresh" content="0;//x">b', "b"],
  "names that the page's scripts may look for": ['<p id="content" name="body">a</p>', "<p>a</p>"],
  "a name that every object has": ["<constructor>a</constructor>", "a"],
  "a script as link": [`<a href="javascript:${harm}">a</a>`, "<a>a</a>"],
  "a hidden script as link": [`<a href=" java&#x0A;script&colon;${harm}">a</a>`, "<a>a</a>"],
  "a page as link": ['<a href="data:text/html,a">a</a>', "<a>a</a>"],
  "links to another host that look like the site's": [
    '<a href="//x">a</a><a href="/\\x">b</a><a href="https:x">c</a><a href="/&#9;/x">d</a>',
    "<a>a</a><a>b</a><a>c</a><a>d</a>",
  ],
  "links that would load the app in the page": [
    '<a href="?a=1">a</a><a href="/%2fx">b</a><a href="#c">c</a><a href="/%5cx">d</a>',
    "<a>a</a><a>b</a><a>c</a><a>d</a>",
  ],
  "links that take the way back away": [
    '<a href="/preferential?back=0">a</a><a href="/#/sign?a=1&b%61ck=0&b=2">b</a>',
    '<a href="/preferential">a</a><a href="/#/sign?a=1&amp;b=2">b</a>',
  ],
  "a table that spans the world": [
    '<table><tbody><tr><td rowspan="65534" colspan="1000">a</td></tr></tbody></table>',
    '<table><tbody><tr><td colspan="20" rowspan="20">a</td></tr></tbody></table>',
  ],
  "a table that is none": [
    `<table><tr>${"<td colspan=20>a".repeat(3000)}</tr>${"<tr><td>a".repeat(3000)}</table>b`,
    "b",
  ],
  "tags without end": ["<p>a</p>".repeat(20_000), "<p>a</p>".repeat(5000)],
  "tags that the parser repeats": [
    `<p>${"<b>".repeat(3)}</p><p>a</p>`,
    "<p><b><b><b></b></b></b></p><p>a</p>",
  ],
  "a veil over the page": [
    '<a href="https://x" style="position:fixed;top:0;height:9999px;margin:-99px;color:red">a</a>',
    '<a href="https://x" style="color: red;">a</a>',
  ],
  "giant letters, and some far up": [
    '<p style="font-size:900px">a</p><b style="vertical-align:900px">b</b>',
    "<p>a</p><b>b</b>",
  ],
  "a style that ends": [`<p style='color:"}</style><script>${harm}</script>'>a</p>`, "<p>a</p>"],
};

/**
 * Joins the two steps as the tests need them: clean the text, then build the page around it.
 * Without a second argument a picture keeps its stored address.
 */
const written = (html: string | undefined, pictureAddress = (stored: string) => stored) =>
  createdUEditorWeb(membersText(html, pictureAddress));

test("nothing that a member writes acts on its reader", async ({ page }) => {
  const content = page.locator("#content");
  // All entries share one page, loaded one after the other. An added entry needs no code of its
  // own, just its pair.
  for (const [name, [html, left]] of Object.entries(hostile)) {
    await page.setContent(written(html));
    // Compares the whole markup, so a harmless attribute that appears or vanishes fails as well.
    // The name tells which entry it was.
    expect(await content.innerHTML(), name).toBe(left);
  }
  // setContent writes into the document without leaving the page, so window stays the same and a
  // value set by an earlier entry would still be found here.
  expect(await page.evaluate("window.harm")).toBeUndefined();
});

test("what the editor writes stays, and stored pictures are found", async ({ page }) => {
  const text =
    '<p style="color: rgb(230, 0, 0); text-align: center;"><b>好</b><a href="/login">登录</a> &lt;b&gt;</p>' +
    '<table interlaced="enabled" class="sortEnabled"><tbody><tr class="firstRow"><th colspan="2">a</th></tr></tbody></table>';
  const content = page.locator("#content");
  await page.setContent(written(text));
  await expect(content.locator("p")).toHaveCSS("text-align", "center");
  await expect(content.locator("p")).toHaveCSS("color", "rgb(230, 0, 0)");
  await expect(content.locator("p")).toHaveText("好登录 <b>");
  await expect(content.locator("a")).toHaveAttribute("href", "/login");
  // The interlace class is not in the written text, so it must have been added on the way to the
  // page, and the table's own attribute and classes have to survive for that.
  await expect(content.locator(".firstRow.ue-table-interlace-color-single th")).toHaveText("a");

  const picture = `<p data-background="background-color:#eee">a</p><img alt="图" src="/a.png?a=1&amp;b=2@,@png@,@qiniu">`;
  // The stored address has a tail of upload details. Cutting at the first @ leaves /a.png?a=1&b=2,
  // to which the host is added.
  await page.setContent(written(picture, (stored) => `https://host${stored.split("@")[0]}`));
  await expect(content.locator("img")).toHaveAttribute("src", "https://host/a.png?a=1&b=2");
  // The colour comes from the data-background of a paragraph but is applied to the whole body;
  // #eee is 238 in each channel.
  await expect(page.locator("body")).toHaveCSS("background-color", "rgb(238, 238, 238)");
  // What pictureAddress returns is checked too: a script address leaves the picture in place, but
  // without src.
  await page.setContent(written(picture, () => "javascript:x()"));
  await expect(content.locator("img")).not.toHaveAttribute("src");

  // The colour is the post's own affair: the page doesn't look for it in scripts.
  const quoted = written("<p data-background='background-color:#eee'>a</p>");
  expect(quoted).not.toContain("background-color: #eee !important");
  await page.setContent(quoted);
  await expect(page.locator("body")).toHaveCSS("background-color", "rgb(238, 238, 238)");

  // Taller than the limit of 4000px that pictures get in their style, so the height measured below
  // is the limit and not the 9000 of the drawing. The route answers for the host, so nothing is
  // fetched from the network.
  const high = '<svg xmlns="http://www.w3.org/2000/svg" width="100" height="9000"/>';
  await page.route("https://host/**", (route) =>
    route.fulfill({ contentType: "image/svg+xml", body: high }),
  );
  await page.setContent(written('<img src="https://host/high.svg">'));
  await expect(content.locator("img")).toHaveJSProperty("height", 4000);
  // A missing text gives an empty page, not the word "undefined".
  await page.setContent(written(undefined));
  await expect(content).toBeEmpty();
});

test("no number is torn at the end of a line", async ({ page }) => {
  await page.setViewportSize({ width: 300, height: 600 });
  // The numbers 01 to 49, joined by commas without spaces, are far wider than the 300 pixels of
  // the window and have to wrap. The second text sets a number among Chinese characters, between
  // which lines may break almost anywhere.
  const numbers = Array.from({ length: 49 }, (_, index) => String(index + 1).padStart(2, "0"));
  for (const text of [`<p>${numbers.join(",")}</p>`, `<p>${"开奖号码15期".repeat(30)}</p>`]) {
    await page.setContent(written(text));
    const torn = await page.locator("#content p").evaluate((paragraph) => {
      // Node type 3 is text. Offsets for a range count within one text node, so each node is
      // searched separately.
      const places = Array.from(paragraph.childNodes).filter((node) => node.nodeType === 3);
      return places.flatMap((node) =>
        Array.from((node as Text).data.matchAll(/\d+/g), ({ 0: number, index }) => {
          // A range around just the digits has one rectangle while they stand on one line, and
          // more when a break falls between them. Such a number is returned, so a failure lists
          // the torn ones; the empty strings of the others are filtered out.
          const range = document.createRange();
          range.setStart(node, index);
          range.setEnd(node, index + number.length);
          return range.getClientRects().length > 1 ? number : "";
        }).filter(Boolean),
      );
    });
    expect(torn).toEqual([]);
  }
});
