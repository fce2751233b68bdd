import Constants from "expo-constants";
import { readInstanceId } from "./instanceId";

export { readInstanceId };

export const isAndroid = false;
export const appVersion = Constants.expoConfig?.version ?? "";
/** The user agent says it all. */
export const deviceName: readonly string[] = ["Browser"];

export const readUserAgent = async (): Promise<string> => globalThis.navigator?.userAgent ?? "";

/** A browser has no identifier of its own, so this page keeps one. */
export const readUniqueId = readInstanceId;

/** Nothing is installed: the time when the page was opened. */
export const readInstallationTime = async (): Promise<number> => Math.round(performance.timeOrigin);
