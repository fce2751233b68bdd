import { storage } from "@/platform/storage";

/** Keeps a value on the phone. One whose store is full or locked must not stop the member. */
export const keep = (key: string, data: unknown): Promise<void> =>
  storage.save({ key, data }).catch(() => undefined);
