import { isOn } from "@/common/logic/isOn";
import type { MyPageRoute } from "@/store/config/types";
import type { Action, Site } from "./entries";

/** Entries of the operator's menu that come and go with a switch. */
const needs: Record<string, ((site: Site) => boolean) | undefined> = {
  ActivitiesHome: ({ hasActivities }) => hasActivities,
  Yeb: ({ service }) => isOn(service.is_open_yeb),
  PrizeWheel: ({ service }) => isOn(service.is_open_lucky_wheel),
  transfertomember: ({ service }) => isOn(service.is_open_transfer),
  activity: ({ service }) => service.act_handle_hall_url != null,
  Transfer: ({ hasTransfers }) => hasTransfers,
};

/** The operator's menu as this site offers it, in its order. */
export const offeredMenu = (menu: readonly MyPageRoute[], site: Site): MyPageRoute[] =>
  menu
    .filter(({ key, isEnable }) => isOn(isEnable) && (needs[key]?.(site) ?? true))
    .sort((a, b) => a.sort - b.sort);

/** What a press on an entry of the menu does. */
export function menuAction({ key, route, params }: MyPageRoute, { service }: Site): Action {
  const open = route || key;
  if (open === "activity") return { browse: service.act_handle_hall_url };
  // Operators' menus write this route as the entry's key.
  return { open: open === "transfertomember" ? "TransferToMember" : open, params };
}

export interface MenuGroup {
  title: string;
  entries: MyPageRoute[];
}

const agencyKeys = ["UserManage", "openingAccount", "ProxyCommission", "TeamReport"];
export const isAgencyGroup = ({ entries }: MenuGroup): boolean =>
  entries.some(({ key }) => agencyKeys.includes(key));

const distinct = <T>(values: T[]): T[] => [...new Set(values)];
const digits = ({ sort }: MyPageRoute): number => String(sort).length;

/**
 * How the menu lies on the page: a bar of shortcuts, then blocks of groups. Entries whose places have
 * equally many digits stand in one block, so that operators set blocks apart by 100 and 1000.
 */
export function arrangeMenu(
  menu: readonly MyPageRoute[],
  { isAgent }: Pick<Site, "isAgent">,
): { top: MyPageRoute[]; blocks: MenuGroup[][] } {
  const [topTitle, ...titles] = distinct(menu.map(({ belongToType }) => belongToType));
  const [, ...lengths] = distinct(menu.map(digits));
  const blocks = lengths.map((length) =>
    titles
      .map((title) => ({
        title,
        entries: menu.filter(
          (entry) =>
            entry.belongToType === title &&
            digits(entry) === length &&
            (isAgent || !agencyKeys.includes(entry.key)),
        ),
      }))
      .filter(({ entries }) => entries.length > 0),
  );
  return { top: menu.filter(({ belongToType }) => belongToType === topTitle), blocks };
}
