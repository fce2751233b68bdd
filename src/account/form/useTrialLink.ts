import { tryPlay, useTryLoading } from "@/domain/landing/trialLogin";
import type { EntryLink } from "./EntryLinks";
import { useEntrySite } from "./useEntrySite";

/** The way to a trial account, where the operator offers one. */
export function useTrialLink(): EntryLink | undefined {
  const isLoading = useTryLoading();
  const { isOpenTry } = useEntrySite();
  return isOpenTry
    ? { label: isLoading ? "登录中···" : "免费试玩", onPress: tryPlay, testID: "try-play" }
    : undefined;
}
