import type { StatusBarStyle, ViewStyle } from "react-native";

/** The operator's names for the clothes of the login and register screens. */
const skinNames = [
  "sasani1",
  "Tusami01",
  "nesama",
  "vesaqu",
  "nisasi",
  "posaga",
  "losafa",
] as const;
export type SkinName = (typeof skinNames)[number];

export const skinNamed = (value: unknown): SkinName =>
  skinNames.find((name) => name === value) ?? "sasani1";

export interface Gradient {
  colors: [string, string, ...string[]];
  start: { x: number; y: number };
  end: { x: number; y: number };
}

interface FieldColours {
  ground: string;
  text: string;
  placeholder: string;
  icon: string;
  /** Between icon and text. */
  divider: string;
}

export interface FieldLook {
  style: ViewStyle;
  textSize: number;
  iconSize: number;
  eye: string;
  hint?: string;
  colours: FieldColours;
  /** Colours of the field that is being typed in; it can be cleared, too. */
  focused?: FieldColours;
}

export interface Look {
  page: string;
  barStyle?: StatusBarStyle;
  header: {
    /** A colour. Or, as the form scrolls under the header: one that appears, or a dark shade. */
    ground: "shade" | (string & {}) | { fade: string };
    colour: string;
    /** Of the ways to other screens at the right. */
    link?: string;
    home: "icon" | "text";
  };
  /** Where the operator's picture lies. */
  picture: "page" | "foot" | "none";
  /** Path at the content host, where the operator has no picture of his own. */
  usualPicture?: string;
  /**
   * The form stands in the middle of the screen, on a card with a tab at its side. `ground` lies
   * behind both where there is no picture.
   */
  card?: { tab: string; ground: string };
  /** Behind the logo, where there is no picture. */
  logoGround?: Gradient | string;
  logo?: { width: number; height: number; space: ViewStyle };
  /** Around everything under the logo, and around the fields in it. */
  form: ViewStyle;
  fields: ViewStyle;
  field: FieldLook;
  /** Free space beside the rows between the fields and the button. */
  aside?: number;
  /** Where it differs from the app's usual one. */
  tickBox?: { boxStyle: ViewStyle; colour?: string };
  /** Colours of the switch. Switched on, its thumb is white. */
  toggle?: { on: string; off?: string; thumb?: string };
  text: string;
  /** Of the words beside the tick box of the terms. */
  terms?: string;
  link: string;
  submit: {
    style: ViewStyle;
    textSize: number;
    textColour?: string;
    bold?: boolean;
    gradient?: Gradient;
  };
}
