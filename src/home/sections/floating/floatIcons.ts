/*
 * Turns the operator's settings of an icon into numbers and a press. placeIcon gives its box on
 * the design canvas, and iconAction says whether the press opens a game, a link or a route, or
 * does nothing.
 */
import type { FloatIcon } from "@/store/config/types";

/** The design canvas. */
const canvas = { width: 750, height: 1334 };

/**
 * A missing or unreadable percentage counts as 0. An icon that would reach the far edge is set
 * against it.
 */
const along = (length: number, size: number, percentage: string | undefined): number => {
  const place = (length * (Number.parseFloat(percentage ?? "") || 0)) / 100;
  return place + size >= length ? length - size : place;
};

/** Where an icon stands at first and how large it is, in design units. */
export const placeIcon = (icon: Partial<FloatIcon>) => {
  // Settings are half of the design units, so 30 becomes 60. Missing, zero or unreadable ones
  // count as 60.
  const width = 2 * (Number(icon.width) || 60);
  const height = 2 * (Number(icon.height) || 60);
  return {
    x: along(canvas.width, width, icon.left),
    y: along(canvas.height, height, icon.top),
    width,
    height,
  };
};

export type IconAction =
  | { type: "game"; query: Record<string, string> }
  | { type: "link"; href: unknown }
  | { type: "route"; name: string; params: Record<string, unknown> | undefined }
  | undefined;

/**
 * decodeURIComponent throws on a malformed escape such as a lone "%"; the raw text is kept then.
 */
const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/**
 * "a=1&b&=x" becomes { a: "1", b: "" }: a pair without a key is dropped, and a key without a value
 * gets an empty one.
 */
const readQuery = (text: string): Record<string, string> =>
  Object.fromEntries(
    text
      .split("&")
      .map((pair) => pair.split("=").map(decode))
      .filter(([key]) => key)
      .map(([key, value = ""]) => [key, value]),
  );

/**
 * The order matters: the game page wins over a link, and a link over a route, whatever else is
 * set.
 */
export const iconAction = ({ jumpApp, type, href, query }: Partial<FloatIcon>): IconAction => {
  const [, path = "", gameQuery = ""] = /^\/?([^?]*)\??(.*)$/s.exec(jumpApp ?? "") ?? [];
  if (path === "GameLoadingPage") return { type: "game", query: readQuery(gameQuery) };
  // The type may come as 1 or "1".
  if (Number(type) === 1) return { type: "link", href };
  if (jumpApp) return { type: "route", name: jumpApp, params: { ...query, back: true } };
  // Only a missing jumpApp leads to Login; an empty one falls through to no action.
  if (jumpApp === undefined || jumpApp === null) {
    return { type: "route", name: "Login", params: query };
  }
  return undefined;
};
