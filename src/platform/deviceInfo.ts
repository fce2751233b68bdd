import * as Application from "expo-application";
import Constants from "expo-constants";
import { Platform } from "react-native";
import { newIdentifier } from "./identifier";
import { storage } from "./storage";

export const isAndroid = Platform.OS === "android";
export const appVersion = Application.nativeApplicationVersion ?? "";

export const readUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? "";

export const readUniqueId = async (): Promise<string> =>
  isAndroid ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? "");

/** Names this installation; a fresh one is drawn after the app was removed. */
export async function readInstanceId(): Promise<string> {
  try {
    return await storage.load<string>({ key: "INSTANCEID" });
  } catch {
    const id = newIdentifier();
    await storage.save({ key: "INSTANCEID", data: id });
    return id;
  }
}
