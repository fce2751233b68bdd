import * as Application from "expo-application";
import Constants from "expo-constants";
import { Platform } from "react-native";

export { readInstanceId } from "./instanceId";

export const isAndroid = Platform.OS === "android";
export const appVersion = Application.nativeApplicationVersion ?? "";

/** Brand, name and version of the system. */
export const deviceName: readonly string[] =
  Platform.OS === "android"
    ? [Platform.constants.Brand, "Android", Platform.constants.Release]
    : ["Apple", "iOS", String(Platform.Version)];

export const readUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? "";

export const readUniqueId = async (): Promise<string> =>
  isAndroid ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? "");

/** When the app was first installed, in milliseconds. */
export const readInstallationTime = async (): Promise<number> =>
  (await Application.getInstallationTimeAsync()).getTime();
