import { Platform, StatusBar } from "react-native";

/** Height of the status bar in layout units; 0 where there is none. */
export const getStatusBarHeight = (): number =>
  Platform.select({ android: StatusBar.currentHeight ?? 0, ios: 20, default: 0 });
