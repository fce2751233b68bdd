import type Ionicons from "@expo/vector-icons/Ionicons";

type Drawing = keyof typeof Ionicons.glyphMap;

/** The app's own glyph names and the drawings that stand for them. Add what is missing. */
export const iconGlyphs = {
  caidan: "menu",
  "jiantou-left": "chevron-back",
  "vesaqu-service": "headset-outline",
  "yanjing-zheng1": "eye-outline",
  yincang: "eye-off-outline",
  guanbi1: "close",
  "tupianjiazaishibai-03": "image-outline",
  retry: "refresh-circle-outline",
} satisfies Record<string, Drawing>;
