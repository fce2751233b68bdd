import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from "@react-navigation/native";
import { coverTouched, forgetTouch } from "@/common/overlay/hastyTap";
import { RT } from "@/common/overlay/RT";
import { dispatch } from "@/store";
import { setHomeTab } from "@/store/app/state";
import { configValue } from "@/store/config/read";
import { isGuest, isKnown, isPromotion, isTrial } from "@/store/member";
import { getUserBalanceThrottle } from "@/store/user/operations";
import { askMember } from "./askMember";
import { hurdle, refusals } from "./guards";
import { setAppLastRoute } from "./lastRoute";
import type { RouteName, RouteParams } from "./routes";
import { guardOf, homeTabOf, tabFor } from "./tabs";

export { getAppLastRoute, setAppLastRoute, syncAppLastRouteFromNavigation } from "./lastRoute";

/** The root component hands this to the navigation container. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The root stack; nothing before the first screen stands. */
const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

export const isInFront = (name: RouteName): boolean => rootState()?.routes.at(-1)?.name === name;

/** In front or below other screens. */
export const isOpen = (name: RouteName): boolean =>
  rootState()?.routes.some((route) => route.name === name) ?? false;

const betScreens: string[] = ["LotteryPurchase", "LotteryCredit"];

/** Whether a bet screen holds picks somewhere in the stack. */
export const isBetting = (): boolean =>
  rootState()?.routes.some((route) => betScreens.includes(route.name)) ?? false;

/** What members look up while they pick. */
const lookedUp: string[] = ["OpenRecords", "LotteryOrderHistory", "LotteryOrderDetailContent"];

/** Whether a bet screen stands above the newest screen of this name. */
const isBelowBet = (name: string): boolean => {
  const routes = rootState()?.routes ?? [];
  const place = routes.findLastIndex((route) => route.name === name);
  return routes.slice(place + 1).some((route) => betScreens.includes(route.name));
};

/** The way back from the screen in front leads straight home. */
export const forgetBelow = (): void => {
  const root = rootState();
  const [home, ...above] = root?.routes ?? [];
  const front = above.at(-1);
  if (!root || !home || !front || above.length === 1) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ ...root, index: 1, routes: [home, front] }),
    target: root.key,
  });
};

/** Uncovers a screen that is still open, as it was left. */
export const closeAbove = (key: string): void => {
  const root = rootState();
  const place = root?.routes.findIndex((route) => route.key === key) ?? -1;
  if (!root || place < 0) return;
  navigationRef.dispatch({ ...StackActions.pop(root.index - place), target: root.key });
};

let waiting: (() => void)[] = [];

/** Answers of the server may want a screen before the first one stands. */
export const whenNavigationReady = (open: () => void): void => {
  if (navigationRef.isReady()) open();
  else waiting.push(open);
};

/** The navigation container calls this once it stands. */
export const navigationIsReady = (): void => {
  const opening = waiting;
  waiting = [];
  for (const open of opening) open();
};

let front: string | undefined;

/** The navigation container calls this after every change. */
export const coverNewScreen = (): void => {
  const before = front;
  front = navigationRef.getCurrentRoute()?.key;
  if (front !== before) coverTouched();
};

/** Who presses the back button twice wants to go back further, as far as there is a way. */
export const allowSecondBack = (): void => {
  if ((rootState()?.index ?? 0) > 1) forgetTouch();
};

/** Tabs that code opens by name; the operator's configuration may name more. */
export type TabName = "IndexPage" | "My" | "message" | "contacts";

/** A name written in code must exist; one read from the configuration may be any text. */
export type Openable<N extends string> = string extends N
  ? N
  : N extends RouteName | TabName
    ? N
    : never;

export type ParamsOf<N extends string> = N extends RouteName ? RouteParams[N] : object | undefined;

const isRoute = (name: string): boolean =>
  rootState()?.routeNames.some((route) => route === name) ?? false;

/** Whatever is no route of the stack is a tab of the home shell. */
const tabNamed = (name: string) => (isRoute(name) ? undefined : tabFor(name));

/**
 * Opens a screen without asking who the member is. A route that is already in the stack is returned
 * to and gets the new parameters; only what is looked up while betting opens above the bet screen, as
 * its picks would be lost.
 */
const navigate = <N extends string>(name: Openable<N>, params?: ParamsOf<N>): void => {
  dispatch(getUserBalanceThrottle());
  const root = rootState();
  if (!root) return;
  setAppLastRoute(name, params);
  const tab = tabNamed(name);
  if (tab) dispatch(setHomeTab(homeTabOf(tab)));
  navigationRef.dispatch({
    ...CommonActions.navigate(
      isRoute(name) ? name : "Home",
      isRoute(name) ? { ...params } : { screen: tab?.name ?? name, params: { ...params } },
      { pop: !(lookedUp.includes(name) && isBelowBet(name)) },
    ),
    // Tabs bear the names of routes too; without a target the focused tab bar would answer first.
    target: root.key,
  });
};

/**
 * Puts a screen in the place of the current one, or of `old`, and leaves what lies above that. When
 * `old` is gone, it has been replaced before.
 */
const replace = <N extends RouteName>(name: N, params?: RouteParams[N], old?: RouteName): void => {
  const root = rootState();
  if (!root) return;
  const source = root.routes.findLast((route) => route.name === old)?.key;
  if (old && !source) return;
  setAppLastRoute(name, params);
  navigationRef.dispatch({ ...StackActions.replace(name, params), target: root.key, source });
};

/** Tells a guest to log in: with a message, or by opening the login, as the operator wishes. */
export const answerGuest = (): void => {
  if ((configValue("common_config")?.loginTipsMode ?? "toast") === "toast") {
    RT.toast("请登录后操作");
  } else {
    navigate("Login");
  }
};

/** Opens a route, by `open`, if this member may see it, and otherwise says why not. Never rejects. */
export const openGuarded = async (name: string, open: () => void): Promise<void> => {
  const member = {
    guest: isGuest(),
    trial: isTrial(),
    promotion: isPromotion(),
    unknown: !isKnown(),
  };
  switch (hurdle(name, member)) {
    case "guest":
      answerGuest();
      break;
    case "trial":
      RT.toast(refusals.trial);
      break;
    case "promotion":
      RT.toast(refusals.promotion);
      break;
    case "unknown":
      if (await askMember()) await openGuarded(name, open);
      break;
    default:
      open();
  }
};

const goPage = <N extends string>(name: Openable<N>, params?: ParamsOf<N>): Promise<void> => {
  const tab = tabNamed(name);
  return openGuarded((tab && guardOf(tab.item)) ?? name, () => navigate(name, params));
};

/** Opens a screen that shows a way back. */
export const _navigateTo = <N extends string>(name: Openable<N>, params?: ParamsOf<N>): void => {
  goPage<string>(name, { ...params, back: true });
};

/** How screens are opened, from anywhere. A screen closes itself with `useCloseScreen`. */
export const NavigationUtil = { goPage, navigate, replace };
