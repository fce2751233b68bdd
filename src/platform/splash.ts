import * as SplashScreen from "expo-splash-screen";

export const hideSplash = (): void => {
  SplashScreen.hideAsync().catch(() => undefined);
};
