import { liveState } from "@/common/logic/liveState";
import type { ImLine, ImLineFailure, ImLineProgress, ImLineType } from "@/net/imLines";
import { isRootPage, type PageMessage } from "./chatAddress";

/** A line of the chat service, and the list that it stands in. */
export interface ChatLine {
  domain: string;
  /** -1 when it isn't in the list. */
  index: number;
  domains: readonly string[];
  lineType: ImLineType | "";
}

export type ChatFailure =
  | { kind: "error"; text: string }
  | { kind: "crash" }
  /** Lines are listed, and none of them answers. */
  | { kind: "lines"; domains: readonly string[] };

export interface ChatState {
  status: "idle" | "checking" | "page" | "failed";
  /** Counts the loads of the page: each has a web view of its own. */
  attempt: number;
  /** In use, or being checked; absent while one is looked for. */
  line?: ChatLine;
  /** How many lines of each type are known, while one is looked for. */
  progress: Partial<Record<ImLineType, number>>;
  /** The page has said that it is there. */
  isLoaded: boolean;
  /** The page that the chat opens with, and the one that it shows. */
  firstRoute: string;
  route: string;
  failure?: ChatFailure;
}

/** What the room needs of the app around it. */
export interface ChatParts {
  /** The line that worked last, or that the start of the app has found. */
  knownLine(): ChatLine | undefined;
  answers(domain: string): Promise<boolean>;
  selectLine(report: (progress: ImLineProgress) => void): Promise<ImLine>;
  /** Tells the app which line is in use; nothing while one is looked for. */
  keepLine(line: ChatLine | undefined): void;
  /** Whether a page is loaded, which then counts the unread messages itself. */
  keepLoaded(isLoaded: boolean): void;
  /** Guests get no page, so that none can be late. */
  isGuest(): boolean;
  /** The page to open with. */
  wantedRoute(): string;
  /** A message to the page. */
  send(type: string, params?: object): void;
}

const loadTakes = 20_000;

/** Finds a line for the chat room, loads its page there and keeps it going. */
export function createChatRoom(parts: ChatParts) {
  const live = liveState<ChatState>({
    status: "idle",
    attempt: 0,
    progress: {},
    isLoaded: false,
    firstRoute: "message",
    route: "message",
  });
  /** Whatever began before the newest step has no say any more. */
  let step = 0;
  let wanted = parts.wantedRoute() || "message";
  let pending = "";

  const begin = (changes: Partial<ChatState>): number => {
    parts.keepLoaded(false);
    live.set({ status: "checking", isLoaded: false, failure: undefined, ...changes });
    step += 1;
    return step;
  };

  const sendRoute = () => {
    if (!pending || !live.get().isLoaded) return;
    parts.send("replace", { routeName: pending });
    pending = "";
  };

  const fail = (attempt: number, failure: ChatFailure) => {
    const state = live.get();
    if (attempt !== state.attempt || state.status !== "page") return;
    parts.keepLoaded(false);
    live.set({ status: "failed", isLoaded: false, failure });
  };

  const load = (line: ChatLine) => {
    const attempt = live.get().attempt + 1;
    pending = wanted;
    begin({ status: "page", attempt, line, firstRoute: wanted, route: wanted });
    parts.keepLine(line);
    setTimeout(() => {
      if (live.get().isLoaded || parts.isGuest()) return;
      fail(attempt, { kind: "error", text: "聊天室加载超时，请重试" });
    }, loadTakes);
  };

  /** Asks every line of the chat service. */
  const select = async () => {
    parts.keepLine(undefined);
    const mine = begin({ line: undefined, progress: {} });
    try {
      const found = await parts.selectLine(({ lineType, count }) => {
        if (mine !== step) return;
        live.set({ progress: { ...live.get().progress, [lineType]: count } });
      });
      const { domain, domainIndex: index, domains, lineType } = found;
      if (mine === step) load({ domain, index, domains, lineType });
    } catch (reason) {
      if (mine !== step) return;
      const { msg, domains = [] } = (reason ?? {}) as Partial<ImLineFailure>;
      const failure: ChatFailure = domains.length
        ? { kind: "lines", domains }
        : { kind: "error", text: msg || "未找到可用的 IM 接口线路" };
      live.set({ status: "failed", failure });
    }
  };

  /** Takes the known line when it still answers. */
  const start = async () => {
    const line = parts.knownLine();
    if (!line) return select();
    const mine = begin({ line });
    const answers = await parts.answers(line.domain);
    if (mine !== step) return;
    if (answers) load(line);
    else await select();
  };

  return {
    ...live,
    start,
    select,
    fail,
    /** Loads the page anew on the same line: after a crash, or for a renewed login. */
    reload: () => {
      const { line } = live.get();
      if (line) load(line);
    },
    /** Shows a page of the chat, now or as soon as it is there. */
    openRoute: (route: string) => {
      if (!route) return;
      wanted = route;
      pending = route;
      sendRoute();
    },
    /** One page back within the chat; false when it shows none that has one before it. */
    goBack: (): boolean => {
      if (!showsInnerPage(live.get())) return false;
      parts.send("routerBack");
      return true;
    },
    /** What the page says about itself. The rest of its messages is for the caller. */
    receive: (attempt: number, { type, params }: PageMessage): boolean => {
      const state = live.get();
      if (attempt !== state.attempt || state.status !== "page") return false;
      if (type === "onReInit") select();
      if (type === "onDocLoad" || type === "onLoad") {
        live.set({ isLoaded: true });
        parts.keepLoaded(true);
        sendRoute();
      }
      if (type === "onRrouterChange") {
        const { name } = (params as { to?: { name?: unknown } } | undefined)?.to ?? {};
        if (typeof name === "string" && name) live.set({ route: name });
      }
      return true;
    },
    stop: () => {
      step += 1;
      live.set({ status: "idle", attempt: live.get().attempt + 1, isLoaded: false });
      parts.keepLoaded(false);
    },
  };
}

export type ChatRoom = ReturnType<typeof createChatRoom>;

export const showsInnerPage = ({ isLoaded, route }: ChatState): boolean =>
  isLoaded && !isRootPage(route);
