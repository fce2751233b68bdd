import { useRef, useState } from "react";
import { isOn } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { useIsInView, useIsStillInView } from "@/common/ui/useIsInView";
import { useFreshPage } from "@/common/ui/usePage";
import { refreshBalance } from "@/domain/money/sendMoney";
import {
  ApiprizeWheelDrawPrize,
  ApiprizeWheelGetQuotaCount,
  type WheelPrize,
} from "@/net/catalogue";
import { dataOf, isSuccess } from "@/net/reply";
import { useIsLoggedIn } from "@/shell/member";
import { answerGuest } from "@/shell/navigation";
import { useWheelTurn } from "./useWheelTurn";
import { placeOf, sectorsOf } from "./wheelRules";

const refusals: Record<string, string> = {
  700001: "活动不存在",
  700002: "活动未开始",
  700003: "暂无抽奖资格",
};

export interface Drawn {
  isWon: boolean;
  name: string;
}

/** Drawing a prize: the server says which, and then the wheel turns to it. */
export function useDraw(activityId: string | number, prizes: readonly WheelPrize[]) {
  const isLoggedIn = useIsLoggedIn();
  const isInView = useIsInView();
  const isStillInView = useIsStillInView();
  // A new day may bring more.
  const quota = useFreshPage({
    load: async () => dataOf(await ApiprizeWheelGetQuotaCount({ activityId })),
    enabled: isLoggedIn,
  });
  const [isDrawing, setIsDrawing] = useState(false);
  const [drawn, setDrawn] = useState<Drawn>();
  const { rotate, spinTo } = useWheelTurn(isInView && !isDrawing && !drawn);

  const draw = async () => {
    // Asked for again where it could not be had, and where a new day may have brought more.
    const left = quota.data || (await quota.reload());
    if (left === undefined) return;
    if (left <= 0) return RT.toast("无剩余抽奖次数");
    setIsDrawing(true);
    const reply = await ApiprizeWheelDrawPrize({ activityId }).catch(() => undefined);
    // Without an answer a draw may be gone as well, and money have come.
    quota.reload();
    refreshBalance();
    if (!reply) return RT.toast("网络异常，结果未知，是否中奖请查看中奖记录", 5000);
    if (!isSuccess(reply)) return RT.toast(refusals[String(reply?.code)]);

    const { prizeId, isDraw } = reply.data ?? {};
    const sector = placeOf(sectorsOf(prizes), prizeId);
    // A prize without a sector is told of at once.
    if (sector >= 0) await spinTo(sector);
    const result = {
      isWon: isOn(isDraw),
      name: prizes[placeOf(prizes, prizeId)]?.name || "未知奖品",
    };
    if (isStillInView()) setDrawn(result);
    else if (result.isWon) RT.toast(`大转盘抽中：${result.name}`);
  };

  const isBusy = useRef(false);
  const press = async () => {
    if (!isLoggedIn) return answerGuest();
    if (isBusy.current) return RT.toast("正在抽奖中");
    isBusy.current = true;
    try {
      await draw();
    } finally {
      isBusy.current = false;
      setIsDrawing(false);
    }
  };

  return { press, rotate, left: quota.data, drawn, close: () => setDrawn(undefined), isInView };
}
