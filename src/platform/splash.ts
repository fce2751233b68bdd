import * as SplashScreen from "expo-splash-screen";

/** Keeps the start picture until `hideSplash`. To be called before the first screen is drawn. */
export const keepSplash = (): void => {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = (): void => {
  SplashScreen.hideAsync().catch(() => undefined);
};
