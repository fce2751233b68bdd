import type { Operations } from "../call";

export const forumOperations: Operations = {
  "forum/post/countInfo": ({ member: { forum } }) => {
    const { tips: _apart, ...counts } = forum;
    return counts;
  },
  "forum/post/tipList": ({ member }) => ({ list: [], totalCount: member.forum.tips }),
};
