import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { DraggableFloat } from "@/shell/floating/DraggableFloat";
import { type EdgePlace, edgeBottom, useTabBarTop } from "@/shell/floating/edgePlaces";

interface ClosableFloatProps {
  /** "red-bag": the picture is found as "open-red-bag", its button as "close-red-bag". */
  name: string;
  /** Where it stands at first: a place at the right edge, or one of its own. */
  place: EdgePlace | { x: number; y: number };
  /** Of the picture. */
  width: number;
  height: number;
  z?: number;
  /** How far down it may go; by default as far as the lowest place at the edge. */
  lowest?: number;
  onPress: () => void;
  children: ReactNode;
}

const gap = Screen.width(8);
const closeSide = Screen.width(40);
/** What the button takes under the picture. */
const closeSpace = gap + closeSide;

/**
 * A picture over a home: to tap, to drag, and to send away with the button under it. Closed, it stays
 * away until the page opens anew.
 */
export function ClosableFloat({
  name,
  place,
  width,
  height,
  z = 90,
  lowest,
  onPress,
  children,
}: ClosableFloatProps) {
  const [isClosed, setIsClosed] = useState(false);
  const window = useWindowDimensions();
  const tabBar = useTabBarTop();
  if (isClosed) return null;
  const whole = height + closeSpace;
  const { x, y } =
    typeof place === "string"
      ? { x: window.width - width, y: tabBar - edgeBottom(place) - whole }
      : place;
  return (
    <DraggableFloat
      testID={name}
      x={x}
      y={y}
      z={z}
      MAXY={lowest ?? tabBar - edgeBottom("checkIn")}
      componentSizeX={width}
      componentSizeY={whole}
    >
      <View style={styles.column}>
        <Pressable testID={`open-${name}`} onPress={onPress}>
          {/* Without touches of its own: a browser would drag the picture instead of the entry. */}
          <View style={[styles.picture, { width, height }]}>{children}</View>
        </Pressable>
        <Pressable
          testID={`close-${name}`}
          style={styles.close}
          hitSlop={6}
          onPress={() => setIsClosed(true)}
        >
          <Icon name="guanbi1" size={Screen.size(26)} color="#fff" />
        </Pressable>
      </View>
    </DraggableFloat>
  );
}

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
