/*
 * Draws the middle of a header in the activity colours, either as a row of segments to press or as
 * a plain title. The caller holds the selection: a press only reports its position through
 * `onSelect`, and the filled segment moves once `selected` comes back changed.
 */
import { colord } from "colord";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useActivityColours } from "@/domain/activities/activityColours";

interface HeaderSegmentsProps {
  /**
   * Each title is also its segment's React key, so no two may be equal.
   */
  titles: readonly string[];
  selected: number;
  onSelect: (position: number) => void;
}

/** The colour, or a plain one where the ground would swallow it, as on dark sites. */
const readable = (colour: string, ground: string): string => {
  // Brightness runs from 0 to 1. White on "#ffee00" is 1 against about 0.85, a difference of 0.15
  // and so too little; as that ground isn't dark, "#333" is used instead.
  const [ink, paper] = [colord(colour).brightness(), colord(ground)];
  if (Math.abs(ink - paper.brightness()) > 0.2) return colour;
  return paper.isDark() ? "#fff" : "#333";
};

/** Two halves of a feature in the place of a header's title. */
export function HeaderSegments({ titles, selected, onSelect }: HeaderSegmentsProps) {
  const { mainColor, t5 } = useActivityColours();
  return (
    <View style={[styles.frame, { borderColor: mainColor }]}>
      {titles.map((title, position) => {
        const isSelected = position === selected;
        return (
          <TouchableOpacity
            key={title}
            testID={`segment-${position}`}
            style={[styles.segment, isSelected && { backgroundColor: mainColor }]}
            onPress={() => onSelect(position)}
          >
            <Text
              style={[styles.text, { color: isSelected ? readable(t5, mainColor) : mainColor }]}
            >
              {title}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** What stands there for guests, who have no records. */
export const HeaderTitle = ({ title }: { title: string }) => {
  const { mainColor } = useActivityColours();
  return <Text style={[styles.title, { color: mainColor }]}>{title}</Text>;
};

/**
 * The frame's `overflow` clips the square fill of a selected segment at the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    height: Screen.width(60),
    flexDirection: "row",
    borderWidth: 1,
    borderRadius: Screen.width(8),
    overflow: "hidden",
  },
  segment: { width: Screen.width(180), alignItems: "center", justifyContent: "center" },
  text: { fontSize: Screen.size(28) },
  title: { fontSize: Screen.size(36) },
});
