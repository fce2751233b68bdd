import { useEffect, useEffectEvent } from "react";
import { getExternalHttpLink } from "./addresses";
import type { WebPageProps, WebPageSource } from "./WebPage.types";

/** Whether a source is none that may be shown: only pages of the web are, and those given as text. */
export const useRefusedSource = (
  source: WebPageSource,
  onError: WebPageProps["onError"],
): boolean => {
  const address = "uri" in source ? source.uri : undefined;
  const refused = address !== undefined && !getExternalHttpLink(address);
  const report = useEffectEvent((url: string) =>
    onError?.({ kind: "load", url, code: 0, description: "无法打开此地址" }),
  );
  useEffect(() => {
    if (refused) report(address);
  }, [refused, address]);
  return refused;
};
