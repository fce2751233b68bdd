import { isOn } from "@/common/logic/isOn";
import { withMask } from "@/common/overlay/RT";
import { tryPlay } from "@/domain/landing/trialLogin";
import { asMember } from "@/shell/asMember";
import { chatPlace } from "@/shell/chat/chatPlace";
import { hostedPicture } from "@/shell/imageUrls";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { openURLasync } from "@/shell/links";
import { useIsLoggedIn } from "@/shell/member";
import { _navigateTo, NavigationUtil } from "@/shell/navigation";
import { dispatch, useAppSelector } from "@/store";
import { setImPopShow } from "@/store/app/state";
import { configValue, useConfig, useTranslateText } from "@/store/config/read";
import type { MenuOption, QuickEntry } from "@/store/config/types";
import { optionAction, shownOptions } from "./menuOptions";
import {
  type EntryAction,
  type EntryExceptions,
  type EntryVisitor,
  entryAction,
  shownEntries,
} from "./quickEntries";

/** A home's own buttons may have a drawing that the app brings, in the place of a picture. */
export interface Drawn {
  icon?: string;
}

/** A button of a home as it is drawn. */
export interface HomeEntry extends Drawn {
  key: string;
  text: string;
  textColor?: string;
  /** Behind the button. */
  bgColor?: string;
  /** Address of its picture. */
  picture: string;
  open: () => void;
}

function openChat() {
  const place = chatPlace(configValue("app_im_show_mode").mode);
  // The tab may still show another page of the chat.
  if (place === "tab") NavigationUtil.navigate("message", { routeName: "message" });
  else if (place === "panel") dispatch(setImPopShow(true));
}

function run(action: EntryAction) {
  switch (action.do) {
    case "tryPlay":
      return withMask("注册中···", tryPlay);
    case "openChat":
      return asMember(openChat);
    case "kefu":
      return openKefuUrl();
    case "openLink":
      return openURLasync(action.href);
    case "openRoute":
      return _navigateTo<string>(action.name, action.query);
  }
}

function useVisitor(): EntryVisitor {
  const switches = useAppSelector((state) => state.App.serviceConfig);
  return { isGuest: !useIsLoggedIn(), switches };
}

export interface QuickEntryRules {
  /** Shown where the operator lists no entries. */
  defTabs: readonly (QuickEntry & Drawn)[];
  /** These stand whatever the operator lists. */
  isFixed?: boolean;
  /** They also stand where nothing that the operator lists is shown. */
  fillsEmpty?: boolean;
  exceptions?: EntryExceptions;
  /** The operator's words have the colours that the operator gives them, not the home's own. */
  isColoured?: boolean;
  /** Directory of the icons on the content host. */
  iconUri?: string;
}

/** The shortcuts that this visitor sees on the home. */
export function useQuickEntries({
  defTabs,
  isFixed = false,
  fillsEmpty = false,
  exceptions,
  isColoured = false,
  iconUri = "app/home",
}: QuickEntryRules): HomeEntry[] {
  const listed = useConfig("app_config").homeFunctionTabs.value;
  const configured = isColoured
    ? listed
    : listed?.map((entry) => ({ ...entry, textColor: undefined }));
  const { cdn } = useConfig("site_config");
  const texts = useTranslateText();
  const visitor = useVisitor();
  const entries: typeof defTabs = (!isFixed && configured) || defTabs;
  const offered = shownEntries(entries, visitor, exceptions);
  const shown = fillsEmpty && offered.length === 0 ? defTabs : offered;
  return shown.map((entry) => ({
    ...entry,
    key: entry.key ?? "",
    text: entry.text || (entry.key === "BetRecord" ? texts.bettingplatform.name : ""),
    picture: hostedPicture(cdn, entry.iconPath ?? "", iconUri),
    open: () => {
      run(exceptions?.action?.(entry, visitor) ?? entryAction(entry));
    },
  }));
}

/**
 * The options of the home's menu that this visitor sees: the operator's, or else the home's own. A home
 * may add one that lets visitors try the games, where the operator has that switched on.
 */
export function useMenuOptions(
  own: readonly (MenuOption & Drawn)[],
  trial?: MenuOption & Drawn,
): HomeEntry[] {
  const configured: typeof own = useConfig("app_config").menuOptions || own;
  const { cdn } = useConfig("site_config");
  const visitor = useVisitor();
  const options = trial && isOn(visitor.switches.is_open_try) ? [...configured, trial] : configured;
  return shownOptions(options, visitor).map((option) => ({
    key: option.label,
    text: option.label,
    textColor: option.color,
    icon: option.icon,
    picture: hostedPicture(cdn, option.img),
    open: () => {
      run(optionAction(option));
    },
  }));
}
