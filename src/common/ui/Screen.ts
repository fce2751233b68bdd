import { Dimensions, PixelRatio } from "react-native";
import { createScale } from "./scale";

/** Design units to layout units. Fixed at start: a rotation changes nothing. */
export const Screen = createScale({
  ...Dimensions.get("window"),
  pixelRatio: PixelRatio.get(),
});
