/*
 * Draws the icon of one bottom tab with its unread badge. tabIcon decides between a picture from
 * the operator's content host and a glyph of the icon font; only the glyph takes the colour, while
 * a picture shows selection by its file name. The count is picked from the user state by the tab's
 * screen or flag.
 */
import { StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { screenIs } from "@/shell/tabs";
import { type RootState, useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { AppConfigValue, BottomTab } from "@/store/config/types";
import { tabIcon } from "./tabIcons";

interface Props {
  item: BottomTab;
  active: boolean;
  color: string;
  template: string;
}

/**
 * Used where the theme sets no icon size, or sets 0.
 */
const usualSize = 22.4;

/** The badge of the personal centre goes with its message entry, where the operator lists one. */
function allowsMessageBadge(groups: AppConfigValue["myPageItems"]): boolean {
  const entry = groups
    ?.find((group) => group.key === "manage")
    ?.items.find((item) => item.key === "messageCenter");
  // Without a message entry in the list there is nothing to switch the badge off, so it stays
  // allowed.
  return !entry || same(entry.isEnable, 1);
}

function unreadCount(item: BottomTab, user: RootState["User"]): number {
  // This stands before the chat switch, so a member whose chat is off still sees the count on the
  // personal centre. The chat counts go by flag: a chat tab without one shows no badge.
  if (screenIs(item, "My")) return user.messageCount;
  if (same(user.userInfo.isIm, 0)) return 0;
  if (item.flag === "message") return user.unreadMessageCount;
  return item.flag === "contacts" ? user.unreadContactCount : 0;
}

function useBadge(item: BottomTab): number {
  // The selector yields a plain number, so other changes in the user state don't redraw the icon.
  const count = useAppSelector((state) => unreadCount(item, state.User));
  const myPageItems = useConfig("app_config").myPageItems;
  return screenIs(item, "My") && !allowsMessageBadge(myPageItems) ? 0 : count;
}

export function TabBarIcon({ item, active, color, template }: Props) {
  const theme = useTheme();
  const contentHost = useConfig("site_config").cdn;
  const badge = useBadge(item);
  // An active "My" tab under "nesama" gets the name "wode" and loads
  // /app/home/nesama/bottom/wode-act.png from the content host.
  const { name, pictures } = tabIcon(item, template);
  // The raised icon of this style stands out over the edge of the bar.
  const raised = template.toLowerCase() === "basave3" && active;
  return (
    <View style={raised ? styles.raised : null}>
      {pictures ? (
        <PlaceholderImage
          source={{ uri: `${contentHost}${pictures}${name}${active ? "-act" : ""}.png` }}
          style={raised ? styles.largePicture : styles.picture}
          resizeMode="contain"
        />
      ) : (
        <Icon name={name} size={theme.bottomTabIconSize || usualSize} color={color} />
      )}
      <CountBadge count={badge} many="..." style={[styles.badge, raised && styles.largeBadge]} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: Screen.width(48), height: Screen.width(48) },
  largePicture: { width: Screen.width(80), height: Screen.width(80) },
  raised: { marginTop: -Screen.width(36) },
  badge: { top: -Screen.width(8), left: Screen.width(32) },
  largeBadge: { left: Screen.width(56) },
});
