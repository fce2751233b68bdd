/*
 * Shows the member's level as a small gradient pill that opens the explanation of the levels. The
 * name comes from the level list in the store and the member's own data, put together by
 * `badgeName`; the look supplies colours and the wording for an unlisted level. The press, the
 * popup and the trial rule are left to `LevelPress`, which wraps the pill.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { badgeName, type Unlisted } from "@/domain/member/levels";
import { LevelPress } from "@/domain/member/MemberLevelPopup";
import { leftToRight } from "@/shell/header/gradient";
import { useMember } from "@/shell/member";
import { useAppSelector } from "@/store";

export interface BadgeLook {
  colours: readonly [string, string];
  text: string;
  /** Of the popup, too: see `LevelPress`. */
  isSecondary?: boolean;
  /** What it says of a level that the list lacks. */
  unlisted?: Unlisted;
}

/** The member's level beside the name. A press explains the levels. */
export function LevelBadge({ look, closedToTrial }: { look: BadgeLook; closedToTrial?: boolean }) {
  const levels = useAppSelector((state) => state.User.levelList);
  // The hooks all run before the early return below, so their order stays the same when a level
  // appears or vanishes between renders.
  const level = badgeName(levels, useMember(), look.unlisted);
  // Compared with undefined and not by truthiness, so an empty or zero name would still be shown.
  if (level === undefined) return null;
  return (
    <LevelPress closedToTrial={closedToTrial} isSecondary={look.isSecondary} style={styles.press}>
      <LinearGradient colors={look.colours} {...leftToRight} style={styles.badge}>
        <Icon name="star" size={Screen.width(20)} color={look.text} />
        <Text numberOfLines={1} style={[styles.text, { color: look.text }]}>
          Lv.{level}
        </Text>
      </LinearGradient>
    </LevelPress>
  );
}

const styles = StyleSheet.create({
  press: { flexShrink: 0, maxWidth: Screen.width(220) },
  badge: {
    height: Screen.width(36),
    paddingHorizontal: Screen.width(12),
    borderRadius: Screen.width(18),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(6),
  },
  text: { flexShrink: 1, fontSize: Screen.size(21) },
});
