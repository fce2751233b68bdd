/*
 * Shows the lottery's name above the play in view, as one pressable that calls `toggle`. Whether
 * the panel is open is decided by the parent; here `isOpen` just turns the caret.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { isCredit } from "../plays/groups";
import type { PlayChoice } from "../plays/useDesk";

interface TitleProps {
  lotteryName: string;
  plays: PlayChoice;
  isLoaded: boolean;
  /** The panel with plays and lotteries is open. */
  isOpen: boolean;
  toggle: () => void;
}

/** In the header: the lottery and the play in view, and the way to others. */
export function Title({ lotteryName, plays, isLoaded, isOpen, toggle }: TitleProps) {
  const { group, desk } = plays;
  // Follows the picker's state, so the name changes as soon as another play is picked. Being a
  // hook, it runs for credit groups too, where its result goes unused.
  const official = useLiveState(desk.picker, (state) => state.playwayCurr?.playwayName);
  // A credit group is named by itself, an official one by the play picked within it. Without a
  // group this is empty, and the fallback text applies.
  const play = isCredit(group) ? group?.playwayTypeName : group && official;
  // Until loading is done, a non-breaking space holds the second line open, so the title doesn't
  // jump when the play arrives.
  return (
    <Pressable testID="bet-title" style={styles.title} onPress={toggle}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.lottery}>
          {lotteryName || "请选择彩种"}
        </Text>
        <Text numberOfLines={1} style={styles.play} testID="play-name">
          {play || (isLoaded ? "暂无玩法" : "\u00a0")}
        </Text>
      </View>
      <Icon name={isOpen ? "caret-up" : "caret-down"} size={Screen.width(24)} color="#fff" />
    </Pressable>
  );
}

/**
 * `names` may shrink, so a long name is cut short and the caret stays visible.
 */
const styles = StyleSheet.create({
  title: { flexDirection: "row", alignItems: "center", maxWidth: "100%", height: "100%" },
  names: { flexShrink: 1, alignItems: "center", marginRight: Screen.width(12) },
  lottery: { color: "#fff", fontSize: Screen.size(30) },
  play: { color: "#d0d0d0", fontSize: Screen.size(24) },
});
