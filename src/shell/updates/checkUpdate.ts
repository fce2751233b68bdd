import { askUpdateServers } from "@/net/updateServers";
import { updates } from "@/platform/updates";
import type { UpdatePackage } from "@/platform/updates.types";

/**
 * The newer script package that the first update server to answer offers, or false. It will then be
 * downloaded from that server. Rejects with false when none answers.
 */
export async function checkUpdate(): Promise<UpdatePackage | false> {
  const offer = await askUpdateServers((server) => updates.check(server));
  if (!offer) return false;
  updates.setServer(offer.server);
  return offer.update;
}
