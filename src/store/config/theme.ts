import { colord } from "colord";
import { createContext, use } from "react";
import { useSelector } from "react-redux";
import { list, loose, number, record, Shape } from "@/common/logic/shape";
import type { RootState } from "../index";

/** The colours and sizes that every screen styles itself with. */
export interface ThemeBase {
  themeColor: string;
  secondaryColor: string;
  secondaryTransparentColor: string;
  /** Text on areas filled with the main colour. */
  frontColor: string;
  frontTransparentColor: string;
  headerBgColor: string;
  /** Large coloured headers (wallet, records, points); empty means `headerBgColor`. */
  pageHeaderBgColor: string;
  pageHeaderColor: string;
  headerColor: string;
  bottomBgColor: string;
  bottomFrontColor: string;
  /** Unselected tabs. */
  bottominActiveFrontColor: string;
  borderColor: string;
  buttonColor: string;
  buttonFrontColor: string;
  bottomShadow: boolean;
  gray: string;
  appBackgroundColor: string;
  barStyle: "light-content" | "dark-content" | "default";
  lotteryHall: {
    periodsNumberColor: string;
    noDrawingNumberBgColor: string;
    noDrawingNumberTextColor: string;
  };
  lottery: { ballBgColor: string[]; ballTextColor: string };
  tabbarStyle: Record<string, unknown>;
  labelStyle: { fontSize: number };
  tabStyle: Record<string, unknown>;
  bg1: string;
  bg2: string;
  bg3: string;
  bg4: string;
  bgeee: string;
  textFFF: string;
  text333: string;
  text8b8b8b: string;
  text757575: string;
  /** Operator only: how large the icons of the bottom tabs are drawn. */
  bottomTabIconSize?: number;
  /** Operator only: colour of the selected tab. */
  bottomActiveFrontColor?: string;
  /** Operator only: colours separated by commas make the page headers a gradient. */
  headerBgColorGradient?: string;
  /** Operator only: header and logo of the light login and register screens. */
  headerLoginBgColor?: string;
  /** Operator only: around the banners of a home that lays them on a ground of their own. */
  homeBannerBgColor?: string;
}

export interface Theme extends ThemeBase {
  isDark: boolean;
  tabBar: { activeTintColor: string; inactiveTintColor: string };
  headerBar: { backgroundColor: string };
  headerBarTitle: { color: string };
  RechargeWithdrawalIcon: string;
}

export const theme: Readonly<ThemeBase> = {
  themeColor: "#db443c",
  secondaryColor: "#FFC600",
  secondaryTransparentColor: "rgba(255, 198, 0, 0.7)",
  frontColor: "#fff",
  frontTransparentColor: "rgba(255, 255, 255, 0.7)",
  headerBgColor: "rgba(0, 0, 0, 0)",
  pageHeaderBgColor: "",
  pageHeaderColor: "",
  headerColor: "#FFF",
  bottomBgColor: "#FFF",
  bottomFrontColor: "#333333",
  bottominActiveFrontColor: "#999999",
  borderColor: "#e6e6e6",
  buttonColor: "#db443c",
  buttonFrontColor: "#FFF",
  bottomShadow: false,
  gray: "#eee",
  appBackgroundColor: "#EEEEEE",
  barStyle: "light-content",
  lotteryHall: {
    periodsNumberColor: "#db443c",
    noDrawingNumberBgColor: "#db443c",
    noDrawingNumberTextColor: "#FFF",
  },
  lottery: { ballBgColor: ["#db443c", "#ff3c3c"], ballTextColor: "#FFF" },
  tabbarStyle: {},
  labelStyle: { fontSize: 12 },
  tabStyle: {},
  bg1: "#FFF",
  bg2: "#FFF",
  bg3: "#FFF",
  bg4: "#FFF",
  bgeee: "#EEE",
  textFFF: "#FFF",
  text333: "#333",
  text8b8b8b: "#8b8b8b",
  text757575: "#757575",
};

export const darkModeTheme: Readonly<ThemeBase> = {
  ...theme,
  themeColor: "#c49963",
  frontColor: "#c5c5c5",
  headerBgColor: "#181818",
  headerColor: "#c5c5c5",
  bottomBgColor: "#181818",
  bottomFrontColor: "#cb5945",
  bottominActiveFrontColor: "#8b8b8b",
  borderColor: "rgba(155,155,155,.2)",
  buttonColor: "#575757",
  buttonFrontColor: "#c5c5c5",
  bg1: "#181818",
  bg2: "#1e1e1e",
  bg3: "#212121",
  bg4: "#2f2f2f",
  bgeee: "#181818",
  textFFF: "#c5c5c5",
  text333: "#c5c5c5",
  text757575: "#8b8b8b",
};

const trimmed = new Shape(
  (value) => (typeof value === "string" ? value.trim() : undefined),
  undefined,
);
/** An empty text is none: the usual colour stands. */
const colour = new Shape((value) => trimmed.fit(value) || undefined, undefined);
/** A ball's gradient needs two colours. */
const gradient = new Shape((value) => {
  const colours = list(colour).fit(value);
  return colours && colours.length > 1 ? colours : undefined;
}, undefined);

/** The shape of a standard value: what stands in place of it has to be of its kind. */
function like(standard: unknown): Shape<unknown> {
  if (typeof standard === "string") return colour;
  if (typeof standard === "number") return number;
  if (typeof standard === "boolean") return loose;
  if (Array.isArray(standard)) return gradient;
  const fields = Object.entries(standard as object);
  return record(Object.fromEntries(fields.map(([field, value]) => [field, like(value).or(value)])))
    .optional;
}

/** The fields that an operator may set. */
const overridden = record({
  ...Object.fromEntries(Object.entries(theme).map(([field, value]) => [field, like(value)])),
  // Left empty, the selected tab has the colour of the header.
  bottomFrontColor: trimmed,
  bottomTabIconSize: number,
  bottomActiveFrontColor: colour,
  headerBgColorGradient: colour,
  headerLoginBgColor: colour,
  homeBannerBgColor: colour,
});

/** Derives what tab bar and headers use. */
const finish = (base: ThemeBase, isDark: boolean): Theme => ({
  ...base,
  isDark,
  tabbarStyle: { ...base.tabbarStyle, overflow: "visible", backgroundColor: base.bottomBgColor },
  tabBar: {
    activeTintColor: base.bottomActiveFrontColor || base.bottomFrontColor || base.headerBgColor,
    inactiveTintColor: base.bottominActiveFrontColor,
  },
  headerBar: { backgroundColor: base.headerBgColor },
  headerBarTitle: { color: base.headerColor },
  pageHeaderBgColor: base.pageHeaderBgColor || base.headerBgColor,
  pageHeaderColor: base.pageHeaderColor || base.headerColor,
  RechargeWithdrawalIcon: isDark ? "#dbbb7d" : base.themeColor,
});

/**
 * Lays the operator's colours over the light or the dark record. Any truthy `dark` means dark, the
 * text "0" too: operators rely on it.
 */
export function createTheme(sent: unknown = {}, dark: unknown = false): Theme {
  const overrides = overridden.read(sent) as Partial<ThemeBase>;
  const usual = dark ? darkModeTheme : theme;
  const base: ThemeBase = { ...usual, ...overrides };
  // The usual header has the colour of the tab bar, or none: the selected tab would not be seen.
  if (!overrides.headerBgColor) base.bottomFrontColor ||= usual.bottomFrontColor;
  if (dark) {
    // The dark page background is fixed; an operator's own one colours the grey sections instead.
    base.appBackgroundColor = "#eee";
    if (overrides.appBackgroundColor) base.bgeee = overrides.appBackgroundColor;
  }
  return finish(base, Boolean(dark));
}

/** A finished theme as the phone has kept it; the usual one where it has none. */
export function restoreTheme(kept: unknown): Theme {
  const held = overridden.read(kept) as Partial<Theme>;
  const isDark = held.isDark === true;
  return finish({ ...(isDark ? darkModeTheme : theme), ...held }, isDark);
}

/**
 * The header's colour, as a ground for white words; the main one where the header is too pale for
 * them, or has only a gradient.
 */
export function groundForWhite({ headerBgColor, themeColor }: Theme): string {
  const header = colord(headerBgColor);
  const isPale = header.alpha() < 0.5 || header.brightness() > 0.7;
  return isPale ? themeColor : headerBgColor;
}

const ThemeHere = createContext<Theme | undefined>(undefined);

/** Around a page whose colours are its own, whatever the site's are: all that stands in it has them. */
export const ThemeScope = ThemeHere.Provider;

export function useTheme(): Theme {
  const site = useSelector((state: RootState) => state.App.theme);
  return use(ThemeHere) ?? site;
}
