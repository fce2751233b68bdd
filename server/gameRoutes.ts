/*
 * Serves a small dice game as an outside platform would, with the page and the bets behind it on
 * the same server. A ticket in the address leads to a table in GameTables, from which gamePage
 * takes name, mode, limits and balance. The script in the page posts ticket and stake for a round,
 * and every two seconds the ticket alone, to pick up a balance that changed elsewhere. GameTables
 * decides each round and keeps the money; the routes just put its result into a face and a
 * message.
 */
import { Hono } from "hono";
import { escapeHtml, scriptValue } from "@/common/webpage/pageText";
import { Refusal } from "./call";
import { plainPage } from "./outsidePages";
import { GameTables } from "./world/gameTables";
import { centsOf } from "./world/money";
import type { World } from "./world/world";

const style = `html{height:100%}body{margin:0;min-height:100%;display:flex;flex-direction:column;align-items:center;justify-content:center;gap:26px;box-sizing:border-box;padding:24px;
font:16px/1.6 "Noto Sans CJK SC",sans-serif;color:#fff;text-align:center;background:linear-gradient(160deg,#2b3a67,#131a33)}
h1{margin:0;font-size:24px}#table{margin:0;color:#aebbe6;font-size:14px}#balance{font-size:34px;font-weight:700}
#die{width:112px;height:112px;border-radius:26px;background:#fff;color:#d8383a;font-size:64px;line-height:112px;font-weight:700}
#result{min-height:26px;color:#ffd27a}.stakes{display:flex;gap:12px}
button{border:0;border-radius:24px;padding:12px 22px;font:inherit;font-weight:700;color:#fff;background:#d8383a}button:disabled{opacity:.5}`;

/** Written for web views some years old. */
const script = `function (play, ticket) {
  var byId = function (id) { return document.getElementById(id); };
  var buttons = [].slice.call(document.querySelectorAll("button"));
  var enable = function (on) { buttons.forEach(function (button) { button.disabled = !on; }); };
  buttons.forEach(function (button) {
    button.onclick = function () {
      enable(false);
      fetch(play, { method: "POST", body: new URLSearchParams({ ticket: ticket, stake: button.value }) })
        .then(function (answer) { return answer.json(); })
        .then(function (round) {
          byId("result").textContent = round.msg;
          if (round.face) byId("die").textContent = round.face;
          if (round.balance) byId("balance").textContent = "¥" + round.balance;
        })
        .catch(function () { byId("result").textContent = "网络连接异常"; })
        .then(function () { enable(true); });
    };
  });
  // What the member moves in or out in the app shows without a bet.
  setInterval(function () {
    if (buttons[0].disabled) return;
    fetch(play, { method: "POST", body: new URLSearchParams({ ticket: ticket }) })
      .then(function (answer) { return answer.json(); })
      .then(function (now) {
        var shown = "¥" + now.balance;
        if (!now.balance || buttons[0].disabled || byId("balance").textContent === shown) return;
        byId("balance").textContent = shown;
        byId("result").textContent = "余额已更新";
      })
      .catch(function () {});
  }, 2000);
}`;

/** A small game of dice that knows the member by the ticket. */
export function gamePage(world: World, ticket: string, origin: string): string {
  const table = world.part(GameTables).at(ticket);
  // A ticket without a table, also the empty one of an address that has none, gets a page saying
  // that the game has ended.
  if (!table) return plainPage("练习游戏", "<p>游戏已结束，请返回应用重新进入。</p>");
  // A table with trialCents set is played for practice, also when that amount is 0, since the test
  // is for undefined.
  const about = [table.platformCode, table.trialCents === undefined ? "真钱" : "试玩"];
  // The first character of betRange isn't part of the limits that are shown, so it is cut off.
  if (table.betRange) about.push(`限红 ${table.betRange.slice(1)}`);
  // The value of each button is what the script sends as the stake, in yuan.
  const stakes = [1, 10, 100].map((stake) => `<button value="${stake}">押 ${stake}</button>`);
  // The line feed inside the text is this platform's mistake: the app has to mend it.
  const join =
    table.platformCode === "PG2"
      ? `<script>[document.querySelector("h1")].map(function (A) { return [A.innerText].join("\n") });</script>`
      : "";
  // The scripts stand last because they look up the heading, buttons and fields as soon as they
  // run. The script text is a bare function; the brackets around it and the two values after it
  // call it at once. Text goes through escapeHtml in the markup and through scriptValue inside the
  // script, as the two places need different escaping.
  return `<!doctype html>
<html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${escapeHtml(table.gameName)}</title><style>${style}</style>
<h1>${escapeHtml(table.gameName)}</h1><p id="table">${escapeHtml(about.join(" · "))}</p>
<div id="die">?</div><div id="result">四点及以上为赢</div>
<div id="balance">¥${table.balance}</div><div class="stakes">${stakes.join("")}</div>
${join}<script>(${script})(${scriptValue(`${origin}/outside/game/play`)}, ${scriptValue(ticket)})</script></html>`;
}

/**
 * The page calls four and above a win, so the two lists must not overlap. Each has three faces,
 * the number that the draw below counts on.
 */
const faces = { won: [4, 5, 6], lost: [1, 2, 3] };

/** The outside platforms' own pages. */
export function gameRoutes(world: World): Hono {
  const app = new Hono();
  const show = (address: string) => {
    // The origin is taken from the request, so the page sends its bets to the very address it was
    // opened at.
    const { origin, searchParams } = new URL(address);
    return gamePage(world, searchParams.get("ticket") ?? "", origin);
  };
  app.get("/outside/game", (c) => c.html(show(c.req.url)));
  app.get("/outside/launch_game.html", (c) => c.html(show(c.req.url)));
  app.post("/outside/game/play", async (c) => {
    const { ticket, stake } = await c.req.parseBody();
    // Without a stake this is the page's regular look at the balance, and no round is played. For
    // an unknown ticket the balance is undefined, JSON leaves it out, and the script then changes
    // nothing.
    if (!stake) return c.json({ balance: world.part(GameTables).at(String(ticket))?.balance });
    try {
      // The stake arrives as text in yuan and is turned into cents for the table, while the
      // message further down repeats it as it was sent.
      const { won, balance } = world.part(GameTables).play(String(ticket), centsOf(stake));
      // The round is already decided here, and chance just picks one of the three fitting faces:
      // 0.5 * 3 rounds down to 1, which is 5 for a win and 2 for a loss.
      const face = faces[won ? "won" : "lost"][Math.floor(Math.random() * 3)];
      return c.json({ face, balance, msg: won ? `赢了 ${stake} 元` : `输了 ${stake} 元` });
    } catch (error) {
      // A refusal is answered with its message alone. As face and balance are missing, the page
      // keeps the die and the amount it shows.
      if (error instanceof Refusal) return c.json({ msg: error.message });
      // Any other error isn't turned into an answer for the game. The page then gets no JSON and
      // shows its message about the network.
      throw error;
    }
  });
  return app;
}
