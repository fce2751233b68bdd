import type { ReactNode } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";

interface FloatContentProps {
  /** "red-bag": the picture is found as "open-red-bag", its button as "close-red-bag". */
  name: string;
  onPress: () => void;
  onClose: () => void;
  children: ReactNode;
}

const gap = Screen.width(8);
const closeSide = Screen.width(40);
/** What the button takes under the picture. */
export const closeSpace = gap + closeSide;

/** How far down an entry may reach, so that the tab bar hides nothing of it. */
export function useLowerEdge(): number {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return height - Screen.width(136) - bottom;
}

/** What lies in a floating entry: a picture to tap, and under it the button that sends it away. */
export const FloatContent = ({ name, onPress, onClose, children }: FloatContentProps) => (
  <View style={styles.column}>
    <Pressable testID={`open-${name}`} onPress={onPress}>
      {/* Without touches of its own: a browser would drag the picture instead of the entry. */}
      <View style={styles.picture}>{children}</View>
    </Pressable>
    <Pressable testID={`close-${name}`} style={styles.close} hitSlop={6} onPress={onClose}>
      <Icon name="guanbi1" size={Screen.size(26)} color="#fff" />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: "center", rowGap: gap },
  picture: { pointerEvents: "none" },
  close: {
    width: closeSide,
    height: closeSide,
    borderRadius: closeSide / 2,
    backgroundColor: "#666",
    alignItems: "center",
    justifyContent: "center",
  },
});
