/*
 * Checks how addresses are built, how page messages are read and how the room moves between its
 * states, with no web view or network. The room helper makes a room whose parts all succeed, and a
 * test replaces just the parts it is about. What the room reports through keepLoaded and send is
 * gathered in told, in order. The first load is attempt 1, and the tests hand that number to
 * receive and fail just as the component does.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { chatAddress, maskedHost, readPageMessage } from "./chatAddress";
import { type ChatParts, createChatRoom } from "./chatRoom";

const launch = {
  token: "a b&c",
  nav: "show",
  contactsShowBack: "hidden",
  messageShowBack: "hidden",
  isLotteryBet: "y",
  lineIndex: 2,
  route: "#/contacts",
} as const;

it("puts the page on its line, with nothing of the line's own in the app's place", () => {
  const address = new URL(
    chatAddress("https://chat.example:8443/api/v2?TK=other&room=%E5%A4%A7+厅#x", launch),
  );
  expect(address.origin + address.pathname).toBe("https://chat.example:8443/__im__/index.html");
  // The line's TK is dropped although its case differs from tk, and its room stays in front of the
  // app's parameters. The plus sign is read as a space and written as %20.
  expect(address.search).toMatch(/^\?room=%E5%A4%A7%20%E5%8E%85&tk=a%20b%26c&nav=show&/);
  expect([...address.searchParams.keys()].filter((name) => /^tk$/i.test(name))).toEqual(["tk"]);
  // The API base keeps its path, while the page itself takes only the origin of the line.
  expect(address.searchParams.get("apiBaseUrl")).toBe("https://chat.example:8443/api/v2");
  expect(address.searchParams.get("imurlindex")).toBe("2");
  expect(address.hash).toBe("#/contacts");

  const unlisted = chatAddress("https://chat.example", { ...launch, lineIndex: -1, route: "" });
  expect(unlisted).not.toContain("imurlindex");
  expect(unlisted).toMatch(/#\/message$/);
});

it("shows the ends of a host, and reads only the page's own messages", () => {
  // The host has 15 characters; a third is 5, capped at 4, so four show at each end. The next one
  // has 5, a third rounds down to 1, and one shows at each end.
  expect(maskedHost("https://chat.example.io/x")).toBe("chat***e.io");
  expect(maskedHost("https://ab.cd")).toBe("a***d");
  // The second text lacks the source, "null" parses to a value without fields, and "hello" makes
  // JSON.parse throw. All three must end as undefined.
  const read = ['{"source":"IM","type":"onLoad"}', '{"type":"onLoad"}', "null", "hello"];
  expect(read.map((text) => readPageMessage(text)?.type)).toEqual([
    "onLoad",
    undefined,
    undefined,
    undefined,
  ]);
});

const lineAt = (domain: string) => ({
  domain,
  domains: [domain],
  domainIndex: 0,
  lineType: "im" as const,
});

function room(parts: Partial<ChatParts> = {}) {
  // Holds plain booleans from keepLoaded and pairs of type and params from send.
  const told: unknown[] = [];
  const made = createChatRoom({
    knownLine: () => ({ domain: "known", domains: ["known"], index: 0, lineType: "im-apionly" }),
    answers: async () => true,
    selectLine: async () => lineAt("found"),
    keepLine: () => undefined,
    keepLoaded: (isLoaded) => told.push(isLoaded),
    isGuest: () => false,
    wantedRoute: () => "",
    send: (type, params) => told.push([type, params]),
    ...parts,
  });
  return { made, told };
}

beforeEach(() => {
  // Each load starts a 20-second timer, which the tests move forward by hand.
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it("takes the known line, and looks for another when that is dead", async () => {
  const { made } = room();
  await made.start();
  expect(made.get()).toMatchObject({ status: "page", line: { domain: "known" } });

  const { made: other } = room({ answers: async () => false });
  await other.start();
  expect(other.get()).toMatchObject({ status: "page", line: { domain: "found" } });
});

it("tells dead lines from no list at all, and forgets a search that was overtaken", async () => {
  // Rejects with a plain object, as the room reads only msg and domains from the reason.
  const reject = (reason: object) => ({
    knownLine: () => undefined,
    selectLine: () => Promise.reject(reason),
  });
  const dead = room(reject({ domains: ["a", "b"], msg: "x" })).made;
  await dead.start();
  // Listed domains win over msg, so "x" appears nowhere.
  expect(dead.get().failure).toEqual({ kind: "lines", domains: ["a", "b"] });
  const none = room(reject({ domains: [] })).made;
  await none.start();
  expect(none.get().failure).toEqual({ kind: "error", text: "未找到可用的 IM 接口线路" });

  const answers: ((line: ReturnType<typeof lineAt>) => void)[] = [];
  const { made } = room({ selectLine: () => new Promise((resolve) => answers.push(resolve)) });
  // Both searches begin before either has an answer. The second raises the step, so the answer to
  // the first, which comes last, is dropped; attempt 1 proves that only one page was loaded.
  const searches = [made.select(), made.select()];
  answers[1]?.(lineAt("second"));
  answers[0]?.(lineAt("first"));
  await Promise.all(searches);
  expect(made.get()).toMatchObject({ attempt: 1, line: { domain: "second" } });
});

it("shows the wanted page once the chat is there, and steps back within it", async () => {
  const { made, told } = room();
  // Nothing can be sent before the page is loaded, so the route waits and also becomes the first
  // route.
  made.openRoute("contacts");
  await made.start();
  expect(made.goBack()).toBe(false);
  // Clears the false reports that start and load have made, so that only the page's arrival is
  // compared.
  told.length = 0;
  made.receive(1, { type: "onDocLoad" });
  made.receive(1, { type: "onDocLoad" });
  // The second onDocLoad reports the page again but sends no route, since the first one used up
  // the pending route.
  expect(told).toEqual([true, ["replace", { routeName: "contacts" }], true]);

  made.receive(1, { type: "onRrouterChange", params: { to: { name: "chat" } } });
  // A change without a name leaves the route at "chat", which is no root page, so goBack still has
  // somewhere to go.
  made.receive(1, { type: "onRrouterChange" });
  expect(made.goBack()).toBe(true);
  expect(told.at(-1)).toEqual(["routerBack", undefined]);
});

it("gives up on a page that says nothing, and hears no earlier one", async () => {
  const { made, told } = room();
  await made.start();
  vi.advanceTimersByTime(20_000);
  expect(made.get().failure).toEqual({ kind: "error", text: "聊天室加载超时，请重试" });
  // Even the right attempt is refused once the room has failed.
  expect(made.receive(1, { type: "onLoad" })).toBe(false);

  await made.start();
  expect(made.receive(1, { type: "onLoad" })).toBe(false);
  expect(made.receive(2, { type: "onLoad" })).toBe(true);
  vi.advanceTimersByTime(20_000);
  expect(made.get()).toMatchObject({ status: "page", isLoaded: true });
  // A crash keeps the line in the state, which is what lets reload open attempt 3 without a new
  // search.
  made.fail(2, { kind: "crash" });
  made.reload();
  expect(made.get()).toMatchObject({ status: "page", attempt: 3, isLoaded: false });
  made.stop();
  expect(told.at(-1)).toBe(false);
});

it("keeps its line for the next member while nobody is logged in", async () => {
  const { made } = room({ isGuest: () => true });
  await made.start();
  // The time limit passes without a failure, because the timer gives up for guests.
  vi.advanceTimersByTime(20_000);
  expect(made.get()).toMatchObject({ status: "page", line: { domain: "known" } });
});
