import { getExternalHttpLink } from "@/common/webpage/addresses";

/**
 * Where a page in a tab has been. The web view has a history of its own; this list beside it serves
 * where that one can't go back.
 */
export interface PageHistory {
  /** Where the page is now. */
  current: string;
  /** Addresses before it, the last one on top. */
  earlier: readonly string[];
  /** Whether the web view can go back by itself. */
  viewCanGoBack: boolean;
  /** Of the last finished load. */
  loaded?: string;
  /** Where a step back that is under way began. */
  leaving?: string;
  /** Where it is expected to lead. */
  awaited?: string;
}

export const startAt = (current: string): PageHistory => ({
  current,
  earlier: [],
  viewCanGoBack: false,
});

export const canStepBack = ({ viewCanGoBack, earlier }: PageHistory): boolean =>
  viewCanGoBack || earlier.length > 0;

/** A page has finished loading. Unless a step back led there, the one before can be returned to. */
export function afterLoad(history: PageHistory, url = history.current): PageHistory {
  const { earlier, loaded, leaving } = history;
  const isNewPage =
    leaving === undefined && loaded !== undefined && loaded !== url && loaded !== earlier.at(-1);
  return {
    ...history,
    earlier: isNewPage ? [...earlier, loaded] : earlier,
    loaded: url,
    leaving: undefined,
  };
}

export const withoutPlace = (url: string) => url.split("#")[0];

/** The web view tells where it is. */
export function afterMove(
  history: PageHistory,
  { url, canGoBack = history.viewCanGoBack }: { url: string; canGoBack?: boolean },
): PageHistory {
  const { earlier, leaving, awaited } = history;
  const arrived = awaited !== undefined && awaited === url;
  // A step back to another place of the same document ends without a load.
  const stayed =
    leaving !== undefined && leaving !== url && withoutPlace(leaving) === withoutPlace(url);
  return {
    ...history,
    current: getExternalHttpLink(url) ?? history.current,
    earlier: arrived && earlier.at(-1) === url ? earlier.slice(0, -1) : earlier,
    viewCanGoBack: canGoBack,
    awaited: arrived ? undefined : awaited,
    ...(stayed ? { loaded: url, leaving: undefined } : {}),
  };
}

/**
 * One step back: the web view takes it itself, or the page goes to the address `to`. Nothing when
 * there is nowhere to go back to.
 */
export function stepBack(history: PageHistory): { history: PageHistory; to?: string } | undefined {
  const { current, earlier, viewCanGoBack } = history;
  const to = earlier.at(-1);
  if (viewCanGoBack) return { history: { ...history, leaving: current, awaited: to } };
  if (to === undefined) return undefined;
  return {
    history: {
      ...history,
      current: to,
      earlier: earlier.slice(0, -1),
      leaving: current,
      awaited: undefined,
    },
    to,
  };
}

/** A link that wanted a window of its own opens here instead. */
export const goTo = (history: PageHistory, url: string): PageHistory => ({
  ...history,
  current: url,
  earlier:
    history.current && history.current !== url
      ? [...history.earlier, history.current]
      : history.earlier,
  leaving: undefined,
  awaited: undefined,
});
