/*
 * Leaves an empty vertical gap of a named or given height.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Screen } from "./Screen";

interface VerticalSpacerProps {
  /** "min", "normal", or a height in layout units. */
  size?: "min" | "normal" | number | string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function VerticalSpacer({ size = "normal", containerStyle }: VerticalSpacerProps) {
  // `Number("")` is 0, which would close the gap; as NaN it gets the normal 24 design units. "12"
  // gives 12, unscaled.
  const height = size === "" ? Number.NaN : Number(size);
  if (!Number.isNaN(height)) return <View style={{ height }} />;
  return <View style={[{ height: Screen.size(size === "min" ? 10 : 24) }, containerStyle]} />;
}
