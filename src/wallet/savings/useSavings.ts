import { useFocusEffect } from "@react-navigation/native";
import { useAppReturn } from "@/common/ui/useReturn";
import type { YebBalance } from "@/net/catalogue";
import { dispatch, useAppSelector } from "@/store";
import { getYebBalance } from "@/store/user/operations";

/** The savings summary; nothing until it has been loaded. */
export const useSavings = (): YebBalance | undefined =>
  useAppSelector((state) => state.User.userInfo.YebBalance);

export const refreshSavings = (): void => {
  dispatch(getYebBalance()).catch(() => undefined);
};

/** Loads the summary whenever the member comes to the screen, from another app as well. */
export function useFreshSavings(): void {
  useFocusEffect(refreshSavings);
  useAppReturn(refreshSavings);
}
