import Ionicons from "@expo/vector-icons/Ionicons";
import type { StyleProp, TextStyle } from "react-native";
import { iconGlyphs } from "./iconGlyphs";

interface IconProps {
  /** A glyph name of the app, or of Ionicons. */
  name: string;
  /** In layout units. */
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

const isDrawing = (name: string): name is keyof typeof Ionicons.glyphMap =>
  name in Ionicons.glyphMap;

export function Icon({ name, size = 20, color = "#333333", style }: IconProps) {
  const drawing = (iconGlyphs as Record<string, keyof typeof Ionicons.glyphMap>)[name] ?? name;
  return (
    <Ionicons
      name={isDrawing(drawing) ? drawing : "ellipse-outline"}
      size={size}
      color={color}
      style={style}
      allowFontScaling={false}
      accessible={false}
    />
  );
}
