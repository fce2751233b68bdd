import { queryPairs } from "@/common/logic/query";
import { splitH5Link } from "@/common/webpage/addresses";
import type { LinkTarget, RouteParameters } from "@/common/webpage/connection";
import type { RouteName } from "./routes";

interface AppRoute {
  page: RouteName;
  params?: RouteParameters;
}

/** Pages of the platform's mobile web site that the app has as screens. */
export const H5_APP_ROUTE_MAP: ReadonlyMap<string, AppRoute> = new Map<string, AppRoute>([
  ["/login", { page: "Login" }],
  ["/sign", { page: "CheckRegister" }],
  ["/integralexchange", { page: "IntegralExchange" }],
  ["/integralrecord", { page: "CheckRegisterIntegral" }],
  ["/preferential", { page: "Activities", params: { back: true } }],
  ["/preferentialdetail", { page: "ActivitiesDetail", params: { isActivitiesHome: false } }],
  ["/activityroom", { page: "ActivitiesHome", params: { back: true } }],
  ["/activityroomdetails", { page: "ActivitiesDetail", params: { isActivitiesHome: true } }],
  ["/redbag", { page: "Redbag" }],
  ["/prizewheel", { page: "PrizeWheel", params: { back: true } }],
]);

/** Names with a meaning to the language or to navigation: no link may set them. */
const reserved = new Set([
  "",
  "__proto__",
  "prototype",
  "constructor",
  "screen",
  "params",
  "state",
  "initial",
]);

/** A key that is given several times holds all its values. */
const parseQuery = (query: string): Record<string, string | string[]> => {
  const params = new Map<string, string | string[]>();
  for (const [key, text] of queryPairs(query)) {
    if (reserved.has(key)) continue;
    const before = params.get(key);
    params.set(key, before === undefined ? text : [before, text].flat());
  }
  return Object.fromEntries(params);
};

const flags: Record<string, boolean> = { true: true, "1": true, false: false, "0": false };

/** The screen that a link of the mobile web site stands for; nothing when it is no such link. */
export const resolveH5AppRoute = (link: unknown): LinkTarget<RouteName> | null => {
  const split = splitH5Link(link);
  if (!split) return null;
  const route = H5_APP_ROUTE_MAP.get(split.path);
  if (!route) return { error: "该页面暂不支持在 App 内打开" };

  const query = parseQuery(split.query);
  if (route.page === "ActivitiesDetail") {
    const { activityId } = query;
    if (typeof activityId !== "string" || !/^[1-9]\d*$/.test(activityId)) {
      return { error: "活动链接缺少有效的 activityId" };
    }
    return { page: route.page, params: { activityId, ...route.params } };
  }
  const params: RouteParameters = { ...route.params, ...query };
  if (typeof params.back === "string") params.back = flags[params.back] ?? params.back;
  return { page: route.page, params };
};
