import type { ComponentType } from "react";
import type { RouteName } from "@/shell/routes";
import { type Feature, type FeatureRoute, features } from "./features";
import { type LoadScreen, lazyScreen } from "./lazyScreen";
import { Welcome } from "./Welcome";

/**
 * A feature's screens. They share much of their code, so a web page loads them together when the
 * first one is opened; what separately loaded screens share, it would load at every start.
 */
const groups = {
  account: () => import("./screenGroups/account"),
  lottery: () => import("./screenGroups/lottery"),
  wallet: () => import("./screenGroups/wallet"),
  games: () => import("./screenGroups/games"),
  community: () => import("./screenGroups/community"),
} satisfies Record<Feature, () => Promise<object>>;

/** Start-up, the tab shell and the pages that end everything else belong to no feature. */
const ownScreens = {
  Welcome: () => Welcome,
  W403: lazyScreen(() => import("@/shell/Restricted"), "W403"),
  W10008: lazyScreen(() => import("@/shell/Restricted"), "W10008"),
  Maintenance: lazyScreen(() => import("@/shell/maintenance/Maintenance"), "Maintenance"),
} satisfies Record<Exclude<RouteName, FeatureRoute | "Home">, LoadScreen>;

/**
 * What a feature's group exports under a route's name, without the signs that no name in code may
 * hold. Where it exports nothing yet, a page says that the screen is still to be built.
 */
export const featureScreen = (feature: Feature, name: string): LoadScreen =>
  lazyScreen(async () => {
    const screens: Partial<Record<string, ComponentType<never>>> = await groups[feature]();
    const Built = screens[name.replace(/\W/g, "")];
    return { Screen: Built ?? (await import("./PendingScreen")).PendingScreen };
  }, "Screen");

const featureScreens = Object.fromEntries(
  Object.entries(features).map(([route, feature]) => [route, featureScreen(feature, route)]),
) as Record<FeatureRoute, LoadScreen>;

export const routeScreens = { ...ownScreens, ...featureScreens };
