/*
 * Turns the home's shortcuts into pairs of an entry and a function that opens it. The hook takes
 * the operator's list or the home's own, lets `shownEntries` filter it for the current visitor,
 * and fills in a missing text. A tap is first described as an `EntryAction`, which `run` then
 * carries out, so the rules in `quickEntries` need no navigation or store.
 */
import { withMask } from "@/common/overlay/RT";
import { tryPlay } from "@/domain/landing/trialLogin";
import { asMember } from "@/shell/asMember";
import { chatPlace } from "@/shell/chat/chatPlace";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { openURLasync } from "@/shell/links";
import { useIsLoggedIn } from "@/shell/member";
import { _navigateTo, NavigationUtil } from "@/shell/navigation";
import { dispatch, useAppSelector } from "@/store";
import { setImPopShow } from "@/store/app/state";
import { configValue, useConfig, useTranslateText } from "@/store/config/read";
import type { QuickEntry } from "@/store/config/types";
import { type EntryAction, type EntryExceptions, entryAction, shownEntries } from "./quickEntries";

/**
 * Reads the mode at the tap, not at render. A place other than "tab" or "panel" opens nothing.
 */
function openChat() {
  const place = chatPlace(configValue("app_im_show_mode").mode);
  if (place === "tab") NavigationUtil.navigate("message");
  else if (place === "panel") dispatch(setImPopShow(true));
}

/**
 * "nothing" has no case, so such a tap ends here without effect.
 */
function run(action: EntryAction) {
  switch (action.do) {
    case "tryPlay":
      return withMask("注册中···", tryPlay);
    case "openChat":
      // `openChat` is handed over uncalled, so that `asMember` decides about running it.
      return asMember(openChat);
    case "kefu":
      return openKefuUrl();
    case "openLink":
      return openURLasync(action.href);
    case "openRoute":
      return _navigateTo<string>(action.name, action.query);
  }
}

/**
 * The shortcuts that this visitor sees on the home, and what a tap does: the operator's, or else
 * the home's own. A home whose entries follow other rules in places passes these as exceptions.
 */
export function useQuickEntries(own: readonly QuickEntry[], exceptions?: EntryExceptions) {
  // Only a missing list falls back to `own`. An empty one counts as the operator's: no entries,
  // and `isFromConfig` is true.
  const configured = useConfig("app_config").homeFunctionTabs.value;
  const texts = useTranslateText();
  const switches = useAppSelector((state) => state.App.serviceConfig);
  const isGuest = !useIsLoggedIn();
  return {
    isFromConfig: Boolean(configured),
    entries: shownEntries(configured ?? own, { isGuest, switches }, exceptions).map((entry) => ({
      entry: {
        ...entry,
        text: entry.text || (entry.key === "BetRecord" ? texts.bettingplatform.name : ""),
      },
      open: () => {
        run(exceptions?.action?.(entry) ?? entryAction(entry));
      },
    })),
  };
}
