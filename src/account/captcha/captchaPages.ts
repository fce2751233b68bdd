import { pageCall, scriptElement } from "@/common/webpage/pageText";
import type { startHosted } from "./page/startHosted.page";
import hosted from "./page/startHosted.page.json";
import type { startOwn } from "./page/startOwn.page";
import own from "./page/startOwn.page.json";
import { cardStyles, serviceStyles } from "./pageStyles";

const pageOf = (styles: string, body: string, script: string): string => `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${styles}</style>
</head>
<body>
${body}
${scriptElement(script)}
</body>
</html>`;

/** The page of the platform's own captcha. It needs nothing but the platform at this address. */
export const captchaPage = (platform: string): string =>
  pageOf(
    cardStyles,
    '<div id="captcha-box"></div>',
    pageCall<typeof startOwn>(own, platform.replace(/\/+$/, "")),
  );

/** The page of the outside captcha service, whose entry script lies at the address. */
export const getZHuaiKuaiHtml = (captchaId: string, address: string): string =>
  pageOf(
    serviceStyles,
    '<div class="waiting"></div>\n<div id="captcha"></div>',
    pageCall<typeof startHosted>(hosted, captchaId, address),
  );
