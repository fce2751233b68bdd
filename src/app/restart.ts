import { clearOverlays } from "@/common/overlay/stack";
import { dispatch } from "@/store";
import { setAppIsReady, setImPopShow } from "@/store/app/state";
import { setUserNoMessage } from "@/store/user/state";
import { startUp } from "./startUp";

/**
 * The error page unmounts every overlay and starts the app again with the store kept. What the
 * store says about overlays would otherwise speak of ones that are gone.
 */
export function startAgain() {
  dispatch(setAppIsReady(false));
  clearOverlays();
  dispatch(setUserNoMessage({ messagePopElement: null }));
  dispatch(setImPopShow(false));
  startUp();
}
