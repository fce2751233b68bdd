import { getOutside, originalinstance } from "./client";
import { firstHost } from "./raceHosts";

const noCache = () => `?${Date.now()}`;

/** The first of the platform's own hosts that answers. Rejects when none does. */
export const getFasterWebsite = (hosts: readonly string[], suffix = noCache()): Promise<string> =>
  firstHost(hosts, async (host) => {
    const { status } = await originalinstance.get(host + suffix, { read: "none" });
    return status === 200;
  });

/** The first widely known site that answers; none of them learns anything about this phone. */
export const getFasterOutsideSite = (
  sites: readonly string[],
  suffix = noCache(),
): Promise<string> =>
  firstHost(sites, async (site) => {
    const { status } = await getOutside(site + suffix, { read: "none" });
    return status === 200;
  });
