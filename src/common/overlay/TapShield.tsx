import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/**
 * Lies over what must not be pressed by chance: for so many milliseconds, or as long as it is drawn.
 * Taking touches away from a view does not take them from those of its children that want them.
 */
export function TapShield({ lasts }: { lasts?: number }) {
  const [stands, setStands] = useState(true);
  useEffect(() => {
    if (lasts === undefined) return;
    const timer = setTimeout(() => setStands(false), lasts);
    return () => clearTimeout(timer);
  }, [lasts]);
  return (
    stands && (
      <View testID="second-tap-shield" collapsable={false} style={StyleSheet.absoluteFill} />
    )
  );
}
