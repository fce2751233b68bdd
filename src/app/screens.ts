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

type Screens = { [F in Feature]: Awaited<ReturnType<(typeof groups)[F]>> };

/** One route has a sign in its name that no name in code may hold. */
type NameInCode<Route extends string> = Route extends `${infer Start}\u200c${infer End}`
  ? `${Start}${End}`
  : Route;

/** Doesn't compile while a feature's group exports no screen for one of its routes. */
const routeFeatures: {
  [Route in FeatureRoute]: {
    [F in Feature]: NameInCode<Route> extends keyof Screens[F] ? F : never;
  }[Feature];
} = features;

const load = (feature: Feature, name: string): LoadScreen =>
  lazyScreen(async () => {
    const screens = (await groups[feature]()) as Record<string, ComponentType<never>>;
    return { Screen: screens[name] as ComponentType<never> };
  }, "Screen");

/** A screen that a feature's group exports. */
export const featureScreen = <F extends Feature>(
  feature: F,
  name: keyof Screens[F] & string,
): LoadScreen => load(feature, name);

const featureScreens = Object.fromEntries(
  Object.entries(routeFeatures).map(([route, feature]) => [
    route,
    load(feature, route.replace(/\W/g, "")),
  ]),
) as Record<FeatureRoute, LoadScreen>;

export const routeScreens = { ...ownScreens, ...featureScreens };
