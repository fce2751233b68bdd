import { createdWeb } from "@/common/webpage/pageBuilders";
import { escapeHtml, pageCall, scriptElement } from "@/common/webpage/pageText";
import type { ForumArea, Num } from "@/net/catalogue";

/** What a member has written, as the page tells it. */
export interface WrittenPost {
  /** Missing while no area is chosen. */
  areaId?: string;
  title: string;
  content: string;
  textContent: string;
  isReplyShow: boolean;
}

export type EditorMessage =
  | { type: "getFtextContent"; params: WrittenPost }
  /** The member wants to put a picture into the text. */
  | { type: "choosePicture" };

export type EditorOrder = { type: "getContent" } | { type: "addPicture"; url: string };

/** Colours on offer for letters and their ground. */
const palette =
  "#333333 #999999 #e60000 #ff9900 #f5c400 #008a00 #0066cc #9933ff #ffffff #facccc #ffebcc #cce8cc";

const styles = `
html, body { height: 100%; margin: 0; padding: 0; -webkit-text-size-adjust: none }
body { display: flex; flex-direction: column; color: #333; font: 14px/1.6 sans-serif }
.line { display: flex; flex-wrap: wrap; align-items: center; padding: 6px 2px }
.line b { margin-right: 10px }
.area { margin: 4px 14px 4px 0 }
input { accent-color: var(--accent); vertical-align: -1px; margin-right: 4px }
textarea { box-sizing: border-box; width: 100%; height: 58px; margin: 6px 0; padding: 8px;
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
.text { flex: 1; min-height: 150px; padding: 10px; border: 1px solid #ddd; border-top: 0; outline: 0;
  font-size: 16px; overflow-wrap: anywhere; -webkit-user-select: text; user-select: text }
.text:empty::before { content: attr(data-placeholder); color: #999 }
.text img { max-width: 100% }
.text p { margin: 0 0 8px }`;

const tool = (command: string, face: string, value = "") =>
  `<button type="button" data-command="${command}" data-value="${value}">${face}</button>`;

const colours = (command: string) =>
  `<div class="colours" data-colours="${command}">${palette
    .split(" ")
    .map((colour) => tool(command, "", colour).replace(">", ` style="background:${colour}">`))
    .join("")}</div>`;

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

/** Below this many signs nothing may be hidden from readers. */
const hideableFrom = 40;

/**
 * The editor itself. It holds nothing of the member's login: pictures are sent by the app. Written for
 * web views some years old.
 */
const runEditor = `function (accent, hideableFrom) {
  document.documentElement.style.setProperty("--accent", accent);
  const find = (selector) => document.querySelector(selector);
  const text = find(".text");
  const hides = find("#hides");
  const tell = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
  document.execCommand("styleWithCSS", false, true);
  document.execCommand("defaultParagraphSeparator", false, "p");

  // A tap on a tool must not lose the place in the text.
  let place = null;
  const keepPlace = () => {
    const selection = window.getSelection();
    if (selection.rangeCount > 0 && text.contains(selection.anchorNode)) {
      place = selection.getRangeAt(0).cloneRange();
    }
  };
  const returnToPlace = () => {
    text.focus();
    if (!place) return;
    const selection = window.getSelection();
    selection.removeAllRanges();
    selection.addRange(place);
  };

  const check = () => {
    // Each picture counts as one sign, and so does the end of the text.
    const length = text.textContent.length + text.querySelectorAll("img").length + 1;
    hides.disabled = length < hideableFrom;
    if (hides.disabled) hides.checked = false;
  };
  const showState = () => {
    ["bold", "italic", "underline", "justifyCenter", "justifyRight"].forEach((command) => {
      find('[data-command="' + command + '"]').classList.toggle("on", document.queryCommandState(command));
    });
  };
  document.addEventListener("selectionchange", () => {
    keepPlace();
    showState();
  });
  text.addEventListener("input", check);

  const openPalette = (command) => {
    document.querySelectorAll(".colours").forEach((palette) => {
      const isAsked = palette.getAttribute("data-colours") === command;
      palette.classList.toggle("open", isAsked && !palette.classList.contains("open"));
    });
  };
  const tools = find(".tools");
  tools.addEventListener("mousedown", (event) => event.preventDefault());
  tools.addEventListener("click", (event) => {
    const button = event.target.closest("button");
    if (!button) return;
    const command = button.getAttribute("data-command");
    const value = button.getAttribute("data-value");
    if (command === "palette") return openPalette(value);
    if (command === "picture") return tell({ type: "choosePicture" });
    openPalette("");
    returnToPlace();
    document.execCommand(command, false, value || null);
    showState();
  });

  // Only words come in from elsewhere.
  text.addEventListener("paste", (event) => {
    event.preventDefault();
    document.execCommand("insertText", false, event.clipboardData.getData("text/plain"));
  });
  text.addEventListener("drop", (event) => event.preventDefault());

  const orders = {
    getContent: () => {
      const area = find('[name="area"]:checked');
      const params = {
        title: find("textarea").value,
        content: text.innerHTML,
        textContent: text.innerText,
        isReplyShow: hides.checked,
      };
      if (area) params.areaId = area.value;
      tell({ type: "getFtextContent", params });
    },
    addPicture: (order) => {
      returnToPlace();
      document.execCommand("insertImage", false, order.url);
      check();
    },
  };
  const receive = (event) => {
    let order;
    try { order = JSON.parse(event.data); } catch (error) { return; }
    if (order && Object.prototype.hasOwnProperty.call(orders, order.type)) orders[order.type](order);
  };
  window.addEventListener("message", receive);
  document.addEventListener("message", receive);
}`;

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
    const isChecked = String(areaId) === String(forumAreaCheckedId);
    return `<label class="area"><input type="radio" name="area" value="${escapeHtml(areaId)}"${isChecked ? " checked" : ""}>${escapeHtml(areaName)}</label>`;
  });
  return createdWeb(
    `<div class="line"><b>${escapeHtml(lotteryName)}</b></div>
<div class="line"><b>帖子板块</b>${areas.join("")}</div>
<textarea placeholder="请输入帖子标题"></textarea>
<div class="line"><b>评论后文章可见</b><label>关闭<input type="checkbox" id="hides" disabled>开启</label></div>
<div class="hint">字数未满40字无法启用此功能</div>
<div class="tools">${tools}</div>
<div class="text" contenteditable="true" data-placeholder="编辑帖子内容"></div>
${scriptElement(pageCall(runEditor, accent, hideableFrom))}`,
    styles,
  );
}

/** Reads what the page says; nothing for a text that is none of its messages. */
export function readEditorMessage(text: string): EditorMessage | undefined {
  try {
    const message = JSON.parse(text) as EditorMessage | null;
    const isKnown = message?.type === "getFtextContent" || message?.type === "choosePicture";
    return isKnown ? message : undefined;
  } catch {
    return undefined;
  }
}
