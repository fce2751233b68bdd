import { normalizeUrl } from "@/common/logic/text";
import { resolveH5AppRoute } from "@/shell/h5Routes";

/** Where a banner leads: a screen with its parameters, an address outside, or why it leads nowhere. */
export type BannerJump =
  { page: string; params?: Record<string, unknown> | null } | { url: string } | { error: string };

const invalid = { error: "轮播图跳转配置无效" };

function routeObject(text: string): BannerJump {
  let jump: { route_app?: unknown; params?: unknown };
  try {
    jump = JSON.parse(text);
  } catch {
    return invalid;
  }
  const page = typeof jump.route_app === "string" ? jump.route_app.trim() : "";
  const { params } = jump;
  const usable = params === undefined || (typeof params === "object" && !Array.isArray(params));
  return page && usable
    ? { page, params: params as Record<string, unknown> | null | undefined }
    : invalid;
}

/**
 * Operators write a banner's target as a JSON record with a route, as an address, or as a path of
 * the mobile web site. Nothing for a banner without a target.
 */
export function resolveBannerJumpUrl(target: unknown): BannerJump | undefined {
  if (target === undefined || target === null || target === "") return undefined;
  if (typeof target !== "string") return invalid;
  const text = target.trim();
  if (!text) return undefined;
  if (text.startsWith("{")) return routeObject(text);
  const url = normalizeUrl(text);
  return /^[a-z][a-z\d+.-]*:/i.test(url) ? { url } : (resolveH5AppRoute(text) ?? invalid);
}
