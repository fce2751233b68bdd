/*
 * Loads the built pages in a browser and checks what their scripts do there: hand over links,
 * report a height, mark lists, sort tables, send a form. Before each test an init script puts a
 * small bridge into the window, which gathers every posted text in `window.sent`. A test then sets
 * its page, acts on it, and compares either that list or what the browser lays out. The list grows
 * through a whole test, so a later comparison names the earlier messages too.
 */
import { expect, test } from "@playwright/test";
import { getAutoHeightScript } from "../src/common/webpage/autoHeight";
import {
  createdUEditorWeb,
  createdWeb,
  createdWebSubForm,
} from "../src/common/webpage/pageBuilders";
import { HEIGHT_MESSAGE_PREFIX } from "../src/common/webpage/pageMessages";
import { addH5RouteBridgeToHtml } from "../src/common/webpage/routeBridge";

// The scripts that run inside pages, without the app around them.

declare global {
  interface Window {
    sent: string[];
  }
}

test.beforeEach(async ({ page }) => {
  // An init script runs only at a navigation, so it has to be added before `goto`; setting content
  // afterwards keeps the same window and its list.
  await page.addInitScript(() => {
    window.sent = [];
    window.ReactNativeWebView = { postMessage: (text) => window.sent.push(text) };
  });
  await page.goto("about:blank");
});

test("a page hands its links to the app and keeps the others", async ({ page }) => {
  await page.setContent(
    addH5RouteBridgeToHtml(
      createdUEditorWeb(`<a href="/Login?x=1"><b>页面</b></a> <a href=" https://example.com/ ">外部</a>
        <a href="javascript:window.sent.push('ran')">脚本</a> <a href="/sign" download>下载</a>
        <a href="#end">文末</a> <button onclick="window.open('/sign')">新窗口</button>
        <script>document.addEventListener("click", (event) => {
          if (event.target.closest("a")) { window.sent.push("own " + event.target.textContent); event.preventDefault(); }
        })</script>`),
    ),
  );
  for (const text of ["页面", "外部", "脚本", "下载", "文末", "新窗口"]) {
    await page.getByText(text, { exact: true }).click();
  }
  // The third link leaves nothing: neither its script nor the page's own listener has pushed a
  // text. That listener only got the download and the link within the page, and the spaces around
  // the second address are gone.
  expect(await page.evaluate(() => window.sent)).toEqual([
    "__APP_H5_ROUTE__:/Login?x=1",
    "__APP_EXTERNAL_LINK__:https://example.com/",
    "own 下载",
    "own 文末",
    "__APP_H5_ROUTE__:/sign",
  ]);
});

test("a text that was written on a wide screen can be read to its last column", async ({
  page,
}) => {
  const cell = `<td style="white-space: nowrap">${"投注额须达到存款与彩金总和的五倍".repeat(4)}</td>`;
  const drawing = `src="data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='90' height='90'/>"`;
  const pictures = `<img width="600" height="600" ${drawing}><img style="width: 100%; height: 2px" ${drawing}>`;
  for (const build of [createdWeb, createdUEditorWeb]) {
    await page.setContent(
      build(
        `<table><tr>${cell}<td id="last">流水</td></tr></table>${pictures}`,
        "html, body { padding: 0 }",
      ),
    );
    // A picture of 600 by 600 shrinks in both directions to 375, so a code stays square; a line
    // with a height of its own keeps its 2 pixels.
    const [code, line] = [page.locator("img").first(), page.locator("img").last()];
    expect(await code.boundingBox()).toMatchObject({ width: 375, height: 375 });
    expect(await line.boundingBox()).toMatchObject({ width: 375, height: 2 });
    await page.mouse.move(100, 10);
    await page.mouse.wheel(2000, 0);
    await expect(page.locator("#last")).toBeInViewport({ ratio: 1 });
  }
});

test("a page reports its height whenever it changes", async ({ page }) => {
  await page.setContent(createdUEditorWeb(`<p id="box" style="height:120.4px">x</p>`));
  const run = (script: string) => page.evaluate(script);
  const heights = () =>
    page.evaluate(
      (prefix) => window.sent.map((text) => Number(text.replace(prefix, ""))),
      HEIGHT_MESSAGE_PREFIX,
    );
  await run(getAutoHeightScript("#box"));
  // 120.4 is sent as the whole number 120. The whole list is compared, so a report too many would
  // show as well.
  await expect.poll(heights).toEqual([120]);
  await run(`document.querySelector("#box").style.height = "300px"`);
  await expect.poll(heights).toEqual([120, 300]);
  // A second script takes over from the first; one whose selector cannot be read measures the page.
  await run(getAutoHeightScript("#("));
  await expect.poll(heights).toEqual([120, 300, 300]);
  await run(`document.querySelector("#box").style.height = "50px"`);
  await expect.poll(heights).toEqual([120, 300, 300, 50]);
});

test("rich text gets its list marks, and its tables sort", async ({ page }) => {
  await page.setContent(
    createdUEditorWeb(`<ol class="custom_cn" start="10"><li>甲</li><li>乙</li></ol>
      <table class="sortEnabled" interlaced="enabled"><tr><th>期号</th></tr>
      <tr><td>10</td></tr><tr><td>9</td></tr></table>`),
  );
  const marks = page.locator("li").evaluateAll((items) => items.map((li) => li.dataset.listMark));
  expect(await marks).toEqual(["十、", "十一、"]);
  const cells = page.locator("td");
  await page.getByText("期号").click();
  // As text, 10 would stand before 9; the sort goes by number, and a second click turns it round.
  await expect(cells).toHaveText(["9", "10"]);
  await page.getByText("期号").click();
  await expect(cells).toHaveText(["10", "9"]);
});

test("a payment form is sent as soon as its page is there", async ({ page }) => {
  await page.route("https://pay.example/**", (route) =>
    route.fulfill({
      contentType: "text/html; charset=utf-8",
      body: `收到 ${route.request().postData()}`,
    }),
  );
  // The button is named `submit`, which hides the form's own `submit` method from a script. It is
  // also absent from what is sent: the body is `order=7` alone.
  await page.setContent(
    createdWebSubForm(`<form method="post" action="https://pay.example/go">
      <input name="order" value="7"><input type="submit" name="submit"></form>`),
  );
  await expect(page.locator("body")).toHaveText("收到 order=7");
});
