import { toChinesNum } from "@/common/logic/chinese";

/** What tells one skin of the sign-in from another. */
export interface SignInLook {
  /** Behind the page, and the colours of the picture at its top. */
  ground: string;
  picture: { colours: [string, string]; height: number; isBanner: boolean };
  /** Of the header and everything above it, in place of the theme's. */
  header?: { background: string; color: string };
  buttonColor: string;
  /** The box of rules stands without any rules, too. */
  keepsRules: boolean;
  boxHeight: number;
  lineHeight: number;
  numberOf: (place: number) => string;
  /** Coins that hang from the top. */
  hasCoins: boolean;
  /** Which figures the member's own record shows. */
  figures: "four" | "three";
}

const usual: SignInLook = {
  ground: "#fff2ba",
  picture: { colours: ["#ff7a45", "#fff2ba"], height: 1017, isBanner: true },
  buttonColor: "#a56123",
  keepsRules: true,
  boxHeight: 100,
  lineHeight: 42,
  numberOf: toChinesNum,
  hasCoins: false,
  figures: "four",
};

const tall: SignInLook = {
  ...usual,
  picture: { colours: ["#7a3dff", "#4b17d8"], height: 1800, isBanner: false },
  keepsRules: false,
  boxHeight: 300,
  numberOf: String,
  hasCoins: true,
  figures: "three",
};

const looks: Record<string, SignInLook> = {
  kesate: {
    ...tall,
    ground: "#6121fc",
    picture: { ...tall.picture, colours: ["#7f48ff", "#6121fc"] },
    header: { background: "#6121fc", color: "#fff" },
    buttonColor: "#4b27c5",
    lineHeight: 38,
  },
  tesavo: {
    ...tall,
    ground: "#000000",
    picture: { ...tall.picture, colours: ["#3a2a12", "#000000"] },
  },
};

/** The look that the operator names; the usual one for a name that says nothing. */
export const signInLook = (name: string | undefined): SignInLook => looks[name ?? ""] ?? usual;
