import { isOff } from "@/common/logic/isOn";
import { store } from "@/store";
import type { Platform } from "@/store/dsf/state";
import { platformsOfKind } from "./categories";

/** The platforms of a kind, for code that asks the store once. What is drawn passes its list. */
export const filterPlatformList = (
  kinds: string | readonly string[],
  list: readonly Platform[] = store.getState().Dsf.platformList,
): Platform[] => platformsOfKind(list, kinds);

/**
 * Whether a member may move money to a platform and back. One that plays with the central wallet says
 * no; one that isn't listed says nothing.
 */
export const mayTransfer = (platform?: Partial<Platform>): boolean =>
  platform?.isShowTransfer === undefined || !isOff(platform.isShowTransfer);

/** The platforms by kind of game, e-sports among the sports. */
export function dsfWithoutDev(list?: readonly Platform[]) {
  const of = (kind: string) => filterPlatformList(kind, list);
  return {
    realman: of("realman"),
    elegame: of("elegame"),
    chess: of("chess"),
    fish: of("fish"),
    sports: [...new Set([...of("sports"), ...of("dianjing")])],
  };
}
