import { settings } from "./settings";

export interface SideInfo {
  siteCode: string;
  siteFlagValue: string;
  sitePageconfig: string;
}

/** Which operator site this build serves. */
export async function getSideInfo(): Promise<SideInfo> {
  const { siteCode, siteFlag, sitePageconfig } = settings;
  return { siteCode, siteFlagValue: siteFlag, sitePageconfig };
}
