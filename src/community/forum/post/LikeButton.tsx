/*
 * Draws a like button with its count, and holds the colour rule that the bar icons for likes and
 * follows use too. The button only reports a press; its look follows from the like it is given.
 */
import { StyleSheet, TouchableOpacity } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Num } from "@/net/catalogue";

/**
 * A missing value counts as not liked. PostActions also passes it the followed state.
 */
export const likeColour = (like: boolean | undefined): string => (like ? "#e7342c" : "#999");

interface LikeButtonProps {
  like?: boolean;
  /**
   * Shows as 0 when missing.
   */
  likeCount?: Num;
  onPress: () => void;
}

export const LikeButton = ({ like, likeCount = 0, onPress }: LikeButtonProps) => (
  <TouchableOpacity
    testID={like ? "liked" : "like"}
    hitSlop={8}
    style={styles.button}
    onPress={onPress}
  >
    <Icon name="dianzan_kuai" size={Screen.width(32)} color={likeColour(like)} />
    <Text style={styles.count}>{likeCount}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  count: { color: quietText, fontSize: Screen.size(24) },
});
