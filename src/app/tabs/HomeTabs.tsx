/*
 * Stands up the bottom tabs of the home. The tabs are worked out from the configuration in the
 * store, and the same list feeds both the navigator's screens and the bar, so their names agree.
 * One tab is chosen as the start when the home mounts and is recorded as the home tab, with the
 * chat panel opened over it where the settings ask for that. On gaining focus the home marks
 * itself as focused and may send a guest on to the login.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useFocusEffect } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { isOn } from "@/common/logic/isOn";
import { loadMissingMember } from "@/domain/landing/landing";
import { useDoubleBackExit } from "@/shell/doubleBackExit";
import { LowerEdgeIsKept } from "@/shell/InsetFrame";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { homeTabOf, type Tab } from "@/shell/tabs";
import { dispatch, store, useAppSelector } from "@/store";
import { setHomeIsFocused, setHomeTab, setImPopShow } from "@/store/app/state";
import { configValue } from "@/store/config/read";
import type { BottomTab } from "@/store/config/types";
import { hasOwnAccount } from "@/store/member";
import { getImUnreadMessageTimer, getNoReadMsgCount } from "@/store/user/operations";
import { shownTabs } from "./shownTabs";
import { TabBar } from "./TabBar";
import { startTab } from "./tabList";
import { tabScreen } from "./tabScreens";

const Tabs = createBottomTabNavigator();

function useTabs(): Tab[] {
  const appConfig = useAppSelector((state) => state.App.appConfig);
  const isOpenIm = useAppSelector((state) => state.App.serviceConfig.is_open_im);
  return shownTabs(appConfig, isOpenIm);
}

function chooseStart(tabs: Tab[]) {
  return startTab(tabs, {
    mode: configValue("app_im_show_mode").mode,
    isOpenIm: store.getState().App.serviceConfig.is_open_im,
    mayChat: hasOwnAccount(),
  });
}

/** The bottom tabs that the operator configured; the app stands here whenever it is in use. */
export function HomeTabs() {
  const tabs = useTabs();
  const showTab = useAppSelector((state) => state.App.showTab);
  // The initializer runs for the first render only: a configuration that changes later alters the
  // tabs but not the start, so the effect that depends on it doesn't open the chat a second time.
  const [start] = useState(() => chooseStart(tabs));
  const isLoggedIn = useIsLoggedIn();
  useDoubleBackExit();

  useEffect(() => {
    dispatch(setHomeTab(homeTabOf(start.tab)));
    if (start.openChat) dispatch(setImPopShow(true, "flat"));
    // Both go on by themselves; a first answer that fails changes nothing here.
    dispatch(getNoReadMsgCount()).catch(() => {});
    dispatch(getImUnreadMessageTimer());
  }, [start]);

  // A login or logout gives a new callback, so the check runs again even while the home keeps its
  // focus. The cleanup runs before that, and also on blur and unmount.
  useFocusEffect(() => {
    dispatch(setHomeIsFocused(true));
    loadMissingMember();
    if (isOn(configValue("app_config").template?.isLoginFirst) && !isLoggedIn) {
      NavigationUtil.goPage("Login");
    }
    return () => {
      dispatch(setHomeIsFocused(false));
    };
  });

  return (
    <LowerEdgeIsKept value={showTab}>
      <Tabs.Navigator
        initialRouteName={start.tab.name}
        backBehavior="none"
        screenOptions={{ headerShown: false }}
        tabBar={(bar) =>
          showTab ? <TabBar tabs={tabs} state={bar.state} navigation={bar.navigation} /> : null
        }
      >
        {tabs.map(({ name, item }) => (
          <Tabs.Screen key={name} name={name}>
            {(props) => <TabContent {...props} item={item} />}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
    </LowerEdgeIsKept>
  );
}

type ContentProps = { item: BottomTab; navigation: unknown; route: unknown };

function TabContent({ item, ...props }: ContentProps) {
  // The loader is called on every render, so it must hand back the same component each time; with
  // a new one React would mount the tab afresh and drop its state.
  const Content = tabScreen(item.screen)?.() as React.ComponentType<object> | undefined;
  return Content ? <Content {...props} {...{ routeConfig: item, isBottomIndex: true }} /> : null;
}
