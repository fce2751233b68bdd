import { settings } from "@/platform/settings";
import { fetchHostList, readAddresses } from "./hostLists";
import { raceHosts } from "./raceHosts";

const answerLimit = 10_000;

/** This list's record may also be the bare list. */
const read = (record: unknown): string[] =>
  readAddresses((record as { domains?: unknown } | null)?.domains ?? record);

/** The addresses of the update servers, from their host list or else from the build settings. */
export const findUpdateServers = async (): Promise<readonly string[]> => {
  try {
    const listed = await fetchHostList("codepush.txt", { read });
    if (listed.length) return listed;
    throw new Error("配置格式错误");
  } catch (error) {
    console.warn("从CDN获取CodePush域名列表失败，使用备用列表:", error);
    return settings.updateServers;
  }
};

export interface UpdateOffer<Package> {
  server: string;
  update: Package;
}

const within = <T>(limit: number, answer: Promise<T>): Promise<T> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("超时了")), limit);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
};

/**
 * Asks all update servers at once whether they have a newer package. The first answer decides, also
 * when it is "no": then the result is false. Rejects with false when no server answers in time.
 */
export const askUpdateServers = async <Package extends { failedInstall?: boolean }>(
  ask: (server: string) => Promise<Package | null | undefined>,
): Promise<UpdateOffer<Package> | false> => {
  const servers = await findUpdateServers();
  const won = await raceHosts<string, UpdateOffer<Package> | false>(servers, async (server) => {
    const update = await within(answerLimit, ask(server));
    return { take: update && !update.failedInstall ? { server, update } : false };
  });
  if (!won) throw false;
  return won.take;
};
