import { expect, it } from "vitest";
import { readIntentLink } from "./intentLink";

const page = "https://pay.example/?a=1&b=2";
const fallback = `S.browser_fallback_url=${encodeURIComponent(page)}`;

it.each([
  ["intent://pay?id=1#Intent;scheme=alipays;package=app;end", { link: "alipays://pay?id=1" }],
  [`intent:pay#a#Intent;${fallback};scheme=weixin;end`, { link: "weixin:pay#a", fallback: page }],
  [`intent:#Intent;package=app;${fallback};end`, { fallback: page }],
  ["intent://pay#Intent;scheme=%;end", {}],
  ["alipays://pay#Intent;scheme=weixin;end", {}],
])("%s opens %j", (address, opened) => {
  expect(readIntentLink(address)).toEqual({ link: address, fallback: undefined, ...opened });
});
