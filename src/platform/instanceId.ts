import { newIdentifier } from "./identifier";
import { storage } from "./storage";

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
