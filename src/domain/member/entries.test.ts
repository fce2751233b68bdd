/*
 * Checks which entries a personal centre offers, under which labels and with which actions, for
 * both the grouped shortcuts and the menu. Each case builds a site from the default configuration,
 * changes a few switches and compares the joined labels, so the order counts as well as the
 * content.
 */
import { describe, expect, it } from "vitest";
import type { Loose } from "@/common/logic/shape";
import { defaultConfiguration } from "@/store/config/defaults";
import { configuredGroups, fixedGroups, offeredEntries, type Site } from "./entries";
import { arrangeMenu, menuAction, offeredMenu } from "./menu";

const { app_config, app_my_config } = defaultConfiguration;
/**
 * Switches come as "1" and as 1, since both forms have to count as on.
 */
const everything = {
  is_open_yeb: "1",
  is_open_balance_income: 1,
  is_open_transfer: "1",
  is_open_sign: "1",
  is_open_red_bag: "1",
  is_open_lucky_wheel: 1,
  is_open_porxy_create_user: "1",
  act_handle_hall_url: "act.example",
};
/**
 * The plain case: no switch is set, the member is no agent, and games do take transfers. Tests
 * pass in just what differs.
 */
const site = (more: Partial<Site> = {}): Site => ({
  service: {},
  texts: app_my_config,
  hasActivities: false,
  hasTransfers: true,
  isAgent: false,
  ...more,
});
const full = site({ service: everything, hasActivities: true, isAgent: true });
const labels = (entries: { label: string }[]) => entries.map(({ label }) => label).join(" ");

describe("shortcuts", () => {
  it("come as the operator arranges them, or in the usual groups", () => {
    const groups = configuredGroups(app_config.myPageItems, site());
    expect(groups.map(({ title, entries }) => `${title}: ${labels(entries)}`)).toEqual([
      ": 充值 提现 额度转换",
      "我的记录: 投注记录 充提记录 账变记录 个人报表 积分兑换",
      "管理中心: 安全中心 优惠活动 在线客服 消息中心 清除缓存 意见反馈",
      "财务便捷: 如何充值 如何提款 如何转账",
    ]);
    const item = (key: string, isEnable: number | string = "1") => ({ key, isEnable });
    // With everything on, three groups remain. The first goes because it has neither entries nor a
    // name, the fourth because it is off. "空" stays without entries since it has a name, and the
    // unknown key in the last is skipped.
    const own = [
      { key: "amount", name: "", isEnable: 1, items: [item("yeb", 0)] },
      { key: "manage", name: "空", isEnable: 1, items: [] },
      { key: "proxy", name: "代理", isEnable: 1, items: [item("userManage")] },
      { key: "record", name: "关", isEnable: 0, items: [item("redbag")] },
      { key: "record", name: "", isEnable: 1, items: [item("PrizeWheel"), item("unknown")] },
    ];
    expect(configuredGroups(own, full).map(({ entries }) => labels(entries))).toEqual([
      "",
      "用户管理",
      "大转盘",
    ]);
    // For a plain member the agents' group goes too, and so does the last: its wheel isn't
    // switched on and it has no name. "空" is left.
    expect(configuredGroups(own, site())).toHaveLength(1);
  });

  it("that no switch allows are left out", () => {
    expect(labels(offeredEntries("amount", full))).toBe(
      "充值 提现 额度转换 储蓄钱包 余额生金 转账",
    );
    // No transfers and no switches: of six entries, the two without a condition remain.
    expect(labels(offeredEntries("amount", site({ hasTransfers: false })))).toBe("充值 提现");
    const accounts = (is_account_as_promote_code: Loose) =>
      offeredEntries("proxy", site({ service: { is_account_as_promote_code } })).length;
    // The text "0" lets accounts be opened and gives all four entries; the number 0 and "1" both
    // leave three.
    expect([accounts("0"), accounts(0), accounts("1")]).toEqual([4, 3, 3]);
  });

  it("lead to the help page of the name that members see, or always to the usual one", () => {
    const texts = { ...app_my_config, walletCourse: { name: "充值教程" } };
    const [renamed] = offeredEntries("finance", site({ texts }));
    expect(renamed?.action).toEqual({ open: "Financial", params: { menuName: "充值教程" } });
    // The finance group comes last in the fixed order. Its entry takes the operator's label, yet
    // keeps the usual name for the page it opens.
    const [usual] = fixedGroups(site({ texts })).at(-1)?.entries ?? [];
    expect(usual?.label).toBe("充值教程");
    expect(usual?.action).toEqual({ open: "Financial", params: { menuName: "如何充值" } });
  });
});

describe("the menu", () => {
  const usual = app_config.myPageRouteConfig;
  const names = (who: Site) => {
    const { top, blocks } = arrangeMenu(offeredMenu(usual, who), who);
    return {
      top: top.map(({ name }) => name).join(" "),
      blocks: blocks.map((groups) =>
        groups.map(({ entries }) => entries.map(({ name }) => name).join("+")).join(" "),
      ),
    };
  };

  it("has a bar of shortcuts, then blocks by the length of their places", () => {
    expect(names(full)).toEqual({
      top: "我要充值 我要提现 额度转换 账变记录 投注记录",
      blocks: [
        "储蓄钱包 充提记录 积分兑换 个人信息 安全中心 用户管理+开户中心+代理佣金+团队报表 个人报表 我的消息 优惠活动 活动大厅 大转盘 意见反馈 活动办理",
        "如何充值+如何提款+如何转账 关于我们",
      ],
    });
    // Without transfers the shortcut for them leaves the bar, but the help page about them stays
    // in its group.
    expect(names(site({ hasTransfers: false }))).toEqual({
      top: "我要充值 我要提现 账变记录 投注记录",
      blocks: [
        "充提记录 积分兑换 个人信息 安全中心 个人报表 我的消息 优惠活动 意见反馈",
        "如何充值+如何提款+如何转账 关于我们",
      ],
    });
  });

  // An empty route falls back to the key, "Yeb". The route "activity" wins over that key and opens
  // the address from the site's service settings.
  it("opens the route of an entry, or what the entry is named after", () => {
    const entry = { key: "Yeb", route: "", name: "", belongToType: "", sort: 1 };
    expect(menuAction(entry, full)).toEqual({ open: "Yeb" });
    expect(menuAction({ ...entry, route: "activity" }, full)).toEqual({ browse: "act.example" });
  });
});
