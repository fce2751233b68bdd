import Constants from "expo-constants";
import { readInstanceId } from "./instanceId";

export { readInstanceId };

export const isAndroid = false;
export const appVersion = Constants.expoConfig?.version ?? "";

export const readUserAgent = async (): Promise<string> => globalThis.navigator?.userAgent ?? "";

/** A browser has no identifier of its own, so this page keeps one. */
export const readUniqueId = readInstanceId;
