/**
 * The fixed colours and pictures of a skin's bet screen; what the operator sets comes from the theme.
 * Popups are drawn above the navigator, so every piece is given its look, and none reads a context.
 */
export interface BetLook {
  /** Marks what is open or chosen, and the way on. */
  accent: string;
  /** The ground of a picked option. */
  picked: string;
  /** The ground of what holds picks, and of a button while it is pressed. */
  pale: string;
  /** The ground of labels. */
  faint: string;
  /** Figures that the member should see: bets, amounts, odds. */
  figure: string;
  /** Where the pictures of the zodiac signs lie on the operator's host. */
  zodiacPictures: string;
}

export const usualLook: BetLook = {
  accent: "#ffa800",
  picked: "#ffbe42",
  pale: "#ffe0a3",
  faint: "#fff3dc",
  figure: "#db443c",
  zodiacPictures: "app/images/lottery/default/zodiac_icon",
};
