/*
 * Scrolls its children sideways and lays a shadow over each edge beyond which more of them lie.
 * Three measures decide this: the visible width, the full width of the content and the distance
 * scrolled.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";

/** Layout units from an end at which the strip counts as being there. */
const atEnd = 5;

/** A row that scrolls, with a shadow at each edge where there is more of it. */
export function ShadedStrip({ children }: { children: ReactNode }) {
  // All three start at 0, so no shadow shows before layout. With room 300 and length 500, offset 0
  // leaves 200 to the right and shades that edge only; at offset 197 just 3 are left, and only the
  // left edge is shaded.
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const [offset, setOffset] = useState(0);
  return (
    <View style={styles.fill}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        onContentSizeChange={setLength}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
      >
        {children}
      </ScrollView>
      {offset > atEnd && <LinearGradient {...leftwards} style={[styles.shadow, styles.left]} />}
      {length - room - offset > atEnd && (
        <LinearGradient {...rightwards} style={[styles.shadow, styles.right]} />
      )}
    </View>
  );
}

const shades = ["rgba(0,0,0,0.15)", "rgba(0,0,0,0)"] as const;
/**
 * Both run from dark at the outer edge to clear inwards; only start and end are swapped.
 */
const leftwards = { colors: shades, start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };
const rightwards = { colors: shades, start: { x: 1, y: 0 }, end: { x: 0, y: 0 } };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shadow: { position: "absolute", top: 0, bottom: 0, pointerEvents: "none" },
  left: { left: 0, width: Screen.width(20) },
  right: { right: 0, width: Screen.width(28) },
});
