/*
 * Builds the looks of three homes that share one shape, from the member's panel down to the
 * podium. `vesaqu` paints from a dark skin and fixed colours, whatever the site's theme is;
 * `nisasi` and `gasatu2` derive theirs from the theme they are given. Each look also names a tab
 * row component, which draws later and, for those two, reads the theme itself with `useTheme`.
 * Those homes therefore match their tabs only if they are given the same theme that `useTheme`
 * returns.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { outsideTabs, titledTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { groundForWhite, type Theme, useTheme } from "@/store/config/theme";
import { CategoryTabs } from "../sections/CategoryTabs";
import { nisasiEntries, usualPanelEntries, vesaquEntries } from "../sections/entries/ownEntries";
import type { SlotJackpotLook } from "../sections/jackpot/SlotJackpot";
import type { MemberPanelLook } from "../sections/MemberPanel";
import type { PodiumLook } from "../sections/WinnersPodium";
import { darkSkin, lighter, sheer } from "./colours";

/** What tells the homes with a member's panel from each other. */
export interface PanelHomeLook {
  /** Colours of its own for all that stands in it. */
  skin?: Theme;
  /** Of its own header, in design units. */
  barHeight: number;
  /** The operator can't put the usual header in its place. */
  keepsBar?: boolean;
  panel: MemberPanelLook;
  /** The draws of the forum's lotteries stand below it, where the operator wants them. */
  hasDraws?: boolean;
  /**
   * Its `TabRow` has to be a component declared at module level. Looks are built anew on each
   * call, and a component made inside one would be a new type to React, which would then mount the
   * tabs afresh.
   */
  games: GamesLook;
  jackpot: SlotJackpotLook;
  podium: PodiumLook;
}

const tabs = [...titledTabs("lottery", "credit", "hotLottery"), ...outsideTabs];

/**
 * Spread first into the games of each home below, so what a home sets after it wins. `satisfies`
 * checks the fields against `GamesLook` but keeps their narrower types.
 */
const common = { tabs, alwaysTabs: true, scrollsToTabs: true } satisfies GamesLook;

const gold = "#e8b872";
const card = "#262833";
const line = "#3a3c4a";
/**
 * Made once, when the module loads, so each `vesaqu()` hands out the same theme object. Colours
 * not named here are left to `createTheme`.
 */
const vesaquSkin = darkSkin({
  themeColor: gold,
  headerBgColor: "#20212b",
  headerBgColorGradient: "#2b2d3a,#17181f",
  headerColor: "#f4e3c8",
  borderColor: line,
  bg1: "#1b1c25",
  bg2: card,
  bg3: "#1b1c25",
  bg4: "#30323f",
  text333: "#e6e6ee",
  text757575: "#9a9caa",
});

/**
 * Takes its colours from the skin and the constants rather than from `useTheme`, so a light site
 * doesn't change the row.
 */
const VesaquTabs = (row: GameTabRowProps) => (
  <CategoryTabs
    {...row}
    look={{
      height: 140,
      icon: 50,
      ground: vesaquSkin.headerBgColor,
      rest: { text: "#c9cad6", icon: "#8d8f9e" },
      chosen: { text: gold, icon: gold },
      mark: gold,
    }}
  />
);

/**
 * Needs no theme, yet is a function like the other two: one without parameters can stand wherever
 * a function that gets the theme is expected.
 */
export const vesaqu = (): PanelHomeLook => ({
  skin: vesaquSkin,
  barHeight: 116,
  keepsBar: true,
  panel: {
    notice: gold,
    member: {
      nameSize: 30,
      badge: { colours: ["#f6dcae", gold], text: "#5d3a10", isSecondary: true },
      envelope: gold,
      purse: gold,
      welcome: { colours: ["#f6dcae", gold], text: "#5d3a10" },
    },
    guest: { ground: card, link: gold },
    entries: { defTabs: vesaquEntries },
  },
  games: {
    ...common,
    TabRow: VesaquTabs,
    ground: vesaquSkin.bg1,
    keepsGround: true,
    platforms: { pictures: "vesaqu", height: 210 },
    lotteries: { flame: { color: gold } },
  },
  jackpot: { ground: card, title: gold, amount: "#ffd98a", text: "#c9cad6" },
  podium: {
    ground: card,
    ribbon: { colours: ["#f6dcae", gold], text: "#5d3a10" },
    place: { colours: ["#3a3c4a", "#2b2d38"], border: line },
    text: "#e6e6ee",
    amount: gold,
  },
});

/** The headers of dark sites are dark: nothing would stand out. */
const strongColour = (theme: Theme): string =>
  theme.isDark ? theme.themeColor : groundForWhite(theme);

function NisasiTabs(row: GameTabRowProps) {
  const theme = useTheme();
  // Letters and icons are white in both states, so the ground alone shows which tab is chosen.
  const white = { text: "#fff", icon: "#fff" };
  const strong = strongColour(theme);
  // On light sites the lightness grows by 30 percent of itself: 40 becomes 52, and `lighter` stops
  // at 100. On dark sites the theme's own ground serves instead. Either colour is given twice in
  // the pair, which leaves an even ground.
  const rest = theme.isDark ? theme.bg4 : lighter(strong, 30);
  return (
    <CategoryTabs
      {...row}
      look={{
        height: 124,
        icon: 46,
        gap: 8,
        radius: 12,
        rest: { ...white, ground: [rest, rest] },
        chosen: { ...white, ground: [strong, strong] },
      }}
    />
  );
}

export const nisasi = (theme: Theme): PanelHomeLook => {
  const { themeColor, text333, bg2, bg4 } = theme;
  // The same rule as in `NisasiTabs`, so the titles of the jackpot and the chosen tab share one
  // colour.
  const strong = strongColour(theme);
  // Taking 90 percent away leaves an opaque colour with an alpha of 0.1. The podium's border takes
  // 70 away and so keeps 0.3, which makes it stand out from this ground.
  const pale = sheer(strong, 90);
  return {
    barHeight: 110,
    panel: {
      notice: themeColor,
      member: {
        badge: { colours: ["#ffd45c", "#ff9d3c"], text: "#fff", isSecondary: true },
        envelope: themeColor,
        purse: "#f0a23c",
        welcome: { colours: ["#ffb35c", "#f2603c"], text: "#fff" },
      },
      guest: { ground: bg4, link: text333 },
      entries: { defTabs: nisasiEntries, isFixed: true },
    },
    games: {
      ...common,
      TabRow: NisasiTabs,
      platforms: { pictures: "tusami01", height: 210, fillsRow: true },
      lotteries: { flame: { size: 32, color: themeColor } },
    },
    jackpot: { ground: pale, title: strong, amount: "#e5342f", text: text333 },
    podium: {
      ground: pale,
      ribbon: { colours: ["#ffb35c", "#f2603c"], text: "#fff" },
      place: { colours: [bg2, bg2], border: sheer(strong, 70) },
      text: text333,
      amount: "#e5342f",
    },
  };
};

function Gasatu2Tabs(row: GameTabRowProps) {
  const { isDark, bg4, borderColor, text757575, themeColor } = useTheme();
  // Only the colours are set here, because they depend on the theme; the shape of the frame stays
  // in the style sheet.
  const frame = { backgroundColor: bg4, borderColor: isDark ? borderColor : "#d6e6f5" };
  return (
    <View style={[styles.frame, frame]}>
      <CategoryTabs
        {...row}
        look={{
          height: 124,
          icon: 50,
          rest: { text: text757575, icon: "#a3a8b3" },
          chosen: { text: themeColor, icon: themeColor },
        }}
      />
    </View>
  );
}

export const gasatu2 = (theme: Theme): PanelHomeLook => {
  const { themeColor, text333, bg2, bg4, bgeee } = theme;
  // Serves both the badge and the welcome button. The first colour is the theme's with 35 percent
  // more lightness, so 40 becomes 54, and the second is the theme's own.
  const strong = { colours: [lighter(themeColor, 35), themeColor], text: "#fff" } as const;
  // The podium is painted with one colour at several strengths. For an opaque theme colour,
  // `sheer` with 97, 85 and 70 gives alphas of 0.03, 0.15 and 0.3, so a higher number means a
  // fainter colour.
  return {
    barHeight: 92,
    hasDraws: true,
    panel: {
      notice: themeColor,
      member: {
        nameSize: 30,
        badge: { ...strong, isSecondary: true },
        envelope: themeColor,
        messagesIcon: "vesaqu-notify",
        welcome: strong,
      },
      guest: { ground: bg4, link: themeColor },
      entries: {
        defTabs: usualPanelEntries,
        fillsEmpty: true,
        iconUri: "",
        linkItem: styles.entry,
        linkItemImage: styles.icon,
      },
    },
    games: {
      ...common,
      TabRow: Gasatu2Tabs,
      content: { backgroundColor: bgeee },
      platforms: { pictures: "gasatu2", height: 210, fillsRow: true },
      lotteries: {
        flame: { color: themeColor },
        barColor: themeColor,
        gameItemStyle: { backgroundColor: bg2 },
      },
    },
    jackpot: { ground: bg4, title: themeColor, amount: themeColor, text: text333 },
    podium: {
      ground: bg4,
      ribbon: { colours: [sheer(themeColor, 85), sheer(themeColor, 70)], text: themeColor },
      place: {
        colours: [sheer(themeColor, 97), sheer(themeColor, 85)],
        border: sheer(themeColor, 70),
      },
      text: text333,
      amount: themeColor,
    },
  };
};

/**
 * May stand below its users because they read it only when called, after the module has loaded. A
 * look turned into a constant would have to move below it. The frame has no bottom border and
 * rounds only its upper corners, so it stays open towards what follows.
 */
const styles = StyleSheet.create({
  entry: { height: Screen.width(132) },
  icon: { width: Screen.width(90), height: Screen.width(86), borderRadius: Screen.width(22) },
  frame: {
    marginHorizontal: Screen.width(12),
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: Screen.width(24),
    borderTopRightRadius: Screen.width(24),
    boxShadow: "0 -2px 8px rgba(90,130,170,0.12)",
  },
});
