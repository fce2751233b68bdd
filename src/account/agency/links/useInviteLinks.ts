import { useEffect } from "react";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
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
  });
  // The agent may have made a new one, or passed one on by which others have registered since.
  useReturn(links.renew);
  return links;
}

export type InviteLinks = ReturnType<typeof useInviteLinks>;
