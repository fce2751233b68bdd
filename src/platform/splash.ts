import * as SplashScreen from "expo-splash-screen";

// It stands until the app has something to show.
SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplash = (): void => {
  SplashScreen.hideAsync().catch(() => undefined);
};
