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

type Drawing = keyof typeof Ionicons.glyphMap;

/** The drawing behind a name; none where nobody knows it. */
function drawingOf(name: string): Drawing | undefined {
  const drawing = (iconGlyphs as Record<string, Drawing>)[name] ?? name;
  return drawing in Ionicons.glyphMap ? (drawing as Drawing) : undefined;
}

/** For names that operators write. */
export const hasDrawing = (name: string): boolean => drawingOf(name) !== undefined;

export function Icon({ name, size = 20, color = "#333333", style }: IconProps) {
  return (
    <Ionicons
      name={drawingOf(name) ?? "ellipse-outline"}
      size={size}
      color={color}
      style={style}
      allowFontScaling={false}
    />
  );
}
