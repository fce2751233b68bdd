import { oncePer } from "@/common/logic/timing";
import { ApiForumFansLike, ApiForumFansUnlike, type Num } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { answerGuest } from "@/shell/navigation";
import { isGuest } from "@/store/member";

/**
 * Follows an author or stops it, and tells whether that is done. While it runs, further tries for the
 * same author do nothing.
 */
export const changeFollow = oncePer(
  async (toMemberId: Num, follows: boolean): Promise<boolean> => {
    if (isGuest()) {
      answerGuest();
      return false;
    }
    const send = follows ? ApiForumFansLike : ApiForumFansUnlike;
    return isSuccess(await send({ toMemberId }).catch(() => undefined));
  },
  (toMemberId) => String(toMemberId),
);
