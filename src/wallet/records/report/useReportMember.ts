/*
 * Works out whose data a report shows and the rebate of that member for each game. A lower member
 * brings a rebate setup along, while the viewer's own comes from the store. The list of rebates is
 * empty when the operator's setting is off.
 */
import { isOn } from "@/common/logic/isOn";
import { getGameAccess } from "@/domain/games/gameAccess";
import { rebateText } from "@/domain/member/rebateText";
import type { LowerMember, UserInfo } from "@/net/catalogue";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { getProxyRp, type RateRecord } from "@/store/rebates";

export type Lower = Partial<LowerMember> | undefined;

/** Whose report it is, with the rebates where the operator shows them. */
export function useReportMember(lower: Lower) {
  const { isShowRpRateInfo, proxyRpConfig } = useConfig("common_config");
  const ownStrategy = useAppSelector((state) => state.User.ProxyRp);
  const own = useAppSelector((state) => state.User.userInfo);
  const member = lower
    ? getProxyRp<UserInfo>(lower.proxyRpConfVo, lower)
    : getProxyRp(ownStrategy, own);
  const games = isOn(isShowRpRateInfo) ? getGameAccess(true) : [];
  const rebates = games.map(({ code, name }) => {
    // Lottery has a field name of its own; "chess" reads "chessProxyRpRate".
    const field = code === "lottery" ? "returnPointRate" : `${code}ProxyRpRate`;
    // A rate of 0 is known and gets its text. A missing one gives "", and the game keeps its place
    // in the list.
    const isKnown = (member as Record<string, unknown>)[field] != null;
    return {
      name,
      rate: isKnown ? rebateText(code, member as RateRecord, proxyRpConfig.mode) : "",
    };
  });
  return { member, rebates };
}
