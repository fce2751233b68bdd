/*
 * Describes how the login and register screens are drawn, one complete set of colours, sizes and
 * spacings for each skin. The table holds functions, and `lookOf` calls just the one that was
 * asked for, with the theme, the dark mode and the screen. Some skins take their colours from the
 * theme, others are fixed. Pieces that several skins share are spread into them first, and keys
 * written after the spread replace what it brought, whole objects at a time.
 */
import { colord } from "colord";
import type { ViewStyle } from "react-native";
import { Color } from "@/common/logic/colour";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { gradientColours, leftToRight } from "@/shell/header/gradient";
import { groundForWhite, type Theme } from "@/store/config/theme";
import type { FieldLook, Look, SkinName } from "./look";

/**
 * Taken off its object, so it runs without `this`. The shared constants below call it once, when
 * the module loads; the entries of the table call it each time a look is built.
 */
const w = Screen.width;
/** Red text on dark grounds. */
const paleRed = "#ff9b93";
/**
 * Only y changes from start to end, so each row has one colour across its whole width.
 */
const topToBottom = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } };

/**
 * A field with nothing but a line under it. `losafa` spreads this and then sets its own height,
 * which works only in that order.
 */
const line = (borderBottomColor: string): ViewStyle => ({
  height: w(104),
  borderBottomWidth: 1,
  borderBottomColor,
});

/**
 * Half the height as radius makes both ends half circles: 88 gives 44, the radius that the button
 * of `Tusami01` has, too.
 */
const pill = (height: number): ViewStyle => ({
  height: w(height),
  borderRadius: w(height / 2),
  paddingHorizontal: w(30),
});

/** Wide bars that change their colour while they are typed in. */
const focusBars = {
  form: { width: w(700), alignSelf: "center" },
  fields: { gap: w(24) },
  field: {
    style: { height: w(120), borderRadius: w(8), paddingHorizontal: w(28) },
    textSize: 30,
    iconSize: 40,
  },
} as const;

/**
 * The same object serves `vesaqu` and `posaga`, so a change here reaches both, and nobody may
 * write to it. While somebody types, the bar turns from white on dark to grey on white.
 */
const darkBars: FieldLook = {
  ...focusBars.field,
  eye: "#8b9096",
  hint: paleRed,
  colours: {
    ground: "#34393c",
    text: "#ffffff",
    placeholder: "#999999",
    icon: "#d2d2d3",
    divider: "#7c8083",
  },
  focused: {
    ground: "#ffffff",
    text: "#7b7b7b",
    placeholder: "#999999",
    icon: "#7b7b7b",
    divider: "#d5d7d9",
  },
};

/**
 * Used alone, this leaves width and radius of the border to the usual tick box.
 */
const clearBox: ViewStyle = { borderColor: "#999999", backgroundColor: "transparent" };
/**
 * Border and radius are plain units here, not scaled with the screen.
 */
const openFrame: ViewStyle = { ...clearBox, borderWidth: 2, borderRadius: 4 };

/**
 * Sets no ground: each skin that spreads it adds a colour of its own, or a transparent ground
 * beside a gradient.
 */
const wideButton: ViewStyle = { height: w(100), borderRadius: w(24) };

/** Lighter, but never so light that white text on it is lost. */
const lightened = (colour: string): string => {
  // Lightness runs from 0 to 100. A colour at 30 goes to 57; one at 50 would reach 95 and is held
  // at 68. Black stays black, as 0 times 1.9 is 0. Hue and saturation are kept, while transparency
  // is lost because only h, s and l are passed on.
  const { h, s, l } = colord(colour).toHsl();
  return colord({ h, s, l: Math.min(l * 1.9, 68) }).toHex();
};

/**
 * Everything a look may depend on. Entries that take no argument look the same under every theme
 * and on both screens.
 */
interface Site {
  theme: Theme;
  isDark: boolean;
  /** The register screen; else the login screen. */
  isRegister: boolean;
}

/**
 * Dark mode reads another key of the theme instead of darkening the usual colour.
 */
const pageColour = ({ theme, isDark }: Site) => (isDark ? theme.bgeee : theme.appBackgroundColor);

/**
 * The record has to hold every `SkinName`, so a name added to the list does not compile until it
 * has its entry here.
 */
const looks: Record<SkinName, (site: Site) => Look> = {
  // A gradient needs two colours at least, so without one in the theme the same colour stands
  // twice and gives an even ground. The negative margin pulls the form 120 up over the logo's
  // area, which is 480 high, and lets its round corners show against it. `hint` and `tickBox` stay
  // undefined in light mode.
  sasani1: ({ theme, isDark }) => ({
    page: theme.bg3,
    header: { ground: { fade: theme.headerBgColor }, colour: theme.headerColor, home: "icon" },
    picture: "page",
    logoGround: {
      colors: gradientColours(theme.headerBgColorGradient) ?? [
        theme.pageHeaderBgColor,
        theme.pageHeaderBgColor,
      ],
      ...leftToRight,
    },
    logo: { width: 500, height: 200, space: { height: w(480), paddingBottom: w(60) } },
    form: {
      flexGrow: 1,
      marginTop: -w(120),
      borderTopLeftRadius: w(40),
      borderTopRightRadius: w(40),
      paddingTop: w(40),
      paddingHorizontal: w(56),
      backgroundColor: theme.bg3,
    },
    fields: {},
    field: {
      style: line(theme.borderColor),
      textSize: 30,
      iconSize: 40,
      eye: isDark ? "#a5a5a5" : "#4c4c4c",
      hint: isDark ? paleRed : undefined,
      colours: {
        ground: "transparent",
        text: theme.text333,
        placeholder: "#999999",
        icon: isDark ? "#a5a5a5" : "#666666",
        divider: "transparent",
      },
    },
    tickBox: isDark ? { boxStyle: clearBox } : undefined,
    text: theme.text757575,
    link: theme.themeColor,
    submit: {
      style: { width: w(464), borderRadius: w(88), alignSelf: "center" },
      textSize: 30,
    },
  }),

  // The only skin with a picture of its own to fall back on. The pills bring no margin, so the gap
  // alone keeps them apart.
  Tusami01: () => ({
    page: "#000000",
    barStyle: "light-content",
    header: { ground: "shade", colour: "#ffffff", home: "icon" },
    picture: "page",
    usualPicture: "/app/template/tusami01/login/loginbg.png",
    logo: { width: 500, height: 200, space: { paddingTop: w(160), paddingBottom: w(70) } },
    form: { width: w(640), alignSelf: "center" },
    fields: { gap: w(30) },
    field: {
      style: pill(88),
      textSize: 28,
      iconSize: 42,
      eye: "#eeeeee",
      hint: paleRed,
      colours: {
        ground: "rgba(255,255,255,0.4)",
        text: "#ffffff",
        placeholder: "#dddddd",
        icon: "#ffffff",
        divider: "transparent",
      },
    },
    text: "#ffffff",
    link: "#ffffff",
    submit: { style: { borderRadius: w(44) }, textSize: 34, textColour: "#ffffff" },
  }),

  // The only skin with a card. Its tab and fields are see-through, white on the register screen
  // and black on the login screen, the fields about half as strong as the tab (0.2 to 0.4, 0.28 to
  // 0.55). The colours behind come from `groundForWhite`, since all text here is white.
  nesama: (site) => ({
    page: pageColour(site),
    barStyle: "light-content",
    header: { ground: "shade", colour: "#ffffff", home: "text" },
    picture: "page",
    card: {
      tab: site.isRegister ? "rgba(255,255,255,0.4)" : "rgba(0,0,0,0.55)",
      ground: groundForWhite(site.theme),
    },
    logoGround: {
      colors: [groundForWhite(site.theme), Color(groundForWhite(site.theme), 10)],
      ...topToBottom,
    },
    logo: {
      width: 400,
      height: 160,
      space: {
        flexGrow: 1,
        justifyContent: "flex-end",
        paddingTop: w(110),
        paddingBottom: w(110),
      },
    },
    form: {},
    fields: { gap: w(28) },
    field: {
      style: pill(90),
      textSize: 28,
      iconSize: 36,
      eye: "#eeeeee",
      hint: paleRed,
      colours: {
        ground: site.isRegister ? "rgba(255,255,255,0.2)" : "rgba(0,0,0,0.28)",
        text: "#ffffff",
        placeholder: "#d9d9d9",
        icon: "#ffffff",
        divider: "transparent",
      },
    },
    tickBox: {
      boxStyle: { width: w(32), height: w(32), borderWidth: 0, borderRadius: 4 },
      colour: "#333333",
    },
    text: "#ffffff",
    link: "#ffffff",
    submit: {
      style: { height: w(90), borderRadius: w(45) },
      textSize: 36,
      textColour: "#ffffff",
      bold: true,
    },
  }),

  // `focusBars` has to come first: its `field` has no colours and would otherwise replace
  // `darkBars`. Header and page share one colour, so no edge shows between them.
  vesaqu: () => ({
    ...focusBars,
    page: "#181818",
    barStyle: "light-content",
    header: { ground: "#181818", colour: "#ffffff", link: "#68abf9", home: "text" },
    picture: "foot",
    logo: { width: 400, height: 150, space: { paddingTop: w(150), paddingBottom: w(80) } },
    field: darkBars,
    tickBox: { boxStyle: openFrame, colour: "#ffffff" },
    toggle: { on: "#b67866" },
    text: "#c5c7c9",
    terms: "#ffffff",
    link: "#68abf9",
    submit: {
      style: { ...wideButton, backgroundColor: "#b67866" },
      textSize: 40,
      textColour: "#ffffff",
    },
  }),

  // `||` lets an empty header colour fall back to white as well, and the text on it tests the same
  // value: white on the operator's colour, the theme's colour on white. `form` repeats the spread
  // because a key written here replaces the shared one instead of adding to it.
  nisasi: ({ theme }) => ({
    ...focusBars,
    page: "#ffffff",
    barStyle: "dark-content",
    header: {
      ground: theme.headerLoginBgColor || "#ffffff",
      colour: theme.headerLoginBgColor ? "#ffffff" : theme.themeColor,
      home: "text",
    },
    picture: "foot",
    logoGround: theme.headerLoginBgColor || "#ffffff",
    logo: { width: 480, height: 150, space: { paddingTop: w(130), paddingBottom: w(60) } },
    form: { ...focusBars.form, paddingTop: w(50) },
    field: {
      ...focusBars.field,
      eye: "#4c4c4c",
      colours: {
        ground: "#e5f1ff",
        text: "#666666",
        placeholder: "#999999",
        icon: theme.themeColor,
        divider: "#c3d5ea",
      },
      focused: {
        ground: "#6495f6",
        text: "#ffffff",
        placeholder: "#ffffff",
        icon: "#ffffff",
        divider: "#ffffff",
      },
    },
    tickBox: { boxStyle: openFrame },
    toggle: {
      on: colord(theme.themeColor).alpha(0.8).toRgbString(),
      off: "#eef5ff",
      thumb: theme.themeColor,
    },
    text: "#394875",
    terms: theme.themeColor,
    link: theme.themeColor,
    submit: {
      style: { ...wideButton, backgroundColor: "transparent" },
      textSize: 40,
      textColour: "#ffffff",
      gradient: { colors: [lightened(theme.themeColor), theme.themeColor], ...leftToRight },
    },
  }),

  // Start and end of the gradient mirror each other about the middle of the button (0.16 + 0.84 =
  // 1, 0.13 + 0.87 = 1), so both colours get equal room.
  posaga: () => ({
    ...focusBars,
    page: "#181818",
    barStyle: "light-content",
    header: { ground: "shade", colour: "#d8d8d8", home: "text" },
    picture: "page",
    logo: { width: 400, height: 150, space: { paddingTop: w(190), paddingBottom: w(90) } },
    field: darkBars,
    tickBox: { boxStyle: openFrame, colour: "#ffffff" },
    toggle: { on: "#fb2464" },
    text: "#a6a6ab",
    terms: "#ffffff",
    link: "#d3b06b",
    submit: {
      style: { ...wideButton, backgroundColor: "transparent" },
      textSize: 40,
      textColour: "#ffffff",
      bold: true,
      // At 43 degrees.
      gradient: {
        colors: ["#eb5d4d", "#fb2464"],
        start: { x: 0.16, y: 0.13 },
        end: { x: 0.84, y: 0.87 },
      },
    },
  }),

  // The form grows to fill the login screen, which has no picture, but keeps its own height on the
  // register screen. The left padding belongs to the group and not to the fields, so their lines
  // start 30 in while the white reaches the edge.
  losafa: ({ theme, ...site }) => ({
    page: pageColour({ theme, ...site }),
    header: { ground: theme.headerBgColor, colour: theme.headerColor, home: "icon" },
    picture: site.isRegister ? "page" : "none",
    // Readable whatever the page is like: dark, or a picture that shows below a new account's form.
    form: { flexGrow: site.isRegister ? 0 : 1, backgroundColor: "#fafafa", paddingBottom: w(50) },
    fields: {
      backgroundColor: "#ffffff",
      borderTopWidth: 1,
      borderTopColor: theme.borderColor,
      paddingLeft: w(30),
    },
    field: {
      style: { ...line(theme.borderColor), height: w(100), paddingRight: w(30) },
      textSize: 32,
      iconSize: 38,
      eye: "#999999",
      colours: {
        ground: "transparent",
        text: "#666666",
        placeholder: "#999999",
        icon: theme.themeColor,
        divider: "transparent",
      },
    },
    aside: 40,
    text: quietText,
    link: theme.themeColor,
    submit: { style: { width: w(650), alignSelf: "center" }, textSize: 36 },
  }),
};

/**
 * There is no fallback at this point: a name from outside has to pass through `skinNamed` first,
 * or the call fails.
 */
export const lookOf = (name: SkinName, site: Site): Look => looks[name](site);
