import { useState } from "react";
import { useIsInView } from "./useIsInView";
import { useOnce } from "./useOnce";
import type { PageProgress } from "./usePage";
import { usePoll } from "./usePoll";
import { useAppReturn, useScreenReturn } from "./useReturn";

const every = 10_000;
/** A question that fails may tell the member so. */
const afterFailure = 20_000;

/**
 * Follows what others decide, as long as it is open and the member looks at it: the page loads again
 * and again, and at once when the member comes back. `ask` does so where a screen adds to that.
 */
export function useWatch(
  { error, isFetching, retry }: PageProgress,
  isOpen = true,
  ask: () => unknown = retry,
): void {
  const isInView = useIsInView();
  const pause = error ? afterFailure : every;
  usePoll(
    () => {
      // An answer still under way is as good.
      if (!isFetching) ask();
    },
    isOpen && isInView ? pause : 0,
  );
  useAppReturn(() => {
    // The phone may have cut that answer off while the member was away.
    if (isOpen && isFetching) ask();
  });
  useScreenReturn(() => {
    if (isOpen) ask();
  });
}

/**
 * The same for a list, whose rows change without a sign of loading: `refresh` tells whether it worked,
 * as `refreshQuietly` of a paged list does.
 */
export function useListWatch(refresh: () => Promise<boolean>): void {
  const isInView = useIsInView();
  const [hasFailed, setHasFailed] = useState(false);
  const pause = hasFailed ? afterFailure : every;
  const ask = useOnce(async () => setHasFailed(!(await refresh())));
  usePoll(ask, isInView ? pause : 0);
}
