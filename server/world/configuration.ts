/*
 * Answers with the settings of the platform as key and value records. A constant tree holds the
 * operator's own choices, and small builders make the repeated shapes in it: tabs, links, menu
 * entries, share targets and lotteries. On a request the world's config is laid over that tree,
 * and every top-level key of the result becomes one record with its value turned into JSON text.
 */
import { deepmergeCustom } from "deepmerge-ts";
import { payTypes } from "./payTypes";
import type { World } from "./world";

interface ConfigurationRecord {
  configKey: string;
  /** The value as JSON text. */
  configValue: string;
}

/** Lists of a profile replace the server's; records are merged field by field. */
const overlay = deepmergeCustom({ mergeArrays: false });

/**
 * The flag is the text "1" here, while the share targets below carry the number 1. Keep the two
 * apart when copying an entry.
 */
const tab = (screen: string, label: string) => ({ screen, label, isEnable: "1" });
/**
 * The image is named without folder or ending: "trend" becomes "app/home/recommend/trend.png".
 */
const link = (label: string, navigate: string, img: string, query = {}) => ({
  type: "link",
  label,
  navigate,
  img: `app/home/recommend/${img}.png`,
  query,
});
const entry = (key: string, text: string, jumpApp: string, icon: string, methods = "") => ({
  key,
  text,
  jumpApp,
  methods,
  href: "",
  iconPath: `/${icon}@2x.png`,
});
const shareApp = (code: string, name: string) => ({ key: code, code, name, isEnable: 1 });
const lottery = (lotteryCode: string, isHot = 0) => ({ type: "lottery", lotteryCode, isHot });

/** What this operator sets. The app has defaults for everything else. */
const operator: Record<string, unknown> = {
  site_config: {
    name: "练习站",
    project_name: "practice",
    app_logo: [{ name: "logo", url: "logo.png" }],
  },
  app_config: {
    app_theme: {
      themeColor: "#d8383a",
      buttonColor: "#d8383a",
      headerBgColor: "#d8383a",
      headerBgColorGradient: "#e5534b,#cf2f36",
      headerLoginBgColor: "#d8383a",
      bottomActiveFrontColor: "#d8383a",
      appBackgroundColor: "#f3f4f6",
    },
    homeLotteryStyle: "hot",
    template: { indexApp: "sasani1", tabbarTemplate: "default", isLoginFirst: false },
    bottomTabs: {
      value: [
        tab("IndexPage", "首页"),
        tab("LotteryHall", "购彩"),
        tab("Openlobby", "开奖"),
        tab("Preferential", "优惠"),
        tab("My", "我的"),
      ],
    },
    homeFunctionTabs: {
      value: [
        entry("Deposit", "充值/提款", "Wallet", "drawings"),
        entry("BetRecord", "投注记录", "BettingPlatform", "betRecord"),
        entry("TryPlay", "免费试玩", "", "tryGame", "goTryLogin"),
        entry("Preferential", "优惠活动", "Activities", "discounts"),
        entry("Service", "在线客服", "", "service"),
      ],
    },
    recommend: {
      value: [
        lottery("FFSSC", 1),
        lottery("FFK3"),
        lottery("HKLHC", 1),
        lottery("FFPK10"),
        link("走势图表", "Trend", "trend"),
        link("幸运大转盘", "PrizeWheel", "wheel"),
        link("彩民论坛", "ForumList", "forum"),
        link("图库", "PictureWarehouse", "photo"),
      ],
    },
    recommendMain: {
      value: [
        { ...lottery("FFSSC"), subLabel: "一分钟一期" },
        { ...lottery("FFK3"), subLabel: "一分钟一期" },
        { ...link("购彩大厅", "LotteryHall", "kind"), subLabel: "所有彩种" },
        { ...link("优惠活动", "Activities", "discounts"), subLabel: "每日更新" },
      ],
    },
  },
  pay_type: payTypes,
  common_config: {
    loginTipsMode: "toast",
    // Odds of official plays are told for this stake. Here it is one yuan, as in credit play.
    lotteryPurchaseOddsAmount: "1",
    promoteLinkConfig: {
      promoteLinkTips: "好友通过链接注册后，将成为您的下级。",
      isShowShareBtnApp: 1,
      shareAppListApp: [
        shareApp("WeChat", "微信"),
        shareApp("WeChatMoments", "朋友圈"),
        shareApp("QQ", "QQ"),
        shareApp("Telegram", "Telegram"),
      ],
    },
  },
  lotteryHall: { lotteryGroupMode: "0" },
  memberactivity_config: { isShow: "1" },
  dsf_elegame: { tesavoHomeElePlatformCode: "PG2" },
  portraits_config: { prefix: "", limit: 60 },
};

/** The records of one configuration set. Only the general set, the one without a name, has any. */
export function configurationRecords(world: World, setName: string): ConfigurationRecord[] {
  // Merging anew on each call lets a later change of world.config show in the next answer, and the
  // operator's tree stays as it was. Because lists are replaced whole, a profile that wants one
  // more bottom tab has to repeat the other five. A named set gives an empty list, not an error.
  const values = setName ? {} : overlay(operator, world.config);
  // Nesting ends at the first level: lotteryHall becomes one record whose value is the text
  // {"lotteryGroupMode":"0"}, which the reader has to parse once more.
  return Object.entries(values as Record<string, unknown>).map(([configKey, value]) => ({
    configKey,
    configValue: JSON.stringify(value),
  }));
}
