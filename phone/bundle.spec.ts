/*
 * Runs the built bundle on a simulated phone and goes through the app by test ids: the homes, the
 * screens of each feature, the bet skins, and cases of taps, web pages and restarts. The `start`
 * fixture sets the server's configuration, starts the phone and, after the test, stops it and
 * expects that no problem was noted. `openRoute` opens one entry, checks the screen and goes back,
 * so one phone can visit many routes in turn. Since the app answers in its own time, tests wait
 * with `rest` or a poll before they look.
 */
import { readFileSync } from "node:fs";
import { buildHermesBundleAsync } from "@expo/metro-config/build/serializer/exportHermes";
import { test as base, expect } from "../e2e/app";
import { linkedHome, routes } from "../e2e/everyRoute";
import { betSkins } from "../src/app/betSkins";
import { features } from "../src/app/features";
import { homes } from "../src/app/tabs/homeTemplates";
import { bundle, startPhone } from "./phone";

type Phone = Awaited<ReturnType<typeof startPhone>>;

/** Starts the app under a configuration, as `demo88` or as a guest. */
const test = base.extend<{ start: (config: object, account?: string) => Promise<Phone> }>({
  // The configuration has to stand before the app starts. `phone` is kept outside the callback so
  // that the part after `use` can reach it; it holds the latest one only, so a test calls `start`
  // once.
  start: async ({ server }, use) => {
    let phone: Phone | undefined;
    await use(async (config, account) => {
      await server.control({ config });
      const login = { memberAccount: account, password: "demo1234" };
      const secrets = { USERACCOUNT: JSON.stringify(login), TOKEN: JSON.stringify("ended") };
      phone = await startPhone(server.origin, account ? secrets : {});
      await expect.poll(() => phone?.shows("tab-IndexPage")).toBe(true);
      await phone.rest();
      return phone;
    });
    phone?.stop();
    expect([...(phone?.problems ?? [])]).toEqual([]);
  },
});

async function openRoute(phone: Phone, key: string) {
  const before = phone.screens();
  phone.press(`entry-${key}`);
  await phone.rest();
  expect(phone.shows("error-page"), key).toBe(false);
  expect(phone.screens(), key).toBeGreaterThan(before);
  // Soft, so that the loop over many routes goes on and one run names each route that fails here;
  // a screen that did not open ends the test at once.
  expect.soft(phone.lost(), key).toEqual([]);
  expect.soft(await phone.coveredFields(), key).toEqual([]);
  // The editor of posts asks before it is left.
  if (key === "given:ForumEdit") phone.press("entry-home");
  else phone.pressBack();
  // Going back has to take away as many screens as the entry added, or the next route would start
  // from a wrong count.
  await expect.poll(phone.screens, { intervals: [20] }).toBe(before);
}

// First, for it takes longest.
test("the phone's engine takes the bundle", async () => {
  test.slow();
  const code = readFileSync(bundle, "utf8");
  const release = { projectRoot: ".", filename: bundle, code, map: null, minify: true };
  // A quarter of the source's length is a floor: 8,000,000 characters have to give more than
  // 2,000,000 bytes, so an empty or badly cut result fails.
  expect((await buildHermesBundleAsync(release)).hbc.length).toBeGreaterThan(code.length / 4);
});

for (const indexApp of Object.keys(homes)) {
  test(`the home ${indexApp} opens with its tab bar`, async ({ start }) => {
    const template = { indexApp, tabbarTemplate: indexApp };
    const phone = await start({ app_config: { template } }, "demo88");
    expect(phone.shows("error-page")).toBe(false);
    expect(phone.isInView("unread")).toBe(true);
    expect(phone.lost()).toEqual([]);
  });
}

// Routes can share a feature; the set makes one test of each feature, and within it a single phone
// opens the `given:` routes that belong to it in turn.
for (const feature of new Set(Object.values(features))) {
  test(`every ${feature} screen opens`, async ({ start }) => {
    const phone = await start(linkedHome, "demo88");
    for (const { key, route } of routes) {
      if (key.startsWith("given:") && features[route] === feature) await openRoute(phone, key);
    }
  });
}

for (const templateApp of betSkins) {
  test(`the bet screens ${templateApp} open`, async ({ start }) => {
    const phone = await start({ ...linkedHome, lotteryHall: { templateApp } }, "demo88");
    await openRoute(phone, "given:LotteryPurchase");
    await openRoute(phone, "given:LotteryCredit");
  });
}

test("a member logs in", async ({ start }) => {
  const phone = await start(linkedHome);
  phone.press("entry-plain:Login");
  await phone.rest();
  phone.type("login-account", "demo88");
  phone.type("login-password", "demo1234");
  phone.press("login-submit");
  await expect.poll(() => phone.secrets.TOKEN?.length).toBeGreaterThan(10);
  await expect.poll(() => phone.shows("login-account")).toBe(false);
});

test("a popup that is tapped away leaves the place of that tap guarded", async ({ start }) => {
  const phone = await start(linkedHome, "demo88");
  phone.press("entry-given:LotteryPurchase");
  await phone.rest();
  phone.press("random-or-reset");
  await expect.poll(() => phone.shows("touch-outside")).toBe(true);
  await phone.tap("touch-outside", 200, 300);
  await expect.poll(() => phone.shows("touch-outside"), { intervals: [20] }).toBe(false);
  // The shield begins 30 before the tap in both directions: 200 - 30 is 170, and 300 - 30 is 270.
  expect(phone.propsOf("second-tap-shield")).toMatchObject({ left: 170, top: 270 });
});

test("back from a screen by the back key, the next entry can be pressed at once", async ({
  start,
}) => {
  const phone = await start(linkedHome, "demo88");
  const guarded = () => phone.propsOf("second-tap-shield")?.left;
  await phone.tap("entry-given:LotteryPurchase", 200, 300);
  await expect.poll(guarded, { intervals: [20] }).toBe(170);
  // The shield of the tap has to be gone first, or it could be taken for the one that the back key
  // brings.
  await expect.poll(guarded).toBeUndefined();
  phone.pressBack();
  // Far away from all that can be pressed.
  await expect.poll(guarded, { intervals: [20] }).toBeLessThan(-100);
});

test("while a bet's amount is typed, taps on plays and periods count", async ({ start }) => {
  const phone = await start({ ...linkedHome, lotteryHall: { templateApp: "qusaro" } }, "demo88");
  phone.press("entry-given:LotteryPurchase");
  await phone.rest();
  phone.type("unit-amount", "2");
  phone.focus("unit-amount");
  await phone.tap("play-WXZXFS", 100, 200);
  await expect.poll(() => phone.shows("option-4-0")).toBe(true);
  for (const row of [0, 1, 2, 3, 4]) phone.press(`option-${row}-0`);
  phone.press("open-chase");
  const periods = () => phone.testIds().filter((id) => id.startsWith("start-"));
  await expect.poll(() => phone.shows("chase-start")).toBe(true);
  await phone.rest();
  phone.focus("chase-count");
  phone.press("chase-start");
  // More than two, for the third period is tapped next. That the list then closes shows that the
  // tap counted, though the count field had the focus.
  await expect.poll(() => periods().length).toBeGreaterThan(2);
  await phone.tap(String(periods()[2]), 100, 350);
  await expect.poll(periods).toEqual([]);
});

test("letters and halls of one kind open on their page", async ({ start }) => {
  const link = { text: "", iconPath: "", href: "", methods: "" };
  const value = [
    { ...link, key: "letters", jumpApp: "MessageCenter", query: { type: "message" } },
    { ...link, key: "hall", jumpApp: "LotteryHall", query: { lotteryTypeCode: "SSC" } },
  ];
  const phone = await start({ app_config: { homeFunctionTabs: { value } } }, "demo88");
  phone.press("entry-letters");
  await expect.poll(() => phone.isInView("message-row")).toBe(true);
  phone.press("entry-hall");
  await expect.poll(() => phone.isInView("hall-SSC")).toBe(true);
});

test("an operator's text leads out of the app only by a tap", async ({ start }) => {
  const phone = await start(linkedHome);
  phone.press("entry-plain:About");
  await phone.rest();
  phone.pages.goTo("https://early.example/");
  phone.pages.tap();
  for (const address of [
    "https://other.example/",
    "intent://pay?id=1#Intent;scheme=alipays;end",
    "intent://pay#Intent;scheme=file;end",
    "intent://pay#Intent;scheme=weixin;S.browser_fallback_url=https%3A%2F%2Fpay.example%2F;end",
  ]) {
    phone.pages.goTo(address);
  }
  // One tap covers the four addresses after it; the one before it is dropped. Of the three
  // intents, the first opens as an address of its own scheme, the one with scheme `file` not at
  // all, and the last by its decoded fallback.
  const opened = ["https://other.example/", "alipays://pay?id=1", "https://pay.example/"];
  await expect.poll(() => phone.opened).toEqual(opened);
  expect(phone.pages.visited).toEqual([]);
});

test("a web page whose process Android has ended comes back", async ({ start }) => {
  const phone = await start(linkedHome);
  phone.press("entry-plain:About");
  await phone.rest();
  phone.leave();
  phone.pages.end();
  await expect.poll(phone.pages.count).toBe(0);
  phone.comeBack();
  await expect.poll(phone.pages.count).toBe(1);

  phone.press("entry-plain:WebviewCs");
  await phone.rest();
  phone.pages.end();
  await expect.poll(() => phone.shows("retry")).toBe(true);
  phone.press("retry");
  await expect.poll(() => phone.shows("retry")).toBe(false);
  // Two, for the page of the first screen is still there beneath the new one.
  expect(phone.pages.count()).toBe(2);
});

test("drawn again with another font size, the app starts anew", async ({ start }) => {
  const phone = await start({});
  phone.leave();
  phone.drawAgain();
  await phone.rest();
  phone.comeBack();
  await expect.poll(phone.reloads).toBe(1);
});
