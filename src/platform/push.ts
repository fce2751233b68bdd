import * as Notifications from "expo-notifications";
import { settings } from "./settings";

/** Asks for leave to notify, where anybody would. A member who refuses just gets no notices. */
export async function initPush(): Promise<void> {
  if (!settings.pushService) return;
  try {
    const { granted, canAskAgain } = await Notifications.getPermissionsAsync();
    if (!granted && canAskAgain) await Notifications.requestPermissionsAsync();
  } catch {
    // A phone without the notification service.
  }
}

export async function setBadge(count: number): Promise<void> {
  try {
    await Notifications.setBadgeCountAsync(count);
  } catch {
    // Not every home screen shows counts.
  }
}

/**
 * The name under which a push service reaches this member. No service is set for this build, so
 * nobody is told.
 */
export const setPushAlias = async (_alias: string, _sequence?: number): Promise<void> => {};
