/*
 * Follows the app from its first load to the home, and through what can come between: dead lines,
 * script updates, ended logins and errors that take the screen down. Faults that the start should
 * meet are set before `page.goto`, and withdrawn by setting the path to null. The later tests
 * reach into the page with `evaluate` or hold and spoil requests with `page.route`, to hit moments
 * that the server's settings can't produce.
 */
import { expect, expectClearOfBar, leaveAndReturn, openHome, openLoggedIn, test } from "./app";
import { openDrawer, openFromSideMenu, sideMenu } from "./sideMenu";

/** A header whose menu button opens the member's drawer, which leads to guarded routes. */
const drawerHeader = { app_config: { template: { header: "basave3" } } };

test("opens the home over a working line", async ({ page, server }) => {
  // The first address leads nowhere, so the home opens only if the app moves on to the second.
  await server.control({ hosts: { app: ["http://localhost:1", "self"] } });
  await openHome(page);
  await expect(page.getByTestId("tab-My")).toContainText("我的");
});

test("in a wide window the app stands in the middle, at a phone's width", async ({
  page,
  server,
}) => {
  await page.setViewportSize({ width: 1280, height: 720 });
  await server.control({ config: drawerHeader });
  await openHome(page);
  await openDrawer(page);
  // Overlays and whatever is placed by the window's size keep to the same frame.
  const edges = async (name: string) => {
    const box = await page.getByTestId(name).boundingBox();
    // Rounds outwards, so that edges on half a pixel give stable numbers. A frame 405 wide in a
    // window of 1280 runs from 437.5 to 842.5, which becomes 437 and 843.
    return box && [Math.floor(box.x), Math.ceil(box.x + box.width)];
  };
  expect(await edges("overlay")).toEqual([437, 843]);
  // The drawer starts at the window's middle, 640, and ends with the frame, not at the window's
  // edge.
  expect(await edges("drawer-right")).toEqual([640, 843]);
});

test("says what it waits for, and can be left meanwhile", async ({ page, server }) => {
  // Of a guest's requests some are refused meanwhile: that must not take the text away.
  await server.control({ paths: { "pageconfig/list": { delay: 3000 } } });
  // Listens before the page is opened, since the refusal may come early. It has to arrive within
  // the three seconds that the configuration is held back, or the text would be gone for another
  // reason.
  const refused = page.waitForResponse((answer) => answer.url().endsWith("memberuser/getInfo"));
  await page.goto("/");
  await refused;
  await expect(page.getByText("获取配置")).toBeVisible();
  // Escape stands for the back button. One press gives a warning, and the start goes on behind it.
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("toast")).toContainText("再按一次 退出应用");
  await page.getByTestId("tab-IndexPage").waitFor();
  await expect(page.getByText("获取配置")).toBeHidden();
});

test("says why no line can be used, and starts when one can", async ({ page, server }) => {
  await server.control({
    paths: { "base/heartbeat": { code: 10008, msg: "您所在的地区暂不提供服务" } },
  });
  await page.goto("/");
  await expect(page.getByTestId("start-failure")).toContainText("您所在的地区暂不提供服务");
  // Here the heartbeat is refused but the outside probe still answers, so the network counts as
  // working. Further down both are dropped, and the text becomes "无网络".
  await expect(page.getByTestId("start-failure")).toContainText("网络正常");

  await server.control({ paths: { "base/heartbeat": null } });
  await page.getByTestId("retry").click();
  await page.getByTestId("tab-IndexPage").waitFor();

  // When the network comes back, as after a tunnel, nobody has to press.
  await server.control({
    paths: { "base/heartbeat": { drop: true }, "outside/probe": { drop: true } },
  });
  await page.goto("/");
  await expect(page.getByTestId("start-failure")).toContainText("无网络");
  await server.control({ paths: { "base/heartbeat": null, "outside/probe": null } });
  await page.getByTestId("tab-IndexPage").waitFor();
});

test("a script update that fails can be put off", async ({ page, server }) => {
  await server.control({
    update: { appVersion: "1.0.1", label: "v7", description: "修复已知问题", signed: false },
  });
  await page.goto("/");
  const popup = page.getByTestId("update-popup");
  await expect(popup).toContainText("更新失败,请再次尝试更新,或放弃本次更新");
  // Anybody can have written what an unsigned package says about itself.
  await expect(popup).not.toContainText("修复已知问题");
  // Putting the update off must let the interrupted start go on to the home.
  await popup.getByText("以后再说").click();
  await page.getByTestId("tab-IndexPage").waitFor();
  await expect(popup).toBeHidden();
});

test("a script update tells what is new, and starts the app again", async ({ page, server }) => {
  await server.control({
    update: { appVersion: "1.0.1", label: "v7", description: "修复已知问题" },
    paths: { "update/package": { delay: 2000 } },
  });
  // The package is held back for two seconds, which leaves time to read the popup before the app
  // starts again. Nothing is pressed: the home has to come by itself.
  await page.goto("/");
  const popup = page.getByTestId("update-popup");
  await expect(popup).toContainText("1.0.1-v7");
  await expect(popup).toContainText("修复已知问题");
  await page.getByTestId("tab-IndexPage").waitFor();
});

test("a guest who opens a member's page is sent to log in", async ({ page, server }) => {
  await server.control({ config: { ...drawerHeader, common_config: { loginTipsMode: "page" } } });
  await openHome(page);
  // The configuration names no side menu of its own, so this entry is one that the app has by
  // default.
  await openFromSideMenu(page, "投注记录");
  await expect(page.getByTestId("login-account")).toBeVisible();
});

test("a login that the platform ends leads to a new one", async ({ page, server }) => {
  await server.control({
    config: sideMenu({ label: "投注记录", navigate: "LotteryOrderHistory" }),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "投注记录");
  await expect(page.getByText("没有更多的数据了")).toBeVisible();
  // The login ends after the records have loaded, so the old list is still in view when the app
  // finds out on its return.
  await server.control({ expireTokens: true });
  await leaveAndReturn(page);
  await expect(page.getByTestId("login-account")).toBeVisible();

  // Also after a look at the registration, the way back leads past the records of that member.
  await page.getByTestId("go-register").click();
  await page.getByTestId("go-login").click();
  await expect(page.getByTestId("login-account")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("tab-LotteryHall")).toBeVisible();
  // A count of 0 demands that the records are gone from the page, not merely covered by another
  // screen.
  await expect(page.getByText("没有更多的数据了")).toHaveCount(0);
});

test("doors stay shut until it is known who the member is", async ({ page, server }) => {
  await server.control({
    config: sideMenu({ label: "转账", navigate: "Transfer" }),
    paths: { "memberuser/getInfo": { code: 500, msg: "系统繁忙" } },
  });
  await openLoggedIn(page, "promo77");
  await openFromSideMenu(page, "转账");
  // Without the member's data the app can't tell whether this account may transfer. It shows the
  // failure and stays on the tab, instead of opening the screen on a guess.
  await expect(page.getByTestId("toast")).toContainText("系统繁忙");
  await expect(page.getByTestId("tab-LotteryHall")).toBeVisible();

  await server.control({ paths: { "memberuser/getInfo": null } });
  // The same press must ask for the member again; an earlier failure that was kept would give the
  // old toast.
  await openFromSideMenu(page, "转账");
  await expect(page.getByTestId("toast")).toContainText("推广账号无此权限");
});

test("an answer that comes after the logout brings no member back", async ({ page, server }) => {
  await server.control({ config: drawerHeader });
  await openLoggedIn(page);
  // Delayed after the login, so that the balance asked for by the drawer is still on its way
  // during the logout.
  await server.control({ paths: { "wallet/getBalance": { delay: 2000 } } });
  const balance = page.waitForResponse((answer) => answer.url().endsWith("wallet/getBalance"));
  await openDrawer(page);
  const drawer = page.getByTestId("drawer-right");
  await expectClearOfBar(page);
  await drawer.getByText("首页").click();
  await openDrawer(page);
  await page.getByText("安全登出").click();
  await page.getByText("退出", { exact: true }).click();
  await expect(page.getByTestId("overlay-mask")).toBeHidden();
  // Until the late answer has arrived, the checks below would prove nothing.
  await balance;
  await openDrawer(page);
  await expect(drawer).toContainText("登录");
  await expect(drawer).not.toContainText("demo88");
});

test("after an error the app starts again, even when taking it down fails too", async ({
  page,
}) => {
  await openHome(page);
  // The handle keeps a function that lives in the page, so the damage can be undone later from the
  // test.
  const mend = await page.evaluateHandle(() => {
    const { removeEventListener } = EventTarget.prototype;
    // From now on any clean-up that removes a listener throws, so taking the screen down fails as
    // well.
    EventTarget.prototype.removeEventListener = () => {
      throw new Error("clean-up");
    };
    // Thrown from a timer, the error goes uncaught in the page. Thrown directly, it would merely
    // reject `evaluateHandle`.
    setTimeout(() => {
      throw new Error("出错了");
    });
    return () => {
      EventTarget.prototype.removeEventListener = removeEventListener;
    };
  });
  const failure = page.getByTestId("error-page");
  await expect(failure).toContainText("出错了");
  // Mended before the retry, as the new start must be able to clean up again.
  await mend.evaluate((run) => run());
  await expect(failure).toContainText("错误页面：IndexPage（全局捕获）");
  await failure.getByText("继续尝试").click();
  await page.getByTestId("tab-IndexPage").waitFor();
  await expect(failure).toBeHidden();
});

test("a page from before a new build of the site is loaded anew after its error", async ({
  page,
}) => {
  await openHome(page);
  // The home already has its scripts. The hall's are fetched when its tab is first pressed, and
  // meet the 404 there.
  const gone = /\/_expo\/static\/js\/.+\.js/;
  await page.route(gone, (route) => route.fulfill({ status: 404 }));
  await page.getByTestId("tab-LotteryHall").click();
  const failure = page.getByTestId("error-page");
  await expect(failure).toContainText("Loading module");
  await page.unroute(gone);
  // A `load` event proves that the browser loaded the whole page again; drawing the app anew would
  // not fire one. It is awaited from before the press so that it can't be missed.
  const loaded = page.waitForEvent("load");
  await failure.getByText("继续尝试").click();
  await loaded;
  await page.getByTestId("tab-IndexPage").waitFor();
});

test("an error page that fails itself gives way to a plain one", async ({ page }) => {
  await openHome(page);
  await page.evaluate(() => {
    const { setAttribute } = Element.prototype;
    // A `function` and not an arrow, because `this` must be the element. Other values pass
    // through, so just the error page fails to draw and the rest of the app still works.
    Element.prototype.setAttribute = function (name, value) {
      if (value === "error-page") throw new Error("it can't be drawn");
      setAttribute.call(this, name, value);
    };
    setTimeout(() => {
      throw new Error("出错了");
    });
  });
  // The plain page must offer the same way out as the one it replaces.
  await page.getByTestId("last-resort").getByText("继续尝试").click();
  await page.getByTestId("tab-IndexPage").waitFor();
});

test("a start that another has overtaken leaves the home alone", async ({ page }) => {
  // Holds the releases in the order in which the requests came: `held[0]` belongs to the first
  // start, `held[1]` to the one after the error.
  const held: (() => void)[] = [];
  await page.route("**/pageconfig/list**", async (route) => {
    await new Promise<void>((release) => held.push(release));
    await route.continue();
  });
  await page.goto("/");
  // The first start must be waiting for its configuration before the error is thrown, or nothing
  // would be overtaken.
  await expect.poll(() => held.length).toBe(1);
  await page.evaluate(() => {
    setTimeout(() => {
      throw new Error("出错了");
    });
  });
  await page.getByText("继续尝试").click();
  await expect.poll(() => held.length).toBe(2);

  // The first start still opens the home; the second one ends when the member is already using it.
  held[0]?.();
  await page.getByTestId("tab-LotteryHall").click();
  await expect(page.getByText("全部彩种")).toBeVisible();
  // Registered before the release, so that the second start's answer can't slip by.
  const answered = page.waitForResponse("**/pageconfig/list**");
  held[1]?.();
  await (await answered).finished();
  // After the answer is complete, an idle moment lets the app act on it. Checking at once could
  // pass before a late jump to the home.
  await page.evaluate(() => new Promise((rest) => requestIdleCallback(rest)));
  await expect(page.getByText("全部彩种")).toBeVisible();
});
