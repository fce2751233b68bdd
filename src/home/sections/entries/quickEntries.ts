import { isOn } from "@/common/logic/isOn";
import type { QuickEntry, ServiceConfig } from "@/store/config/types";

/** What decides about the entries that come and go. */
export interface EntryVisitor {
  isGuest: boolean;
  switches: Partial<ServiceConfig>;
}

/** Where the entries of one home go other ways than everywhere else. */
export interface EntryExceptions {
  /** Who sees an entry, by its key. */
  isShown?: Record<string, ((visitor: EntryVisitor) => boolean) | undefined>;
  /** What a tap does; nothing leaves it to the common rules. */
  action?: (entry: QuickEntry, visitor: EntryVisitor) => EntryAction | undefined;
}

const usuallyShown: NonNullable<EntryExceptions["isShown"]> = {
  DownloadApp: () => false,
  IM: ({ switches }) => isOn(switches.is_open_im),
  Sign: ({ switches }) => isOn(switches.is_open_sign),
  TryPlay: ({ switches, isGuest }) => isOn(switches.is_open_try) && isGuest,
  Login: ({ isGuest }) => isGuest,
  PersonalCenter: ({ isGuest }) => !isGuest,
};

/** The buttons that this visitor sees. */
export function shownEntries<Entry extends QuickEntry>(
  entries: readonly Entry[],
  visitor: EntryVisitor,
  exceptions: EntryExceptions = {},
): Entry[] {
  const rules = { ...usuallyShown, ...exceptions.isShown };
  return entries.filter(({ key = "" }) => rules[key]?.(visitor) ?? true);
}

export type EntryAction =
  | { do: "tryPlay" }
  | { do: "openChat" }
  | { do: "kefu" }
  | { do: "openLink"; href: string }
  | { do: "openRoute"; name: string; query?: Record<string, unknown> }
  | { do: "nothing" };

const methodActions: Record<string, EntryAction | undefined> = {
  goTryLogin: { do: "tryPlay" },
  toIM: { do: "openChat" },
};

/** What a tap does. An entry that leaves out `methods` or `href`, rather than emptying it, is dead. */
export function entryAction({ key, methods, href, jump, jumpApp, query }: QuickEntry): EntryAction {
  if (methods !== "") return methodActions[methods ?? ""] ?? { do: "nothing" };
  if (key === "Service") return { do: "kefu" };
  if (href) return { do: "openLink", href };
  const name = jumpApp || jump;
  return href === "" && name ? { do: "openRoute", name, query } : { do: "nothing" };
}
