import { isOff, isOn } from "@/common/logic/isOn";
import { configValue } from "@/store/config/read";
import type { GameAccess } from "@/store/config/types";

const on = {
  isEnable: 1,
  isShowProxyRp: 1,
  isShowOpeningAccountRpSetting: 1,
  isShowProxyRpSetRpSetting: 1,
};
const lottery: GameAccess = { ...on, code: "lottery", name: "彩票游戏", abbrName: "彩票" };
const realman: GameAccess = { ...on, code: "realman", name: "真人视讯", abbrName: "真人" };
const chess: GameAccess = { ...on, code: "chess", name: "棋牌游戏", abbrName: "棋牌" };
const elegame: GameAccess = { ...on, code: "elegame", name: "电子游艺", abbrName: "电子" };
const sports: GameAccess = { ...on, code: "sports", name: "体育电竞", abbrName: "体育电竞" };

const usual = [lottery, realman, chess, elegame, sports];
const usualForRebates = [
  { ...lottery, isShowProxyRp: 0 },
  realman,
  chess,
  { ...elegame, name: "电子游戏" },
  sports,
];

/** The operator's kinds of game, or the usual ones. One listed twice takes what it says first. */
function kinds(standard: GameAccess[]): GameAccess[] {
  const listed = configValue("app_config").app_game_access?.value ?? standard;
  return listed.map((entry) => ({ ...entry, ...listed.find(({ code }) => code === entry.code) }));
}

const isEnabled = ({ isEnable }: GameAccess) => !isOff(isEnable);
const hasRebate = ({ isShowProxyRp }: GameAccess) => !isOff(isShowProxyRp);

/** The kinds of game that the operator offers; for rebates only those that members get some on. */
export const getGameAccess = (forRebates = false): GameAccess[] =>
  kinds(usual).filter((kind) => isEnabled(kind) && (!forRebates || hasRebate(kind)));

/**
 * The kinds of game that an agent sets rebates for: 1 while opening an account, otherwise later. A
 * kind that says 0 is among them: its screen shows that differently.
 */
export function getGameAccess2(purpose: number): GameAccess[] {
  const setting = purpose === 1 ? "isShowOpeningAccountRpSetting" : "isShowProxyRpSetRpSetting";
  return kinds(usualForRebates).filter(
    (kind) => isEnabled(kind) && (isOff(kind[setting]) || isOn(kind[setting]) || hasRebate(kind)),
  );
}

const withOwnWallet = ["realman", "chess", "elegame", "sports"];

/** Whether there are games that members move money to first, and so transfers at all. */
export const hasTransfers = (): boolean =>
  getGameAccess().some(({ code }) => withOwnWallet.includes(code));
