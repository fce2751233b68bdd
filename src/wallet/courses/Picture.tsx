import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlaceholderImage, type ResizeMode } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";

/** A picture in a box of design units. Without the picture, the box keeps its place. */
export const Picture = ({
  uri,
  size: [width, height],
  fit,
  color,
  style,
}: {
  uri: string;
  size: readonly [width: number, height: number];
  fit?: ResizeMode;
  /** While it loads. */
  color?: string;
  style?: StyleProp<object>;
}) => (
  <PlaceholderImage
    source={uri}
    resizeMode={fit}
    placeholderColor={color}
    style={[{ width: Screen.width(width), height: Screen.width(height) }, style]}
  />
);

/** A section on a picture that is as large as what stands on it. */
export const Backdrop = ({
  uri,
  style,
  children,
}: {
  uri: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) => (
  <View style={style}>
    <PlaceholderImage source={uri} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);
