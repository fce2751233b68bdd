/*
 * Plays a shrinking list of 23 authors against pagesToAsk and checks that each was seen.
 */
import { expect, it } from "vitest";
import { pagesToAsk } from "./followedPages";

it("whoever unfollows authors still sees every other one", () => {
  const pageSize = 5;
  let server = Array.from({ length: 23 }, (_, number) => number);
  const ask = (page: number) => server.slice((page - 1) * pageSize, page * pageSize);
  const seen = new Set<number>();
  let gone = 0;
  // An empty page alone is no end: before page 4 only 14 authors are left, so page 4 itself is
  // empty, yet number 22 is still unseen.
  for (let page = 1; ask(page).length > 0 || gone > 0; page++) {
    const found = pagesToAsk(page, pageSize, gone).flatMap(ask);
    if (found.length === 0) break;
    for (const one of found) seen.add(one);
    // Two of each page, and once a whole one.
    const leaving = found.slice(0, page === 2 ? pageSize : 2);
    server = server.filter((one) => !leaving.includes(one));
    gone += leaving.length;
  }
  expect(seen.size).toBe(23);
});
