import type { HttpBindings } from "@hono/node-server";
import { serveStatic } from "@hono/node-server/serve-static";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";
import { type Context, Hono } from "hono";
import { cors } from "hono/cors";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import { captchaRoutes } from "./captcha/captchaRoutes";
import { cashier } from "./cashier";
import { gameRoutes } from "./gameRoutes";
import { hostFile } from "./hostFiles";
import { isOperationPath } from "./operations";
import { orderRoutes } from "./orderRoutes";
import { outsidePages } from "./outsidePages";
import { drawPicture } from "./pictures/picture";
import { answerOperation } from "./reply";
import { Uploads } from "./world/uploads";
import type { LineRule, PathRule, World } from "./world/world";

type Env = { Bindings: HttpBindings };

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

interface AppOptions {
  /** Folder of a built app, served from the same address. */
  webRoot?: string;
  /** The name or address that the server listens on. */
  host: string;
}

/** One listening address. Further lines share the world and differ in their heartbeat. */
export function createApp(
  world: World,
  { webRoot, host }: AppOptions,
  line: LineRule = {},
): Hono<Env> {
  const app = new Hono<Env>();
  app.route("/", orderRoutes(world, host));
  app.use(
    cors({
      origin: (origin) => origin,
      credentials: true,
      exposeHeaders: ["x-auth-token"],
      maxAge: 600,
    }),
  );

  app.use(async (c, next) => {
    const rule = takeRule(world, c.req.path);
    if (!rule) return next();
    // The work is done at once and only its answer is late, as on a slow line.
    const ruled = answerOfRule(c, rule);
    if (!ruled) await next();
    if (rule.delay) await pause(rule.delay);
    if (!rule.lost) return ruled;
    breakOff(c);
  });

  app.get("/jump/dc/:name", (c) => {
    const body = hostFile(world, c.req.param("name"), originOf(c.req.url));
    return body === undefined ? c.notFound() : c.text(body);
  });

  app.on(["GET", "POST"], "/corvil/api/v1/base/heartbeat", async (c) => {
    if (line.delay) await pause(line.delay);
    if (line.drop) return cutOff(c);
    return c.json({ code: line.code ?? 12200, msg: line.msg ?? "操作成功" });
  });

  app.use((c, next) =>
    isOperationPath(c.req.path) ? answerOperation(c, world, originOf(c.req.url)) : next(),
  );

  app.route("/", captchaRoutes(world));
  app.route("/", outsidePages(world));
  app.route("/", cashier(world));
  app.route("/", gameRoutes(world));

  if (webRoot) app.use(serveStatic({ root: webRoot }));
  app.get("*", (c, next) => {
    const upload = world.part(Uploads).find(c.req.path.replace(/\/ImageView\/.*$/, ""));
    if (upload) return c.body(upload.bytes, 200, { "content-type": upload.mime });
    const picture = drawPicture(c.req.path);
    if (picture) return c.body(picture, 200, { "content-type": "image/svg+xml" });
    return next();
  });
  // A page address of the app, such as /LotteryHall, is the app's own business.
  if (webRoot) {
    const index = serveStatic({ root: webRoot, path: "index.html" });
    app.use((c, next) => (/\.\w+$/.test(c.req.path) ? next() : index(c, next)));
  }
  return app;
}

function answerOfRule(c: Context<Env>, { drop, status, code, msg = "", data }: PathRule) {
  if (drop) return cutOff(c);
  if (status) return c.text("", status as ContentfulStatusCode);
  return code === undefined ? undefined : c.json({ code, msg, data });
}

function cutOff(c: Context<Env>): Response {
  c.env.incoming.socket.destroy();
  return c.body(null);
}

/** Cuts an answer that has begun: before that, browsers would send the request once more themselves. */
function breakOff(c: Context<Env>): void {
  const { outgoing } = c.env;
  outgoing.writeHead(200, { "content-length": 100 });
  outgoing.write("{", () => outgoing.destroy());
  c.res = RESPONSE_ALREADY_SENT;
}

const originOf = (url: string) => new URL(url).origin;

/** Rules are named by the path without its leading part, such as "wallet/getBalance". */
function takeRule(world: World, path: string) {
  for (const [name, rule] of world.paths) {
    if (path !== name && !path.endsWith(`/${name}`)) continue;
    if (rule.times !== undefined) {
      rule.times -= 1;
      if (rule.times <= 0) world.paths.delete(name);
    }
    return rule;
  }
  return undefined;
}
