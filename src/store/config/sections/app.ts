import { isOff } from "@/common/logic/isOn";
import {
  amount,
  anything,
  either,
  list,
  loose,
  name,
  number,
  oneOrMore,
  record,
  Shape,
  table,
  text,
  type Value,
  whole,
} from "@/common/logic/shape";
import { defMyPageRouteConfig, usualMyPageItems } from "./myPageMenu";

/** Which skin each place wears, and what the skins let the operator set. */
export const templates = record({
  indexApp: text,
  index: text,
  header: text,
  headerBgImg: text,
  login: text,
  register: text,
  loginBgImg: text,
  isLoginFirst: loose,
  my: text,
  wallet: text,
  walletIsShowTips: loose,
  walletTips: text,
  lottery: text,
  lotteryAreaTips: text,
  tabbarTemplate: text,
  noticePop: text,
  signIn: text,
  redbag: text,
  forumList: text,
  forumLikeList: text,
  isHeroListCustom: loose,
  heroListTitle: text,
  heroListTips: text,
  heroListShowMode: text,
  heroListTextModeReward: text,
  heroListNumberLength: number,
  heroThemeColor: text,
  projectDataTitle: list(record({ title: text })),
});

/** Parameters of the route that an entry opens. */
const query = table(anything);

/** A button under a web page that stands in a tab. */
const pageButton = record({
  title: text.or(""),
  /** An address, or a path under the picture host. */
  icon: text.or(""),
  bgColor: text,
  textColor: text,
  /** A route of the app or an address; the first goes before the second. */
  jumpApp: text,
  jump: text,
  query,
  /** 1 for members, 2 for guests, anything else for everybody. */
  isShowByLoginStatus: loose,
});

const tabLink = record({
  href: text,
  label: text,
  key: text,
  openWithBrowser: loose,
  needLoginTipsFunction: text,
  actionButtons: list(pageButton),
});

export const bottomTab = record({
  screen: name.needed,
  /** Name and icon of the tab, where one screen serves several tabs. */
  flag: text,
  label: text,
  icon: text,
  platform: text,
  isEnable: loose,
  hrefList: list(tabLink),
  params: table(anything),
});

export const sideMenuEntry = record({
  url: text,
  label: text.or(""),
  type: text,
  navigate: text,
  img: text.or(""),
  href: text,
  platfrom: text,
  query,
  /** "AG" opens the live tables of that platform. */
  sp: text,
  check_domain_h5_config: record({ mode: loose }).optional,
  check_domain_app_config: record({ mode: loose }).optional,
});

/** A button of the row under a home's banners. */
export const quickEntry = record({
  /** Some keys come and go with the member's login and the operator's switches. */
  key: text,
  text,
  textColor: text,
  /** The route to open; the app's own name goes before the web site's. */
  jump: text,
  jumpApp: text,
  query,
  href: text,
  methods: text,
  iconPath: text,
  bgColor: text,
});

/** A button of a home's menu. */
export const menuOption = record({
  label: text.or(""),
  /** "link" opens a route, "kefu" customer service, "tryPlay" a trial account. */
  type: text,
  navigate: text,
  /** Parameters of the route; the first goes before the second. */
  param: query,
  query,
  color: text,
  /** Path of the picture on the content host. */
  img: text.or(""),
  /** 0 for everybody, 1 for members, 2 for guests; only as a number. */
  isNeedToken: anything,
});

/** What the operator recommends on the home: a screen, a lottery or an outside game. */
export const recommendItem = record({
  type: text,
  label: text,
  /** Path of the picture on the content host. */
  img: text,
  isHot: loose,
  /** A second line; homes know it by either name. */
  title: text,
  subLabel: text,
  /** "link": the route and its parameters. */
  navigate: text,
  query,
  /** "lottery". */
  lotteryCode: text,
  /** "dsf". */
  platformCode: text,
  dsfType: text,
  gameCode: text,
});

/** A category of games on a home page. */
export const gameTab = record({
  title: text.or(""),
  /** Under the title, on homes that have room for it. */
  enTitle: text,
  key: name.needed,
  /** Name of a glyph. */
  icon: text,
  /** "lottery": the key is a type of lottery. */
  type: text,
  /** What a tab of recommendations shows. */
  list: list(recommendItem),
});

/** A promotional icon over the home screen. Sizes are half design units. */
export const floatIcon = record({
  iconUrl: name.needed,
  /** Places as percentages of the design canvas, for example "50%". */
  top: text,
  left: text,
  width: whole(1, 2000),
  height: whole(1, 2000),
  /** 1 opens `href`. */
  type: loose,
  href: text,
  /** A route, or `GameLoadingPage` with a query that says which game to start. */
  jumpApp: text,
  query,
});

/** A kind of game that the operator offers, and where its rebates show. */
export const gameAccess = record({
  code: name.needed,
  name: text.or(""),
  abbrName: text.or(""),
  isEnable: loose,
  isShowProxyRp: loose,
  isShowOpeningAccountRpSetting: loose,
  isShowProxyRpSetRpSetting: loose,
});

/** What a game lobby shows at its top. A banner may start a game. */
const lobbyPage = record({
  banner: list(record({ imgUrl: name.needed, gameCode: text, platformCode: text, isH5: loose })),
}).optional;

export const myPageRoute = record({
  key: name.needed,
  route: text.or(""),
  routeH5: text,
  params: query,
  name: text.or(""),
  /** Title of its group; "top" is the row of shortcuts. */
  belongToType: text.or(""),
  isEnable: loose,
  sort: number.or(0),
});

/** A group of shortcuts in the personal centre. */
export const myPageGroup = record({
  key: name.needed,
  /** Its title bar; without a name it has none. */
  name: text.or(""),
  isEnable: loose,
  items: list(record({ key: name.needed, isEnable: loose })).or([]),
});

/** An entry of the bet screens' menu. */
export const lotteryMenuEntry = record({
  label: text.or(""),
  type: text.or(""),
  /** Glyph name. */
  icon: text.or(""),
  /** Entries of type "link": the page of the web site and the route in the app. */
  url: text,
  navigate: text,
});

const picture = (name: string) => `/app/template/basave3/header/${name}.png`;
const checked = { check_domain_h5_config: { mode: 1 }, check_domain_app_config: { mode: 1 } };

const usualSideMenu: Value<typeof sideMenuEntry>[][] = [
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

const menuGroups = list(list(sideMenuEntry));

/** The side menu comes in groups, or as one list. */
const sideMenu = new Shape((value) => {
  const isGrouped = !Array.isArray(value) || value.length === 0 || value.some(Array.isArray);
  return menuGroups.fit(isGrouped ? value : [value]);
}, undefined);

const lotteryCount = whole(0, 1000);
/** Platforms send the number 0 where nobody has set one; the text "0" is meant. */
const homeLotteryCount = new Shape(
  (value) => (value === 0 ? undefined : lotteryCount.fit(value)),
  10,
);

/** Stands for the app's own list. */
const none = new Shape((value) => (isOff(value) ? ("" as const) : undefined), undefined);

/** Lists that the operator's editor wraps in a record. */
const wrapped = <Entry>(entry: Shape<Entry, unknown>) => record({ value: list(entry) });

export const app = record({
  /** Whether the site has live shows, which members can pay for. */
  liveSupport: loose,
  /** Colours over the light or the dark record; see `theme.ts`. */
  app_theme: table(anything),
  isDarkMode: loose,
  template: templates,
  bottomTabs: wrapped(bottomTab),
  sideMenu: sideMenu.or(usualSideMenu),
  /** The side menu as the operator sent it; absent when the default one stands. */
  zisasa: sideMenu,
  myPageRouteConfig: list(myPageRoute).or(defMyPageRouteConfig),
  myPageItems: list(myPageGroup).or(usualMyPageItems),
  myPageForumConfig: record({
    showCount: loose.or(false),
    countTypes: list(record({ key: name.needed, name: text.or(""), unit: text.or("") })).or([
      { key: "postCount", name: "我的心水", unit: "条" },
      { key: "likeFansPostCount", name: "我的关注", unit: "条" },
      { key: "likeFansCount", name: "关注", unit: "个" },
      { key: "fansCount", name: "粉丝", unit: "个" },
      { key: "tipRecord", name: "打赏记录", unit: "条" },
    ]),
  }),
  isShowMyPageCheckRegister: loose.or(1),
  isShowMyPageRedbag: loose.or(1),
  /** Off hides the agent's commission in the personal centre. */
  showCommission: loose,
  /** What runs through the box for members who have never paid in; each one line or two. */
  vesaquLoginAds: list(record({ title: text, titleUp: text, titleDown: text })).or([]),
  openKefuStyle: loose.or("0"),
  /** Amounts on offer for deposits. */
  rechargeAmountList: list(text).or(["100", "200", "300", "400", "500", "600", "700", "800"]),
  /**
   * Place and size of the floating chat button, in design units. Without a height it stands clear of
   * what else floats.
   */
  imDragButtonX: number.or(660),
  imDragButtonY: number,
  imDragButtonSize: whole(1, 750).or(90),

  // The home pages
  isShowForumTab: loose.or("0"),
  isShowgameTabBtn: loose.or("1"),
  homeTabLotteryNum: homeLotteryCount,
  isShowQuickBetBox: loose.or("1"),
  isShowHeroList: loose.or("1"),
  isHiddenSignImg: loose.or("0"),
  homeSignInImg: text,
  isShowHomeRedBag: loose.or("1"),
  homeRedBagImg: text,
  isShowHomeSign: loose.or("1"),
  isInheritHomeTopBar: loose.or("0"),
  homeTopBarTitleMode: text.or("default"),
  homeTopBarShowMode: text.or("default"),
  homeQuickBetConfig: record({ themeColor: text.or("#ffa800") }),
  homeLotteryStyle: text,
  isShowGameTabLotteryHotIcon: loose.or("1"),
  /** 0: three rows of shortcuts on a page, not two. */
  recommendRowNums: loose.or(1),
  /** "center" for the middle of the header, on homes that have it at the left. */
  showLogoPosition: text,
  headerLogoConfig: record({ maxWidthApp: amount.or(""), maxHeightApp: amount.or("") }),
  jackpotConfig: record({
    isShow: loose.or(0),
    template: text.or("default"),
    /** Path of the picture that stands for the jackpot. */
    bannerSrc: text,
  }),
  /** Absent means on, the empty text off. */
  isShowHomeFirstActivty: loose,
  homeFunctionTabs: wrapped(quickEntry),
  recommend: wrapped(recommendItem),
  /** Those of a home's main games. Any truthy `recommendMainShowAll` shows them without pages. */
  recommendMain: wrapped(recommendItem),
  recommendMainShowAll: loose,
  /** 1: homes show the activity centre, otherwise the offers. */
  home_activity_hall: loose,
  homeSubBannerConfig: record({ imgSrc: text, linkUrl: text }),
  /** The text "0" hides how often lotteries are drawn. */
  home_lottery_periods_interval: loose,
  gameTabRoutes: wrapped(gameTab),
  gameTabRecommend: wrapped(recommendItem),
  qusaroTabRoutes: wrapped(gameTab),
  /** The empty text, 0 and false ask for the home's own options. */
  menuOptions: either(list(menuOption), none),
  floatIconConfig: oneOrMore(floatIcon),
  app_game_access: wrapped(gameAccess),
  chess_page_config: lobbyPage,
  fish_page_config: lobbyPage,
  egame_page_config: lobbyPage,

  // Lotteries
  lotteryUrl: text,
  lotteryDropMenu: list(lotteryMenuEntry),
  /** "Number" writes cars as numbers on the options of credit play; otherwise they are drawn. */
  lotteryStyleInCreditMode: text,
  isLotteryJumpToTransition: loose,
  /** Pictures that all lead on to the bet screen. */
  lotteryJumpToTransitionList: list(record({ imgUrl: text, tips: text.or("") })).or([]),
});
