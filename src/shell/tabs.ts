import type { BottomTab } from "@/store/config/types";
import type { RouteName } from "./routes";

/** A tab of the home shell: the operator chooses which there are, and may give them other names. */
export interface Tab {
  /** Route name of the tab. */
  name: string;
  item: BottomTab;
}

let current: () => readonly Tab[] = () => [];

/** Called once at start with what tells which tabs are shown. */
export const connectTabs = (shown: () => readonly Tab[]): void => {
  current = shown;
};

export const shownTabs = (): readonly Tab[] => current();

/** Operators write the keys of screens in large letters or small ones. */
export const screenIs = ({ screen }: BottomTab, name: string): boolean =>
  screen.toLowerCase() === name.toLowerCase();

/** All pages of the chat stand in one tab, which bears the name of the first. */
const chatPages = ["message", "contacts"];

/** The tab that code calls `name`: it may have that screen under another name. */
export const tabFor = (name: string, tabs = shownTabs()): Tab | undefined =>
  tabs.find((tab) => tab.name === name) ??
  tabs.find(({ item }) => screenIs(item, chatPages.includes(name) ? "IM" : name));

/** What the store notes as the home's page while this tab is open. */
export const homeTabOf = ({ item }: Tab): string =>
  screenIs(item, "IM") ? "message" : item.screen;

const forms: Record<string, RouteName> = {
  openingaccountcenter: "openingAccount",
  transfer: "Transfer",
};

/** Of a tab that is a form, the route that says who may fill it in. At all others guests may look. */
export const guardOf = ({ screen }: BottomTab): RouteName | undefined =>
  forms[screen.toLowerCase()];
