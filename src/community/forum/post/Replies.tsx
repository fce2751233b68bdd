/*
 * Shows one comment and its replies in a panel over the post. The comment and its like belong to
 * the parent, while the list of replies and their likes are held here. Writing starts from the bar
 * with a draft of the panel's own, which is handed to the parent's composer.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { PullPanel } from "@/common/overlay/PullPanel";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePagedList } from "@/common/ui/usePagedList";
import { toggleLike } from "@/domain/forum/likes";
import { withLike } from "@/domain/forum/withLike";
import { ApiForumReplyList, type ForumComment, type ForumReply } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PagedList } from "@/shell/ui/PagedList";
import { BarIcon, CommentBottomBar } from "./CommentBottomBar";
import { CommentView } from "./CommentView";
import { likeColour } from "./LikeButton";
import { type Draft, useDraft } from "./useComposer";

interface RepliesProps {
  comment: ForumComment;
  /**
   * For the comment itself; likes of the replies do not pass through here.
   */
  onLike: () => void;
  /**
   * Passes the panel's draft along, so the composer fills that one and not the draft of the post.
   */
  onWrite: (draft: Draft) => void;
}

/** A comment with all that others have answered, in a panel over the post. */
export function RepliesPanel({
  comment,
  close,
  ...replies
}: Omit<RepliesProps, "comment"> & { comment: ForumComment | undefined; close: () => void }) {
  // Read by a hook, so the panel keeps to 80% of the window when that changes: a height of 800
  // gives 640.
  const { height } = useWindowDimensions();
  const count = comment?.replyCount ?? 0;
  // The content exists only while there is a comment, so closing the panel unmounts Replies with
  // its list and its draft.
  return (
    <PullPanel
      visible={comment !== undefined}
      onTouchOutside={close}
      containerStyle={{ height: height * 0.8 }}
    >
      {comment ? (
        <>
          <PanelHeader title={!same(count, 0) ? `${count}条回复` : "暂无回复"} onClose={close} />
          <Replies comment={comment} {...replies} />
        </>
      ) : null}
    </PullPanel>
  );
}

/**
 * Gives a reply's author the field names that CommentView passes on to AuthorLine. It is spread
 * after the reply, so these values win over fields of the same name.
 */
const authorOf = (reply: ForumReply) => ({
  memberNickname: reply.formMemberNickname,
  memberHeadIcon: reply.formMemberHeadIcon,
  memberLevelId: reply.formMemberLevelId,
  memberLevelName: reply.formMemberLevelName,
});

function Replies({ comment, onLike, onWrite }: RepliesProps) {
  // What is begun here is for this comment alone, and goes with the panel.
  const draft = useDraft();
  // Taken from the parent's current item, so the bar below shows a new like as soon as the list
  // has it.
  const { commentId, like, likeCount, replyCount } = comment;
  const replies = usePagedList({
    filter: commentId,
    // Ten replies to a page; the filter above is the same commentId, which ties the pages to this
    // comment.
    load: async (page) => dataOf(await ApiForumReplyList({ commentId, page, limit: 10 })),
    end: "totalCount",
    keyOf: ({ replayId }) => replayId,
  });
  // Patches only the reply with this replayId, in this panel's list.
  const toggle = (reply: ForumReply) =>
    toggleLike("reply", reply.replayId, reply.like, (isLiked) =>
      replies.changeItems((one) =>
        one.replayId === reply.replayId ? withLike(one, isLiked) : one,
      ),
    );
  // No CommentView here gets an onReply, so neither the comment nor a reply shows that button. The
  // bar is the one way to write, and what it starts answers the comment, not a single reply.
  return (
    <>
      <PagedList
        testID="replies"
        style={styles.list}
        list={replies}
        headerStays
        pulls={false}
        empty={<View />}
        keyExtractor={({ replayId }) => String(replayId)}
        ListHeaderComponent={
          <>
            <CommentView comment={comment} onLike={onLike} />
            {!same(replyCount ?? 0, 0) ? <Text style={styles.heading}>全部回复</Text> : null}
          </>
        }
        renderItem={({ item }) => (
          <CommentView comment={{ ...item, ...authorOf(item) }} onLike={() => toggle(item)} />
        )}
      />
      <CommentBottomBar draft={draft} onWrite={() => onWrite(draft)}>
        <BarIcon icon="xiaoxi" count={replyCount} />
        <BarIcon icon="dianzan_kuai" colour={likeColour(like)} count={likeCount} onPress={onLike} />
      </CommentBottomBar>
    </>
  );
}

/**
 * Lets the list take the height that the panel's header and the bar leave over.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: { padding: Screen.width(24), color: "#333", fontSize: Screen.size(28) },
});
