import { Hono } from "hono";
import type { World } from "./world/world";

/** A page of some other site. Its body is HTML. */
export const plainPage = (title: string, body: string) => `<!doctype html>
<html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${title}</title>
<style>body{margin:0;font:16px/1.7 "Noto Sans CJK SC",sans-serif;color:#333;background:#f4f5f7}
main{margin:24px 16px;padding:24px;background:#fff;border-radius:12px}h1{margin:0 0 8px;font-size:20px}
button{width:100%;padding:12px;border:0;border-radius:8px;font:inherit;color:#fff;background:#d8383a}</style>
<main><h1>${title}</h1>${body}</main></html>`;

/** Banks by the first digits of their cards. */
const cardBanks: Partial<Record<string, string>> = {
  "6222": "ICBC",
  "6228": "ABC",
  "6217": "CCB",
  "6214": "CMB",
};

/** What the app asks of others than the platform: here they all live on this server. */
export function outsidePages(world: World): Hono {
  const app = new Hono();
  app.get("/outside/ip", (c) => c.text("203.0.113.7"));
  app.get("/outside/probe", (c) => c.text("ok"));
  // Which bank a card number belongs to.
  app.get("/outside/card", (c) => {
    const bank = cardBanks[c.req.query("cardNo")?.slice(0, 4) ?? ""];
    return c.json({ stat: "ok", validated: bank !== undefined, bank });
  });

  // The script update service, as the browser's update layer asks it.
  app.get("/outside/update", (c) => {
    if (!world.update) return c.body(null, 204);
    const downloadUrl = new URL("/outside/update/package", c.req.url).href;
    return c.json({ downloadUrl, failedInstall: false, signed: true, ...world.update });
  });
  app.get("/outside/update/package", (c) => c.body(new Uint8Array(200_000)));

  app.get("/checknet.txt", (c) => c.text("ok"));
  app.get("/online/checknet.txt", (c) => c.text("ok"));
  app.get("/outside/kefu.html", (c) =>
    c.html(
      plainPage("在线客服", "<p>您好，这里是练习站的客服页面。</p><p>练习站没有人工客服。</p>"),
    ),
  );
  return app;
}
