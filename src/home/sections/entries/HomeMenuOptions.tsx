import { useConfig } from "@/store/config/read";
import type { MenuOption } from "@/store/config/types";
import { EntryRow, type EntryRowLook } from "./EntryRow";
import { HomeQuickEntryBar } from "./HomeQuickEntryBar";
import { type Drawn, type QuickEntryRules, useMenuOptions } from "./useHomeEntries";

interface HomeMenuOptionsProps extends EntryRowLook {
  /** Shown where the operator asks for the built-in options, or lists none. */
  own: readonly (MenuOption & Drawn)[];
  /** Closes the row for visitors, where the operator lets them try the games. */
  trial?: MenuOption & Drawn;
  /** Shortcuts that stand in the place of the options until the operator sets a menu. */
  orEntries?: Partial<QuickEntryRules>;
}

/** The buttons of a home's menu. */
export function HomeMenuOptions({ own, trial, orEntries, ...look }: HomeMenuOptionsProps) {
  const hasMenu = useConfig("app_config").menuOptions !== undefined;
  return orEntries && !hasMenu ? (
    <HomeQuickEntryBar {...orEntries} {...look} />
  ) : (
    <Options own={own} trial={trial} {...look} />
  );
}

const Options = ({ own, trial, ...look }: Omit<HomeMenuOptionsProps, "orEntries">) => (
  <EntryRow entries={useMenuOptions(own, trial)} {...look} />
);
