import { dividedBy, isBelow, roundDecimals, times } from "@/common/logic/decimal";
import { regIntegralMoney, regIntegralMoneyString } from "@/common/logic/validationRules";
import type { IntegralExchangeType } from "@/net/catalogue";

/** What stands in the way of an exchange; nothing when it may go out. */
export function exchangeProblem(
  points: string,
  { exchangeMin, exchangeMax }: Partial<IntegralExchangeType>,
): string | undefined {
  if (!points) return "请输入兑换积分";
  if (!regIntegralMoney.test(points)) return regIntegralMoneyString;
  if (exchangeMin && isBelow(points, exchangeMin)) return `兑换积分不能小于${exchangeMin}`;
  if (exchangeMax && isBelow(exchangeMax, points)) return `兑换积分不能大于${exchangeMax}`;
  return undefined;
}

/** How many points bring how much money. */
export const ratioOf = ({ exchangeRatio = "" }: Partial<IntegralExchangeType>) => {
  const [points = "", cash = ""] = String(exchangeRatio).split(":");
  return { points: points.trim() || "0", cash: cash.trim() || "0" };
};

/** What has to be bet before the money may leave; nothing for a type without a ratio. */
export function addedTurnover(points: string, type: Partial<IntegralExchangeType>): string {
  const ratio = ratioOf(type);
  if (Number(ratio.points) === 0) return "";
  return roundDecimals(times(dividedBy(points || 0, ratio.points), type.damaMultiple), 1);
}
