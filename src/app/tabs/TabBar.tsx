/*
 * Draws a button for each tab and carries out what a press on it means. The decision is left to
 * pressTab, which gets the tab, the visitor and the chat mode and returns an action; the bar then
 * navigates, writes to the store, or opens a link, a toast or customer service. Which button looks
 * selected depends on the navigator's current route and, for chat buttons, on the chat page kept
 * in the store.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { forgetTouch } from "@/common/overlay/hastyTap";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { askMember } from "@/shell/askMember";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { openURLasync } from "@/shell/links";
import { answerGuest, NavigationUtil, openGuarded } from "@/shell/navigation";
import { screenIs, type Tab, tabFor } from "@/shell/tabs";
import { dispatch, useAppSelector } from "@/store";
import { setHomeTab, setImPopNextRoute, setImPopShow } from "@/store/app/state";
import { configValue, useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { isGuest, isKnown, isTrial } from "@/store/member";
import { TabBarIcon } from "./TabBarIcon";
import { chatPageOf, pressTab } from "./tabList";

interface Props extends Pick<BottomTabBarProps, "state" | "navigation"> {
  tabs: Tab[];
}

async function openLink(href: string) {
  await openURLasync(href, { onOpenFailed: () => RT.toast("无法打开链接") });
}

/** The bar at the foot of the app. Tabs within a screen are those of `common/ui/TabBar`. */
export function TabBar({ tabs, state, navigation }: Props) {
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  const template = String(useConfig("app_config").template?.tabbarTemplate || "default");
  const homeTab = useAppSelector((root) => root.App.homeTab);
  const chatPage = useAppSelector((root) => root.App.imPopNextRoute);
  const selected = state.routes[state.index]?.name;
  // The one route that shows the chat. It is looked up by role, because the operator's flag may
  // give the tab another name.
  const chatTab = tabFor("message", tabs)?.name ?? "";

  // Visitor and chat mode are read at the press and not at render, so a press that is repeated
  // after askMember sees the account as it is by then. The action "nothing" has no case and ends
  // without effect.
  const press = async (tab: Tab): Promise<unknown> => {
    const mode = configValue("app_im_show_mode").mode;
    const visitor = { isGuest: isGuest(), isTrial: isTrial(), isKnown: isKnown() };
    const action = pressTab(tab, visitor, mode);
    switch (action.do) {
      case "select": {
        const select = () => {
          // The bar stays under the finger, and whoever missed a tab presses right beside it.
          forgetTouch();
          // A Discovery tab without a usable link can be selected too, but the home tab then keeps
          // its former value.
          if (tab.item.screen !== "Discovery") dispatch(setHomeTab(tab.item.screen));
          navigation.navigate(tab.name);
        };
        return action.guard ? openGuarded(action.guard, select) : select();
      }
      case "openRoute":
        return NavigationUtil.goPage(action.name);
      case "answerGuest":
        return answerGuest();
      case "askMember":
        // Once the member is known the same press is decided anew from the start, so a trial
        // account still gets its refusal. A falsy answer ends the press.
        return (await askMember()) && press(tab);
      case "toast":
        return RT.toast(action.text);
      case "kefu":
        return openKefuUrl();
      case "openLink":
        return openLink(action.href);
      case "chatPanel":
        dispatch(setImPopNextRoute(action.page));
        return dispatch(setImPopShow(true, "bottomTabs"));
      case "chatTab":
        dispatch(setImPopNextRoute(action.page));
        dispatch(setHomeTab("IM"));
        // Goes to the shared chat route and not to the pressed tab's own: with tabs "message" and
        // "contacts", a press on "contacts" opens "message" with "contacts" as its page.
        return navigation.navigate(chatTab, { routeName: action.page });
    }
  };

  // All chat buttons lead to one tab; the page it shows decides which of them looks selected.
  const showsChat = homeTab === "IM" && selected === chatTab;
  // After that press the route is still "message", but the stored page is "contacts", so only the
  // contacts button lights up. Outside this state the route name alone decides, as it does when
  // the app has opened on the chat and the home tab isn't "IM" yet.
  const isActive = ({ name, item }: Tab) =>
    showsChat && screenIs(item, "IM") ? chatPage === chatPageOf(item) : selected === name;

  // The lower inset is added as padding below buttons of fixed height, so they don't shrink on
  // phones that have one. The theme's own bar style comes last and overrides the values before it.
  return (
    <View
      style={[
        styles.bar,
        {
          backgroundColor: theme.bottomBgColor,
          paddingBottom: bottom,
          borderColor: theme.borderColor,
        },
        theme.tabbarStyle,
      ]}
    >
      {tabs.map((tab) => {
        const active = isActive(tab);
        const color = active ? theme.tabBar.activeTintColor : theme.tabBar.inactiveTintColor;
        return (
          <TouchableOpacity
            key={tab.name}
            style={styles.tab}
            activeOpacity={0.7}
            onPress={() => press(tab)}
            testID={`tab-${tab.name}`}
          >
            <TabBarIcon item={tab.item} active={active} color={color} template={template} />
            <Text
              numberOfLines={1}
              style={[
                styles.label,
                (template === "basave3" || template === "losafa") && styles.smallLabel,
                { color },
              ]}
            >
              {tab.item.label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", borderTopWidth: StyleSheet.hairlineWidth },
  tab: {
    flex: 1,
    height: Screen.width(104),
    alignItems: "center",
    justifyContent: "center",
  },
  label: { fontSize: Screen.size(22), marginTop: Screen.width(6) },
  smallLabel: { fontSize: Screen.size(20) },
});
