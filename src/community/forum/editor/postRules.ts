import type { ForumPostParams } from "@/net/catalogue";
import type { WrittenPost } from "./messages";

/** What still keeps a post from being sent. */
export function postProblem({ areaId, title, textContent }: WrittenPost): string | undefined {
  if (!areaId) return "请选择帖子板块";
  if (!title.trim()) return "请输入帖子标题";
  if (!textContent.trim()) return "请输入帖子内容";
  return undefined;
}

/** The post as the server takes it. */
export const postParams = (
  { areaId = "", title, content, textContent, isReplyShow }: WrittenPost,
  lotteryCode: string | undefined,
): ForumPostParams => ({
  ...{ areaId, title, content, textContent },
  isReplyShow: isReplyShow ? 1 : 0,
  lotteryCode: lotteryCode || "AMLHC",
});
