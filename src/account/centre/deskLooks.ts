/*
 * Holds the colours of the three desk templates, one function per template name, each returning a
 * complete DeskLook. The functions differ in how much they take from the site's theme: vesaqu uses
 * none of it, nisasi takes most colours from it and adapts to dark sites, and posaga takes only
 * the header's. Optional parts of a look do more than colour, since leaving one out also decides
 * whether or how that part is shown.
 */
import { colord } from "colord";
import type { BadgeLook } from "@/domain/member/LevelBadge";
import type { WelcomeLook } from "@/domain/member/Welcome";
import type { Theme } from "@/store/config/theme";
import type { CardLook } from "./parts/CentreCard";
import type { TileLook } from "./parts/Entries";
import type { ToolLook } from "./parts/HeaderTool";

/**
 * The two stops of a gradient. Giving the same colour twice yields an even ground, as several of
 * the occasions do.
 */
export type Gradient = readonly [string, string];

export interface DeskLook {
  /** Over the theme's header, where it has no ground of its own. */
  header: { ground?: string; title: string; tools: ToolLook };
  member: {
    ground: string;
    /** The words that let a guest in. */
    link: string;
    name: string;
    envelope: string;
    balance: string;
    commission: string;
    /** Before the balance. */
    purse?: string;
    badge: BadgeLook;
    /**
     * Exactly two gradients, told apart by their position, so their order must not change.
     */
    occasions: readonly [Gradient, Gradient];
  };
  /** The box for members who have never paid in. */
  welcome?: WelcomeLook;
  money: { ground: string; tiles: TileLook };
  /** Records in a list that folds; absent: in a panel, as everything else. */
  records?: {
    bar: Gradient;
    title: string;
    ground: string;
    icon: string;
    label: string;
    line?: string;
  };
  /**
   * The general look of panels and their tiles; the money entries have a look of their own above,
   * without a title or line colour.
   */
  card: { panel: CardLook; tiles: TileLook };
  /** The button that logs out; absent: that is left to the settings. */
  logOut?: { ground: string; text: string; border?: string };
}

const night = "#30303b";
const pale = "#d8d8d8";

/** All in the colour that can be read on the site's own header. */
const onSiteHeader = ({ headerColor }: Theme): DeskLook["header"] => ({
  title: headerColor,
  tools: { icon: headerColor, label: headerColor },
});

/**
 * The keys are the template names, and no wider type is declared for the object, so a lookup with
 * an unknown name fails to compile.
 */
export const deskLooks = {
  // Takes no theme, so this template looks the same on every site. Its tile icons are a list of
  // five colours that take turns, while the money icons share a single one.
  vesaqu: (): DeskLook => ({
    header: {
      ground: "#1f1f1f",
      title: pale,
      tools: { icon: "#ffba9e", label: "#a7a7a7" },
    },
    member: {
      ground: "#1f1f1f",
      link: "#ffcab2",
      name: pale,
      envelope: "#f3a789",
      balance: "#fff",
      commission: "#a7a7a7",
      purse: "#d8a96e",
      badge: { colours: ["#e8b99e", "#dca382"], text: "#624e4c" },
      occasions: [
        ["#4a4b64", "#4a4b64"],
        ["#4a4b64", "#4a4b64"],
      ],
    },
    welcome: { colours: ["#ffe3c7", "#f6bf94"], text: "#a76434" },
    money: { ground: night, tiles: { icon: "#e2b28b", label: pale } },
    records: {
      bar: ["#715858", "#3c4359"],
      title: pale,
      ground: night,
      icon: "#e2b28b",
      label: pale,
      line: "#46484c",
    },
    card: {
      panel: { ground: night, title: pale, line: "#46484c" },
      tiles: { icon: ["#f0a07c", "#7cb8f0", "#8fd6a4", "#e9c46a", "#c39bf0"], label: pale },
    },
    logOut: { ground: "#181818", text: "#ff5d5d", border: "#49495a" },
  }),

  nisasi: (theme: Theme): DeskLook => {
    // The "as const" makes this a pair. Without it the type would be string[], which does not fit
    // the two-colour types it is used for below.
    const filled = [colord(theme.themeColor).lighten(0.15).toHex(), theme.themeColor] as const;
    // The site counts as dark by the lightness of its panel ground. Only colours that would clash
    // with one of the two kinds are switched on it; the rest follow the theme directly.
    const isDark = colord(theme.bg3).isDark();
    return {
      header: onSiteHeader(theme),
      member: {
        ground: isDark ? theme.bg2 : "#fff",
        link: theme.themeColor,
        name: isDark ? theme.text333 : "#61769c",
        envelope: theme.themeColor,
        balance: theme.text333,
        commission: theme.text757575,
        badge: { colours: filled, text: "#fff" },
        occasions: [
          [theme.themeColor, theme.themeColor],
          ["#ffc42c", "#ffc42c"],
        ],
      },
      welcome: { colours: filled, text: "#fff" },
      money: { ground: theme.bg3, tiles: { icon: theme.themeColor, label: theme.text333 } },
      records: {
        bar: isDark ? [theme.bg4, theme.bg3] : ["#fff", "#f6f8ff"],
        title: theme.text333,
        ground: theme.bg3,
        icon: isDark ? theme.text757575 : "#394875",
        label: theme.text333,
      },
      card: {
        panel: { ground: theme.bg3, title: theme.text333, line: theme.borderColor },
        tiles: { icon: theme.themeColor, label: theme.text333 },
      },
      logOut: { ground: theme.bottomBgColor, text: theme.themeColor },
    };
  },

  // Leaves out the welcome box, the folding records and the logout button, so the records go into
  // a panel and logging out is left to the settings. One ground and one set of tile colours serve
  // both the money entries and the other panels.
  posaga: (theme: Theme): DeskLook => {
    const ground = "#26262c";
    const tiles = { icon: "#e9c08f", label: "#c5c5c5", disc: "#3a3a43" };
    return {
      header: onSiteHeader(theme),
      member: {
        ground,
        link: "#e9c08f",
        name: "#eee",
        envelope: "#e9c08f",
        balance: "#fff",
        commission: "#aaa",
        purse: "#e9c08f",
        badge: { colours: ["#f7a94b", "#ee7b30"], text: "#fff" },
        occasions: [
          ["#f0655b", "#cf2f36"],
          ["#f0655b", "#cf2f36"],
        ],
      },
      money: { ground, tiles },
      card: { panel: { ground, title: "#ddd", line: "#3d3d46" }, tiles },
    };
  },
};
