import { delay } from "@/common/logic/timing";
import type { PagedRecords } from "@/common/ui/usePagedList";
import type { ForumPost } from "@/net/catalogue";
import { PagedList } from "@/shell/ui/PagedList";
import { PostRow } from "./PostRow";

interface PostListProps {
  posts: PagedRecords<ForumPost>;
  showsReview?: boolean;
  detailTitle?: string;
}

/** The footers of every list of the forum. */
export const forumFooter = {
  end: "没有更多数据了",
  failed: "加载失败 点击重试",
};

/** A quick answer would take the sign of loading away before it is seen. */
export const withVisibleReload = <Item,>(list: PagedRecords<Item>): PagedRecords<Item> => ({
  ...list,
  reload: async () => {
    await Promise.all([list.reload(), delay(800)]);
  },
});

export const PostList = ({ posts, ...row }: PostListProps) => (
  <PagedList
    list={withVisibleReload(posts)}
    keyExtractor={({ postId }) => String(postId)}
    footerTexts={forumFooter}
    renderItem={({ item }) => <PostRow post={item} {...row} />}
  />
);
