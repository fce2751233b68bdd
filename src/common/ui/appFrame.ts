import { createRef } from "react";
import type { View } from "react-native";

/**
 * The app's outermost view, which overlays fill. In a wide browser window it is not the window, so
 * what `measureInWindow` tells counts from this one's place.
 */
export const appFrame = createRef<View>();
