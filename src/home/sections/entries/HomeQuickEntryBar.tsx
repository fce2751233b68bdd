import { builtInEntries } from "./builtInEntries";
import { EntryRow, type EntryRowLook } from "./EntryRow";
import { type QuickEntryRules, useQuickEntries } from "./useHomeEntries";

/** The shortcuts of a home page: the operator's, or else its own. */
export function HomeQuickEntryBar({
  defTabs = builtInEntries,
  isFixed,
  fillsEmpty,
  exceptions,
  isColoured,
  iconUri,
  ...look
}: Partial<QuickEntryRules> & EntryRowLook) {
  return (
    <EntryRow
      entries={useQuickEntries({
        defTabs,
        isFixed,
        fillsEmpty,
        exceptions,
        isColoured,
        iconUri,
      })}
      {...look}
    />
  );
}
