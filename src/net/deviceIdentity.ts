import { isAndroid, readInstanceId, readUniqueId, readUserAgent } from "@/platform/deviceInfo";

export interface DeviceIdentity {
  userAgent: string;
  uniqueId: string;
}

/** Some phones answer with a placeholder for "none"; all of those become "-". */
export const normalizeId = (value: unknown): string => {
  const text = typeof value === "string" ? value.trim() : "";
  return /^(unknown|null|undefined|0+)?$/i.test(text) ? "-" : text;
};

const readId = async (read: () => unknown): Promise<string> => {
  try {
    return normalizeId(await read());
  } catch {
    return "-";
  }
};

const readAgent = async (): Promise<string> => {
  try {
    return (await readUserAgent()) || "";
  } catch {
    return "";
  }
};

const lookUp = async (): Promise<DeviceIdentity> => {
  const userAgent = await readAgent();
  const uniqueId = await readId(readUniqueId);
  if (uniqueId !== "-" || !isAndroid) return { userAgent, uniqueId };
  return { userAgent, uniqueId: await readId(readInstanceId) };
};

let lookup: Promise<DeviceIdentity> | undefined;

/** Looked up once per run; requests that start meanwhile wait for the same answer. */
export const deviceIdentity = (): Promise<DeviceIdentity> => {
  lookup ??= lookUp();
  return lookup;
};
