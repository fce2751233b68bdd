import { Platform } from "react-native";
import type { Device } from "./channels";

/** What channels call this phone. A browser shows what an Android phone would. */
export const thisDevice: Device = Platform.OS === "ios" ? "ios" : "android";
