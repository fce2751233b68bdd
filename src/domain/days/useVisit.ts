import { useRef } from "react";
import { usePage } from "@/common/ui/usePage";
import { ApirefreshServerTime } from "@/net/catalogue";
import { dispatch } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { getServerTime } from "@/store/app/operations";

export interface Visit {
  /** Counts from 1, and grows each time the member comes back. */
  number: number;
  /** The server's time when the visit began. */
  now: number;
}

/**
 * Asks for the server's time when a screen opens, and quietly on each return, before its records
 * load: a range that ends now then holds the newest one, wherever the member comes from.
 *
 *     const visit = useVisit();
 *     useReturn(visit.reload);
 *     <PageView pageLoadingState={visit.pageState} reloadHandle={visit.retry}>
 *       <Records key={visit.data?.number} />
 *
 * `needs` loads what must be there as well before the first visit begins.
 */
export function useVisit(needs?: () => Promise<unknown>) {
  const last = useRef<Visit>(undefined);
  return usePage({
    load: async (): Promise<Visit> => {
      const before = last.current;
      if (!before) await needs?.();
      // On a return, the time that the app knows serves where no answer comes.
      if (before) await dispatch(getServerTime(ApirefreshServerTime)).catch(() => undefined);
      else await dispatch(getServerTime());
      const visit = { number: (before?.number ?? 0) + 1, now: serverMoment() };
      last.current = visit;
      return visit;
    },
  });
}
