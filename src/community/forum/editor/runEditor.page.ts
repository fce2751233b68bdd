import { onAppMessage, tellApp } from "@/common/webpage/page/host";
import type { EditorMessage, EditorOrder, WrittenPost } from "./messages";

/** Below this many signs nothing may be hidden from readers. */
const hideableFrom = 40;

const tell = (message: EditorMessage): void => tellApp(JSON.stringify(message));

/** The parts of the page, which `createEditorHtml` writes. */
const find = <Part extends HTMLElement>(selector: string): Part =>
  document.querySelector(selector) as Part;

/** Keeps the place in the text, which a tap on a tool must not lose. */
function followPlace(text: HTMLElement): { keep(): void; returnTo(): void } {
  let place: Range | undefined;
  return {
    keep() {
      const selection = getSelection();
      if (selection && selection.rangeCount > 0 && text.contains(selection.anchorNode)) {
        place = selection.getRangeAt(0).cloneRange();
      }
    },
    returnTo() {
      // There already: to choose the place again would undo what another tool has set for the next letter.
      if (document.activeElement === text) return;
      text.focus();
      const selection = getSelection();
      if (!place || !selection) return;
      selection.removeAllRanges();
      selection.addRange(place);
    },
  };
}

function showState(): void {
  for (const command of ["bold", "italic", "underline", "justifyCenter", "justifyRight"]) {
    const isOn = document.queryCommandState(command);
    find(`[data-command="${command}"]`).classList.toggle("on", isOn);
  }
}

/** Opens one row of colours, or none, and closes the others. */
function openPalette(command: string): void {
  for (const palette of Array.from(document.querySelectorAll(".colours"))) {
    const isAsked = palette.getAttribute("data-colours") === command;
    palette.classList.toggle("open", isAsked && !palette.classList.contains("open"));
  }
}

/** The editor itself. It holds nothing of the member's login: pictures are sent by the app. */
export function runEditor(accent: string): void {
  document.documentElement.style.setProperty("--accent", accent);
  const text = find(".text");
  const title = find<HTMLTextAreaElement>("textarea");
  const hides = find<HTMLInputElement>("#hides");
  const place = followPlace(text);
  document.execCommand("styleWithCSS", false, "true");
  document.execCommand("defaultParagraphSeparator", false, "p");

  const check = () => {
    // Each picture counts as one sign, and so does the end of the text.
    const length = (text.textContent ?? "").length + text.querySelectorAll("img").length + 1;
    hides.disabled = length < hideableFrom;
    if (hides.disabled) hides.checked = false;
  };
  document.addEventListener("selectionchange", () => {
    place.keep();
    showState();
  });
  text.addEventListener("input", check);

  const written = (): WrittenPost => ({
    areaId: document.querySelector<HTMLInputElement>('[name="area"]:checked')?.value,
    title: title.value,
    content: text.innerHTML,
    // biome-ignore lint/performance/useDomNodeTextContent: only this one keeps the line ends
    textContent: text.innerText,
    isReplyShow: hides.checked,
  });
  document.addEventListener("input", () => tell({ type: "changed", params: written() }));

  const goOnWith = (post: WrittenPost) => {
    for (const area of Array.from(document.querySelectorAll<HTMLInputElement>('[name="area"]'))) {
      if (area.value === post.areaId) area.checked = true;
    }
    title.value = post.title;
    text.innerHTML = post.content;
    check();
    hides.checked = post.isReplyShow;
  };

  const tools = find(".tools");
  tools.addEventListener("mousedown", (event) => event.preventDefault());
  tools.addEventListener("click", ({ target }) => {
    const button = (target as Element).closest("button");
    const command = button?.getAttribute("data-command");
    if (!command) return;
    const value = button?.getAttribute("data-value") ?? "";
    if (command === "palette") return openPalette(value);
    if (command === "picture") return tell({ type: "choosePicture" });
    openPalette("");
    place.returnTo();
    document.execCommand(command, false, value);
    showState();
  });

  // Only words come in from elsewhere.
  text.addEventListener("paste", (event) => {
    event.preventDefault();
    document.execCommand("insertText", false, event.clipboardData?.getData("text/plain"));
  });
  text.addEventListener("drop", (event) => event.preventDefault());

  onAppMessage<EditorOrder>((order) => {
    if (order?.type === "getContent") {
      // Closes the keyboard: nothing is written on while the post is sent.
      (document.activeElement as HTMLElement | null)?.blur();
      tell({ type: "getFtextContent", params: written() });
    } else if (order?.type === "continue") {
      goOnWith(order.post);
    } else if (order?.type === "addPicture") {
      place.returnTo();
      document.execCommand("insertImage", false, order.url);
      check();
    }
  });
}
