import type { FrameMouse } from "./mouseDrag";

// A mouse has no swipe: dragging with it moves what a finger would move sideways.

interface Drag {
  box: HTMLElement;
  /** It stops at whole pages. */
  isPaged: boolean;
  /** Where the mouse was pressed, and where it is: in the window, or on the display for frames. */
  from: number;
  x: number;
}

let drag: Drag | undefined;
let hasMoved = false;

/** What lies sideways under the pointer, unless something in between takes the drag for itself. */
function press(target: Element | undefined, x: number) {
  drag = undefined;
  hasMoved = false;
  if (!target || target.closest("input, textarea")) return;
  // A picture among what is marked would be dragged by the browser, whatever it says of itself.
  if (target instanceof HTMLImageElement) getSelection()?.removeAllRanges();
  for (let box: Element | null = target; box; box = box.parentElement) {
    const { overflowX, touchAction, scrollSnapType } = getComputedStyle(box);
    if (touchAction === "none") return;
    // A row that is swiped has nothing to scroll, and moves by itself.
    const isSideways = overflowX === "auto" && box.scrollWidth > box.clientWidth;
    if (box instanceof HTMLElement && (isSideways || touchAction === "pan-y")) {
      drag = { box, isPaged: scrollSnapType !== "none", from: x, x };
      return;
    }
  }
}

function move(x: number) {
  if (!drag || (!hasMoved && Math.abs(x - drag.from) < 6)) return;
  hasMoved = true;
  // It would jump back to its page at every step.
  drag.box.style.scrollSnapType = "none";
  drag.box.scrollLeft += drag.x - x;
  drag.x = x;
}

function letGo() {
  if (drag && hasMoved && drag.isPaged) {
    const { box, from, x } = drag;
    // A sixth of a page turns it.
    const pages = box.scrollLeft / box.clientWidth;
    const target = Math.round(pages + Math.sign(from - x) / 3);
    box.scrollBy({ left: (target - pages) * box.clientWidth, behavior: "smooth" });
  }
  if (drag) drag.box.style.scrollSnapType = "";
  drag = undefined;
}

const buttons = '[tabindex="0"]';

/** A press on a button marks no text, as it would be lost. In a field inside one it does. */
function isOnButton(target: EventTarget | null): boolean {
  const element = target instanceof Element ? target : (target as Node | null)?.parentElement;
  return element?.closest(`input, textarea, ${buttons}`)?.matches(buttons) ?? false;
}

window.addEventListener(
  "mousedown",
  ({ button, detail, target, clientX }) => {
    // The second press of a double click marks text.
    const isMarking = detail > 1 && !isOnButton(target);
    const isDragging = button === 0 && target instanceof Element && !isMarking;
    press(isDragging ? target : undefined, clientX);
  },
  true,
);
window.addEventListener("mousemove", ({ buttons, clientX }) => {
  if (buttons) move(clientX);
  // The button was let go outside the window.
  else letGo();
});
window.addEventListener("mouseup", letGo);
window.addEventListener("message", ({ source, data }: MessageEvent<FrameMouse | null>) => {
  if (data?.mouse === "press") {
    const frames = Array.from(document.querySelectorAll("iframe"));
    press(
      frames.find(({ contentWindow }) => contentWindow === source),
      data.x,
    );
  } else if (data?.mouse === "move") move(data.x);
  else if (data?.mouse === "letGo") letGo();
});

// It ends the drag, and presses nothing.
window.addEventListener(
  "click",
  (event) => {
    // A click without a place comes from a key or from the app.
    if (hasMoved && event.detail > 0) event.stopPropagation();
    hasMoved = false;
  },
  true,
);
// The browser would drag the picture itself, or mark the text.
for (const own of ["dragstart", "selectstart"]) {
  window.addEventListener(own, (event) => {
    if (!drag && !isOnButton(event.target)) return;
    event.preventDefault();
    // What was marked before goes at the next press, as everywhere.
    getSelection()?.removeAllRanges();
  });
}
