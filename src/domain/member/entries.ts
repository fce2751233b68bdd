import { isOn } from "@/common/logic/isOn";
import type { RouteName, RouteParams } from "@/shell/routes";
import type { MyPageGroup, ServiceConfig, Texts } from "@/store/config/types";

/** What decides which entries of the personal centre a member is offered. */
export interface Site {
  service: Partial<ServiceConfig>;
  texts: Texts;
  /** The activity centre is open. */
  hasActivities: boolean;
  /** There are games that members move money to first. */
  hasTransfers: boolean;
  isAgent: boolean;
}

/** What a press on an entry does. */
export type Action =
  { open: string; params?: object } | { browse: unknown } | "customerService" | "clearCache";

interface Listed {
  icon: string;
  /** In place of the operator's word for the entry. */
  label?: string;
  isOffered?: (site: Site) => boolean;
  press: Action | ((label: string, site: Site) => Action);
}

const page = <N extends RouteName>(open: N, params?: RouteParams[N]): Action => ({ open, params });

const service =
  (name: keyof ServiceConfig) =>
  ({ service }: Site): boolean =>
    isOn(service[name]);

const takesTransfers = ({ hasTransfers }: Site) => hasTransfers;

/** A help page has the name of its entry. */
const help = (menuName: string) => page("Financial", { menuName });

const opensAccounts = ({ service }: Site) =>
  // The number 0 doesn't count: platforms send it where the parameter has never been set.
  isOn(service.is_open_porxy_create_user) || service.is_account_as_promote_code === "0";

/** Everything that a personal centre can offer, by the group that it belongs to. */
const catalogue = {
  amount: {
    wallet: { icon: "wallet-outline", press: page("Wallet", { type: "recharge" }) },
    withdrawal: { icon: "card-outline", press: page("Wallet", { type: "withdrawal" }) },
    transfer: {
      icon: "swap-horizontal-outline",
      isOffered: takesTransfers,
      press: page("Transfer"),
    },
    yeb: { icon: "lock-closed-outline", isOffered: service("is_open_yeb"), press: page("Yeb") },
    balanceIncome: {
      icon: "trending-up-outline",
      isOffered: service("is_open_balance_income"),
      press: page("BalanceIncome"),
    },
    transfertomember: {
      icon: "paper-plane-outline",
      label: "转账",
      isOffered: service("is_open_transfer"),
      press: page("TransferToMember"),
    },
  },
  record: {
    bettingplatform: { icon: "document-text-outline", press: page("BettingPlatform") },
    rechargeWithdrawalRecord: { icon: "receipt-outline", press: page("RechargeWithdrawalRecord") },
    billChangeRecord: { icon: "swap-vertical-outline", press: page("BillChangeRecord") },
    personalReport: {
      icon: "bar-chart-outline",
      press: page("PersonalStatement", { type: "personal" }),
    },
    checkRegister: {
      icon: "calendar-outline",
      isOffered: service("is_open_sign"),
      press: page("CheckRegister"),
    },
    redbag: { icon: "gift-outline", isOffered: service("is_open_red_bag"), press: page("Redbag") },
    integralExchange: { icon: "ribbon-outline", press: page("IntegralExchange") },
    activity: {
      icon: "clipboard-outline",
      isOffered: ({ service }) => Boolean(service.act_handle_hall_url),
      press: (_label, { service }) => ({ browse: service.act_handle_hall_url }),
    },
    memberActivity: {
      icon: "trophy-outline",
      isOffered: ({ hasActivities }) => hasActivities,
      press: page("ActivitiesHome"),
    },
    PrizeWheel: {
      icon: "aperture-outline",
      label: "大转盘",
      isOffered: service("is_open_lucky_wheel"),
      press: page("PrizeWheel"),
    },
  },
  proxy: {
    userManage: { icon: "people-outline", press: page("userManage") },
    openingAccountCenter: {
      icon: "person-add-outline",
      isOffered: opensAccounts,
      press: page("openingAccount"),
    },
    proxyCommission: { icon: "cash-outline", press: page("ProxyCommission") },
    teamReport: { icon: "stats-chart-outline", press: page("PersonalStatement", { type: "team" }) },
  },
  manage: {
    safeCenter: { icon: "shield-checkmark-outline", press: page("SafeCenter") },
    preferential: { icon: "pricetags-outline", press: page("Activities") },
    kefu: { icon: "headset-outline", press: "customerService" },
    messageCenter: { icon: "chatbubble-ellipses-outline", press: page("MessageCenter") },
    clearStorage: { icon: "trash-outline", press: "clearCache" },
    feedback: { icon: "create-outline", press: page("Feedback") },
  },
  finance: {
    walletCourse: { icon: "download-outline", press: help },
    withdrawalCourse: { icon: "push-outline", press: help },
    transferCourse: { icon: "repeat-outline", isOffered: takesTransfers, press: help },
  },
} satisfies Record<string, Record<string, Listed>>;

export type GroupKey = keyof typeof catalogue;
export type EntryKey = { [G in GroupKey]: keyof (typeof catalogue)[G] }[GroupKey];

/** Where a template offers an entry on other terms than the catalogue. */
export type Changes = Partial<Record<EntryKey, Partial<Listed>>>;

/** The help pages by their usual names, whatever the operator calls the entries. */
export const usualHelp: Changes = {
  walletCourse: { press: help("如何充值") },
  withdrawalCourse: { press: help("如何提款") },
  transferCourse: { label: "如何转账", press: help("如何转账") },
};

/** Transfers also where no game takes any. */
export const anyTransfer: Changes = { transfer: { isOffered: () => true } };

export interface Entry {
  key: string;
  label: string;
  icon: string;
  action: Action;
}

const isGroup = (key: string): key is GroupKey => key in catalogue;

/** What of a group a member is offered: of the whole group, or of these entries, in their order. */
export function offeredEntries(
  group: GroupKey,
  site: Site,
  changes: Changes = {},
  keys: readonly string[] = Object.keys(catalogue[group]),
): Entry[] {
  const listed: Record<string, Listed | undefined> = catalogue[group];
  return keys.flatMap((key) => {
    const usual = listed[key];
    if (!usual) return [];
    const { icon, label, isOffered, press } = { ...usual, ...changes[key as EntryKey] };
    if (isOffered && !isOffered(site)) return [];
    const shown = label ?? site.texts[key as keyof Texts].name;
    const action = typeof press === "function" ? press(shown, site) : press;
    return [{ key, label: shown, icon, action }];
  });
}

export interface EntryGroup {
  key: GroupKey;
  /** Empty for a group without a title bar. */
  title: string;
  entries: Entry[];
}

/** The operator's groups of entries. */
export function configuredGroups(
  groups: readonly MyPageGroup[],
  site: Site,
  leftOut: readonly string[] = [],
): EntryGroup[] {
  return groups.flatMap(({ key, name, isEnable, items }) => {
    if (!isGroup(key) || !isOn(isEnable) || leftOut.includes(key)) return [];
    if (key === "proxy" && !site.isAgent) return [];
    const keys = items.filter((item) => isOn(item.isEnable)).map((item) => item.key);
    const entries = offeredEntries(
      key,
      site,
      {},
      keys.filter((entry) => !leftOut.includes(entry)),
    );
    return entries.length > 0 || name ? [{ key, title: name, entries }] : [];
  });
}

const fixedTitles = {
  record: "我的记录",
  proxy: "代理管理",
  manage: "管理中心",
  finance: "财务便捷",
} satisfies Partial<Record<GroupKey, string>>;

/** The groups of the templates that the operator doesn't arrange. */
export function fixedGroups(site: Site): EntryGroup[] {
  const leftOut = ["checkRegister", "redbag", "clearStorage"];
  return (Object.keys(fixedTitles) as (keyof typeof fixedTitles)[])
    .filter((key) => key !== "proxy" || site.isAgent)
    .map((key) => ({
      key,
      title: fixedTitles[key],
      entries: offeredEntries(key, site, usualHelp).filter((entry) => !leftOut.includes(entry.key)),
    }));
}
