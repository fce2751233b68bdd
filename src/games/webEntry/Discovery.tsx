import { useState } from "react";
import type { TabScreenProps } from "@/shell/routes";
import { EntryPage } from "./EntryPage";

/** A tab with web pages of the operator. Another page, or the same anew, begins from scratch. */
export function Discovery({ routeConfig }: TabScreenProps) {
  const entries = routeConfig?.hrefList ?? [];
  const [shown, setShown] = useState({ entry: entries[0], turn: 0 });
  if (!shown.entry) return null;
  return (
    <EntryPage
      key={shown.turn}
      entry={shown.entry}
      entries={entries}
      onOpen={(entry) => setShown({ entry, turn: shown.turn + 1 })}
    />
  );
}
