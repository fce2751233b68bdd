/*
 * Checks how a banner's target is read: as nothing, a JSON route, an outside address or a path of
 * the mobile site.
 */
import { expect, it } from "vitest";
import { resolveBannerJumpUrl } from "./bannerJump";

/**
 * Written out again rather than imported, so a changed message fails here.
 */
const invalid = { error: "轮播图跳转配置无效" };

// Blank text gives no jump at all, while a number is an error. Null parameters pass, but a list or
// a number as parameters spoils the whole route.
it.each([
  [undefined, undefined],
  ["  ", undefined],
  [7, invalid],
  [
    '{"route_app":" LotteryHall ","params":{"back":true}}',
    { page: "LotteryHall", params: { back: true } },
  ],
  ['{"route_app":"My","params":null}', { page: "My", params: null }],
  ['{"route_app":"My","params":[1]}', invalid],
  ['{"route_app":"My","params":1}', invalid],
  ['{"route_app":" "}', invalid],
  ["{redbag", invalid],
  ["example.com/a", { url: "https://example.com/a" }],
  ["mailto:a@example.com", { url: "mailto:a@example.com" }],
  ["/redbag", { page: "Redbag", params: {} }],
  ["#/redbag", { page: "Redbag", params: {} }],
  ["#redbag", invalid],
  ["/preferentialdetail", { error: "活动链接缺少有效的 activityId" }],
  ["/nowhere", { error: "该页面暂不支持在 App 内打开" }],
])("%s", (target, expected) => expect(resolveBannerJumpUrl(target)).toEqual(expected));
