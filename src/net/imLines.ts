import { getSideInfo } from "@/platform/sideInfo";
import { fetchHostList, hostFile } from "./hostLists";
import { chooseLine } from "./lineSelection";

export type ImLineType = "im-apionly" | "im";

export interface ImLineProgress {
  lineType: ImLineType;
  status: "fetching" | "checking" | "available" | "failed";
  /** How many lines the list names; not known while it is being fetched. */
  count?: number;
}

export interface ImLine {
  domains: string[];
  domain: string;
  domainIndex: number;
  lineType: ImLineType;
}

export interface ImLineFailure {
  msg?: string;
  domains: string[];
  lineType: ImLineType;
}

type Run = { line: ImLine } | { failure: unknown; domains: string[] };

/** Remembered for the whole run of the app: a stored line is checked again by its kind. */
const lineTypes = new Map<string, ImLineType>();

export const getLineType = (domain: string): ImLineType | "" => lineTypes.get(domain) ?? "";

const remember = (line: ImLine): ImLine => {
  lineTypes.set(line.domain, line.lineType);
  return line;
};

const runLine = async (
  siteCode: string,
  lineType: ImLineType,
  report: (progress: ImLineProgress) => void,
): Promise<Run> => {
  let domains: string[] = [];
  try {
    report({ lineType, status: "fetching" });
    domains = await fetchHostList(hostFile(siteCode, lineType), {
      rejectOnNotFound: lineType === "im-apionly",
    });
    report({ lineType, status: "checking", count: domains.length });
    const { domain, domainIndex } = await chooseLine(domains, { rejectRestricted: true });
    report({ lineType, status: "available", count: domains.length });
    return { line: { domains, domain, domainIndex, lineType } };
  } catch (failure) {
    report({ lineType, status: "failed", count: domains.length });
    return { failure, domains };
  }
};

/**
 * Chooses the chat room's line. Both kinds are tried side by side, but a working api-only line is
 * preferred even when the full kind answers sooner. Rejects with an `ImLineFailure`.
 */
export const getImSelection = async (
  report: (progress: ImLineProgress) => void = () => {},
): Promise<ImLine> => {
  const { siteCode } = await getSideInfo();
  const preferred = runLine(siteCode, "im-apionly", report);
  const fallback = runLine(siteCode, "im", report);
  const apiOnly = await preferred;
  if ("line" in apiOnly) return remember(apiOnly.line);
  const full = await fallback;
  if ("line" in full) return remember(full.line);
  const tried: Omit<ImLineFailure, "msg"> = full.domains.length
    ? { domains: full.domains, lineType: "im" }
    : { domains: apiOnly.domains, lineType: "im-apionly" };
  throw { ...(full.failure as object), ...tried } satisfies ImLineFailure;
};
