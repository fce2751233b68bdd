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

/** Nothing is laid out: every view fills the window. */
const frame = { x: 0, y: 0, width: 375, height: 812 };
const { x, y, width, height } = frame;

/** Keeps the views that the app draws, and tells it what a phone would about them. */
export function createFabric(
  report: (problem: string) => void,
  hasView: (name: string) => boolean,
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

  /** What a phone tells of each view once. */
  const told = new Set<number>();
  const tell = () => {
    for (const view of all()) {
      if (told.has(view.tag)) continue;
      told.add(view.tag);
      if (view.props.onLayout) send(view, "topLayout", { layout: frame });
      // Pages don't run here: they only seem to load.
      if (view.name === "RNCWebView") {
        const { uri: url = "about:blank" } = (view.props.newSource ?? {}) as { uri?: string };
        send(view, "topLoadingStart", { url, loading: true });
        send(view, "topLoadingFinish", { url, loading: false });
      }
    }
  };

  const copy = (view: View, change: Partial<View>): View => ({ ...view, ...change });
  const changed = (view: View, props: object) => ({ ...view.props, ...props });
  const measure = (_: View, done: Measured) => void setTimeout(done, 0, x, y, width, height, x, y);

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
      setTimeout(tell, 1);
    },
    registerEventHandler: (one: Handler) => {
      handler = one;
    },
    measure,
    measureInWindow: (_: View, done: Measured) => void setTimeout(done, 0, x, y, width, height),
    measureLayout: (view: View, _to: View, _failed: () => void, done: Measured) =>
      measure(view, done),
    getBoundingClientRect: () => [x, y, width, height],
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    setNativeProps() {},
    dispatchCommand() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
  return { manager, all, send, fieldsWithoutRoom };
}
