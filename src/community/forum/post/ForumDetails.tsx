/*
 * Shows a forum post with its comments and joins all that can be done there: liking, writing,
 * following, tipping and reading replies. The post comes from usePage and the comments from
 * usePagedList, both asked with the same question. Every text goes through one composer, whose
 * send picks the request by whether the addressee has a commentId. Successful actions patch the
 * held data through page.change or comments.changeItems, so the header, the rows, the bottom bar
 * and the replies panel redraw from the same state.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { isAccepted } from "@/domain/forum/isAccepted";
import { toggleLike } from "@/domain/forum/likes";
import { withLike } from "@/domain/forum/withLike";
import { useRunningClock } from "@/domain/periods/serverClock";
import {
  ApiForumCommentList,
  ApiForumCommentsave,
  ApiForumInfoById,
  ApiForumReplysave,
  type ForumComment,
  type ForumPostDetail,
  type Num,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { PagedList } from "@/shell/ui/PagedList";
import { dispatch } from "@/store";
import { getlevelList } from "@/store/user/operations";
import { CommentBottomBar } from "./CommentBottomBar";
import { CommentView } from "./CommentView";
import { PostActions } from "./PostActions";
import { PostContent } from "./PostContent";
import { PostDraw } from "./PostDraw";
import { RepliesPanel } from "./Replies";
import { type Addressee, useComposer } from "./useComposer";

interface Question {
  /**
   * Undefined when the route carries no parameters; loadPost then throws and the comment list
   * stays disabled.
   */
  postId: Num | undefined;
  /** What a reader has liked, tipped and may see is his own. */
  reader: string | undefined;
}

/**
 * The flag is set on this side only; loadPost returns the post without it.
 */
interface ShownPost extends ForumPostDetail {
  /** A comment has opened it, but its text is still the beginning alone. */
  isCut?: boolean;
}

/**
 * Asks for the post by id. A missing id and an answer without data both end in a throw, so callers
 * never get an empty post.
 */
async function loadPost({ postId }: Question): Promise<ShownPost> {
  const post = postId === undefined ? undefined : dataOf(await ApiForumInfoById({ postId }));
  if (!post) throw new Error("No such post");
  return post;
}

/**
 * Matches by id and not by object, so a comment kept from an earlier render is still found after
 * the list has changed.
 */
const sameComment = (a: ForumComment, b: ForumComment) => same(a.commentId, b.commentId);

/** A post, what others say about it, and all that a member can do with it. */
export function ForumDetails({ route }: ScreenProps<"ForumDetails">) {
  const { postId, title = "详情" } = route.params ?? {};
  const { memberId, memberAccount } = useMember();
  // Given whole to usePage and spread into the list's filter, so the post and its comments belong
  // to the same post and the same account.
  const question = { postId, reader: memberAccount };
  const page = usePage({ question, load: loadPost });
  const post = page.data;
  // Either 0 or 1. The head flips it with 1 - orderType: 1 - 0 = 1, then 1 - 1 = 0.
  const [orderType, setOrderType] = useState(0);
  const comments = usePagedList({
    filter: { ...question, orderType },
    // The parameter is the page number and hides the outer page here. The empty id only satisfies
    // the type, since the list is not enabled without a postId.
    load: async (page) =>
      dataOf(await ApiForumCommentList({ postId: postId ?? "", page, orderType, limit: 10 })),
    end: "totalCount",
    // Has to name the same field as keyExtractor below, so that the list and its rows agree on
    // what one comment is.
    keyOf: ({ commentId }) => commentId,
    enabled: postId !== undefined,
    keepsShown: true,
  });
  // The comment whose replies are open, as it was when pressed; undefined means that the panel is
  // closed.
  const [opened, setOpened] = useState<ForumComment>();
  useRunningClock(useIsFocused());
  // Runs once for each mount. A failure is dropped on purpose: the post can be read without the
  // levels.
  useEffect(() => {
    dispatch(getlevelList()).catch(() => undefined);
  }, []);

  // False until the post has come, so code that runs earlier must not take it as proof of another
  // writer.
  const isOwn = post !== undefined && same(post.memberId, memberId);
  // With isCommentShow at 1 the text stays hidden until showContent is set. Sending a comment sets
  // it, so the notice goes away at once, before the post has been loaded again.
  const isHidden = same(post?.isCommentShow, 1) && !post?.showContent;

  // Sends a comment, or a reply when the addressee has a commentId. The result steers the
  // composer: true lets it empty the draft and close the sheet, false leaves both as they are.
  const send = async (content: string, to: Addressee, follows: boolean): Promise<boolean> => {
    // Someone who already follows the writer is not offered the tick box, so follows is false for
    // him; post.fans still makes this 1. For one's own post it is 0 whatever the rest says. Only a
    // comment carries it, a reply does not.
    const isFocus = !isOwn && (follows || post?.fans) ? 1 : 0;
    const { commentId } = to;
    const sending =
      commentId === undefined
        ? ApiForumCommentsave({ content, isFocus, postId: postId ?? "" })
        : ApiForumReplysave({ content, commentId, toMemberId: to.memberId });
    // Leaves before the toast and before any change to the post, so a refused text has no effect
    // on the page.
    if (!(await isAccepted(sending))) return false;
    RT.toast("发送成功，请等待审核~");
    if (commentId === undefined) {
      // Traced for a hidden post: the held copy has no showContent, so isCut becomes true and the
      // cut text gives way to a spinner. On the answer that follows, isCut is missing and
      // showContent is set, so isCut becomes false and the full text appears.
      page.change((held) => ({
        ...held,
        fans: isFocus === 1,
        showContent: true,
        // Also made to the answer that follows, which holds all of it.
        isCut: held.isCut || (isHidden && !held.showContent),
      }));
      page.reload();
    }
    return true;
  };
  // The box to follow is offered only where it could change something: not on one's own post, nor
  // when the writer is followed already.
  const composer = useComposer({ offersFollow: !isOwn && !post?.fans, send });
  // The post itself serves as addressee, as it carries the writer's memberId and nickname. The
  // explicit undefined commentId makes send take the path for comments.
  const writeToAuthor = () => post && composer.write({ ...post, commentId: undefined });

  // Changes only the matching item of the list. An open panel follows by itself, because inPanel
  // is looked up in that same list.
  const toggle = (comment: ForumComment) =>
    toggleLike("comment", comment.commentId, comment.like, (isLiked) =>
      comments.changeItems((one) => (sameComment(one, comment) ? withLike(one, isLiked) : one)),
    );
  // The panel shows the comment as the list has it now.
  const inPanel = opened && (comments.items.find((one) => sameComment(one, opened)) ?? opened);

  // PostContent's textState comes from two flags: 2 when the text is not cut, 1 when it is cut and
  // a load is running, 3 when it is cut and no load runs, which offers a retry. The panel and the
  // sheet stand outside the check for the post, since each decides for itself whether it shows.
  return (
    <PageView
      title={title}
      content="normal"
      right={null}
      pageLoadingState={page.pageState}
      reloadHandle={page.retry}
      appBackgroundColor="#fff"
      bottomColor="#fff"
    >
      {post ? (
        <>
          <PagedList
            testID="post"
            list={{
              ...comments,
              // Must come after the spread to replace the list's own reload. One pull renews the
              // post and the comments, and ends when both have ended.
              reload: async () => {
                await Promise.all([page.reload(), comments.reload()]);
              },
            }}
            headerStays
            empty={<Text style={styles.first}>快来评论吧~</Text>}
            footerTexts={{ end: "快来评论吧~" }}
            keyExtractor={({ commentId }) => String(commentId)}
            ListHeaderComponent={
              <>
                <PostDraw post={post} />
                <PostContent
                  post={post}
                  isHidden={isHidden}
                  comment={writeToAuthor}
                  textState={!post.isCut ? 2 : page.isFetching ? 1 : 3}
                  retry={page.retry}
                />
                <CommentHead
                  count={comments.lastPage?.totalCount}
                  orderType={orderType}
                  toggle={() => setOrderType(1 - orderType)}
                />
              </>
            }
            renderItem={({ item }) => (
              <TouchableOpacity
                testID="comment"
                activeOpacity={0.8}
                onPress={() => setOpened(item)}
              >
                <CommentView
                  comment={item}
                  onLike={() => toggle(item)}
                  onReply={() => composer.write(item)}
                />
              </TouchableOpacity>
            )}
          />
          <CommentBottomBar
            draft={composer.draft}
            invitation={`评论${post.memberNickname ?? ""}的帖子`}
            onWrite={writeToAuthor}
          >
            <PostActions
              post={post}
              isOwn={isOwn}
              isHidden={isHidden}
              change={page.change}
              reload={page.reload}
            />
          </CommentBottomBar>
        </>
      ) : null}
      <RepliesPanel
        comment={inPanel}
        close={() => setOpened(undefined)}
        onLike={() => inPanel && toggle(inPanel)}
        onWrite={(draft) => inPanel && composer.write(inPanel, draft)}
      />
      {composer.sheet}
    </PageView>
  );
}

interface CommentHeadProps {
  /**
   * Missing until a first page has come; the head then shows its title without a number.
   */
  count: Num | null | undefined;
  /** 0 the newest first, 1 the best liked. */
  orderType: number;
  toggle: () => void;
}

/**
 * The title with the total, and a switch for the order. The whole switch is one button, so
 * pressing either word flips the order. Each word's place in the array is the orderType it stands
 * for, so the words cannot be reordered alone.
 */
const CommentHead = ({ count, orderType, toggle }: CommentHeadProps) => (
  <View style={styles.head}>
    <Text style={styles.headText}>{`评论区  ${count ?? ""}`}</Text>
    <TouchableOpacity testID="sort-comments" style={styles.sort} onPress={toggle}>
      {["最新", "热门"].map((word, place) => (
        <Text key={word} style={[styles.order, place === orderType && styles.chosenOrder]}>
          {word}
        </Text>
      ))}
    </TouchableOpacity>
  </View>
);

/**
 * The switch's radius of 26 is the 22 of the chosen word plus the padding of 4, which keeps the
 * two curves parallel.
 */
const styles = StyleSheet.create({
  first: {
    paddingVertical: Screen.width(60),
    color: quietText,
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: Screen.width(24),
    borderTopWidth: Screen.width(16),
    borderTopColor: "#f5f5f5",
    backgroundColor: "#fff",
  },
  headText: { color: "#333", fontSize: Screen.size(30), fontWeight: "bold" },
  sort: {
    flexDirection: "row",
    padding: Screen.width(4),
    borderRadius: Screen.width(26),
    backgroundColor: "#eee",
  },
  order: {
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(22),
    overflow: "hidden",
    color: "#999",
    fontSize: Screen.size(24),
    lineHeight: Screen.size(44),
  },
  chosenOrder: { color: "#333", backgroundColor: "#fff" },
});
