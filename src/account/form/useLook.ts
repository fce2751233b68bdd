/*
 * Hands the current theme, the dark mode and the screen to `lookOf`, which builds the look anew on
 * every render.
 */
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { Look, SkinName } from "./look";
import { lookOf } from "./looks";

export function useLook(name: SkinName, screen: "login" | "register"): Look {
  const theme = useTheme();
  const isDark = Boolean(useConfig("app_config").isDarkMode);
  return lookOf(name, { theme, isDark, isRegister: screen === "register" });
}
