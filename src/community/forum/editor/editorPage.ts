/*
 * Puts together the HTML text of the editor page: styles, the fields of the form, a toolbar and,
 * last, the script that calls runEditor with the accent colour. The toolbar is built once, when
 * the module loads; areas and lottery name are filled in on each call. Markup and script meet only
 * through names such as data-command, data-colours, #hides, .text and the radio name "area", so a
 * change to one of them has to be made in runEditor too.
 */
import { createdWeb } from "@/common/webpage/pageBuilders";
import { escapeHtml, pageCall, scriptElement } from "@/common/webpage/pageText";
import type { ForumArea, Num } from "@/net/catalogue";
import type { runEditor } from "./runEditor.page";
import bundle from "./runEditor.page.json";

/** Colours on offer for letters and their ground. */
const palette =
  "#333333 #999999 #e60000 #ff9900 #f5c400 #008a00 #0066cc #9933ff #ffffff #facccc #ffebcc #cce8cc";

/**
 * The rule for ".colours button" must stay below ".tools button": both weigh the same, so the
 * later one wins and gives the swatches their size and border. --accent has no value here;
 * runEditor sets it on the root element. The placeholder shows only while .text has no child at
 * all, not even a space.
 */
const styles = `
html, body { height: 100%; margin: 0; padding: 0; -webkit-text-size-adjust: none }
body { display: flex; flex-direction: column; color: #333; font: 14px/1.6 sans-serif }
.line { display: flex; flex-wrap: wrap; align-items: center; padding: 6px 2px }
.line b { margin-right: 10px }
.area { margin: 4px 14px 4px 0 }
input { accent-color: var(--accent); vertical-align: -1px; margin-right: 4px }
textarea { box-sizing: border-box; flex: none; width: 100%; height: 58px; margin: 6px 0; padding: 8px;
  border: 1px solid #ddd; border-radius: 4px; resize: none; font-size: 16px }
#hides { position: relative; width: 40px; height: 22px; margin: 0 8px; border-radius: 11px; background: #bbb;
  vertical-align: middle; -webkit-appearance: none; appearance: none }
#hides::before { content: ""; position: absolute; top: 2px; left: 2px; width: 18px; height: 18px;
  border-radius: 9px; background: #fff }
#hides:checked { background: var(--accent) }
#hides:checked::before { left: 20px }
#hides:disabled { opacity: 0.5 }
.hint { color: #e60000; font-size: 12px }
.tools { position: sticky; top: 0; display: flex; flex-wrap: wrap; border: 1px solid #ddd; background: #fafafa }
.tools button { flex: 1 1 26px; min-width: 0; height: 36px; padding: 0; border: 0; background: none; color: #444; font-size: 16px }
.tools [data-command="picture"] { flex-basis: 40px; white-space: nowrap }
.tools button.on { color: var(--accent) }
.tools i { width: 1px; margin: 8px 3px; background: #ddd }
.colours { display: none; width: 100%; padding: 4px }
.colours.open { display: flex; flex-wrap: wrap }
.colours button { flex: none; width: 26px; height: 26px; margin: 4px; border: 1px solid #ccc; border-radius: 13px }
.text { flex: 1 0 auto; min-height: 150px; padding: 10px; border: 1px solid #ddd; border-top: 0; outline: 0;
  font-size: 16px; overflow-wrap: anywhere; -webkit-user-select: text; user-select: text }
.text:empty::before { content: attr(data-placeholder); color: #999 }
.text img { max-width: 100% }
.text p { margin: 0 0 8px; font-size: inherit }`;

/**
 * Nothing is escaped here, so pass fixed texts only. The click handler hands command and value to
 * execCommand, except for "palette", where value names the row to open, and "picture", which asks
 * the app.
 */
const tool = (command: string, face: string, value = "") =>
  `<button type="button" data-command="${command}" data-value="${value}">${face}</button>`;

/**
 * replace changes only the first ">", the one that ends the opening button tag, so
 * data-value="#e60000"> becomes data-value="#e60000" style="background:#e60000">.
 */
const colours = (command: string) =>
  `<div class="colours" data-colours="${command}">${palette
    .split(" ")
    .map((colour) => tool(command, "", colour).replace(">", ` style="background:${colour}">`))
    .join("")}</div>`;

/**
 * showState looks up the buttons for bold, italic, underline, justifyCenter and justifyRight
 * without a null check, so removing one of them would make it throw.
 */
const tools = [
  tool("bold", "<b>B</b>"),
  tool("italic", "<em style='font-style:italic'>I</em>"),
  tool("underline", "<u>U</u>"),
  "<i></i>",
  tool("palette", "<span style='background:#ffe08a;padding:0 4px'>A</span>", "hiliteColor"),
  tool("palette", "<span style='color:#e60000'>A</span>", "foreColor"),
  "<i></i>",
  tool("justifyLeft", "左"),
  tool("justifyCenter", "中"),
  tool("justifyRight", "右"),
  "<i></i>",
  tool("picture", "图片"),
  colours("hiliteColor"),
  colours("foreColor"),
].join("");

interface EditorOptions {
  lotteryName: string;
  forumAreaList: readonly ForumArea[];
  /** The area that is checked at first; none without it. */
  forumAreaCheckedId: Num | undefined;
  accent: string;
}

/** The page in which a post is written. */
export function createEditorHtml({
  lotteryName,
  forumAreaList,
  forumAreaCheckedId,
  accent,
}: EditorOptions): string {
  const areas = forumAreaList.map(({ areaId, areaName }) => {
    // Compared as text, so that 3 and "3" are the same area.
    const isChecked = String(areaId) === String(forumAreaCheckedId);
    return `<label class="area"><input type="radio" name="area" value="${escapeHtml(areaId)}"${isChecked ? " checked" : ""}>${escapeHtml(areaName)}</label>`;
  });
  // The script comes after the fields because runEditor looks them up as soon as it runs.
  return createdWeb(
    `<div class="line"><b>${escapeHtml(lotteryName)}</b></div>
<div class="line"><b>帖子板块</b>${areas.join("")}</div>
<textarea placeholder="请输入帖子标题"></textarea>
<div class="line"><b>评论后文章可见</b><label>关闭<input type="checkbox" id="hides" disabled>开启</label></div>
<div class="hint">字数未满40字无法启用此功能</div>
<div class="tools">${tools}</div>
<div class="text" contenteditable="true" data-placeholder="编辑帖子内容"></div>
${scriptElement(pageCall<typeof runEditor>(bundle, accent))}`,
    styles,
  );
}
