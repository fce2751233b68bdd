import { delay } from "@/common/logic/timing";
import { getSideInfo } from "@/platform/sideInfo";
import { originalinstance } from "./client";
import { fetchHostList, hostFile } from "./hostLists";
import { raceHosts } from "./raceHosts";
import { hasCode } from "./reply";
import type { HttpResponse } from "./transport";
import type { Reply } from "./types";

/** What every host of the platform answers to. */
export const heartbeat = "/corvil/api/v1/base/heartbeat";

/** A line that answers: with 12200 it serves this phone, with 10008 it refuses it. */
export interface LineAnswer {
  domain: string;
  domainIndex: number;
  code: number | string;
  res: HttpResponse<Reply>;
  /** Milliseconds from sending to the answer. */
  apiCost: number;
}

export interface LineFailure {
  domain: string;
  domainIndex: number;
  code: number | string;
  errorType: "apiError";
  msg: string;
}

export interface CheckOptions {
  /** Whether a line that refuses this phone counts as one that does not work. */
  rejectRestricted?: boolean;
}

const restricted = (reply: Reply | undefined): string => `访问受限[ipxz]\n${reply?.msg ?? ""}`;

const checkLine = async (
  domain: string,
  domainIndex: number,
  { rejectRestricted }: CheckOptions,
): Promise<LineAnswer> => {
  const failure = (code: number | string, msg: string): LineFailure => ({
    domain,
    domainIndex,
    code,
    errorType: "apiError",
    msg,
  });
  let address = domain;
  let res: HttpResponse<Reply>;
  const sent = Date.now();
  try {
    address = new URL(domain).origin + heartbeat;
    res = await originalinstance.post<Reply>(address);
  } catch {
    throw failure("error", `未找到可用的域名节点[abt]${address}`);
  }
  const apiCost = Date.now() - sent;
  const code = res.data?.code ?? "";
  const refused = hasCode(res.data, 10008);
  if (refused && rejectRestricted) throw failure(code, restricted(res.data));
  if (refused || hasCode(res.data, 12200)) return { domain, domainIndex, code, res, apiCost };
  throw failure(code, `心跳接口${code}代码异常`);
};

/** One heartbeat to every line at once, for callers that look at each line by itself. */
export const checkDomainRequires = ({
  domains,
  ...options
}: CheckOptions & { domains: readonly string[] }): Promise<LineAnswer>[] =>
  domains.map((domain, index) => checkLine(domain, index, options));

/** The first line that serves this phone. One that refuses it ends the choice. */
export const chooseLine = async (
  domains: readonly string[],
  options: CheckOptions = {},
): Promise<LineAnswer> => {
  if (!domains.length) throw { msg: "无可用的域名节点[abt]" };
  const won = await raceHosts<string, LineAnswer>(domains, async (domain, index) => {
    const answer = await checkLine(domain, index, options);
    return hasCode(answer, 12200)
      ? { take: answer }
      : { stop: { msg: restricted(answer.res.data) } };
  });
  if (!won) throw { msg: "未找到可用的域名节点[abt2]" };
  return won.take;
};

const fetchLines = async (): Promise<string[]> => {
  const { siteCode } = await getSideInfo();
  return fetchHostList(hostFile(siteCode, "app"));
};

/**
 * Lines on which a start has failed since the last good one, or that a member has left: their heartbeat
 * may still be the fastest.
 */
const failed = new Set<string>();

export const avoidLine = (line: string): void => {
  failed.add(line);
};
export const startSucceeded = (): void => failed.clear();

const patience = 5000;

/**
 * The address of a server line that serves this phone, as its host list names it. One that has failed
 * is taken only where no other answers in time.
 */
export const initGetCdn = async (): Promise<string> => {
  const lines = await fetchLines();
  const others = lines.filter((line) => !failed.has(line));
  if (others.length < lines.length) {
    const other = chooseLine(others).catch(() => undefined);
    const found = await Promise.race([other, delay(patience)]);
    if (found) return found.domain;
    // Each has had its turn: another round begins.
    failed.clear();
  }
  return (await chooseLine(lines)).domain;
};

/** Every listed line in order, each with its answer or its failure, for the member to pick from. */
export const diagnoseLines = async (): Promise<PromiseSettledResult<LineAnswer>[]> =>
  Promise.allSettled(checkDomainRequires({ domains: await fetchLines() }));
