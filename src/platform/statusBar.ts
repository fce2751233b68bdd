import { Dimensions, Platform, StatusBar } from "react-native";

/** Height of the status bar in layout units; 0 where there is none. */
export const getStatusBarHeight = (): number =>
  Platform.select({ android: StatusBar.currentHeight ?? 0, ios: 20, default: 0 });

const homeIndicatorWindows = ["375x812", "414x896", "390x844", "430x932", "428x926", "393x852"];
const { width, height } = Dimensions.get("window");

/** Whether this is an iPhone with a home indicator at its lower edge. */
export const isIphoneXScreen =
  Platform.OS === "ios" && homeIndicatorWindows.includes(`${width}x${height}`);
