import { queryPairs } from "@/common/logic/query";
export interface ChatLaunch {
  token: string;
  nav: "show" | "hidden";
  contactsShowBack: "show" | "hidden";
  messageShowBack: "show" | "hidden";
  isLotteryBet: string;
  /** Place of the line in its list; -1 when it isn't there. */
  lineIndex: number;
  route: string;
}

/** The address that the chat page finds itself at: all it learns from the app stands in there. */
export function chatAddress(line: string, launch: ChatLaunch): string {
  const [withQuery = ""] = line.split("#");
  const [apiBase = "", ...query] = withQuery.split("?");
  const parameters: [string, string][] = [
    ["tk", launch.token],
    ["nav", launch.nav],
    ["contactsShowBack", launch.contactsShowBack],
    ["messageShowBack", launch.messageShowBack],
    ["islotterybet", launch.isLotteryBet],
    ["apiBaseUrl", apiBase],
    ["reLoadType", "eventOnly"],
    ["routertype", "vrouter"],
    ["imurlindex", String(launch.lineIndex)],
  ];
  // The line's own parameters stay, but none may speak for the app.
  const taken = new Set(parameters.map(([name]) => name.toLowerCase()));
  const all = [
    ...queryPairs(query.join("?")).filter(([name]) => !taken.has(name.toLowerCase())),
    ...parameters.filter(([name]) => name !== "imurlindex" || launch.lineIndex >= 0),
  ];
  const search = all.map((pair) => pair.map(encodeURIComponent).join("=")).join("&");
  const route = launch.route.replace(/^#?\/*/, "") || "message";
  return `${new URL(apiBase).origin}/__im__/index.html?${search}#/${route}`;
}

/** The host of a line as members may see it: its beginning and its end. */
export function maskedHost(line: string): string {
  let host: string;
  try {
    host = new URL(line).hostname;
  } catch {
    return "";
  }
  const shown = Math.min(4, Math.max(1, Math.floor(host.length / 3)));
  return `${host.slice(0, shown)}***${host.slice(-shown)}`;
}

export interface PageMessage {
  type: string;
  params?: unknown;
}

/** What the chat page says; nothing for any other text. */
export function readPageMessage(text: string): PageMessage | undefined {
  try {
    const message = JSON.parse(text) as { source?: unknown; type?: unknown; params?: unknown };
    if (message?.source !== "IM" || typeof message.type !== "string") return undefined;
    return { type: message.type, params: message.params };
  } catch {
    return undefined;
  }
}

/** The pages of the chat that lie below no other. */
export const isRootPage = (route: string): boolean => route === "message" || route === "contacts";
