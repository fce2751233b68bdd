import { oncePer, secondTapOver } from "@/common/logic/timing";
import { ApiForumLikeAdd, ApiForumLikeRemove, type Num } from "@/net/catalogue";
import { answerGuest } from "@/shell/navigation";
import { isGuest } from "@/store/member";
import { isAccepted } from "./isAccepted";

/** What can be liked, by the platform's numbers. */
const kinds = { post: 0, comment: 1, reply: 2 };

/**
 * Likes something, or takes the like back. It shows at once, and goes again when the server refuses.
 * Further taps on the same thing do nothing until the server has answered.
 */
export const toggleLike = oncePer(
  async (
    kind: keyof typeof kinds,
    relatedId: Num,
    isLiked: boolean | undefined,
    show: (like: boolean) => void,
  ) => {
    if (isGuest()) return answerGuest();
    show(!isLiked);
    const send = isLiked ? ApiForumLikeRemove : ApiForumLikeAdd;
    if (!(await isAccepted(send({ relatedId, type: kinds[kind] })))) show(Boolean(isLiked));
    else await secondTapOver();
  },
  (kind, relatedId) => `${kind} ${relatedId}`,
);
