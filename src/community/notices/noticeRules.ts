import { same } from "@/common/logic/isOn";
import type { Notice } from "@/net/catalogue";

/** An operator's setting for one occasion. A number written as text doesn't count. */
export interface NoticeTrigger {
  isEnable?: unknown;
  trigger?: unknown;
  updateInterval?: unknown;
  includedPagesApp?: readonly (string | undefined)[];
}

interface Times {
  now: number;
  /** When notices last opened under a trigger that keeps the time; 0: never. */
  last: number;
  interval: number;
}

/** Whether notices may open on this occasion now. */
export function isDue(trigger: NoticeTrigger | undefined, { now, last, interval }: Times): boolean {
  if (!trigger || trigger.isEnable === 0) return false;
  return trigger.trigger === 1 || now - last >= interval;
}

/** Operators write the names of pages in large letters or small ones, as those of their tabs. */
export const mayOpenOn = (page: string, { includedPagesApp: pages }: NoticeTrigger): boolean =>
  !pages || pages.some((one) => one === "all" || one?.toLowerCase() === page.toLowerCase());

interface StackState {
  index?: number;
  routes: readonly { name: string; state?: StackState }[];
}

/** The page in front as operators name it: within the home that is the tab. */
export function pageInFront(state: StackState, homeTab: string): string {
  const route = state.routes[state.index ?? 0];
  if (!route) return "";
  if (route.name === "Home" && homeTab) return homeTab;
  return (route.state && pageInFront(route.state, homeTab)) || route.name;
}

/** What a notice says: operators may write another text for phones. */
export const noticeBody = (notice: Notice): string =>
  (same(notice.isEnableFuTextMobile, 1) ? notice.noticeFuTextMobile : notice.noticeFuText) ?? "";

export const showsTimes = (setting: unknown): boolean => !same(setting, 0);

/** How the popup shows its notices. */
export type NoticeLayout = "pages" | "single" | "list" | "accordion";

/** The layout of the operator's style, and whether the titles come first. */
export function noticeLayout(
  style: string | undefined,
  mode: string | undefined,
): { layout: NoticeLayout; titlesFirst: boolean } {
  if (style === "list") return { layout: "list", titlesFirst: false };
  if (style === "BlindsEffect") return { layout: "accordion", titlesFirst: false };
  return { layout: style === "losafa" ? "single" : "pages", titlesFirst: mode === "list" };
}
