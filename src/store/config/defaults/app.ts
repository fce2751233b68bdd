/*
 * Builds one constant record of display settings for the home, the personal centre and the side
 * menu. Two small helpers serve the menu, which is put together first and goes into the record as
 * its last field. The module runs once and copies nothing, so whoever imports the record shares
 * its nested lists; change a copy, not the record.
 */
import type { AppConfigValue, SideMenuEntry } from "../types";

/**
 * The path starts at the root and names no host: `picture("side-my")` gives
 * `/app/template/basave3/header/side-my.png`.
 */
const picture = (name: string) => `/app/template/basave3/header/${name}.png`;
const checked = { check_domain_h5_config: { mode: 1 }, check_domain_app_config: { mode: 1 } };

/**
 * Outer lists are groups, inner ones their entries, both in display order. Two entries open
 * `DsfPlatformList` and differ only through `query.type`, so the query must stay with them.
 * Entries with an empty `url` are told apart by `type`. Keep the key `platfrom` as written: the
 * shape of an entry reads that name.
 */
const sideMenu: SideMenuEntry[][] = [
  [
    { url: "/", label: "首页", type: "", navigate: "IndexPage", img: picture("side-main") },
    { url: "/My", label: "我的", type: "", navigate: "My", img: picture("side-my") },
  ],
  [
    {
      url: "/dsfGameList?type=realman",
      label: "视讯",
      type: "",
      navigate: "DsfPlatformList",
      query: { type: "realman", title: "真人视讯" },
      img: picture("side-realman"),
      ...checked,
    },
    {
      url: "/lotteryhall",
      label: "彩票",
      type: "",
      navigate: "LotteryHall",
      img: picture("side-kind"),
    },
    { url: "/chessHall", label: "棋牌", type: "", navigate: "Chess", img: picture("side-chess") },
    { url: "/egameHall", label: "电子", type: "", navigate: "Elegame", img: picture("side-egame") },
    { url: "/fishHall", label: "捕鱼", type: "", navigate: "Fish", img: picture("side-fish") },
    {
      url: "/dsfGameList?type=sports",
      label: "体育",
      type: "",
      navigate: "DsfPlatformList",
      query: { type: "sports", title: "体育大厅" },
      img: picture("side-sports"),
    },
  ],
  [
    {
      url: "/bettingplatform",
      label: "投注记录",
      type: "",
      navigate: "BettingPlatform",
      img: picture("side-bet"),
    },
    { url: "", href: "", label: "联系客服", type: "kefu", navigate: "", img: picture("side-cs") },
    {
      url: "",
      href: "",
      label: "APP下载",
      type: "download",
      platfrom: "h5",
      img: picture("side-download"),
    },
  ],
];

/**
 * Most switches are the texts "0" and "1", and "0" is truthy in JavaScript, so a bare truth test
 * would take it for on. `jackpotConfig.isShow` is a number and `showCount` a boolean.
 */
export const appConfigValue: AppConfigValue = {
  isShowForumTab: "0",
  isShowgameTabBtn: "1",
  homeTabLotteryNum: "10",
  isShowQuickBetBox: "1",
  isShowHeroList: "1",
  isHiddenSignImg: "0",
  isShowHomeRedBag: "1",
  isInheritHomeTopBar: "0",
  isShowHomeSign: "1",
  openKefuStyle: "0",
  homeTopBarTitleMode: "default",
  homeQuickBetConfig: { themeColor: "#ffa800" },
  isShowGameTabLotteryHotIcon: "1",
  recommendRowNums: "1",
  headerLogoConfig: { maxWidthApp: "", maxHeightApp: "" },
  jackpotConfig: { isShow: 0, template: "defalut" },
  myPageForumConfig: {
    showCount: false,
    countTypes: [
      { key: "postCount", name: "我的心水", unit: "条" },
      { key: "likeFansPostCount", name: "我的关注", unit: "条" },
      { key: "likeFansCount", name: "关注", unit: "个" },
      { key: "fansCount", name: "粉丝", unit: "个" },
      { key: "tipRecord", name: "打赏记录", unit: "条" },
    ],
  },
  sideMenu,
};
