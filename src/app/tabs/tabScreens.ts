import { type LoadScreen, lazyScreen } from "../lazyScreen";
import { featureScreen, routeScreens } from "../screens";

/** Screens that a tab can show, by the operator's screen key without regard to letter case. */
const tabRoutes: Record<string, keyof typeof routeScreens> = {
  lotteryhall: "LotteryHall",
  gametab: "GameTab",
  bettingplatform: "BettingPlatform",
  chess: "Chess",
  dsfplatformlist: "DsfPlatformList",
  fish: "Fish",
  elegame: "Elegame",
  openlobby: "Openlobby",
  preferential: "Activities",
  trend: "Trend",
  forum: "ForumList",
  memberactivity: "ActivitiesHome",
  openingaccountcenter: "openingAccount",
  picturewarehouse: "PictureWarehouse",
  transfer: "Transfer",
};

/** The tab opens customer service and is never selected. */
const Nothing = () => null;

const ownScreens: Record<string, LoadScreen> = {
  indexpage: lazyScreen(() => import("./IndexPage"), "IndexPage"),
  my: featureScreen("account", "My"),
  discovery: featureScreen("games", "Discovery"),
  im: featureScreen("community", "ImTab"),
  kefu: () => Nothing,
};

/** Loads the screen of a tab; nothing for a key that the app has no screen for. */
export function tabScreen(screen: string): LoadScreen | undefined {
  const key = screen.toLowerCase();
  const route = tabRoutes[key];
  return ownScreens[key] ?? (route && routeScreens[route]);
}
