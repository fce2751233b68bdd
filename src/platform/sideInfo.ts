import { settings } from "./settings";

export interface SideInfo {
  siteCode: string;
  siteFlagValue: string;
  sitePageconfig: string;
}

/** Which operator site this build serves. */
export async function getSideInfo(
  tell?: (siteCode: string, siteFlagValue: string, sitePageconfig: string) => void,
): Promise<SideInfo> {
  const { siteCode, siteFlag, sitePageconfig } = settings;
  tell?.(siteCode, siteFlag, sitePageconfig);
  return { siteCode, siteFlagValue: siteFlag, sitePageconfig };
}
