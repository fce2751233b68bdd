/*
 * Builds the root stack from one table that gives every route name the loader of its screen, and
 * can fetch the home's code ahead of its first showing. The loop over that table adds what
 * routeOptions says of a name: how it slides in, and what tells two openings of it apart.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { ScreensCovered } from "@/common/ui/useIsInView";
import { type RouteName, type RouteParams, routeOptions } from "@/shell/routes";
import { useAppSelector } from "@/store";
import { type LoadScreen, lazyScreen } from "./lazyScreen";
import { routeScreens } from "./screens";
import { homeTemplate } from "./tabs/homeTemplates";
import { tabScreen } from "./tabs/tabScreens";

const Stack = createNativeStackNavigator<RouteParams>();

const transitions = {
  bottom: { animation: "slide_from_bottom" },
  side: { animation: "slide_from_right" },
} as const;

/**
 * Home stands after the spread, so it wins over an entry of that name in routeScreens.
 */
const stackScreens: Record<RouteName, LoadScreen> = {
  ...routeScreens,
  Home: lazyScreen(() => import("./tabs/HomeTabs"), "HomeTabs"),
};

/** Loads the code of the home while the start waits for the network. */
export function preloadHome() {
  // What fails here is loaded again when it is shown.
  for (const load of [stackScreens.Home, tabScreen("IndexPage"), homeTemplate(undefined)]) {
    // A loader that is absent or has no preload is skipped.
    load?.preload?.().catch(() => {});
  }
}

/** The root stack: every full-screen page of the app under its fixed name. */
export function AppNavigator() {
  const chatIsOpen = useAppSelector((state) => state.App.imPopShow);
  return (
    <ScreensCovered value={chatIsOpen}>
      <Stack.Navigator initialRouteName="Welcome" screenOptions={{ headerShown: false }}>
        {(Object.keys(stackScreens) as RouteName[]).map((name) => {
          const options = routeOptions[name];
          // The cast lets one loop call the identity of every route, whatever the type of its
          // params.
          const identity = options?.identity as
            | ((params: unknown) => string | undefined)
            | undefined;
          // Openings of one route with different identities count as separate screens.
          return (
            <Stack.Screen
              key={name}
              name={name}
              getComponent={stackScreens[name] as () => React.ComponentType}
              getId={identity && (({ params }) => identity(params))}
              options={transitions[options?.reveal ?? "side"]}
            />
          );
        })}
      </Stack.Navigator>
    </ScreensCovered>
  );
}
