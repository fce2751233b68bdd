import { isOn, same } from "@/common/logic/isOn";
import type { Texts } from "@/store/config/types";

type ClosingTipConfig = { isOpen?: unknown; tips?: string } | undefined;

/** Whether the operator wants members told that a period has closed. */
export const tellsClosing = (config: ClosingTipConfig): boolean =>
  isOn(config?.isOpen) || same(config?.isOpen, 9);

/** What says that a period has closed: the operator's own words, or ones built from its texts. */
export const closingTip = (config: ClosingTipConfig, texts: Texts): string =>
  isOn(config?.isOpen)
    ? (config?.tips ?? "")
    : `当前${texts.allotedName.name}已封盘，请注意当前${texts.bets.name}${texts.allotedName.name}号`;
