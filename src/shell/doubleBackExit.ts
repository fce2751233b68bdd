import { useFocusEffect } from "@react-navigation/native";
import { RT } from "@/common/overlay/RT";
import { onBackKey } from "@/platform/backKey";
import { exitApp } from "@/platform/exitApp";

const window = 2000;

/** Whether this press, after one at `last`, leaves the app. */
export const leavesApp = (last: number | undefined, now: number): boolean =>
  last !== undefined && now - last <= window;

/**
 * On the screens where there is nowhere to go back to, the phone's back key leaves the app, but
 * only when pressed twice.
 */
export function useDoubleBackExit() {
  useFocusEffect(() => {
    let last: number | undefined;
    return onBackKey(() => {
      const now = Date.now();
      if (leavesApp(last, now)) {
        exitApp();
      } else {
        last = now;
        RT.toast("再按一次 退出应用");
      }
      return true;
    });
  });
}
