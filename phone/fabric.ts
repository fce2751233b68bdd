import { createDisplay } from "./display";
import type { Place } from "./layout";
import { insets } from "./nativeModules";

/** A view as the app has handed it over. Views are replaced, never changed. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** What the app knows the view by when something happens to it. */
  handle: unknown;
}

type Handler = (handle: unknown, event: string, payload: object) => void;
type Measured = (...frame: number[]) => void;

/** Keeps the views that the app draws, and tells it what a phone would about them. */
export function createFabric(
  report: (problem: string) => void,
  hasView: (name: string) => boolean,
  layOut: (root: View) => Map<number, Place>,
) {
  const known = new Set<string>();
  let roots: View[] = [];
  let handler: Handler = () => {};
  const send = (view: View, event: string, payload: object = {}) =>
    handler(view.handle, event, { ...payload, target: view.tag });

  const all = (views = roots): View[] => views.flatMap((view) => [view, ...all(view.children)]);

  /** Typed into, with nothing around it that has made room of this height at its foot. */
  const fieldsWithoutRoom = (room: number, views = roots): View[] =>
    views.flatMap((view) => {
      if (Number(view.props.paddingBottom) >= room) return [];
      return view.name === "AndroidTextInput" ? [view] : fieldsWithoutRoom(room, view.children);
    });

  const display = createDisplay(layOut, ({ view, box }, isNew) => {
    if (view.props.onLayout) send(view, "topLayout", { layout: box });
    // Pages don't run here: they only seem to load.
    if (view.name === "RNCWebView" && isNew) {
      const { uri: url = "about:blank" } = (view.props.newSource ?? {}) as { uri?: string };
      send(view, "topLoadingStart", { url, loading: true });
      send(view, "topLoadingFinish", { url, loading: false });
    }
  });

  /** Addresses that the app has let its web pages go to. */
  const visited: string[] = [];
  const newestPage = () => {
    const page = all().findLast(({ name }) => name === "RNCWebView");
    if (!page) throw new Error("No web page is open");
    return page;
  };
  const pages = {
    visited,
    count: () => all().filter(({ name }) => name === "RNCWebView").length,
    tap() {
      const touch = { pageX: 9, pageY: 9, touches: [], changedTouches: [] };
      send(newestPage(), "topTouchStart", touch);
      send(newestPage(), "topTouchEnd", touch);
    },
    /** Android doesn't say whether the page itself goes there or a frame in it. */
    goTo: (url: string) => send(newestPage(), "topShouldStartLoadWithRequest", { url }),
    /** Android ends the page's process when others need the memory. */
    end: () => send(newestPage(), "topRenderProcessGone", { didCrash: false }),
  };

  const copy = (view: View, change: Partial<View>): View => ({ ...view, ...change });
  const changed = (view: View, props: object) => ({ ...view.props, ...props });

  const manager = {
    createNode(tag: number, name: string, _root: number, props: View["props"], handle: unknown) {
      if (!known.has(name) && !hasView(name)) report(`no native view ${name}`);
      known.add(name);
      return { tag, name, props: { ...props }, children: [], handle };
    },
    cloneNode: (view: View) => copy(view, { children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View) => copy(view, { children: [] }),
    cloneNodeWithNewProps: (view: View, props: object) =>
      copy(view, { props: changed(view, props), children: [...view.children] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) =>
      copy(view, { props: changed(view, props), children: [] }),
    appendChild(parent: View, child: View) {
      if (child.name === "RCTRawText" && !parent.name.endsWith("Text")) {
        report(`"${child.props.text}" stands outside of a Text, and isn't shown`);
      }
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(_: number, set: View[]) {
      roots = set;
      if (set[0]) display.draw(set[0]);
    },
    registerEventHandler: (one: Handler) => {
      handler = one;
    },
    measure: (view: View, done: Measured) =>
      display.measure(view, ({ x, y, width, height }, at) => done(x, y, width, height, at.x, at.y)),
    // Android counts from below the status bar, touches from the window's corner.
    measureInWindow: (view: View, done: Measured) =>
      display.measure(view, (_, { x, y, width, height }) => done(x, y - insets.top, width, height)),
    measureLayout: (view: View, from: View, _failed: () => void, done: Measured) =>
      display.measure(from, (_, start) =>
        display.measure(view, (_, { x, y, width, height }) =>
          done(x - start.x, y - start.y, width, height),
        ),
      ),
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    setNativeProps() {},
    dispatchCommand(view: View, name: string, [first, second]: unknown[]) {
      if (name === "scrollTo")
        display.scrollTo({ tag: view.tag, x: Number(first), y: Number(second) });
      if (name === "loadUrl") visited.push(String(first));
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
  return { manager, all, send, fieldsWithoutRoom, display, pages };
}
