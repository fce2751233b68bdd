/*
 * Draws a tick box from a table of looks. It keeps no state and handles no press: the caller says
 * whether it is ticked and has to put it inside something that reacts.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";

/** "wis": the app's usual box; "nesama": small and white; the others: an open frame. */
export type TickBoxLook = "wis" | "nesama" | "duigouDark" | "duigouLight";

interface TickBoxProps {
  look?: TickBoxLook;
  isTicked: boolean;
  colour?: string;
}

export function TickBox({ look = "wis", isTicked, colour }: TickBoxProps) {
  // The colour prop replaces only that of the tick; border and ground stay as the look has them.
  const { style, size, usual } = boxes[look];
  return (
    <View testID={isTicked ? "ticked" : "unticked"} style={[styles.box, style]}>
      {isTicked ? (
        <Icon name="checkmark-sharp" size={Screen.width(size)} color={colour ?? usual} />
      ) : null}
    </View>
  );
}

/**
 * Sides are scaled by Screen.width just as the tick is, so the proportions hold on every screen,
 * such as a tick of 28 in a box of 34.
 */
const square = (side: number): ViewStyle => ({
  width: Screen.width(side),
  height: Screen.width(side),
});
const frame: ViewStyle = {
  ...square(38),
  borderWidth: 2,
  borderColor: "#999999",
  borderRadius: 4,
};

const boxes: Record<TickBoxLook, { style: ViewStyle; size: number; usual: string }> = {
  wis: {
    style: {
      ...square(34),
      borderWidth: 1,
      borderColor: "#d1d1d1",
      borderRadius: 3,
      backgroundColor: "#ffffff",
    },
    size: 28,
    usual: "#333333",
  },
  nesama: {
    style: { ...square(32), borderRadius: 4, backgroundColor: "#ffffff" },
    size: 24,
    usual: "#333333",
  },
  duigouDark: { style: frame, size: 28, usual: "#333333" },
  duigouLight: { style: frame, size: 28, usual: "#ffffff" },
};

const styles = StyleSheet.create({ box: { alignItems: "center", justifyContent: "center" } });
