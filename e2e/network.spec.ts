/*
 * Lets one request of the home fail and follows the ways out that the error notice offers:
 * choosing a line by hand, or having the app search for one. The server's list of hosts decides
 * which lines exist, and practice.world.openLine adds working, refusing or slow ones. Whether the
 * switch really happened is read from the address of the next request.
 */
import { expect, openHome, test } from "./app";

/** The home asks for the winners when it opens: here that request finds no network. */
const cutOff = { "adminloopreward/getByPage": { drop: true } };

test("after a failure the member picks a line that works", async ({ page, server, practice }) => {
  await openHome(page);
  const refused = await practice.world.openLine({ code: 10008 });
  const good = await practice.world.openLine();
  // The order gives the lines their numbers: self is 1, the port where nothing answers 2, the
  // refusing one 3 and the good one 4.
  await server.control({
    hosts: { app: ["self", "http://localhost:1", refused, good] },
    paths: cutOff,
  });
  await page.reload();
  const notice = page.getByTestId("net-error");
  await expect(notice).toContainText("请检查网络连接！203.0.113.7");
  await notice.getByText("网络诊断").click();

  const panel = page.getByTestId("net-panel");
  await expect(panel).toContainText("请选择网络线路");
  await expect(panel.getByTestId("line-dead")).toHaveText(/^线路2超时.超时$/u);
  await expect(panel.getByTestId("line-refused")).toHaveText(/^线路3.访问受限$/u);
  const lines = panel.getByTestId("line-good");
  await expect(lines).toHaveText([/^线路1\d+ms.切换$/u, /^线路4\d+ms.切换$/u]);

  await lines.last().getByText("切换").click();
  await expect(panel).toContainText("网络切换成功...");
  await panel.getByText("确定").click();
  await expect(panel).toBeHidden();
  // Waits from before the retry, so the request that the button sends is the one caught. Lifting
  // the drop in between lets it succeed on the new line.
  const next = page.waitForRequest((request) => request.url().includes("adminloopreward"));
  await server.control({ paths: { "adminloopreward/getByPage": null } });
  await page.getByTestId("retry").click();
  expect((await next).url()).toMatch(new RegExp(`^${good}/`));
  await expect(page.getByTestId("winners")).toBeVisible();
});

test("a search for another line says how it ended", async ({ page, server, practice }) => {
  await openHome(page);
  await server.control({ hosts: { app: ["self"] }, paths: cutOff });
  await page.reload();
  await page.getByTestId("net-error").getByText("线路切换").waitFor();
  // Changed only after the page has loaded from a working host, so that the search itself finds
  // nothing but a dead line.
  await server.control({ hosts: { app: ["http://localhost:1"] } });
  await page.getByText("线路切换").click();
  const panel = page.getByTestId("net-panel");
  await expect(panel).toContainText("网络切换失败");

  await server.control({ hosts: { app: ["self"] } });
  await panel.getByText("重新切换").click();
  await expect(panel).toContainText("恭喜您");

  // Never the one that the member leaves, though its heartbeat is the first to answer.
  const slower = await practice.world.openLine({ delay: 300 });
  await server.control({ hosts: { app: ["self", slower] } });
  await panel.getByText("重新切换").click();
  await expect(panel).toContainText("恭喜您");
  await panel.getByTestId("close-net-panel").click();
  await expect(panel).toBeHidden();
  const next = page.waitForRequest((request) => request.url().includes("/api/"));
  await page.getByTestId("tab-Openlobby").click();
  expect((await next).url()).toMatch(new RegExp(`^${slower}/`));
});
