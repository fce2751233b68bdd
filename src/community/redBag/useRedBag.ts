/*
 * Gathers what the red-bag page needs from the platform: the activity with its times in
 * milliseconds, the count of grabs, and the grab itself, which has count and balance read again.
 * The amount won is kept here too, but grab only resolves with it; the caller stores it through
 * setWon.
 */
import { useState } from "react";
import { strToDate } from "@/common/logic/dates";
import { RT } from "@/common/overlay/RT";
import { useIsInView } from "@/common/ui/useIsInView";
import { useFreshPage } from "@/common/ui/usePage";
import { refreshBalance } from "@/domain/money/sendMoney";
import { useRunningClock } from "@/domain/periods/serverClock";
import { ApigetRedBagCount, ApigrabRedBag, ApiredBagGetInfo } from "@/net/catalogue";
import { dataOf, hasCode, isSuccess } from "@/net/reply";

/** The platform's answer where no red bags are planned. */
const nothingPlanned = 91001;

/**
 * Gives the platform's message when nothing is planned, and an empty notice with no activity when
 * the reply holds no data.
 */
async function loadActivity() {
  const reply = await ApiredBagGetInfo();
  if (hasCode(reply, nothingPlanned)) return { notice: reply?.msg ?? "" };
  const activity = dataOf(reply);
  if (!activity) return { notice: "" };
  const { beginTime, endTime, activityName, activityDesc = "" } = activity;
  return {
    notice: "",
    activity: {
      begin: strToDate(beginTime).getTime(),
      end: strToDate(endTime).getTime(),
      name: activityName,
      rules: activityDesc,
    },
  };
}

/** The present red-bag activity, the grabs that are left, and grabbing. */
export function useRedBag() {
  const isInView = useIsInView();
  useRunningClock(isInView);
  const info = useFreshPage({ load: loadActivity });
  const count = useFreshPage({ load: async () => dataOf(await ApigetRedBagCount()) });
  // Held back while the page is out of view but not dropped: it shows again on return unless
  // setWon has changed it.
  const [won, setWon] = useState<string>();

  /** Resolves with the amount that came out, or nothing. */
  const grab = async (): Promise<string | undefined> => {
    // A rejected request becomes undefined, which means an unknown outcome. A refusal is a reply
    // without success, and leaves count and balance alone.
    const reply = await ApigrabRedBag().catch(() => undefined);
    // Without an answer money may have come.
    if (!reply || isSuccess(reply)) {
      count.reload();
      refreshBalance();
    }
    if (!reply) RT.toast("网络异常，结果未知，红包可能已经到账，请核对余额和记录", 5000);
    return isSuccess(reply) ? reply.data || undefined : undefined;
  };

  return {
    info,
    activity: info.data?.activity,
    notice: info.data?.notice ?? "",
    count,
    grab,
    won: isInView ? won : undefined,
    setWon,
  };
}

export type RedBag = ReturnType<typeof useRedBag>;
export type RedBagActivity = NonNullable<RedBag["activity"]>;
