/*
 * Follows an agent through his work: opening accounts, inviting by link, reading commissions,
 * changing rebates and looking into the team below him. The first test is one long chain, in which
 * the password and the invitation code read from the agent's page are used on other phones, and
 * the bet placed there comes back as his commission. The world's objects are changed behind the
 * open page to play other people, and the app must then go by the fresh figures. Rates are shown
 * in ‰ or % but sent as per cent.
 */
import { readFile } from "node:fs/promises";
import type { Browser, Page } from "@playwright/test";
import { Agency } from "../server/world/agency";
import { BetBook } from "../server/world/betBook";
import { Ledger } from "../server/world/ledger";
import type { Member, Rebates } from "../server/world/members";
import {
  type Control,
  expect,
  leaveAndReturn,
  networkNoticeGone,
  openHome,
  openLoggedIn,
  sentTo,
  test,
  toNoon,
} from "./app";
import { expectMember, logIn, openLogin } from "./entry";
import { readQrCode } from "./readQrCode";

/** The home of an agent's site: links to the agency, and the account opening centre as a tab. */
const site = {
  app_config: {
    bottomTabs: {
      value: [
        { screen: "IndexPage", label: "首页", isEnable: "1" },
        { screen: "OpeningAccountCenter", label: "代理", isEnable: "1" },
      ],
    },
    homeFunctionTabs: {
      value: ["userManage", "ProxyCommission"].map((jumpApp) => ({
        ...{ key: jumpApp, text: jumpApp, iconPath: "", href: "", methods: "" },
        jumpApp,
      })),
    },
  },
  common_config: { loginTipsMode: "page", promoteLinkConfig: { isShowShareBtnApp: 1 } },
  // Short enough for the reader of codes.
  showPromoteLinkConfig: { showLinkModeApp: "3", showLinkDomainApp: "https://a.cn" },
};

/** Somebody else's phone, at the login. */
async function otherPhone(browser: Browser, server: Control): Promise<Page> {
  // A context of its own shares no storage with the agent's page, so nobody is logged in there. It
  // doesn't take over the test's settings, hence the base address.
  const page = await (await browser.newContext({ baseURL: server.origin })).newPage();
  await openLogin(page, server, { config: site });
  return page;
}

/**
 * The names are those of homeFunctionTabs in the site above.
 */
const openEntry = (page: Page, name: string) => page.getByTestId(`entry-${name}`).first().click();

test("those whom an agent brings in play, and he earns by it", async ({
  page,
  server,
  practice,
  browser,
}) => {
  // One test covers three phones, a registration and a settled bet.
  test.setTimeout(90_000);
  // Noon keeps the few minutes that the clock moves later within the same day, which the filters
  // for today and yesterday rely on.
  const noon = toNoon();
  await openLogin(page, server, { config: site, clockShift: noon });
  await logIn(page, "agent66", "demo1234");
  await page.getByTestId("tab-OpeningAccountCenter").click();
  await page.getByTestId("rate-chess").click();
  await page.getByText("4.9‰").click();
  await page.getByText("确认", { exact: true }).click();
  await expect(page.getByTestId("rate-chess")).toContainText("4.9‰");
  await page.getByTestId("member-type-1").click();
  // Pressed with no user name yet, which is refused before anything is sent: the requests counted
  // below hold only one.
  await page.getByTestId("open-account").click();
  await expect(page.getByTestId("toast")).toContainText("任意组成的用户名");
  // The blanks at the end of the name and the number must not reach the server.
  await page.getByTestId("field-memberAccount").fill("sprout01 ");
  await page.getByTestId("field-mobile").fill("13800001234 ");
  // The account is opened, but the app isn't told. It has to find that out and still show the
  // password, without opening a second one.
  await server.control({ paths: { "memberuser/openAccount": { lost: true, times: 1 } } });
  await page.getByTestId("open-account").click();
  const told = await page.getByTestId("confirm-box").textContent();
  expect(told).toContain("sprout01开户成功");
  // The password is known only from this box. Without a match it is empty, and the login on the
  // other phone fails.
  const password = /默认密码为(\w+)/.exec(told ?? "")?.[1] ?? "";
  await page.getByText("确定", { exact: true }).click();
  await networkNoticeGone(page);
  // The list must match in length too, so one request went out. 4.9‰ is sent as 0.49 per cent.
  expect(await sentTo(server, "openAccount")).toMatchObject([
    {
      ...{ memberAccount: "sprout01", mobile: "13800001234", memberType: 1 },
      ...{ chessProxyRpRate: 0.49, returnPointRate: 7.5 },
    },
  ]);

  // With other rates it is another account, also where nobody knows yet whether the first is open.
  await server.control({
    paths: {
      "memberuser/openAccount": { lost: true, times: 1 },
      "memberuser/queryPageLower": { code: 500, msg: "系统繁忙", times: 1 },
    },
  });
  // This try opens sprout02 at 4.9‰. Its answer is lost and the look-up that could clear it up
  // fails, so the page can only pass on the server's message.
  await page.getByTestId("field-memberAccount").fill("sprout02");
  await page.getByTestId("open-account").click();
  await expect(page.getByTestId("toast")).toHaveText("系统繁忙");
  await networkNoticeGone(page);
  await page.getByTestId("rate-chess").click();
  await page.getByText("4.8‰").click();
  await page.getByText("确认", { exact: true }).click();
  // The name now exists, but with 4.9‰ and not the 4.8‰ just chosen. Taking it for this try's
  // success would confirm rates that the account doesn't have.
  await page.getByTestId("open-account").click();
  await expect(page.getByTestId("toast")).toContainText("该账号已被注册");
  await expect(page.getByTestId("confirm-box")).toBeHidden();

  await page.getByTestId("way-link").click();
  await page.getByTestId("rate-lottery").click();
  await page.getByText("6.5% --- 1930").click();
  await page.getByText("确认", { exact: true }).click();
  await page.getByTestId("open-account").click();
  await expect(page.getByTestId("toast")).toHaveText("邀请链接创建成功");
  await page.getByTestId("page-tab-link").click();
  await expect(page.getByTestId("invite-link")).toHaveCount(3);
  // The new link stands first; its code carries the 6.5% on to whoever registers with it.
  const code = (await page.getByTestId("promote-code").first().textContent()) ?? "";

  // The last link is an older one, whose code is the A888 expected in the picture.
  await page.getByTestId("invite-link").last().getByText("分享").click();
  // Starts to wait before the click, or the download could be over unnoticed.
  const saved = page.waitForEvent("download");
  await page.getByTestId("save-invite-code").click();
  const picture = await readFile(await (await saved).path());
  // Reads the saved picture back, which proves both the configured domain and the code in it.
  expect(await readQrCode(page, picture)).toBe("https://a.cn/#/register?promoteCode=A888");
  await page.getByTestId("close-invite-code").click();

  const opened = await otherPhone(browser, server);
  await logIn(opened, "sprout01", password);
  await expectMember(opened);
  await opened.close();

  const invited = await otherPhone(browser, server);
  await invited.getByTestId("go-register").click();
  const form = { memberAccount: "guest2027", password: "secret66", repassword: "secret66" };
  for (const [field, text] of Object.entries({ ...form, promoteCode: code })) {
    await invited.getByTestId(`field-${field}`).fill(text);
  }
  await invited.getByTestId("terms").click();
  await invited.getByTestId("register-submit").click();
  await invited.getByText("好的").click();
  await expectMember(invited);
  const member = practice.world.members.find(form.memberAccount) as Member;
  // A new member has no money of his own for the bet of 100 below.
  practice.world.part(Ledger).move(member, "deposit", 50_000);
  await invited.getByTestId("recommended").getByText("一分时时彩").click();
  await invited.getByTestId("group-DWD").click();
  await invited.getByTestId("option-0-3").click();
  await invited.getByTestId("confirm-bets").click();
  await invited.getByTestId("amount-100").click();
  await invited.getByTestId("bet-order").click();
  await expect(invited.getByTestId("toast")).toContainText("购买成功");
  await invited.close();

  // Three minutes carry the server past the draw of a game that is played every minute, so the bet
  // can be settled.
  await server.control({ clockShift: noon + 3 * 60_000 });
  // Without waiting for the server's next look at its clock.
  practice.world.part(BetBook).settle();
  // Anew, so that the app takes over the clock that has been moved.
  await openHome(page);
  await openEntry(page, "ProxyCommission");
  // 1% of what he bet: the agent has handed 6.5 of his 7.5% down.
  await expect(page.getByTestId("commission").first()).toContainText("guest2027100.001.00已返水");
  await page.getByText("昨日", { exact: true }).click();
  // The texts of a row run together: maple23 bet 20.00 and brought 0.20, river21 bet 70.00 for
  // 0.70, tiger520 bet 300.00 for 0.45. That makes the 390 and the 1.35 of the sums below.
  await expect(page.getByTestId("commission")).toHaveText([
    "maple2320.000.20已返水",
    "river2170.000.70已返水",
    "tiger520300.000.45已返水",
  ]);
  await expect(page.getByTestId("total-returnPointAmount")).toContainText(
    "佣金 (元)1.35累计佣金 (元)4.76",
  );
  await expect(page.getByTestId("total-betAmount")).toContainText(
    "投注 (元)390累计投注 (元)1528.00",
  );
  // What comes while the page is open counts in both sums.
  practice.world.part(Agency).pay(member, "lottery", 10_000);
  // The 10,000 paid are hundredths, so 100.00, of which 1% is 1.00: the total goes from 4.76 to
  // 5.76. Choosing a day makes the page ask again.
  await page.getByText("今天", { exact: true }).click();
  await expect(page.getByTestId("total-returnPointAmount")).toContainText("累计佣金 (元)5.76");
});

test("a filter counts once it is confirmed, and rebates are changed once", async ({
  page,
  server,
  practice,
}) => {
  await server.control({ config: site });
  // Whoever looks for "sunny08" finds this one first.
  const river = practice.world.members.find("river21") as Member;
  // A search for sunny08 also finds sunny088, so taking the first hit would give the wrong member.
  // The last login at 0 keeps this one out of the filter by day, which must leave a single row.
  Object.assign(river, { memberAccount: "sunny088", lastLoginAt: 0 });
  await openLoggedIn(page, "agent66");
  await openEntry(page, "userManage");
  await expect(page.getByText("用户管理(总人数24人)")).toBeVisible();
  await page.getByTestId("show-search").click();
  await page.getByTestId("sought-account").fill("sunny");
  await page.getByTestId("all-levels").click();
  await page.getByText("取消", { exact: true }).click();
  // Scrolling to the end fetches the second page, which shows whether the cancelled filter has
  // leaked into the requests.
  await page.getByTestId("sub-account").last().scrollIntoViewIfNeeded();
  await page.getByText("没有更多的数据了").scrollIntoViewIfNeeded();
  // Neither the typed name nor the choice of all levels was confirmed, so both pages are asked for
  // without them.
  expect(await sentTo(server, "queryPageLower")).toMatchObject([
    { page: 1, ma: "", isDirectly: 1 },
    { page: 2, ma: "", isDirectly: 1 },
  ]);

  await page.getByTestId("show-search").click();
  await page.getByTestId("firstLoginDay").click();
  // The day picker lies over the search, and each has such a button; the last is the picker's.
  // Once it has closed, only the search's is left for the next click.
  await page.getByText("确认", { exact: true }).last().click();
  await expect(page.getByTestId("firstLoginDay")).toContainText(/\d{4}-\d\d-\d\d/);
  await page.getByText("确认", { exact: true }).click();
  await expect(page.getByTestId("sub-account")).toHaveCount(1);
  await expect(page.getByTestId("sub-account")).toContainText("sunny08");

  /** Somebody else changes a rate while the list stands open. */
  const lower = (rate: Partial<Rebates>) => {
    const member = practice.world.members.find("sunny08") as Member;
    member.rebates = { ...member.rebates, ...rate };
  };
  const agent = practice.world.members.find("agent66") as Member;
  // 0.4 per cent is 4.0‰, so the wheel may not offer 4.1‰. This has to be set before the rates are
  // opened.
  agent.rebates = { ...agent.rebates, chessProxyRpRate: "0.4" };
  await page.getByText("返点设定").click();
  // Comes after the rates were opened, so the page holds an outdated sports rate. The accepted
  // request below must carry the 0.1.
  lower({ sportsProxyRpRate: "0.1" });
  await page.getByTestId("rate-chess").click();
  await page.getByText("3.6‰").click();
  // Nobody can pass on more than they have now.
  await expect(page.getByText("4.1‰")).toHaveCount(0);
  await page.getByText("确认", { exact: true }).click();
  await page.getByTestId("rate-lottery").click();
  await page.getByText("7% --- 1940").click();
  await page.getByText("确认", { exact: true }).click();
  // Nor does a choice that is refused for that stand for ever.
  agent.rebates = { ...agent.rebates, chessProxyRpRate: "0.34", returnPointRate: "6.5" };
  await page.getByTestId("confirm").click();
  // The agent has less by now than was chosen, so the server refuses 7% and 3.6‰, and the page
  // falls back to the 6.5% and 3.4‰ that he can still give.
  await expect(page.getByTestId("rate-lottery")).toContainText("6.5%");
  await expect(page.getByTestId("rate-chess")).toContainText("3.4‰");
  // What was done is told also where its answer is lost.
  await server.control({ paths: { updateMemberAccount: { lost: true, times: 1 } } });
  // Doubled and with its answer lost, the change may still go out only once; the list of requests
  // below has no room for another.
  await page.getByTestId("confirm").dblclick();
  await expect(page.getByTestId("confirm")).toHaveCount(0);
  await expect(page.getByTestId("sub-account")).toContainText("3.4‰");
  await networkNoticeGone(page);

  // The row was loaded with 0.3. Making the member an agent sends his rates along, and must not
  // put the old one back.
  lower({ realmanProxyRpRate: "0.2" });
  await page.getByText("会员转代理").click();
  await expect(page.getByTestId("sub-account")).toContainText("代理·sunny08");
  await expect(page.getByText("会员转代理")).toHaveCount(0);
  // Three requests in order: the refused change, the accepted one, and the step to agent with
  // memberType 2.
  expect(await sentTo(server, "updateMemberAccount")).toMatchObject([
    { chessProxyRpRate: 0.36, returnPointRate: 7 },
    { chessProxyRpRate: 0.34, realmanProxyRpRate: 0.3, sportsProxyRpRate: 0.1 },
    { chessProxyRpRate: 0.34, realmanProxyRpRate: 0.2, sportsProxyRpRate: 0.1, memberType: 2 },
  ]);
});

test("an agent below has figures of his own", async ({ page, server }) => {
  // Also where a strategy of the operator sets the rates.
  const common_config = { ...site.common_config, proxyRpConfig: { mode: 1 } };
  // One chess bet of 20.00, which must show both in the total and under its own tab.
  const gameBets = [{ account: "stone22", kind: "chess", betAmount: "20.00" }];
  await server.control({ config: { ...site, common_config }, gameBets });
  await openLoggedIn(page, "agent66");
  await openEntry(page, "userManage");
  const lower = page.getByTestId("sub-account").filter({ hasText: "stone22" });
  await lower.getByText("账变记录").click();
  // A list with one pattern allows exactly one record.
  await expect(page.getByTestId("change")).toHaveText([/代理佣金0\.45元.*余额：1000\.75元/]);
  await page.getByTestId("back").last().click();

  await lower.getByText("团队总览").click();
  await page.getByTestId("show-balance").click();
  await expect(page.getByTestId("report")).toContainText("用户名：stone22余额：1000.75");
  await expect(page.getByTestId("report")).toContainText("2总团队人数(人)");
  // 30.00 over all games, of which the chess tab shows 20.00.
  await expect(page.getByTestId("report")).toContainText("下注金额30.00元");
  await page.getByTestId("page-tab-chess").click();
  await expect(page.getByTestId("report")).toContainText("下注金额20.00元");
  // On coming back to the app, the figures are those of now.
  await leaveAndReturn(page);
  // One request for opening the screen and one for the return; the change to the chess tab made
  // none.
  await expect.poll(() => sentTo(server, "getTeamOverview")).toHaveLength(2);
  const refusal = { code: 15001, msg: "查询时间超出范围" };
  // The refusal has to take the place of the figures, or those of another day would stand under
  // the chosen one.
  await server.control({ paths: { "memberuser/getTeamOverview": refusal } });
  await page.getByText("昨日", { exact: true }).click();
  await expect(page.getByTestId("report")).toContainText(refusal.msg);
  await expect(page.getByTestId("report")).not.toContainText("总团队人数");
});
