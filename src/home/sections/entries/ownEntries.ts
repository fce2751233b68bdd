/*
 * Provides the stock buttons of single homes, and the exceptions that some of them make, as plain
 * data built once when the module loads. Quick entries are mostly variations on the shared
 * built-in ones, while menu options come from `option`. Who sees a button is decided elsewhere:
 * `shownEntries` goes by an entry's key, `shownOptions` by an option's `isNeedToken`. Changing
 * either value here therefore changes who sees the button.
 */
import type { MenuOption, QuickEntry } from "@/store/config/types";
import {
  coloured,
  deposit,
  entry,
  named,
  offers,
  pictured,
  records,
  service,
  withdraw,
} from "./builtInEntries";
import type { EntryExceptions } from "./quickEntries";
import type { Drawn } from "./useHomeEntries";

// What single homes offer where the operator lists nothing.

export const misapaEntries = pictured("misapa01", [
  [coloured("#edb93f", deposit), "recharge"],
  [entry("Login", "登入/注册", "Login"), "reg"],
  [records, "bet"],
  [coloured("#e62e25", offers), "preferential"],
  [coloured("#52b653", service), "service"],
  [coloured("#007aff", entry("TryPlay", "试玩", "", { methods: "goTryLogin" })), "try"],
  [coloured("#007aff", entry("PersonalCenter", "个人中心", "My")), "try"],
]);

/** These can't be changed by the operator. Their drawings have the colours of the words. */
export const vosareEntries = [
  coloured(
    "#edb93f",
    entry("Deposit", "充值", "Wallet", { query: { type: "recharge" }, icon: "wallet" }),
  ),
  entry("Login", "登入/注册", "Login", { icon: "person-add" }),
  coloured("#e62e25", { ...offers, icon: "gift" }),
  coloured("#52b653", { ...service, icon: "headset" }),
  coloured(
    "#007aff",
    entry("TryPlay", "试玩", "", { methods: "goTryLogin", icon: "game-controller" }),
  ),
  coloured("#52b653", { ...records, text: "", icon: "receipt" }),
  coloured("#007aff", entry("PersonalCenter", "会员中心", "My", { icon: "person" })),
];

/** Only members have bets. */
export const membersBets: EntryExceptions = { isShown: { BetRecord: ({ isGuest }) => !isGuest } };

/** Visitors may always try the games, too. */
export const vosareExceptions: EntryExceptions = {
  isShown: { ...membersBets.isShown, TryPlay: ({ isGuest }) => isGuest },
};

/**
 * The spread makes a new object, so the icon given for one home doesn't reach the shared entry
 * that others use.
 */
const short = (text: string, one: QuickEntry, icon: string) => ({ ...named(text, one), icon });
export const tusamiEntries = [
  short("充值", deposit, "wallet"),
  short("投注", records, "receipt"),
  short("优惠", offers, "gift"),
  short("客服", service, "headset"),
];

/**
 * Login and PersonalCenter exclude each other by the usual rules, so a visitor sees one of the
 * two. IM and Sign appear only while their switches are on.
 */
export const losafaEntries = [
  entry("Login", "登录注册", "Login"),
  entry("PersonalCenter", "个人中心", "My"),
  entry("IM", "聊天室", "", { methods: "toIM" }),
  entry("Sign", "签到", "CheckRegister"),
  named("客服", service),
  offers,
  entry("Herolist", "盈利榜", "Herolist"),
  withdraw,
  deposit,
];

/** The app can be downloaded here, and whatever leads nowhere leads to the login. */
export const losafaExceptions: EntryExceptions = {
  isShown: { DownloadApp: () => true },
  // Asked before the common rules; undefined hands the tap over to `entryAction`.
  action: ({ key, methods, href, jumpApp }, { switches }) => {
    if (key === "DownloadApp") {
      // Without the fallback a missing address would become the text "undefined".
      return { do: "openLink", href: String(switches.app_address_fixed ?? "") };
    }
    // Only emptied fields count, not ones left out: with `methods` undefined this is false, and
    // the common rules then make the entry dead. Service is spared because its key alone opens the
    // customer service, even with all fields empty.
    const isEmpty = methods === "" && href === "" && !jumpApp && key !== "Service";
    return isEmpty ? { do: "openRoute", name: "Login" } : undefined;
  },
};

/**
 * The changed key belongs to this copy of `withdraw` only. No usual rule names "withdraw", so the
 * button is shown to guests and members alike.
 */
export const kesateEntries = pictured("kesate", [
  [deposit, "recharge"],
  [{ ...withdraw, key: "withdraw" }, "withdrawal"],
  [records, "bet"],
  [named("优惠", offers), "bank"],
  [named("客服", service), "kefu"],
]);

/**
 * None of the keys written here has a visibility rule of its own; Transfer, for one, is offered to
 * guests too.
 */
export const nesamaEntries = pictured("nesama", [
  [deposit, "deposit"],
  [withdraw, "withdraw"],
  [entry("Transfer", "转账", "Transfer"), "transfer"],
  [named("客服", service), "service"],
  [named("优惠", offers), "youhui"],
]);

export const vesaquEntries = pictured("vesaqu", [
  [deposit, "deposit"],
  [withdraw, "withdraw"],
  [offers, "youhui"],
]);

/** These can't be changed by the operator. */
export const nisasiEntries = [
  coloured("#4f8df5", short("客服", service, "headset")),
  coloured("#f0a23c", short("充值", deposit, "wallet")),
  coloured("#3fae6a", short("提现", withdraw, "cash")),
  coloured("#e5534b", short("优惠", offers, "gift")),
];

/**
 * Drops the customer service by its position and keeps 充值, 提现 and 优惠. Anything put in front of it
 * in `nisasiEntries` would bring it back here.
 */
export const usualPanelEntries = nisasiEntries.slice(1);

export const posagaEntries = pictured("posaga", [
  [deposit, "deposit"],
  [withdraw, "withdraw"],
  [entry("Transfer", "转账", "Transfer"), "transfer"],
  [named("优惠", offers), "youhui"],
]);

/** In a folder of the home's own. */
export const roloduEntries = pictured("", [
  [named("充值/提款", deposit), "wallet"],
  [records, "bet"],
  [offers, "preferential"],
  [service, "kefu"],
]);

/**
 * An option may name an icon that the app draws, besides its picture.
 */
type Option = MenuOption & Drawn;

/**
 * The values of `isNeedToken`. They must stay numbers, because `shownOptions` looks them up
 * strictly and hides an option with "0" or "1". They also have to stand above `trial` and
 * `misapaOptions`, which read them while the module loads.
 */
export const everybody = 0;
export const members = 1;
export const guests = 2;

/**
 * `more` is spread last, so it can replace any default: `{ type: "kefu" }` turns a link into the
 * customer service, and `{ isNeedToken: guests }` narrows the audience. Without it an option is a
 * link that everybody sees.
 */
export const option = (
  label: string,
  navigate: string,
  color: string,
  img: string,
  more: Partial<Option> = {},
): Option => ({ label, type: "link", navigate, color, img, isNeedToken: everybody, ...more });

/** Where visitors may try the games. */
export const trial: Option = option("试玩", "", "#007aff", "", {
  type: "tryPlay",
  icon: "game-controller",
  isNeedToken: guests,
});

const misapa = (picture: string) => `app/template/misapa01/images/${picture}.png`;
/**
 * Login and 个人中心 share the picture "reg" but never appear together. Of the seven options a guest
 * sees five and a member six.
 */
export const misapaOptions: readonly Option[] = [
  option("充值", "Wallet", "#edb93f", misapa("recharge")),
  option("提现", "Wallet", "#edb93f", misapa("withdrawal"), { param: { type: "withdrawal" } }),
  option("登入/注册", "Login", "#77674d", misapa("reg"), { isNeedToken: guests }),
  option("投注记录", "BettingPlatform", "#77674d", misapa("bet"), { isNeedToken: members }),
  option("优惠活动", "Activities", "#e62e25", misapa("preferential")),
  option("在线客服", "", "#52b653", misapa("service"), { type: "kefu" }),
  option("个人中心", "My", "#007aff", misapa("reg"), { isNeedToken: members }),
];
