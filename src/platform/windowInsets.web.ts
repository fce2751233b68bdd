import { Dimensions } from "react-native";
import type { Metrics } from "react-native-safe-area-context";

const { width, height } = Dimensions.get("window");

/** A page's edges hide nothing. */
export const initialWindowMetrics: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width, height },
};
