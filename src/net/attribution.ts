import { settings } from "@/platform/settings";
import { getOutside } from "./client";

/** Tells the service that counts installations that the app runs, where the build names one. */
export const countInstallation = (): void => {
  if (settings.attributionUrl) getOutside(settings.attributionUrl).catch(() => {});
};
