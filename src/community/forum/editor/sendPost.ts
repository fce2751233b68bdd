import { strToDate } from "@/common/logic/dates";
import { ApiForumMeList, ApiForumPostSave, type ForumPostParams } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { sendOrFind } from "@/net/sendOrFind";
import { serverNow } from "@/store/app/clock";

/** Sends a post. Where the answer is lost, the member's own posts tell whether it has arrived. */
export const sendPost = (post: ForumPostParams) =>
  sendOrFind(
    `post ${JSON.stringify(post)}`,
    () => ApiForumPostSave(post),
    async (since) => {
      const { lotteryCode } = post;
      const own = dataOf(await ApiForumMeList({ type: 0, lotteryCode, limit: 20, page: 1 }));
      const first = since + (serverNow() - Date.now()) - 5000;
      return (own?.list ?? []).some(
        ({ title, postCreationTime }) =>
          title?.trim() === post.title.trim() && strToDate(postCreationTime).getTime() >= first,
      );
    },
  );
