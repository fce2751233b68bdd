import { colord } from "colord";
import { createTheme, type Theme, type ThemeBase } from "@/store/config/theme";

/** A colour that is so many percent lighter. */
export function lighter(colour: string, percent: number): string {
  const { h, s, l, a } = colord(colour).toHsl();
  return colord({ h, s, l: Math.min(100, l * (1 + percent / 100)), a }).toRgbString();
}

/** A colour that lets so many percent through. */
export const sheer = (colour: string, percent: number): string => {
  const read = colord(colour);
  return read.alpha(read.alpha() * (1 - percent / 100)).toRgbString();
};

/** A category that isn't the chosen one, on dark sites. */
export const restInDark = ({ text333, text757575, bg4 }: Theme) => ({
  text: text333,
  icon: text757575,
  ground: [bg4, bg4] as const,
});

/** The same for tabs that stand beside what they choose. */
export const sideRestInDark = ({ text333, bg4, borderColor }: Theme) => ({
  text: text333,
  fill: [bg4, bg4] as const,
  border: borderColor,
});

/** What a home paints with that is light whatever the site is. */
export const lightSkin = (own: Partial<ThemeBase>): Theme => createTheme(own);

/** What a home paints with that is dark whatever the site is. */
export const darkSkin = (own: Partial<ThemeBase>): Theme => createTheme(own, true);
