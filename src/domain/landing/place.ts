import { isOn } from "@/common/logic/isOn";
import { screenIs, type Tab } from "@/shell/tabs";

interface Facts {
  tabs: readonly Tab[];
  /** `app_im_show_mode`: 1 and 2 show the chat as a tab, 0 and 3 as a floating panel. */
  chatMode: unknown;
  isOpenIm: unknown;
  /** An ordinary account; trial accounts and members not known yet have no chat. */
  mayChat: boolean;
  /** The operator greets new members in the chat. */
  opensChat: boolean;
}

export interface Place {
  /** Without a tab: the home shell as it stands. */
  tab?: string;
  chatPanel: boolean;
}

/** Where somebody who has just logged in begins. */
export function landingPlace({ tabs, chatMode, isOpenIm, mayChat, opensChat }: Facts): Place {
  const chatReady = mayChat && isOn(isOpenIm);
  const mode = Number(chatMode ?? 0);
  const chat = tabs.find((tab) => screenIs(tab.item, "IM") && tab.item.flag === "message");
  if (chatReady && chat && (mode === 2 || (opensChat && mode === 1))) {
    return { tab: chat.name, chatPanel: false };
  }
  const home =
    tabs.find((tab) => screenIs(tab.item, "IndexPage")) ??
    tabs.find((tab) => screenIs(tab.item, "My"));
  return {
    tab: home?.name,
    chatPanel: chatReady && (mode === 3 || (opensChat && mode === 0)),
  };
}
