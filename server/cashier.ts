/*
 * Plays the payment service in the browser: a page shows the order and its amount, and a button
 * confirms it. Orders are found by their secret, which the form carries on to the pay route, where
 * Deposits settles them. The amount comes from the stored deposit, not from the request.
 */
import { Hono } from "hono";
import { escapeHtml } from "@/common/webpage/pageText";
import { plainPage } from "./outsidePages";
import { Deposits } from "./world/deposits";
import { yuan } from "./world/money";
import type { World } from "./world/world";

/** The outside payment service: it shows the order that it was given, and confirms its payment. */
export function cashier(world: World): Hono {
  const app = new Hono();

  const show = (fields: Record<string, string>) => {
    const deposit = world.part(Deposits).bySecret(fields.order ?? "");
    if (!deposit) return plainPage("练习收银台", "<p>没有这笔订单。</p>");
    // Only status 1 still gets a pay button, so reloading a finished order offers no second
    // payment.
    if (deposit.status !== 1) return plainPage("练习收银台", "<p>订单已处理，请返回应用。</p>");
    // The note comes from the request, so it is escaped before it enters the page.
    const note = fields.note ? `<p id="note">${escapeHtml(fields.note)}</p>` : "";
    return plainPage(
      "练习收银台",
      `<p>订单 R${deposit.id}，应付 ¥${yuan(deposit.cents)}</p>${note}
<form method="post" action="/outside/cashier/pay"><input type="hidden" name="order" value="${deposit.secret}"><button>确认付款</button></form>`,
    );
  };
  const fieldsOf = (body: Record<string, unknown>) =>
    Object.fromEntries(Object.entries(body).map(([name, value]) => [name, String(value)]));

  app.get("/outside/cashier", (c) => c.html(show(c.req.query())));
  app.post("/outside/cashier", async (c) => c.html(show(fieldsOf(await c.req.parseBody()))));
  app.post("/outside/cashier/pay", async (c) => {
    const { order } = await c.req.parseBody();
    const deposits = world.part(Deposits);
    const deposit = deposits.bySecret(String(order));
    if (deposit) deposits.settle(deposit, true);
    // Read after settle(), so the page tells the resulting status; an unknown order also ends as
    // unpaid.
    const outcome = deposit?.status === 3 ? "付款成功" : "订单已失效，未付款";
    return c.html(plainPage("练习收银台", `<p>${outcome}，请返回应用。</p>`));
  });
  app.get("/outside/wallet", (c) => c.html(plainPage("练习钱包", "<p>这里是钱包自己的页面。</p>")));
  return app;
}
