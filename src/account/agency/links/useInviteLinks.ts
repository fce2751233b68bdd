import { useEffect } from "react";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { ApigetPromoteLinkList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { dispatch } from "@/store";
import { getProxyRp } from "@/store/user/operations";

/** The agent's invite links, which come all at once. */
export function useInviteLinks(enabled: boolean) {
  // Where the operator's strategy sets the rates, the links show those.
  useEffect(() => {
    if (enabled) dispatch(getProxyRp()).catch(() => undefined);
  }, [enabled]);
  const links = usePagedList({
    load: async () => ({ list: dataOf(await ApigetPromoteLinkList()) ?? [] }),
    enabled,
    reload: "focus",
  });
  // Whoever has passed one on in another app looks for those who have registered by it.
  useAppReturn(links.refreshQuietly);
  return links;
}

export type InviteLinks = ReturnType<typeof useInviteLinks>;
