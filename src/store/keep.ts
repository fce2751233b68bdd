import { storage } from "@/platform/storage";

/** Keeps a value on the phone, for the next start. */
export const keep = (key: string, data: unknown): Promise<void> => storage.save({ key, data });
