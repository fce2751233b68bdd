import { translateZone } from "@/common/logic/dates";
import { useClock } from "@/domain/periods/serverClock";

/** What the server's clock says to the caller; until it has answered, the phone's. */
export const useActivityClock = <T extends string | number | boolean | undefined>(
  read: (now: number) => T,
): T => useClock((now) => read(now || translateZone(Date.now())));
