import { settings } from "@/platform/settings";
import { getSideInfo } from "@/platform/sideInfo";
import { originalinstance } from "./client";
import { Decrypt } from "./hostCipher";
import { firstHost, raceHosts } from "./raceHosts";
import { HttpError } from "./transport";
import { noteWrongAnswer } from "./wrongAnswers";

type Entry = string | { domain?: string; url?: string };

/** Addresses stand in a text with commas, or in a list of texts or records. */
export const readAddresses = (domains: unknown): string[] => {
  const entries: unknown[] =
    typeof domains === "string" ? domains.split(",") : Array.isArray(domains) ? domains : [];
  return entries
    .map((entry) => {
      if (typeof entry === "string") return entry.trim();
      const { domain, url } = (entry ?? {}) as Exclude<Entry, string>;
      return String(domain ?? url ?? "").trim();
    })
    .filter(Boolean);
};

/** The platform words of the lists that each site has for itself. */
export type HostKind = "app" | "im" | "im-apionly" | "web";

export const hostFile = (siteCode: string, kind: HostKind): string => `${siteCode}-${kind}.txt`;

export interface ListFailure {
  msg: string;
  status?: number;
}

interface FetchOptions {
  /** A 404 of any origin says that the site has no such list, and ends the fetch. */
  rejectOnNotFound?: boolean;
  /** Where the addresses stand in the decrypted record. */
  read?: (record: unknown) => string[];
}

const domainsOf = (record: unknown): string[] =>
  readAddresses((record as { domains?: unknown } | null)?.domains);

/**
 * Asks every content-delivery origin for one host list and takes the first that arrives. An empty
 * list counts only when no origin sends a full one: one stale file must not stop the start.
 */
export const fetchHostList = async (
  file: string,
  { rejectOnNotFound = false, read = domainsOf }: FetchOptions = {},
): Promise<string[]> => {
  let emptySeen = false;
  if (!settings.cdnOrigins.length) throw { msg: "无可用的配置[cbt]" } satisfies ListFailure;
  const won = await raceHosts<string, string[]>(settings.cdnOrigins, async (cdn) => {
    let address = cdn;
    try {
      address = `${new URL(cdn).origin}/jump/dc/${file}?t=${Date.now()}`;
      const { data } = await originalinstance.get<string>(address, { read: "text" });
      const list = read(JSON.parse(Decrypt(data)));
      if (list.length) return { take: list };
      emptySeen = true;
      noteWrongAnswer(address, "names no address");
    } catch (error) {
      const failure = error instanceof HttpError ? error : undefined;
      const status = failure?.status;
      const msg = `未找到可用的配置[cbt]${address}`;
      if (rejectOnNotFound && status === 404) return { stop: { msg, status } };
      noteWrongAnswer(address, failure?.message ?? "is no list written with this build's key");
    }
    return "skip";
  });
  if (won) return won.take;
  if (emptySeen) return [];
  throw { msg: "未找到可用的配置[cbt]" } satisfies ListFailure;
};

/**
 * The origin of a web host that serves the customer-service page, whose path is the system
 * parameter `official_kefu_url`.
 */
export const GetWebCdn = async (kefuPath = ""): Promise<string> => {
  const { siteCode } = await getSideInfo();
  const hosts = await fetchHostList(hostFile(siteCode, "web"));
  const path = kefuPath.replace(/^\//, "");
  const host = await firstHost(hosts, async (address) => {
    const page = new URL(address).origin + (path && `/${path}`);
    return (await originalinstance.get(page, { read: "none" })).status === 200;
  });
  return new URL(host).origin;
};
