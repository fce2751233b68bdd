import { isOn, same } from "@/common/logic/isOn";
import { normalizeUrl } from "@/common/logic/text";
import { chatPlace } from "@/shell/chat/chatPlace";
import { refusals } from "@/shell/guards";
import type { RouteName } from "@/shell/routes";
import { guardOf, screenIs, type Tab } from "@/shell/tabs";
import type { BottomTab, TabLink } from "@/store/config/types";

interface Switches {
  isOpenIm: unknown;
  isShowMemberActivity: unknown;
  /** Whether the app has a screen for this key; a tab without one is left out. */
  hasScreen(screen: string): boolean;
}

/** Shown where the operator configures no tabs at all. */
const onlyHome: BottomTab[] = [{ screen: "IndexPage", label: "首页" }];

function tabName(item: BottomTab, position: number): string {
  // Several of these may stand side by side; their place in the list tells them apart.
  if (screenIs(item, "Discovery")) return `Discovery${position}`;
  if (screenIs(item, "DsfPlatformList")) return `${item.flag || item.screen}-${position}`;
  return item.flag || item.screen;
}

export function listTabs(configured: BottomTab[] | undefined, switches: Switches): Tab[] {
  const items = configured?.length ? configured : onlyHome;
  const tabs = items
    .filter((item) => item.screen && item.platform !== "web" && !same(item.isEnable, 0))
    // The position counts hidden chat and activity tabs too, so that names stay the same.
    .map((item, position) => ({ name: tabName(item, position), item }))
    .filter(({ item }) => {
      if (screenIs(item, "IM") && same(switches.isOpenIm, 0)) return false;
      if (screenIs(item, "MemberActivity") && same(switches.isShowMemberActivity, 0)) return false;
      return switches.hasScreen(item.screen);
    });
  const named = tabs.filter((tab, index) => tabs.findIndex((t) => t.name === tab.name) === index);
  return named.length ? named : listTabs(onlyHome, switches);
}

export interface ChatState {
  /** `app_im_show_mode`: 1 and 2 show the chat as a tab, 0 and 3 as a floating panel. */
  mode: unknown;
  isOpenIm: unknown;
  /** A logged-in member with an ordinary account. */
  mayChat: boolean;
}

/** The tab that the app opens on, and whether the chat panel opens over it. */
export function startTab(tabs: Tab[], chat: ChatState): { tab: Tab; openChat: boolean } {
  const chatReady = chat.mayChat && isOn(chat.isOpenIm);
  const messages = tabs.find((tab) => screenIs(tab.item, "IM") && tab.item.flag === "message");
  if (chatReady && messages && same(chat.mode, 2)) return { tab: messages, openChat: false };
  const first = tabs.find((tab) => !screenIs(tab.item, "IM") && !screenIs(tab.item, "Kefu"));
  return { tab: first ?? (tabs[0] as Tab), openChat: chatReady && same(chat.mode, 3) };
}

export type TabPress =
  | { do: "select"; guard?: RouteName }
  | { do: "answerGuest" }
  | { do: "askMember" }
  | { do: "toast"; text: string }
  | { do: "kefu" }
  | { do: "openRoute"; name: "Login" | "Register" }
  | { do: "openLink"; href: string }
  | { do: "chatPanel"; page: string }
  | { do: "chatTab"; page: string }
  | { do: "nothing" };

export interface Visitor {
  isGuest: boolean;
  isTrial: boolean;
  /** What kind of account a member has. */
  isKnown: boolean;
}

/** What a press on a tab does; "select" also records the tab as the home tab, except for links. */
export function pressTab({ item }: Tab, visitor: Visitor, chatMode: unknown): TabPress {
  if (screenIs(item, "IM")) return pressChat(item, visitor, chatMode);
  if (screenIs(item, "Kefu")) return { do: "kefu" };
  if (screenIs(item, "Discovery")) return pressLink(item.hrefList?.[0] ?? {}, visitor);
  return { do: "select", guard: guardOf(item) };
}

/** The page of the chat that a tab leads to. */
export const chatPageOf = (item: BottomTab): string => item.flag || "IM";

function pressChat(item: BottomTab, visitor: Visitor, mode: unknown): TabPress {
  if (visitor.isGuest) return { do: "answerGuest" };
  if (visitor.isTrial) return { do: "toast", text: refusals.trial };
  if (!visitor.isKnown) return { do: "askMember" };
  const page = chatPageOf(item);
  const place = chatPlace(mode);
  if (!place) return { do: "nothing" };
  return { do: place === "panel" ? "chatPanel" : "chatTab", page };
}

function pressLink(link: TabLink, visitor: Visitor): TabPress {
  if (visitor.isGuest) {
    if (link.needLoginTipsFunction === "toLogin") return { do: "openRoute", name: "Login" };
    if (link.needLoginTipsFunction === "toRegister") return { do: "openRoute", name: "Register" };
    if (link.needLoginTipsFunction === "tips") return { do: "toast", text: "请登录后操作" };
  }
  const href = normalizeUrl(link.href);
  return link.openWithBrowser && href ? { do: "openLink", href } : { do: "select" };
}
