import { plainNumber } from "@/common/logic/decimal";
import { sendMoney } from "@/domain/money/sendMoney";
import { Apiexchange, type IntegralExchangeType } from "@/net/catalogue";

/** Points for money, at the rate of this type. */
export const exchangePoints = (
  { integralExcahngeId }: Pick<IntegralExchangeType, "integralExcahngeId">,
  points: string,
) =>
  sendMoney(["signIn/exchange", integralExcahngeId, points], () =>
    // "0200", which stays of "100200", is the same exchange as "200".
    Apiexchange({ integralExchangeId: integralExcahngeId, pointAmout: plainNumber(points) }),
  );
