import type { YebBalance } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { dispatch, useAppSelector } from "@/store";
import { getYebBalance } from "@/store/user/operations";

/** The savings summary; nothing until it has been loaded. */
export const useSavings = (): YebBalance | undefined =>
  useAppSelector((state) => state.User.userInfo.YebBalance);

/** Gives what came, nothing after a failure. */
export const refreshSavings = (): Promise<YebBalance | undefined> =>
  dispatch(getYebBalance())
    .then(dataOf)
    .catch(() => undefined);
