import * as Application from "expo-application";
import Constants from "expo-constants";
import { Platform } from "react-native";

export { readInstanceId } from "./instanceId";

export const isAndroid = Platform.OS === "android";
export const appVersion = Application.nativeApplicationVersion ?? "";

export const readUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? "";

export const readUniqueId = async (): Promise<string> =>
  isAndroid ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? "");
