import Constants from "expo-constants";
import { newIdentifier } from "./identifier";
import { storage } from "./storage";

export const isAndroid = false;
export const appVersion = Constants.expoConfig?.version ?? "";

export const readUserAgent = async (): Promise<string> => globalThis.navigator?.userAgent ?? "";

/** A browser has no identifier of its own, so this page keeps one. */
export async function readInstanceId(): Promise<string> {
  try {
    return await storage.load<string>({ key: "INSTANCEID" });
  } catch {
    const id = newIdentifier();
    await storage.save({ key: "INSTANCEID", data: id });
    return id;
  }
}

export const readUniqueId = readInstanceId;
