/*
 * Draws the bar below a post: a mock field that shows the draft, and beside it whatever icons the
 * caller passes as children. The text is read live from the draft that the real field shares, so
 * the bar keeps no copy of its own.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { ungrouped } from "@/common/logic/money";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { Num } from "@/net/catalogue";
import type { Draft } from "./useComposer";

interface CommentBottomBarProps {
  draft: Draft;
  invitation?: string;
  onWrite: () => void;
  children: ReactNode;
}

/** Looks like a field; a tap on it opens the real one. */
export function CommentBottomBar({
  draft,
  invitation = "不知道说什么，夸，就对了",
  onWrite,
  children,
}: CommentBottomBarProps) {
  // An empty draft shows the invitation in grey; any other text, even a lone space, counts as a
  // draft and is drawn darker.
  const { text } = useLiveState(draft);
  return (
    <View style={styles.bar}>
      <TouchableOpacity testID="write-comment" style={styles.field} onPress={onWrite}>
        <Text numberOfLines={1} style={[styles.text, text !== "" && styles.draft]}>
          {text || invitation}
        </Text>
      </TouchableOpacity>
      {children}
    </View>
  );
}

interface BarIconProps {
  icon: string;
  colour?: string;
  count?: Num;
  onPress?: () => void;
  testID?: string;
}

/** As exact as a badge needs it: large counts also come as "1,026" or "1.2万". */
function countOf(count: Num): number {
  const written = ungrouped(String(count));
  // The factor is not the true value of the sign: "1.2万" becomes 1.2 * 1000 = 1200, which is
  // merely large, while "1,026" becomes 1026. The text must begin with a number, or the result is
  // NaN.
  return Number.parseFloat(written) * (/[千万亿]/.test(written) ? 1000 : 1);
}

/**
 * Without onPress the icon is disabled and only displays its count.
 */
export const BarIcon = ({ icon, colour = "#999", count = 0, onPress, testID }: BarIconProps) => (
  <TouchableOpacity testID={testID} disabled={!onPress} style={styles.icon} onPress={onPress}>
    <Icon name={icon} size={Screen.width(44)} color={colour} />
    <CountBadge count={countOf(count)} style={styles.badge} testID="count" />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    height: Screen.width(100),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: 1,
    borderTopColor: "#eee",
    backgroundColor: "#fff",
  },
  field: {
    flex: 1,
    height: Screen.width(68),
    marginRight: Screen.width(12),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(34),
    justifyContent: "center",
    backgroundColor: "#f2f3f5",
  },
  text: { color: "#999", fontSize: Screen.size(26) },
  draft: { color: "#333" },
  icon: { height: "100%", paddingHorizontal: Screen.width(14), justifyContent: "center" },
  badge: { top: Screen.width(12), left: Screen.width(44) },
});
