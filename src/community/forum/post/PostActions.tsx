/*
 * Fills the bottom bar of a post with its comment count and the buttons to like it, follow its
 * writer and tip it. Each action first asks the server through a helper and then patches the
 * parent's copy of the post through change, from which the icons redraw. Only a tip with an
 * unknown outcome has the post loaded again.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { secondTapOver } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useIsStillInView } from "@/common/ui/useIsInView";
import { useOnce } from "@/common/ui/useOnce";
import { changeFollow } from "@/domain/forum/follows";
import { toggleLike } from "@/domain/forum/likes";
import { withLike } from "@/domain/forum/withLike";
import type { ForumPostDetail } from "@/net/catalogue";
import { asMember } from "@/shell/asMember";
import { useAppSelector } from "@/store";
import { BarIcon } from "./CommentBottomBar";
import { likeColour } from "./LikeButton";
import { TipPopup } from "./TipPopup";

interface PostActionsProps {
  post: ForumPostDetail;
  isOwn: boolean;
  isHidden: boolean;
  /**
   * Takes a function of the held post, not a finished post, so an answer that comes late does not
   * overwrite what has changed meanwhile.
   */
  change: (change: (post: ForumPostDetail) => ForumPostDetail) => void;
  reload: () => void;
}

/** Liking a post, following its writer, and tipping it. */
export function PostActions({ post, isOwn, isHidden, change, reload }: PostActionsProps) {
  // Hands over the present like; the callback gets the new one and applies it to the post.
  const like = () =>
    toggleLike("post", post.postId, post.like, (isLiked) =>
      change((held) => withLike(held, isLiked)),
    );
  const { memberId } = post;
  const isStillInView = useIsStillInView();
  // Follows the writer, or stops following. The button that calls it is left out for one's own
  // post and for a post without a memberId.
  const follow = useOnce(async () => {
    // The wished state, fixed before the request: a missing or false fans asks to follow, true
    // asks to stop.
    const fans = !post.fans;
    // A failed change ends here, with the icon and the post as they were.
    if (memberId === undefined || !(await changeFollow(memberId, fans))) return;
    change((held) => ({ ...held, fans }));
    // Elsewhere it would name the writer of another post.
    if (isStillInView()) RT.toast(fans ? "关注作者成功" : "已取消关注该作者");
    // Keeps this run going a little after the change. By then post.fans may be reversed, so a
    // second tap taken as a new press would undo the first.
    await secondTapOver();
  });
  return (
    <>
      <BarIcon icon="xiaoxi" count={post.commentCount} />
      <BarIcon
        testID={post.like ? "post-liked" : "post-like"}
        icon="dianzan_kuai"
        colour={likeColour(post.like)}
        count={post.likeCount}
        onPress={like}
      />
      {isOwn || memberId === undefined ? null : (
        <BarIcon
          testID={post.fans ? "followed" : "follow"}
          icon="person-add"
          colour={likeColour(post.fans)}
          onPress={follow}
        />
      )}
      <TipButton
        post={post}
        refusal={isHidden ? "请评论后打赏该帖子" : isOwn ? "您不能打赏自己的帖子" : undefined}
        onTipped={() => change((held) => ({ ...held, isTip: 1 }))}
        onDoubt={reload}
      />
    </>
  );
}

interface TipButtonProps {
  post: ForumPostDetail;
  /** Why this member may not tip the post. */
  refusal: string | undefined;
  /**
   * Marks the post as tipped in the parent's copy, which turns the button into the mark for a
   * given tip.
   */
  onTipped: () => void;
  onDoubt: () => void;
}

const green = "#16a34a";
const gold = "#f59a23";

/**
 * Has three outcomes: nothing, a mark that a tip was given, or the button with its popup.
 */
function TipButton({ post, refusal, onTipped, onDoubt }: TipButtonProps) {
  const mayTip = useAppSelector((state) => isOn(state.App.serviceConfig.forum_post_is_tip));
  const [isOpen, setIsOpen] = useState(false);
  // The loose comparison catches null and undefined but lets 0 through, which leads to the button.
  // The hooks stand above this return because React needs them in the same order on each render.
  if (!mayTip || post.isTip == null) return null;
  if (same(post.isTip, 1)) {
    return (
      <View style={styles.tipped} testID="tipped">
        <Icon name="gift" size={Screen.width(36)} color={green} />
        <Text style={styles.tippedText}>已打赏</Text>
      </View>
    );
  }
  // A refusal greys the button but leaves it pressable, so that a press can tell the reason. For a
  // post that is both hidden and one's own, the reason about commenting wins. Without a refusal,
  // opening the popup goes through asMember.
  return (
    <>
      <TouchableOpacity
        testID="tip"
        style={[styles.tip, refusal !== undefined && styles.off]}
        onPress={() => (refusal ? RT.toast(refusal) : asMember(() => setIsOpen(true)))}
      >
        <Text style={styles.tipText}>赏</Text>
      </TouchableOpacity>
      <TipPopup
        postId={post.postId}
        visible={isOpen}
        close={() => setIsOpen(false)}
        onTipped={onTipped}
        onDoubt={onDoubt}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tipped: { alignItems: "center", marginLeft: Screen.width(10) },
  tippedText: { color: green, fontSize: Screen.size(20) },
  tip: {
    width: Screen.width(60),
    height: Screen.width(60),
    marginLeft: Screen.width(10),
    borderRadius: Screen.width(30),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: gold,
  },
  off: { backgroundColor: "#ccc" },
  tipText: { color: "#fff", fontSize: Screen.size(30), fontWeight: "bold" },
});
