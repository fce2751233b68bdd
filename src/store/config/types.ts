/*
 * Derives the configuration's types from the declared sections, so that a field is declared once,
 * as a value, and its type follows. `Configuration` reads each section's shape, `AppConfig` wraps
 * the results in records, and the names after them pick single sections or the entries inside one.
 * The imports are all `import type`, so none of this is left at run time.
 */
import type { Shape, Value } from "@/common/logic/shape";
import type { sections } from "./sections";
import type {
  bottomTab,
  floatIcon,
  gameAccess,
  gameTab,
  lotteryMenuEntry,
  menuOption,
  myPageGroup,
  myPageRoute,
  quickEntry,
  recommendItem,
  sideMenuEntry,
  templates,
} from "./sections/app";
import type { parameters } from "./sections/parameters";
import type { payLink, payType } from "./sections/payTypes";

export type { Loose } from "@/common/logic/shape";

/** The operator's configuration as screens find it; `sections.ts` declares it. */
export type Configuration = {
  /**
   * Both type arguments of the section's `Shape` are inferred, and their union makes readers
   * handle either. A section that is no `Shape` becomes `never`, to which nothing can be assigned.
   */
  [Key in keyof typeof sections]: (typeof sections)[Key] extends Shape<infer Fit, infer Absent>
    ? Fit | Absent
    : never;
};

export interface ConfigRecord<T> {
  configKey?: string;
  configValue: T;
}

/** Configuration key to its record. */
export type AppConfig = { [Key in keyof Configuration]: ConfigRecord<Configuration[Key]> };

export type SiteConfig = Configuration["site_config"];
export type AppConfigValue = Configuration["app_config"];
export type CommonConfig = Configuration["common_config"];
export type PendRechargeConfig = Configuration["pend_recharge_config"];
/** Display texts that the operator may rename. */
export type Texts = Configuration["app_my_config"];

export type Templates = Value<typeof templates>;
export type BottomTab = Value<typeof bottomTab>;
/**
 * `NonNullable` comes first because a union with null or undefined cannot be indexed by `number`.
 */
export type TabLink = NonNullable<BottomTab["hrefList"]>[number];
export type PageButton = NonNullable<TabLink["actionButtons"]>[number];
export type SideMenuEntry = Value<typeof sideMenuEntry>;
export type GameAccess = Value<typeof gameAccess>;
export type MyPageRoute = Value<typeof myPageRoute>;
export type MyPageGroup = Value<typeof myPageGroup>;
export type LotteryMenuEntry = Value<typeof lotteryMenuEntry>;
export type QuickEntry = Value<typeof quickEntry>;
export type MenuOption = Value<typeof menuOption>;
export type RecommendItem = Value<typeof recommendItem>;
export type GameTab = Value<typeof gameTab>;
export type PayType = Value<typeof payType>;
export type PayLink = Value<typeof payLink>;
export type FloatIcon = Value<typeof floatIcon>;

export interface UploadHosts {
  /**
   * One or more hosts, split at commas by `uploadHostList`: "a,b" gives two, an empty text none.
   */
  domains: string;
  paramType: string;
}

/** The system parameters. */
export type ServiceConfig = Value<typeof parameters>;
