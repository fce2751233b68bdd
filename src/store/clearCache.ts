import { storage } from "@/platform/storage";

/** What "clear the cache" in the personal centre forgets; the remembered account is among it. */
const forgotten = ["lastNoticePopupTime", "BANVERSION", "USERACCOUNT"];

export const storageClearAll = (): void => {
  for (const key of forgotten) storage.remove({ key });
  // One for each member.
  storage.clearMapForKey("PENDLIST-RECHARGE-TIPS-SHOWDATE").catch(() => undefined);
};
