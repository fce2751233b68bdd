import { isOn } from "@/common/logic/isOn";
import { connectWebPages } from "@/common/webpage/connection";
import { showNotices } from "@/community/notices/showNotices";
import { phoneHost } from "@/domain/betting/phoneHost";
import { connectLanding } from "@/domain/landing/landing";
import { connectPlays } from "@/domain/plays/host";
import { baseUrl, connectClient } from "@/net/client";
import { getSign } from "@/net/sign";
import { resolveH5AppRoute } from "@/shell/h5Routes";
import { openURLasync } from "@/shell/links";
import { isAtOutsidePage, showLoginAlert } from "@/shell/loginAlert";
import { showMessagePopup } from "@/shell/MessagePopup";
import { isInFront, isOpen, NavigationUtil, whenNavigationReady } from "@/shell/navigation";
import { NetCheckPop } from "@/shell/netCheck/NetCheckPop";
import { connectTabs } from "@/shell/tabs";
import { dispatch, store } from "@/store";
import { getIp } from "@/store/app/operations";
import { setImPopShow } from "@/store/app/state";
import { configValue } from "@/store/config/read";
import { connectStore } from "@/store/connect";
import { clearAll } from "@/store/user/operations";
import { setToken } from "@/store/user/state";
import { shownTabs } from "./tabs/shownTabs";

/**
 * Whether somebody is logging in or registering, reading the terms and talking with customer service
 * included. What else is opened above the form is no part of that.
 */
const isAtLogin = () => {
  const forms = ["Login", "Register"] as const;
  const asides = ["Provision", "WebviewCs"] as const;
  return forms.some(isInFront) || (asides.some(isInFront) && forms.some(isOpen));
};

/**
 * The client, the store and the navigation need each other while the app runs, but none imports
 * the rooms above it. Here each is handed what it needs.
 */
connectClient({
  getToken: () => store.getState().User.token,
  setToken: (token) => dispatch(setToken(token)),
  clearAll: () => dispatch(clearAll()),
  closeChatPopup: () => dispatch(setImPopShow(false)),
  refreshIp: () => {
    dispatch(getIp()).catch(() => {});
  },
  ipText: () => store.getState().App.ip,
  appIsReady: () => store.getState().App.appIsReady,
  // Who tries the site may register while that account runs out.
  isAtLogin,
  isRestricted: () => isOpen("W403"),
  // Where it was open before the page for refused regions, the way there leads back, and closes that.
  isAtOutsidePage,
  // The login itself would lie over it, and close it.
  alertsExpiredLogin: () =>
    (configValue("off_line_config")?.is_error_alter === "y" || isAtOutsidePage()) &&
    !isOn(configValue("app_config").template?.isLoginFirst),
  goPage: (route, params) => whenNavigationReady(() => NavigationUtil.goPage(route, params)),
  showLoginAlert,
  showNetworkPopup: () => NetCheckPop.showPop(),
});

connectStore({
  openHome: () => NavigationUtil.navigate("Home"),
  // The platform's notice that it is closed may lie above the start-up screen by now.
  replaceWelcomeByHome: () =>
    whenNavigationReady(() => NavigationUtil.replace("Home", undefined, "Welcome")),
  showMessagePopup: (messages) => showMessagePopup(messages),
});

connectPlays(phoneHost);

connectTabs(() => {
  const { appConfig, serviceConfig } = store.getState().App;
  return shownTabs(appConfig, serviceConfig.is_open_im);
});

connectLanding({ showNotices });

connectWebPages({
  resolveRoute: resolveH5AppRoute,
  openRoute: (route, params) => NavigationUtil.goPage(route, params),
  openLink: (address) => {
    openURLasync(address);
  },
  baseUrl,
  getToken: () => store.getState().User.token,
  getSign,
});
