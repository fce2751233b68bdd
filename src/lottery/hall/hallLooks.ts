import type { TabBarLook } from "@/common/ui/TabBar";
import { tabLook } from "@/shell/ui/tabLook";
import type { Theme } from "@/store/config/theme";

/** The hall in the clothes of one template. */
export interface HallLook {
  /** Title in front of "大厅"; the operator's word for buying without one. */
  title?: string;
  background?: (theme: Theme) => string;
  /** Makes the neighbours of the shown page in advance. */
  preload: number;
  tabs: (theme: Theme) => TabBarLook;
}

const standard: HallLook = {
  background: (theme) => theme.bgeee,
  preload: 1,
  tabs: tabLook,
};

const looks: Record<string, HallLook | undefined> = {
  Misapa01: {
    title: "购彩",
    preload: 0,
    tabs: (theme) => ({
      height: 116,
      background: theme.headerBgColor,
      color: "#fff",
      selectedColor: "#fff",
      mark: { color: "#fff", height: 6, width: 60, rounded: true },
    }),
  },
};

/** `template` is the operator's choice for lotteries. */
export const hallLook = (template: unknown): HallLook => looks[String(template)] ?? standard;
