import { oncePer } from "@/common/logic/timing";
import { ApiForumFansLike, ApiForumFansUnlike, type Num } from "@/net/catalogue";
import { answerGuest } from "@/shell/navigation";
import { isGuest } from "@/store/member";
import { isAccepted } from "./isAccepted";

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
    return isAccepted(send({ toMemberId }));
  },
  (toMemberId) => String(toMemberId),
);
