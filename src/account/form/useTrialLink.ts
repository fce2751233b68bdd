import { withMask } from "@/common/overlay/RT";
import { tryPlay, useTryLoading } from "@/domain/landing/trialLogin";
import type { EntryLink } from "./EntryLinks";
import { useEntrySite } from "./useEntrySite";

/** The way to a trial account, where the operator offers one. */
export function useTrialLink(): EntryLink | undefined {
  const isLoading = useTryLoading();
  const { isOpenTry } = useEntrySite();
  if (!isOpenTry) return undefined;
  return {
    label: isLoading ? "登录中···" : "免费试玩",
    // Whoever could log in meanwhile would go on with play money.
    onPress: () => withMask("登录中", tryPlay),
    testID: "try-play",
  };
}
