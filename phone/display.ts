import type { View } from "./fabric";
import { type Box, type Place, textOf } from "./layout";
import { windowSize } from "./nativeModules";

interface Scroll {
  tag: number;
  x: number;
  y: number;
}

const nowhere: Box = { x: 0, y: 0, width: 0, height: 0 };

const isInWindow = ({ x, y, width, height }: Box) =>
  x >= 0 && y >= 0 && x + width <= windowSize.width && y + height <= windowSize.height;

/** Meant to be read or pressed, but without a size, or where nobody can scroll to. */
function isLost(place: Place): boolean {
  const { view, box } = place;
  if (!view.props.onClick && !(view.name === "RCTText" && textOf(view))) return false;
  const spot = { ...box, x: 0, y: 0 };
  let inner = view;
  for (let one: Place | undefined = place; one; one = one.around) {
    const { name, props, children } = one.view;
    // Hidden, or on the move, as running texts and closed menus are; or under another screen.
    if (props.display === "none" || props.transform) return false;
    if (name === "RNSScreenStack" && children.at(-1)?.tag !== inner.tag) return false;
    if (name === "AndroidHorizontalScrollView") spot.x = 0;
    if (name === "RCTScrollView") spot.y = 0;
    spot.x += one.box.x;
    spot.y += one.box.y;
    inner = one.view;
  }
  return !box.width || !box.height || !isInWindow(spot);
}

/** What the phone's window shows, and where. `onPlace` hears of each view that gets another place. */
export function createDisplay(
  layOut: (root: View) => Map<number, Place>,
  onPlace: (place: Place, isNew: boolean) => void,
) {
  let root: View | undefined;
  let places = new Map<number, Place>();
  const scrolled = new Map<number, { x: number; y: number }>();

  const inWindow = ({ box, around }: Place): Box => {
    if (!around) return box;
    const { x, y } = inWindow(around);
    const moved = scrolled.get(around.view.tag) ?? nowhere;
    return { ...box, x: x + box.x - moved.x, y: y + box.y - moved.y };
  };

  /** Goes as far as there is room now. False for a view that isn't shown yet. */
  function scroll({ tag, x, y }: Scroll): boolean {
    const place = places.get(tag);
    const content = places.get(place?.view.children[0]?.tag ?? 0);
    if (!place || !content) return false;
    scrolled.set(tag, {
      x: Math.max(0, Math.min(x, content.box.width - place.box.width)),
      y: Math.max(0, Math.min(y, content.box.height - place.box.height)),
    });
    return true;
  }

  const scrolls: Scroll[] = [];
  const questions: (() => void)[] = [];
  let isDue = false;

  /**
   * Android first does with its views what it was told to do, then it shows what was drawn since. So
   * it loses an order to scroll that came together with the room for it.
   */
  function showFrame() {
    isDue = false;
    if (!root) return;
    const early = scrolls.splice(0).filter((one) => !scroll(one));
    const before = places;
    places = layOut(root);
    early.forEach(scroll);
    for (const answer of questions.splice(0)) answer();
    for (const place of places.values()) {
      const known = before.get(place.view.tag);
      if (JSON.stringify(known?.box) !== JSON.stringify(place.box)) onPlace(place, !known);
    }
  }
  function askFrame() {
    if (!isDue) setTimeout(showFrame, 16);
    isDue = true;
  }

  return {
    draw(drawn: View) {
      root = drawn;
      askFrame();
    },
    scrollTo(order: Scroll) {
      scrolls.push(order);
      askFrame();
    },
    /** Tells the place of a view around it and in the window, once the newest drawing is shown. */
    measure({ tag }: View, done: (box: Box, at: Box) => void) {
      questions.push(() => {
        const place = places.get(tag);
        done(place?.box ?? nowhere, place ? inWindow(place) : nowhere);
      });
      askFrame();
    },
    isInView: ({ tag }: View) => {
      const place = places.get(tag);
      return place !== undefined && isInWindow(inWindow(place));
    },
    lost: () =>
      [...places.values()]
        .filter(isLost)
        .map(
          ({ view, box }) => `${view.props.testID ?? ""} "${textOf(view)}" ${JSON.stringify(box)}`,
        ),
  };
}
