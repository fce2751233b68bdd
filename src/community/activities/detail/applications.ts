import { liveState } from "@/common/logic/liveState";
import { useLiveState } from "@/common/ui/useLiveState";

/** How many applications have gone out since the app started. */
const sent = liveState({ count: 0 });

/** Lists and counts that an application changes load afresh after it. */
export const applicationSent = (): void => sent.set({ count: sent.get().count + 1 });

/** Grows with every application: part of the question that such a list asks. */
export const useApplicationsSent = (): number => useLiveState(sent, ({ count }) => count);
