/*
 * Runs HTML as a member could write it through the filter and compares what comes back. The table
 * pairs inputs with what is left of them; the tests after it cover what must pass unchanged and
 * how a picture's stored address is replaced. Expected strings are compared whole, so another
 * order of attributes fails as well.
 */
import { describe, expect, it } from "vitest";
import { filterMembersHtml } from "./membersHtml";

/**
 * The lookup hands back what it gets, so these cases show only the filter's own work.
 */
const filter = (html: string | undefined) => filterMembersHtml(html, (stored) => stored);

describe("what one member wrote for others", () => {
  // In the broken script, "<scr<script>" is a single tag of unknown name. It goes, and
  // "ipt>steal()" stays behind as plain text with its ">" escaped.
  it.each([
    ["a script", "a<script>steal()</script>b", "ab"],
    ["a broken script", "a<scr<script>ipt>steal()</script>b", "aipt&gt;steal()b"],
    ["a handler", '<p onclick="x()">a</p>', "<p>a</p>"],
    ["a handler behind a slash", "<img/src=x/onerror=x()>", /^<img src="[^"]*" \/>$/],
    ["a frame", '<iframe srcdoc="<script>x()</script>">a</iframe>b', "b"],
    ["an object", '<object data="x"><embed src="x"></object>b', "b"],
    ["a form", '<form action="//x"><input name="a"><button>c</button></form>', "c"],
    ["a drawing", '<svg onload="x()"><a href="javascript:x()">b</a></svg>', "<a>b</a>"],
    ["a page of its own", '<base href="//x"><meta http-equiv="refresh" content="0;//x">b', "b"],
    ["a script as link", '<a href="javascript:x()">a</a>', "<a>a</a>"],
    ["a hidden script", '<a href=" java&#x0A;script&colon;x()">a</a>', "<a>a</a>"],
    ["a page as link", '<a href="data:text/html,a">a</a>', "<a>a</a>"],
    ["a picture with script", '<img src="data:image/svg+xml,x">', "<img />"],
    [
      "a veil over the page",
      '<a href="//x" style="position:fixed;top:0;height:9999px;color:red">a</a>',
      '<a href="//x" style="color:red">a</a>',
    ],
    [
      "a second declaration",
      `<p style="color:red\\;position:fixed;background-color:url(//x)">a</p>`,
      "<p>a</p>",
    ],
    ["an end of the style", `<p style='color:"}</style><script>x()</script>'>a</p>`, "<p>a</p>"],
    ["giant letters", '<p style="font-size:900px">a</p>', "<p>a</p>"],
    ["nothing", undefined, ""],
  ])("%s does nothing", (_, html, left) => {
    // The one pattern leaves open which address remains, but allows no attribute beside it.
    if (typeof left === "string") expect(filter(html)).toBe(left);
    else expect(filter(html)).toMatch(left);
  });

  it("keeps what the editor writes and the page draws", () => {
    const text =
      '<p style="text-align:center;color:rgb(230, 0, 0)"><b>好</b><a href="/login">登录</a></p>' +
      '<ol class="custom_cn" start="3"><li>一</li></ol><div data-background="background-color:#eee"></div>' +
      '<table interlaced="enabled" class="sortEnabled"><tbody><tr class="firstRow"><th colspan="2">a</th></tr></tbody></table>';
    // This holds only for text that is already spelled as the filter writes it, down to the
    // missing semicolon at the end of a style.
    expect(filter(text)).toBe(text);
  });

  it("finds stored pictures, and judges the address that was found", () => {
    const html = '<img src="/a.png@,@png@,@qiniu" alt="图">';
    // The lookup cuts the stored text at its first "@", which leaves "/a.png" behind the host.
    expect(filterMembersHtml(html, (stored) => `https://host${stored.split("@")[0]}`)).toBe(
      '<img alt="图" src="https://host/a.png" />',
    );
    // A lookup that answers with a script costs the picture its address, though the stored text
    // was harmless.
    expect(filterMembersHtml(html, () => "javascript:x()")).toBe('<img alt="图" />');
  });
});
