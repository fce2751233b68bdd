import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { keepFocus } from "../ui/keepFocus";

/**
 * Lies over what must not be pressed by chance: for so many milliseconds, or as long as it is drawn.
 * Taking touches away from a view does not take them from those of its children that want them.
 */
export function TapShield({
  lasts,
  around,
}: {
  lasts?: number;
  /** Guards only what lies about this point. */
  around?: { x: number; y: number };
}) {
  const [stands, setStands] = useState(true);
  useEffect(() => {
    if (lasts === undefined) return;
    const timer = setTimeout(() => setStands(false), lasts);
    return () => clearTimeout(timer);
  }, [lasts]);
  return (
    stands && (
      <View
        {...keepFocus}
        testID="second-tap-shield"
        collapsable={false}
        style={
          around
            ? [styles.spot, { left: around.x - reach, top: around.y - reach }]
            : StyleSheet.absoluteFill
        }
      />
    )
  );
}

/** How far from the first a hasty second tap may fall. */
const reach = 50;

const styles = StyleSheet.create({
  spot: { position: "absolute", width: 2 * reach, height: 2 * reach },
});
