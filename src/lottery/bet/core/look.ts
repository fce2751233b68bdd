/**
 * The fixed colours and pictures of a skin's bet screens, official and credit play alike; what the
 * operator sets comes from the theme. Popups are drawn above the navigator, so every piece is given
 * its look, and none reads a context.
 */
export interface BetLook {
  /** Marks what is open or chosen, and the way on. */
  accent: string;
  /** Text on `accent` and `picked`. */
  onAccent: string;
  /** The ground of a picked option. */
  picked: string;
  /** The frame of an option. */
  frame: string;
  /** The ground of what holds picks, and of a button while it is pressed. */
  pale: string;
  /** The ground of labels. */
  faint: string;
  /** Figures that the member should see: bets, amounts, odds. */
  figure: string;
  /** What stands in place of a picker, on a ground that is too dark for the usual grey. */
  onGround?: string;
  /** The picker's ground, and that of the column of play groups. */
  ground: string;
  column: string;
  /**
   * What shows the play group in view: its ground, or a bar at its edge. Groups with picks have a
   * ground too, or with "dotted" a dot.
   */
  groups: "filled" | "marked" | "dotted";
  /** The plays of a group: underlined, or on buttons, which a single play goes without. */
  plays: "underlined" | "buttons";
  /** The head of a row of options stands above them, or at their left. */
  rowHeads: "above" | "beside";
  /** Room at both sides of credit options, in design units; they reach the edges without it. */
  margin?: number;
  /** The button that leads on, from top to bottom. The operator's own colour without it. */
  button?: readonly [string, string];
  /** The ground of the zodiac signs. */
  signs: string;
  /** Six in a row with their pictures, or one line with ticks. */
  signsAs: "pictures" | "ticks";
  /** Where the pictures of the zodiac signs lie on the operator's host. */
  zodiacPictures: string;
}

export const usualLook: BetLook = {
  accent: "#ffa800",
  onAccent: "#fff",
  picked: "#ffbe42",
  frame: "#eadfca",
  pale: "#ffe0a3",
  faint: "#fff3dc",
  figure: "#db443c",
  ground: "#fff",
  column: "#f6f6f6",
  groups: "filled",
  plays: "underlined",
  rowHeads: "above",
  signs: "#faf7f1",
  signsAs: "pictures",
  zodiacPictures: "app/images/lottery/default/zodiac_icon",
};
