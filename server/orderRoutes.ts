import { type Context, Hono } from "hono";
import { applyControl } from "./control";
import type { World } from "./world/world";

/**
 * The orders of tests, and what the server has been asked. Whoever works on this machine may use
 * them; a web page that is open in their browser may not, under whatever name it reaches the server.
 */
export function orderRoutes(world: World, host: string): Hono {
  const names = ["localhost", "127.0.0.1", host];
  const isForeign = (c: Context) => {
    const { origin, hostname } = new URL(c.req.url);
    const page = c.req.header("origin") ?? origin;
    const relation = c.req.header("sec-fetch-site") ?? "none";
    return (
      !names.includes(hostname) || page !== origin || !["none", "same-origin"].includes(relation)
    );
  };

  const routes = new Hono();
  routes.on(["GET", "POST"], ["/__control", "/__reset", "/__requests"], (c, next) =>
    isForeign(c) ? c.text("Not for other web pages", 403) : next(),
  );
  routes.post("/__control", async (c) => {
    try {
      return c.json(await applyControl(world, await c.req.json()));
    } catch (error) {
      return c.text(String(error), 400);
    }
  });
  routes.post("/__reset", (c) => {
    world.reset();
    return c.json({});
  });
  routes.get("/__requests", (c) => c.json(world.requests));
  return routes;
}
