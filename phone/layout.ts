/*
 * Works out the place of each view with Yoga. createLayout loads the engine once and returns a
 * function that builds a node tree from the views, calculates it for the window, reads the boxes
 * into a map by tag and frees the nodes. Styles reach a node through dress, which finds the setter
 * by the style's name; texts and input fields get their size from measureText. plant and read must
 * walk the same children in the same order, since a node is matched to its view by index alone.
 */
import type { Node } from "yoga-layout/load";
import type { View } from "./fabric";
import { windowSize } from "./nativeModules";

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A view with its place in the one around it. */
export interface Place {
  view: View;
  /**
   * Counts from the corner of the view around it; a place in the window needs the sum along
   * around, which the root lacks.
   */
  box: Box;
  around?: Place;
}

interface Sign {
  sign: string;
  fontSize: number;
  lineHeight?: number;
}

function signsOf({ props, children }: View, around: Partial<Sign> = {}): Sign[] {
  // A nested text's own size wins over the inherited one, and 14 holds where neither is given.
  const { fontSize = 14, lineHeight } = { ...around, ...(props as Partial<Sign>) };
  // A placeholder counts only while the text is empty.
  const text = String(props.text || props.placeholder || "");
  return [
    ...[...text].map((sign) => ({ sign, fontSize, lineHeight })),
    ...children.flatMap((child) => signsOf(child, { fontSize, lineHeight })),
  ];
}

export const textOf = (view: View): string =>
  signsOf(view)
    .map(({ sign }) => sign)
    .join("")
    .trim();

/** The room that a text takes, or nearly so: no two phones have the same fonts. */
function measureText(view: View, room: number) {
  const lines = [{ width: 0, height: 0 }];
  for (const { sign, fontSize, lineHeight = 1.4 * fontSize } of signsOf(view)) {
    // Chinese signs and icons fill a square.
    const width = sign === "\n" ? 0 : fontSize * (sign < "\u2000" ? 0.55 : 1);
    const line = lines.at(-1);
    if (line && sign !== "\n" && line.width + width <= room) {
      line.width += width;
      line.height = Math.max(line.height, lineHeight);
    } else lines.push({ width, height: lineHeight });
  }
  // A missing or zero numberOfLines becomes undefined, and slice then keeps all lines.
  const shown = lines.slice(0, Number(view.props.numberOfLines) || undefined);
  return {
    width: Math.max(...shown.map(({ width }) => width)),
    height: shown.reduce((sum, { height }) => sum + height, 0),
  };
}

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** React Native's own layout engine, set as React Native sets it. */
export async function createLayout() {
  const { loadYoga, ...names } = await import("yoga-layout/load");
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(names.Errata.All);
  config.setPointScaleFactor(2);

  type Values = Record<string, unknown>;
  const edges: Values = { ...names.Edge };
  const gutters: Values = {
    Gap: names.Gutter.All,
    RowGap: names.Gutter.Row,
    ColumnGap: names.Gutter.Column,
  };
  // Setter name first, then the value in capitals: "space-between" becomes SpaceBetween. "nowrap"
  // gives Nowrap, which Yoga spells NoWrap, hence the added entry.
  const words: Record<string, Values | undefined> = {
    AlignContent: names.Align,
    AlignItems: names.Align,
    AlignSelf: names.Align,
    Display: names.Display,
    FlexDirection: names.FlexDirection,
    FlexWrap: { ...names.Wrap, Nowrap: names.Wrap.NoWrap },
    JustifyContent: names.Justify,
    Overflow: names.Overflow,
    PositionType: names.PositionType,
  };
  // Splits marginTop into Margin and Top, and borderLeftWidth into Border and Left. Without a
  // side, as in padding or borderWidth, the edge is All. borderRadius gives the side Radius, which
  // is no edge, so dress ignores it.
  const spaces = /^(Margin|Padding|Border)(.*?)(?:Width)?$/;
  const sizes = /^((Min|Max)?(Width|Height)|Flex(Grow|Shrink|Basis)?|AspectRatio)$/;

  function dress(node: Node, style: string, value: unknown) {
    if (typeof value !== "number" && typeof value !== "string") return;
    const set = (what: string, ...values: unknown[]) =>
      Reflect.get(node, `set${what}`).apply(node, values);
    // Yoga's setPosition takes an edge and serves top, left and the like; the style called
    // position belongs to setPositionType.
    const name = style === "position" ? "PositionType" : capital(style);
    const word = String(value).split("-").map(capital).join("");
    const [, space = "", side] = spaces.exec(name) ?? [];
    const edge = edges[side || "All"];
    if (words[name]) set(name, words[name][word]);
    else if (edges[name] !== undefined) set("Position", edges[name], value);
    else if (gutters[name] !== undefined) set("Gap", gutters[name], value);
    else if (space && edge !== undefined) set(space, edge, value);
    else if (sizes.test(name)) set(name, value);
  }

  /** What stands inside of a text is drawn with it. */
  const partsOf = (view: View) => (view.name === "RCTText" ? [] : view.children);

  function plant(view: View): Node {
    const node = yoga.Node.createWithConfig(config);
    for (const [style, value] of Object.entries(view.props)) dress(node, style, value);
    if (/^(RCTText|AndroidTextInput)$/.test(view.name)) {
      // In the Undefined mode Yoga sets no limit and the width means nothing, so only line breaks
      // split the text.
      node.setMeasureFunc((width, mode) =>
        measureText(view, mode === names.MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width),
      );
    }
    for (const [at, part] of partsOf(view).entries()) node.insertChild(plant(part), at);
    return node;
  }

  /** Every view in its place, by its tag. */
  return (root: View): Map<number, Place> => {
    const places = new Map<number, Place>();
    const read = (view: View, node: Node, around?: Place) => {
      const { left, top, width, height } = node.getComputedLayout();
      const place = { view, around, box: { x: left, y: top, width, height } };
      places.set(view.tag, place);
      for (const [at, part] of partsOf(view).entries()) read(part, node.getChild(at), place);
    };
    const node = plant(root);
    node.calculateLayout(windowSize.width, windowSize.height);
    read(root, node);
    // The nodes live in WebAssembly memory, which isn't garbage collected. This must follow read,
    // which has copied the numbers out.
    node.freeRecursive();
    return places;
  };
}
