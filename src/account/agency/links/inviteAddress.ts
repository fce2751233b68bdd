import { same } from "@/common/logic/isOn";
import type { Loose } from "@/common/logic/shape";

const marker = "/#/";

interface AddressSettings {
  showLinkModeApp: Loose;
  showLinkDomainApp: string;
}

/**
 * The address that an agent passes on. The operator may put another host in front of what follows the
 * first "/#/"; where there is none to put, or no such part, the platform's own address stands.
 */
export function inviteAddress(
  sent: string | null | undefined,
  { showLinkModeApp: mode, showLinkDomainApp }: AddressSettings,
  webHost: unknown,
): string {
  const promoteUrl = sent ?? "";
  const page = promoteUrl.split(marker)[1];
  const host = same(mode, 2) ? String(webHost ?? "") : same(mode, 3) ? showLinkDomainApp : "";
  return host.trim() && page !== undefined ? `${host.trim()}${marker}${page}` : promoteUrl;
}
