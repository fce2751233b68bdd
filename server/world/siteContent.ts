/** What the operator writes for everybody: banners, notices, help pages. */

export const banners = [
  { picture: "welcome.png", jumpUrl: "" },
  { picture: "lottery.png", jumpUrl: '{"route_app":"LotteryHall","params":{"back":true}}' },
  { picture: "message.png", jumpUrl: '{"route_app":"MessageCenter"}' },
];

/**
 * `creationTime` is text in the form `2026-12-20 10:00:00`, not an instant.
 */
interface Notice {
  id: number;
  noticeTitle: string;
  noticeText: string;
  noticeFuText: string;
  noticeFuTextMobile: string;
  isEnableFuTextMobile: 0 | 1;
  creationTime: string;
}

/**
 * Fills both text fields from one plain text: "abc" stays as it is in `noticeText` and becomes
 * `<p>abc</p>` in `noticeFuText`. The `as const` keeps the type of the flag at 0; as a plain
 * number it wouldn't fit `Notice`.
 */
const notice = (id: number, noticeTitle: string, noticeText: string, creationTime: string) => ({
  id,
  noticeTitle,
  noticeText,
  noticeFuText: `<p>${noticeText}</p>`,
  noticeFuTextMobile: "",
  isEnableFuTextMobile: 0 as const,
  creationTime,
});

/**
 * Written newest first, with falling ids. Nothing here sorts them, so a new notice goes on top.
 */
export const notices: Notice[] = [
  notice(
    3,
    "开奖时间",
    "一分钟彩种全天开奖，每期开奖前5秒停止投注；每日彩以公布的开奖时间为准。",
    "2026-12-20 10:00:00",
  ),
  notice(
    2,
    "理性购彩",
    "彩票有风险，请量力而行。未满十八周岁的人士不得注册和投注。",
    "2026-12-12 09:30:00",
  ),
  notice(1, "账户安全", "请定期修改登录密码，不要在他人手机上保存账号。", "2026-12-01 12:00:00"),
];

export const winners = [
  { memberAccount: "sunny21", amount: 1880, rewardName: "一分时时彩" },
  { memberAccount: "haibin7", amount: 960.5, rewardName: "一分快三" },
  { memberAccount: "moon1999", amount: 3275, rewardName: "香港六合彩" },
  { memberAccount: "zhou_wei", amount: 528, rewardName: "一分赛车" },
  { memberAccount: "tea0618", amount: 1246.8, rewardName: "欢乐生肖" },
  { memberAccount: "bluesky", amount: 705, rewardName: "一分28" },
  { memberAccount: "lin8866", amount: 2180, rewardName: "五分时时彩" },
  { memberAccount: "qingfeng", amount: 392, rewardName: "广东11选5" },
  { memberAccount: "mango55", amount: 1020, rewardName: "幸运飞艇" },
  { memberAccount: "xiaoyu", amount: 866.6, rewardName: "福彩3D" },
];

/**
 * Each line becomes a paragraph of its own: "a" and "b" give `<p>a</p><p>b</p>`. Without lines the
 * content is an empty string.
 */
const help = (menuName: string, ...lines: string[]) => ({
  menuName,
  content: lines.map((line) => `<p>${line}</p>`).join(""),
});

/**
 * Each key is a heading, and its list holds the pages under it in the order written.
 */
export const websiteInformation = {
  诚信经营: [
    help(
      "关于我们",
      "本站为会员提供彩票投注、开奖查询和走势分析。",
      "所有开奖号码均由系统公布，可在开奖记录中逐期核对。",
    ),
  ],
  财务便捷: [
    help("如何充值", "一、在“我的”页面点击“充值”。", "二、选择充值方式，输入金额并提交。"),
    help("如何提款", "一、绑定银行卡或钱包并设置交易密码。", "二、点击“提现”，输入金额。"),
    help("如何转账", "在“额度转换”中选择平台，点击“转入”或“转出”，输入金额后点击“确认”。"),
  ],
};

/**
 * The amounts must rise from entry to entry, because `levelOf` takes the last one that fits. The
 * first asks for 0, so that a member who has paid in nothing has a level too.
 */
export const levels = [
  { levelId: 1, levelName: "普通会员", levelRechargeAmount: 0 },
  { levelId: 2, levelName: "白银会员", levelRechargeAmount: 5000 },
  { levelId: 3, levelName: "黄金会员", levelRechargeAmount: 20_000 },
  { levelId: 4, levelName: "铂金会员", levelRechargeAmount: 100_000 },
  { levelId: 5, levelName: "钻石会员", levelRechargeAmount: 500_000 },
];

/** The level that a member has reached by what came in so far. */
export function levelOf({ totalRechargeAmount }: { totalRechargeAmount: number }) {
  // The threshold itself counts: 20,000 gives level 3, while 19,999 still gives level 2.
  const reached = levels.findLast((level) => level.levelRechargeAmount <= totalRechargeAmount);
  // A total below 0 reaches no level, and both fields are then undefined.
  return { memberLevelId: reached?.levelId, memberLevelName: reached?.levelName };
}
