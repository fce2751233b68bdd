import { pageCall, scriptElement } from "@/common/webpage/pageText";

const styles = `
html, body { height: 100%; margin: 0; }
body { display: flex; flex-direction: column; background: #ededed; color: #333; font: 15px/1.6 sans-serif; -webkit-tap-highlight-color: transparent; }
header { display: flex; align-items: center; height: 44px; }
header h1 { flex: 1; margin: 0; font-size: 17px; font-weight: 600; text-align: center; }
button { border: 0; padding: 0; background: none; color: inherit; font: inherit; }
header button { width: 64px; height: 44px; font-size: 14px; }
main { flex: 1; overflow: auto; display: flex; flex-direction: column; align-items: center; justify-content: center; row-gap: 12px; background: #fff; color: #999; }
main .action { padding: 8px 28px; border-radius: 4px; background: #07c160; color: #fff; }
nav { display: flex; background: #f7f7f7; }
nav button { flex: 1; height: 50px; }
nav .current { color: #07c160; }
[hidden] { display: none !important; }
`;

/**
 * The client reads how it is to show itself from its own address, says which page it shows, and does
 * what the app asks. Conversations are the business of the client that an operator's build brings:
 * this one tells how many messages wait, and which line it stands on.
 */
const client = String.raw`function () {
  var address = new URL(document.baseURI);
  var wish = function (name) { return address.searchParams.get(name) || ""; };
  var titles = { message: "消息", contacts: "通讯录", line: "连接信息" };
  var at = function (id) { return document.getElementById(id); };
  var shown = "";
  var counts = { message: 0, contacts: 0 };
  var tell = function (type, params) {
    var message = { source: "IM", type: type };
    if (params !== undefined) message.params = params;
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  };

  var draw = function () {
    var isRoot = shown !== "line";
    at("title").textContent = titles[shown];
    at("back").hidden = isRoot && wish(shown + "ShowBack") !== "show";
    at("line").hidden = !isRoot;
    at("again").hidden = isRoot;
    at("nav").hidden = !isRoot || wish("nav") !== "show";
    at("toMessage").className = shown === "message" ? "current" : "";
    at("toContacts").className = shown === "contacts" ? "current" : "";
    at("text").textContent =
      shown === "line"
        ? "线路" + (Number(wish("imurlindex")) + 1)
        : counts[shown]
          ? counts[shown] + (shown === "message" ? "条未读消息" : "条好友申请")
          : shown === "message" ? "暂无未读消息" : "暂无好友申请";
  };
  var show = function (route) {
    if (!titles[route]) route = "message";
    if (route === shown) return;
    shown = route;
    draw();
    tell("onRrouterChange", { to: { name: route } });
  };
  var back = function () {
    if (shown === "line") show("message");
    else tell(shown === "message" ? "clickMessageBack" : "clickContactsBack");
  };

  var ask = function (path, body) {
    return fetch(wish("apiBaseUrl").replace(/\/+$/, "") + "/talmuk/api/v1/" + path, {
      method: "POST",
      headers: { "Content-Type": "application/json", "x-auth-token": wish("tk") },
      body: JSON.stringify(body),
    }).then(function (answer) { return answer.json(); }).then(function (reply) {
      if (String(reply.code) !== "12200") throw reply;
      return reply.data;
    });
  };
  var count = function () {
    ask("wxChat/notReadCount", {}).then(function (chats) {
      counts.message = (chats || []).reduce(function (sum, chat) {
        return sum + (Number(chat.notreadcount) || 0);
      }, 0);
      tell("onMessageNotReadCountChange", counts.message);
      draw();
    }).catch(function () {});
    ask("wxP2PChat/queryPageFriendApplyLog", { limit: 50 }).then(function (page) {
      counts.contacts = ((page && page.list) || []).filter(function (one) {
        return String(one.isRead) === "0";
      }).length;
      tell("onContactsNotReadCountChange", counts.contacts);
      draw();
    }).catch(function () {});
  };

  var receive = function (event) {
    var message;
    try { message = JSON.parse(event.data); } catch (error) { return; }
    if (message.type === "replace") show(message.params.routeName);
    if (message.type === "routerBack") back();
  };
  // Android posts to the document, every other view to the window.
  document.addEventListener("message", receive);
  window.addEventListener("message", receive);

  at("back").onclick = back;
  at("line").onclick = function () { show("line"); };
  at("toMessage").onclick = function () { show("message"); };
  at("toContacts").onclick = function () { show("contacts"); };
  at("again").onclick = function () { tell("onReInit"); };

  show(address.hash.replace(/^#?\/*/, ""));
  tell("onDocLoad");
  count();
  setInterval(count, 30000);
}`;

/** The chat room's web client. Its address holds the member's token, so it tells nobody where it is. */
export const ImDocument = `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="referrer" content="no-referrer">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover">
<title>IM</title>
<style>${styles}</style>
</head>
<body>
<noscript>请开启浏览器的脚本功能</noscript>
<header><button id="back">返回</button><h1 id="title"></h1><button id="line">线路</button></header>
<main id="app"><div id="text"></div><button id="again" class="action">重新选择线路</button></main>
<nav id="nav"><button id="toMessage">消息</button><button id="toContacts">通讯录</button></nav>
${scriptElement(pageCall(client))}
</body>
</html>`;
