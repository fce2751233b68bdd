/*
 * Puts the chat page together as one HTML text when the module loads, with its styles and script
 * inside it. Only the type of runChat is imported here; the code that runs in the page comes from
 * the JSON bundle. runChat finds the buttons and text fields by the ids in this markup, so an id
 * must be changed in both places.
 */
import { pageCall, scriptElement } from "@/common/webpage/pageText";
import type { runChat } from "./runChat.page";
import bundle from "./runChat.page.json";

/**
 * The hidden rule needs its !important: nav sets display to flex, which would otherwise beat the
 * browser's own rule for hidden elements, and draw could no longer hide it.
 */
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
${scriptElement(pageCall<typeof runChat>(bundle))}
</body>
</html>`;
