/*
 * Draws a bar between the names of the member's level and the next one. The level list and the
 * member go through `standing`, which yields both levels and the percentage, so the bar rests on
 * the same reckoning as the popup with the levels.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useMember } from "@/shell/member";
import { useAppSelector } from "@/store";
import { standing } from "./levels";

interface Props {
  /** Of the names. */
  colour: string;
  /** Of what is done, and of what is still to do. */
  fill: string;
  track: string;
}

/** The member's level, the next one, and how far it is. */
export function MemberLevelProgress({ colour, fill, track }: Props) {
  const levels = useAppSelector((state) => state.User.levelList);
  // Either level may be missing; its name is then an empty text while the bar stays.
  const { current, target, percent } = standing(levels, useMember());
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.name, { color: colour }]}>
        {current?.levelName}
      </Text>
      <View style={[styles.track, { backgroundColor: track }]}>
        <View style={[styles.done, { width: `${percent}%`, backgroundColor: fill }]} />
      </View>
      <Text numberOfLines={1} style={[styles.name, { color: colour }]}>
        {target?.levelName}
      </Text>
    </View>
  );
}

/**
 * The track keeps its 130 while long names shrink and are cut. At 40 percent the fill is 52 wide;
 * the hidden overflow rounds its ends and clips what would reach past the track.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  name: { flexShrink: 1, fontSize: Screen.size(22) },
  track: {
    width: Screen.width(130),
    height: Screen.width(10),
    borderRadius: Screen.width(5),
    overflow: "hidden",
  },
  done: { height: "100%" },
});
