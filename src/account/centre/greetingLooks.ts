/*
 * Gives the colours of the two greeting templates, one function per name, both built from the
 * site's theme. The first keeps the theme's own panel colours and lets the member box lie on the
 * header's gradient. The second sets brown panels against the main colour and reverses this for
 * the money panel.
 */
import { colord } from "colord";
import type { Theme } from "@/store/config/theme";
import type { CardLook } from "./parts/CentreCard";
import type { TileLook } from "./parts/Entries";

/**
 * The two optional grounds are a choice: without one, the part shows what lies behind it.
 */
export interface GreetingLook {
  page: string;
  header: { ground?: string; colour: string };
  /** The box about the member, on the header's gradient where it has no ground of its own. */
  member: { ground?: string; text: string; done: string; track: string };
  /** The buttons for the check-in and the red bags. */
  occasions: { text: string; grounds: readonly [string, string] };
  figures: { ground: string; title: string; amount: string; line: string };
  /** Panels of entries; the one about money may stand out. */
  card: { panel: CardLook; tiles: TileLook };
  money: { panel: CardLook; tiles: TileLook };
}

const brown = "rgb(37, 27, 18)";

export const greetingLooks = {
  sasani1: (theme: Theme, isDark: boolean): GreetingLook => {
    const panel = { ground: theme.bg3, title: theme.text333, line: theme.borderColor };
    // The disc is the icon's own colour at a tenth of its opacity, so a tile needs just one colour
    // to be given. The money tiles use this to change icon and disc together on a dark site.
    const tiles = (icon: string) => ({
      icon,
      label: theme.text333,
      disc: colord(icon).alpha(0.1).toRgbString(),
    });
    return {
      page: theme.bgeee,
      header: { colour: theme.headerColor },
      member: {
        text: theme.headerColor,
        done: theme.headerColor,
        track: colord(theme.headerColor).alpha(0.3).toRgbString(),
      },
      occasions: {
        text: theme.headerColor,
        grounds: ["rgba(255, 255, 255, 0.22)", "rgba(255, 255, 255, 0.22)"],
      },
      figures: {
        ground: theme.bg3,
        title: theme.text757575,
        amount: theme.text333,
        line: theme.borderColor,
      },
      card: { panel, tiles: tiles(theme.themeColor) },
      money: { panel, tiles: tiles(isDark ? "#fbce83" : theme.themeColor) },
    };
  },

  Pasane: (theme: Theme): GreetingLook => {
    // Both shift the lightness of the main colour and stop at the ends of the scale. A colour at
    // 50% becomes 70% here, and the darkening by 70 points below takes it to 0%, which is black;
    // one at 80% would end at 10%. The dark shade is meant to be read on the main colour itself.
    const light = colord(theme.themeColor).lighten(0.2).toHex();
    const dark = colord(theme.themeColor).darken(0.7).toHex();
    return {
      page: theme.bgeee,
      header: { ground: theme.bgeee, colour: theme.themeColor },
      member: {
        ground: theme.bgeee,
        text: theme.themeColor,
        done: theme.themeColor,
        track: colord(theme.themeColor).alpha(0.25).toRgbString(),
      },
      occasions: { text: "#fff", grounds: ["#ca7f00", "#7d2121"] },
      figures: { ground: brown, title: light, amount: light, line: "rgba(255, 255, 255, 0.15)" },
      card: {
        panel: { ground: brown, title: theme.themeColor, line: "rgba(255, 255, 255, 0.15)" },
        tiles: { icon: theme.themeColor, label: theme.themeColor },
      },
      money: {
        panel: { ground: theme.themeColor, title: dark, line: dark },
        tiles: { icon: dark, label: dark },
      },
    };
  },
};
