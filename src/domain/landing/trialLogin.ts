import { liveState } from "@/common/logic/liveState";
import { useLiveState } from "@/common/ui/useLiveState";
import { ApiRegister } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { enterHome } from "./landing";

const trial = liveState({ loading: false });

/** Opens a trial account and the home with it. While that goes on, further calls do nothing. */
export async function tryPlay(): Promise<void> {
  if (trial.get().loading) return;
  trial.set({ loading: true });
  try {
    if (isSuccess(await ApiRegister({ isTry: 1 }))) await enterHome("trial");
  } catch {
    // The client has said why.
  } finally {
    trial.set({ loading: false });
  }
}

/** Whether a trial account is being opened. */
export const useTryLoading = (): boolean => useLiveState(trial, ({ loading }) => loading);
