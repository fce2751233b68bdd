import type { TabBarLook } from "@/common/ui/TabBar";
import type { Theme } from "@/store/config/theme";

/** A bar of tabs in the site's colours. */
export const tabLook = (theme: Theme): TabBarLook => ({
  height: 88,
  background: theme.bg2,
  color: theme.text333,
  selectedColor: theme.themeColor,
  mark: { color: theme.themeColor, height: 1 },
});

/** The same over pages whose cards and rows are white on every site. */
export const whiteTabLook = (theme: Theme): TabBarLook => ({
  ...tabLook(theme),
  background: "#fff",
  color: "#333",
});
