/*
 * Serves two captcha services over one Captchas store in the world: the platform's own, and the
 * outside one, which uses sliders only. Each has a route that makes a puzzle and sends its
 * pictures with an id, and a route that takes the answer for that id. A right answer is exchanged
 * for a proof from EntryChecks, sent as token or validate.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { Hono } from "hono";
import { type Fields, text } from "../call";
import { EntryChecks } from "../world/entryChecks";
import { systemParameters } from "../world/systemParameters";
import type { World } from "../world/world";
import { Captchas } from "./captchas";

const file = (name: string) => readFileSync(join(__dirname, name), "utf8");

/** The platform's captcha service, and a stand-in for the outside one. */
export function captchaRoutes(world: World): Hono {
  const app = new Hono();
  const captchas = () => world.part(Captchas);
  const proof = () => world.part(EntryChecks).issueProof();

  app.post("/corvil/api/v2/captcha/gen", (c) => c.json(captchas().make()));
  app.post("/corvil/api/v2/captcha/check", async (c) => {
    const { id, data }: Fields = await c.req.json();
    const isSolved = captchas().isSolved(text(id), text(data));
    // Undefined means that the id is unknown or already answered, as the first answer uses it up,
    // right or wrong.
    if (isSolved === undefined) return c.json({ code: 4000, msg: "验证码已失效" });
    if (!isSolved) return c.json({ code: 4001, msg: "验证失败" });
    return c.json({ code: 200, msg: "OK", data: { token: proof() } });
  });

  // The operator's copy of the page that opens the outside service.
  app.get("/jump/tools/ZHuaiKuai.html", (c) => c.html(file("servicePage.html")));
  app.get("/outside/captcha.js", (c) =>
    c.body(file("service.js"), 200, { "content-type": "text/javascript;charset=UTF-8" }),
  );
  app.get("/outside/captcha/new", (c) =>
    c.req.query("captchaId") === systemParameters(world).z_huakuai_captchaId
      ? c.json(captchas().make("SLIDER"))
      : c.json({ msg: "No such captcha id" }, 403),
  );
  app.post("/outside/captcha/check", async (c) => {
    const { id, share }: Fields = await c.req.json();
    const isSolved = captchas().isSolvedAt(text(id), Number(share));
    // A wrong place is still status 200, because service.js throws on other statuses and looks
    // only for validate.
    return c.json(isSolved ? { validate: proof() } : { msg: "Wrong place" });
  });
  return app;
}
