import { RT } from "@/common/overlay/RT";
import { openURLasync } from "@/shell/links";
import { NavigationUtil } from "@/shell/navigation";
import { resolveBannerJumpUrl } from "./bannerJump";

/** Follows a banner to its target, or says why it can't. */
export function openBannerJumpUrl(target: unknown): void {
  const jump = resolveBannerJumpUrl(target);
  if (!jump) return;
  if ("error" in jump) RT.toast(jump.error);
  else if ("url" in jump) openURLasync(jump.url);
  else NavigationUtil.goPage<string>(jump.page, { back: true, ...jump.params });
}
