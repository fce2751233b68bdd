import { same } from "@/common/logic/isOn";

/** What members can write about, by the platform's codes. */
export const questionTypes = [
  { code: 1, name: "充值问题" },
  { code: 2, name: "提款问题" },
  { code: 3, name: "彩票相关问题" },
  { code: 4, name: "三方游戏问题" },
  { code: 5, name: "登录注册问题" },
] as const;

export const questionTypeName = (type: unknown): string =>
  questionTypes.find(({ code }) => same(code, type))?.name ?? "";
