/*
 * Runs inside the web view as the chat's client: it shows one of three pages, counts unread
 * messages and friend requests, and reports to the app. Its settings come from the page's address,
 * and its only state is the shown page and two counts, from which draw fills the screen anew. Taps
 * and the app's orders change the page through show and back, while a timer renews the counts
 * through ask.
 */
import { onAppMessage, tellApp } from "@/common/webpage/page/host";

interface Reply {
  code?: unknown;
  data?: unknown;
}
/**
 * The room sends "replace" for a wanted route and "routerBack" from its goBack.
 */
type Order = { type: "replace"; params: { routeName: string } } | { type: "routerBack" };
type Page = keyof typeof titles;

/**
 * The keys are also the list of known pages that isPage checks, so a new page begins here and then
 * needs its text in textOf.
 */
const titles = { message: "消息", contacts: "通讯录", line: "连接信息" };
const isPage = (route: string): route is Page => Object.keys(titles).includes(route);
const countedEvery = 30_000;

const at = (id: string) => document.getElementById(id) as HTMLElement;

/**
 * readPageMessage ignores a message whose source isn't "IM".
 */
const tell = (type: string, params?: unknown): void =>
  tellApp(JSON.stringify({ source: "IM", type, params }));

/**
 * The client reads how it is to show itself from its own address, says which page it shows, and does
 * what the app asks. Conversations are the business of the client that an operator's build brings:
 * this one tells how many messages wait, and which line it stands on.
 */
export function runChat(): void {
  // The page is handed over as HTML text with a base URL, so baseURI is where the query and hash
  // from chatAddress are found.
  const address = new URL(document.baseURI);
  const wish = (name: string): string => address.searchParams.get(name) || "";
  const counts = { message: 0, contacts: 0 };
  let shown: Page | undefined;

  const textOf = (page: Page | undefined): string => {
    // The index counts from 0 and members see it from 1: imurlindex=2 reads 线路3.
    if (page === "line") return `线路${Number(wish("imurlindex")) + 1}`;
    if (page === "contacts") return counts[page] ? `${counts[page]}条好友申请` : "暂无好友申请";
    return counts.message ? `${counts.message}条未读消息` : "暂无未读消息";
  };
  const draw = () => {
    const isRoot = shown !== "line";
    at("title").textContent = shown ? titles[shown] : "";
    // The parameter name is built from the page name, giving messageShowBack or contactsShowBack.
    // The line page always has its back button.
    at("back").hidden = isRoot && wish(`${shown}ShowBack`) !== "show";
    at("line").hidden = !isRoot;
    at("again").hidden = isRoot;
    at("nav").hidden = !isRoot || wish("nav") !== "show";
    at("toMessage").className = shown === "message" ? "current" : "";
    at("toContacts").className = shown === "contacts" ? "current" : "";
    at("text").textContent = textOf(shown);
  };
  const show = (route: string) => {
    const page = isPage(route) ? route : "message";
    // Showing the same page again tells the app nothing, so the route that follows onDocLoad
    // causes no second report when it is already shown.
    if (page === shown) return;
    shown = page;
    draw();
    tell("onRrouterChange", { to: { name: page } });
  };
  const back = () => {
    // The line page leads back to the messages, wherever it was opened from. On the other two the
    // app is asked to close the chat.
    if (shown === "line") show("message");
    else tell(shown === "message" ? "clickMessageBack" : "clickContactsBack");
  };

  const ask = async (path: string, body: object): Promise<unknown> => {
    const answer = await fetch(`${wish("apiBaseUrl").replace(/\/+$/, "")}/talmuk/api/v1/${path}`, {
      method: "POST",
      headers: { "Content-Type": "application/json", "x-auth-token": wish("tk") },
      body: JSON.stringify(body),
    });
    const reply: Reply = await answer.json();
    // Compared as text, so 12200 passes as a number or a string. Any other code throws, and the
    // count that asked keeps its old value.
    if (String(reply.code) !== "12200") throw reply;
    return reply.data;
  };
  const countMessages = async () => {
    const chats = (await ask("wxChat/notReadCount", {})) as { notreadcount?: unknown }[] | null;
    // No list counts as 0, and an entry without a usable number adds nothing: "2" and null make 2.
    counts.message = (chats ?? []).reduce((sum, chat) => sum + (Number(chat.notreadcount) || 0), 0);
    tell("onMessageNotReadCountChange", counts.message);
    draw();
  };
  const countRequests = async () => {
    const page = (await ask("wxP2PChat/queryPageFriendApplyLog", { limit: 50 })) as {
      list?: { isRead?: unknown }[];
    } | null;
    // isRead may be 0 or "0"; an entry without the field isn't counted.
    counts.contacts = (page?.list ?? []).filter((one) => String(one.isRead) === "0").length;
    tell("onContactsNotReadCountChange", counts.contacts);
    draw();
  };
  const count = () => {
    // What isn't known now is asked for again soon.
    countMessages().catch(() => {});
    countRequests().catch(() => {});
  };

  onAppMessage<Order>((order) => {
    if (order?.type === "replace") show(order.params.routeName);
    if (order?.type === "routerBack") back();
  });
  at("back").onclick = back;
  at("line").onclick = () => show("line");
  at("toMessage").onclick = () => show("message");
  at("toContacts").onclick = () => show("contacts");
  // The room answers by looking for a line again, which takes this page down.
  at("again").onclick = () => tell("onReInit");

  // The listener for orders must be in place by now: onDocLoad makes the room send its pending
  // route at once. Showing the first page beforehand lets the app know the route before it counts
  // the page as loaded.
  show(address.hash.replace(/^#?\/*/, ""));
  tell("onDocLoad");
  count();
  setInterval(count, countedEvery);
}
