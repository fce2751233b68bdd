/** What tells one skin of the red-bag page from another. */
export interface RedBagLook {
  /** Tiles with a button, or red bags that turn by. */
  arrangement: "tiles" | "carousel";
  /** Behind everything; without it the operator's colour. */
  ground?: string;
  /** The picture at the top: its colours, and its height where the operator sets another. */
  picture: { colours: [string, string]; height: number; fitsItself?: boolean };
  /** In place of the operator's word for the unit of an amount. */
  unit?: string;
  /** How the rules are written. */
  rules: "onRed" | "plain" | "spaced";
}

const usual: RedBagLook = {
  arrangement: "tiles",
  picture: { colours: ["#e8382c", "#ff9c00"], height: 1083 },
  rules: "onRed",
};

const blue: RedBagLook = {
  arrangement: "carousel",
  ground: "#4042d3",
  picture: { colours: ["#7a5cff", "#4042d3"], height: 1000 },
  rules: "plain",
};

const black: RedBagLook = {
  ...blue,
  ground: "#212227",
  picture: { colours: ["#6b2a2a", "#212227"], height: 1000 },
};

const looks: Record<string, RedBagLook> = {
  kesate: blue,
  tesavo: black,
  posaga: black,
  losafa: {
    arrangement: "carousel",
    picture: { colours: ["#f0553d", "#ff9c00"], height: 1000, fitsItself: true },
    unit: "元",
    rules: "spaced",
  },
};

/** The look that the operator names; the usual one for a name that says nothing. */
export const redBagLook = (name: string | undefined): RedBagLook => looks[name ?? ""] ?? usual;
