/*
 * Keeps the state behind the sign-in page: the current day, whether the member has signed it, and
 * the month on show with its marks. The day leads: it belongs to the question of the day's data
 * and sets the month shown first. An attempt to sign reloads both the day and the marks, whatever
 * came of it. A success is also noted here, so the day counts as signed before the reload has
 * answered.
 */
import { useState } from "react";
import { Format } from "@/common/logic/dates";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsInView } from "@/common/ui/useIsInView";
import { usePage } from "@/common/ui/usePage";
import { useActivityClock } from "@/domain/activities/useActivityClock";
import { useRunningClock } from "@/domain/periods/serverClock";
import {
  ApigetMemberSignIn,
  ApigetMemberSignInRecord,
  ApigetSignInExchangeConfig,
  ApigetSignInLogcStatisticsData,
  type SignedIn,
} from "@/net/catalogue";
import { dataOf, isSuccess } from "@/net/reply";
import { useMember } from "@/shell/member";
import { dispatch } from "@/store";
import { getServiceConfig } from "@/store/app/operations";
import { monthGrid, moveMonth, signedDays } from "./calendar";

/** Whole days by the platform's clock, as requests carry them. */
const daysSent = (first: string, last: string) => ({
  startDate: `${first} 00:00:00`,
  endDate: `${last} 23:59:59`,
});

/**
 * Reads page 1 only, so limit must cover the whole range: 1 for a single day, the number of cells
 * for a grid.
 */
const signedOn = async (first: string, last: string, limit: number) =>
  dataOf(await ApigetMemberSignInRecord({ limit, page: 1, ...daysSent(first, last) }))?.list ?? [];

/**
 * The requests run side by side, and if one of them rejects, the whole load does.
 */
async function loadDay(day: string) {
  const [types, statistics, today] = await Promise.all([
    ApigetSignInExchangeConfig(),
    ApigetSignInLogcStatisticsData(),
    signedOn(day, day, 1),
    // It brings the rules.
    dispatch(getServiceConfig()),
  ]);
  return {
    types: dataOf(types) ?? [],
    statistics: dataOf(statistics) ?? {},
    isSigned: today.length > 0,
  };
}

/** Today by the server's clock, whether it is signed, and the month around it. A new day loads anew. */
export function useSignIn() {
  const isInView = useIsInView();
  useRunningClock(isInView);
  const day = useActivityClock((now) => Format(new Date(now), "yyyy-MM-dd"));
  const { memberAccount } = useMember();
  const page = usePage({ question: { day, memberAccount }, load: () => loadDay(day) });

  const [{ opened, month }, setMonth] = useState({ opened: day, month: dateOf(day) });
  // Puts the calendar back to the current month when the day changes. Turning months keeps opened
  // as it is, so a turned month stays until then.
  if (opened !== day) setMonth({ opened: day, month: dateOf(day) });
  const cells = monthGrid(month);
  const [first, last] = [cells[0]?.day ?? day, cells.at(-1)?.day ?? day];
  const marks = usePage({
    question: { first, last, memberAccount },
    load: async () => signedDays(await signedOn(first, last, cells.length)),
  });

  const [gain, setGain] = useState<SignedIn>();
  // Member and day together, so a noted sign-in stops counting after midnight or for another
  // account.
  const visit = `${memberAccount}/${day}`;
  const [signed, setSigned] = useState("");
  const isSigned = signed === visit || page.data?.isSigned === true;
  const [sign, isSigning] = useBusyPress(async () => {
    if (isSigned) return;
    const reply = await ApigetMemberSignIn().catch(() => undefined);
    const news = Promise.all([page.reload(), marks.reload()]);
    // Without an answer, or after a sign-in on another phone, the day is signed all the same.
    if (!isSuccess(reply)) return news;
    setGain(reply.data ?? undefined);
    setSigned(visit);
  });

  return {
    page,
    isSigned,
    isSigning,
    sign,
    /** For whoever is still here. */
    gain: isInView ? gain : undefined,
    closeGain: () => setGain(undefined),
    month,
    cells,
    marks,
    turnMonth: (months: number) => setMonth({ opened, month: moveMonth(month, months) }),
  };
}

/**
 * With a time and no zone the text is read as local midnight. The bare date would be read as UTC
 * and fall on the day before west of Greenwich.
 */
const dateOf = (day: string): Date => new Date(`${day}T00:00:00`);

export type SignIn = ReturnType<typeof useSignIn>;
