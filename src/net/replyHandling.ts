import { failureText } from "@/common/logic/failureText";
import { record, text } from "@/common/logic/shape";
import { throttle } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { dropMask, ROVirivir } from "@/common/overlay/stack";
import { isForeground } from "@/platform/appState";
import { settings } from "@/platform/settings";
import { currentLogin, startLogin } from "./login";
import { parts } from "./parts";
import { hasCode, isSuccess } from "./reply";
import { renewToken } from "./token";
import type { HttpResponse } from "./transport";
import type { Answer, NetworkFailure, Reply } from "./types";
import { noteWrongAnswer } from "./wrongAnswers";

interface Sent {
  path: string;
  self: boolean;
  /** The login that the request was sent under. */
  login: number;
}

/** Codes on which the callers act themselves: captcha, identity completion, betting period over. */
const callersCodes = [21308, 400000, 3333800];

const refreshIp = throttle(5000, () => parts().refreshIp());

/** Members are shown what stands in `msg`. */
const anyReply = record({ msg: text });
const asReply = (data: unknown) => anyReply.fit(data) as Reply | undefined;

/** A server in trouble may send a whole page in place of a message. */
const readable = (reply: Reply): Reply =>
  /^\s*<(!doctype|html)\b/i.test(String(reply.msg)) ? { ...reply, msg: "服务器开小差了" } : reply;

/** The end of the request's number goes behind the message, so that a member can quote it. */
const tagged = (reply: Reply): Reply => {
  const { requestId, msg } = reply;
  const tail = String(requestId ?? "").slice(-6);
  if (!requestId || !tail || !msg || msg.endsWith(`[${tail}]`)) return reply;
  return { ...reply, msg: `${msg} [${tail}]` };
};

const beginsLogin = (path: string): boolean => /\/memberuser\/(login|register)$/.test(path);

/** Whoever logs in begins a new login, whatever happened while the answer was on its way. */
const beginLogin = (): number => {
  // A trial account becomes a member without a logout: nothing of the one before may stay in view.
  if (parts().getToken()) parts().clearAll();
  return startLogin();
};

const isCardLookup = (path: string): boolean =>
  settings.cardLookupUrl !== "" && path.startsWith(settings.cardLookupUrl);

const isSilent = (path: string): boolean => path.includes("sysdomain/query") || isCardLookup(path);

/** Nothing may lie above the page that opens now. */
const clearScreen = (): void => {
  dropMask();
  parts().closeChatPopup();
  ROVirivir.hideAll();
};

/** For whoever was logged in, and sees nothing else that says why that has ended. */
const tellLoginEnded = (reply: Reply | undefined): void => {
  RT.toast(reply?.msg || "登录已过期，请重新登录");
};

const loginExpired = (reply: Reply | undefined): void => {
  const app = parts();
  const wasLoggedIn = app.getToken() !== "";
  app.clearAll();
  // Whoever is logging in already needs neither telling nor leading there.
  if (app.isAtLogin()) return;
  clearScreen();
  if (!app.appIsReady()) return;
  if (app.alertsExpiredLogin()) {
    app.showLoginAlert();
    return;
  }
  app.goPage("Login", { goHome: true });
  if (wasLoggedIn) tellLoginEnded(reply);
};

const showProblem = (reply: Reply | undefined): void => {
  RT.toast(String(reply?.msg || reply?.code || `服务器开小差了 ${parts().ipText()}`));
};

/** What the app does about a reply's code before the caller sees it. */
export const handleReply = async <T>(
  response: HttpResponse,
  { path, self, login }: Sent,
): Promise<Answer<T>> => {
  const received = asReply(response.data);
  if (!received) noteWrongAnswer(path, "is no record");
  if (isSuccess(received)) {
    const renews = beginsLogin(path) ? beginLogin() : login;
    const renewed = response.headers.get("x-auth-token");
    if (renewed && renews === currentLogin()) await renewToken(renewed);
    return received as Reply<T>;
  }

  const reply = received && tagged(readable(received));
  const answer = (reply ?? response.data) as Answer<T>;
  const isCurrent = login === currentLogin();
  const endLogin = () => {
    if (isCurrent) parts().clearAll();
  };

  if (hasCode(reply, 10008)) {
    const wasLoggedIn = isCurrent && parts().getToken() !== "";
    endLogin();
    // A start says itself what keeps the app back.
    if (parts().appIsReady()) {
      if (wasLoggedIn) tellLoginEnded(reply);
      else if (beginsLogin(path)) RT.toast(reply?.msg || "访问受限");
    }
    throw `访问受限[ipxz]\n${reply?.msg ?? ""}`;
  }
  if (hasCode(reply, 40002)) {
    if (received?.msg !== "不弹提示框") RT.toast(reply?.msg ?? "");
    return answer;
  }
  if (hasCode(reply, 8403)) {
    endLogin();
    // Screens below that page go on asking. The member may be reading on, or with customer service.
    if (parts().isRestricted() || parts().isAtOutsidePage()) return undefined;
    clearScreen();
    parts().goPage("W403");
    return undefined;
  }
  if (hasCode(reply, 8911)) {
    // Whoever talks with customer service, pays or plays finds the notice on leaving that.
    if (parts().isAtOutsidePage()) return answer;
    endLogin();
    clearScreen();
    parts().goPage("Maintenance", { data: reply?.data ?? {} });
    return answer;
  }
  if (hasCode(reply, 401)) {
    if (!self && isCurrent) loginExpired(reply);
    return answer;
  }
  if (callersCodes.some((code) => hasCode(reply, code)) || isSilent(path)) return answer;
  if (!self) showProblem(reply);
  refreshIp();
  return answer;
};

/** Names the failed operation in the message without spelling out its address. */
const addressTag = (path: string): string => [...path.slice(-8)].reverse().join("").toUpperCase();

/** What the caller gets when the platform could not be reached. */
export const handleFailure = (error: unknown, path: string): unknown => {
  if (!isForeground()) return error;
  noteWrongAnswer(path, failureText(error));
  // An outside service that is out of reach says nothing about the member's network.
  if (isCardLookup(path)) return error;
  refreshIp();
  parts().showNetworkPopup();
  const msg = `网络超时 [${addressTag(path)}]`;
  return { code: "ERROR", msg, data: { msg, code: "ERROR" } } satisfies NetworkFailure;
};
