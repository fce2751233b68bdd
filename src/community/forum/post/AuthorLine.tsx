/*
 * Draws portrait, nickname and level of an author in one row. The level names and the image host
 * settings come from the store and the site configuration, so a caller passes only the author.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { UserLevel } from "@/common/ui/UserLevel";
import type { ForumComment } from "@/net/catalogue";
import { Portrait } from "@/shell/ui/Portrait";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";

/**
 * Taken from ForumComment, but any object with these four fields will do.
 */
export type Author = Pick<
  ForumComment,
  "memberHeadIcon" | "memberNickname" | "memberLevelId" | "memberLevelName"
>;

/** Who has written something. */
export function AuthorLine({ author }: { author: Author }) {
  const levels = useAppSelector((state) => state.User.levelList);
  const { cdn } = useConfig("site_config");
  return (
    <View style={styles.line}>
      <Portrait path={author.memberHeadIcon} size={Screen.width(56)} />
      <Text numberOfLines={1} style={styles.name}>
        {author.memberNickname}
      </Text>
      <UserLevel
        memberLevelId={author.memberLevelId}
        memberLevelName={author.memberLevelName}
        levelList={levels}
        _cdn={cdn}
      />
    </View>
  );
}

/**
 * flexShrink lets a long nickname give way and be cut to one line, which leaves room for the
 * level.
 */
const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: "row", alignItems: "center" },
  name: {
    flexShrink: 1,
    marginHorizontal: Screen.width(12),
    color: "#333",
    fontSize: Screen.size(26),
  },
});
