import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { type RouteName, type RouteParams, routeOptions } from "@/shell/routes";
import { routeScreens } from "./screens";

const Stack = createNativeStackNavigator<RouteParams>();

const transitions = {
  bottom: { animation: "slide_from_bottom" },
  side: { animation: "slide_from_right" },
} as const;

const stackScreens: Record<RouteName, () => React.ComponentType<never>> = {
  ...routeScreens,
  Home: () => require("./tabs/HomeTabs").HomeTabs,
};

/** The root stack: every full-screen page of the app under its fixed name. */
export function AppNavigator() {
  return (
    <Stack.Navigator initialRouteName="Welcome" screenOptions={{ headerShown: false }}>
      {(Object.keys(stackScreens) as RouteName[]).map((name) => {
        const options = routeOptions[name];
        const identity = options?.identity as ((params: unknown) => string | undefined) | undefined;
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
  );
}
