/*
 * Joins the operation tables of the areas into one map and finds the handler that belongs to a
 * request path. The map is filled once, when the module loads, and is only read afterwards. A
 * caller can ask whether a path belongs to the platform's interface and whether it is a chat path,
 * and then have the path resolved to a handler, with an identifier if the path carries one.
 */
import type { Handler, Operations } from "./call";
import { activityOperations } from "./operations/activities";
import { agencyOperations } from "./operations/agency";
import { bettingOperations } from "./operations/betting";
import { cardOperations } from "./operations/cards";
import { depositOperations } from "./operations/deposit";
import { entryOperations } from "./operations/entry";
import { exchangeOperations } from "./operations/exchange";
import { feedbackOperations } from "./operations/feedback";
import { forumOperations } from "./operations/forum";
import { lotteryOperations } from "./operations/lottery";
import { memberOperations } from "./operations/member";
import { messageOperations } from "./operations/messages";
import { platformOperations } from "./operations/platforms";
import { recordOperations } from "./operations/records";
import { reportOperations } from "./operations/reports";
import { savingsOperations } from "./operations/savings";
import { securityOperations } from "./operations/security";
import { siteOperations } from "./operations/site";
import { uploadOperations } from "./operations/uploads";
import { withdrawalOperations } from "./operations/withdrawal";

/** Every area's operations. A new area adds its line here. */
const areas: Operations[] = [
  siteOperations,
  entryOperations,
  memberOperations,
  messageOperations,
  feedbackOperations,
  forumOperations,
  lotteryOperations,
  bettingOperations,
  agencyOperations,
  platformOperations,
  uploadOperations,
  securityOperations,
  cardOperations,
  withdrawalOperations,
  depositOperations,
  recordOperations,
  exchangeOperations,
  savingsOperations,
  reportOperations,
  activityOperations,
];

const CHAT = "/talmuk/api/v1/";
const PREFIXES = ["/corvil/api/v1/", CHAT];

/**
 * Keys are operation names without a prefix, so the same name under either prefix reaches the same
 * handler.
 */
const operations = new Map<string, Handler>();
for (const area of areas) {
  for (const [path, handler] of Object.entries(area)) {
    // Without this check the later area would silently replace the earlier handler; here the clash
    // stops the program while it loads.
    if (operations.has(path)) throw new Error(`Two areas answer ${path}.`);
    operations.set(path, handler);
  }
}

export const isOperationPath = (path: string): boolean =>
  PREFIXES.some((prefix) => path.startsWith(prefix));

/** The chat service knows members by their token alone: its page can sign nothing. */
export const isChatPath = (path: string): boolean => path.startsWith(CHAT);

/**
 * The operation of a path. One named "activityInfo/info/" takes an identifier at the end of the
 * path and finds it among its parameters as `pathId`.
 */
export function findOperation(path: string): { run: Handler; pathId?: string } | undefined {
  // A path with neither prefix is looked up by its full text.
  const prefix = PREFIXES.find((start) => path.startsWith(start)) ?? "";
  const name = path.slice(prefix.length);
  // The full name goes first, so an operation with a fixed name wins over one that takes an
  // identifier.
  const whole = operations.get(name);
  if (whole) return { run: whole };
  // The cut keeps the slash on the name: "activityInfo/info/7" becomes the key
  // "activityInfo/info/" and the pathId "7". An operation that takes an identifier must therefore
  // be registered with its closing slash.
  const cut = name.lastIndexOf("/") + 1;
  const run = operations.get(name.slice(0, cut));
  return run && { run, pathId: name.slice(cut) };
}
