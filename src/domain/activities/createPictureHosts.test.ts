/*
 * Runs the host choice against real HTTP servers on localhost, each of which records the addresses
 * it is asked for, so the cases can check both the chosen host and the number of requests. The
 * servers stay open until all cases are done. The page cases share one `createPictureHosts` with a
 * single host, which is chosen without any request.
 */
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, describe, expect, it } from "vitest";
import { createPictureHosts } from "./createPictureHosts";

const servers: Server[] = [];
/** A host that answers every address with this type, and remembers what it was asked. */
async function host(contentType: string): Promise<{ origin: string; asked: string[] }> {
  const asked: string[] = [];
  const server = createServer((request, answer) => {
    asked.push(request.url ?? "");
    answer.writeHead(200, { "content-type": contentType }).end("x");
  });
  servers.push(server);
  // Port 0 lets the system pick a free port, which `address()` can only tell once the server
  // listens.
  await new Promise<void>((listening) => server.listen(0, listening));
  return { origin: `http://localhost:${(server.address() as AddressInfo).port}`, asked };
}
afterAll(() => {
  for (const server of servers) server.close();
});

/**
 * Its origin is none of the hosts; the third part, "minio", alone marks it as stored.
 */
const title = "https://elsewhere.com/a/title.png@,@image/png@,@minio";

it("takes the one host that delivers pictures, and asks only once", async () => {
  const [page, pictures] = await Promise.all([host("text/html"), host("image/png")]);
  const dead = "http://localhost:1";
  const hosts = createPictureHosts(() => [dead, `${page.origin}/`, ` ${pictures.origin}/x`]);

  // None of these names a stored picture, so `ready` returns without choosing and a later call can
  // still choose.
  await hosts.ready(["", "<p>no picture</p>", "https://elsewhere.com/plain.png"]);
  expect(hosts.chosen()).toBe("");
  expect(page.asked).toEqual([]);

  // Both calls wait for the same `choosing` promise; the third finds `chosen` set. Hence the
  // single request below.
  await Promise.all([hosts.ready([title]), hosts.ready([title])]);
  await hosts.ready([title]);
  expect(hosts.chosen()).toBe(pictures.origin);
  expect(pictures.asked).toHaveLength(1);
  expect(pictures.asked[0]).toMatch(
    /^\/a\/title\.png\/ImageView\/32x32,q30\?_activity_minio_probe=\d+$/,
  );
  // The chosen host comes first, then the picture's own, then the rest in configured order,
  // without repeats.
  expect(hosts.candidates(title)).toEqual(
    [pictures.origin, "https://elsewhere.com", dead, page.origin].map(
      (origin) => `${origin}/a/title.png`,
    ),
  );
});

describe("a page", () => {
  const chosen = "https://img.site.com";
  const hosts = createPictureHosts(() => [chosen]);

  // A row with `undefined` expects its page back unchanged.
  it.each([
    ["<img src='http://IMG.site.com/a.png'>", "<img src='https://img.site.com/a.png'>"],
    ["url(http://img.site.com)", "url(https://img.site.com)"],
    ["<img src='http://img.site.com.cn/a.png'>", undefined],
    ["<img src='http://img.site.com:81/a.png'>", undefined],
    ["<img src='http://img.site.com@evil.com/a.png'>", undefined],
    ["<a href='http://img.site.com/a'>", undefined],
  ])("%s", async (html, moved = html) => {
    await hosts.ready([`${chosen}/one.png`]);
    expect(hosts.moveHtml(html)).toBe(moved);
  });

  it("gives up on pictures that no host delivers", async () => {
    const lost = createPictureHosts(() => ["http://localhost:1", "http://localhost:2"]);
    await lost.ready([`<p><img src="http://localhost:2/b.png;"></p>`]);
    expect(lost.chosen()).toBe("");
    expect(lost.candidates("http://localhost:2/b.png")).toEqual([
      "http://localhost:2/b.png",
      "http://localhost:1/b.png",
    ]);
    expect(lost.moveHtml("url(http://localhost:1/c.png)")).toBe("url(http://localhost:1/c.png)");
  });
});
