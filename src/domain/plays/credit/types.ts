/**
 * The shape of the credit play tables: what a member can bet on at fixed odds, and how it is shown.
 * The server says which plays a lottery has and at which odds. `ssc.ts` is a plain table, `lhc.ts`
 * has everything there is.
 *
 * Tables are shared and never changed. Their rule texts are in `help/`.
 */

/** How an option is drawn; without a style as text. */
export type CreditStyle =
  | "text"
  | "sscBall"
  | "lhcBall"
  | "pk10Ball"
  | "k3Ball"
  | "pcddBall"
  | "ssqBall"
  | "ssqBallBlue"
  | "dltBall";

/** How many options stand in a row, by skin. */
export type CellWidth =
  | "pickerContentItemBox_3"
  | "pickerContentItemBox_4"
  | "pk10PickerContent"
  | "pickerContent2"
  | "sscPickerContent"
  | "lhcPickerContent"
  | "pcddPickerContent"
  | "dltPickerContent"
  | "k3PickerContent"
  | "ssqPickerContentItemBoxLysalo";

export interface CreditOption {
  /** The label, and word for word what a bet on it sends. */
  content: string;
  /** The server's `rewardCode` of its odds. */
  oddsCode: string;
  contentStyle?: CreditStyle;
  /** Cars to draw. */
  renderContent?: readonly number[];
  color?: "red" | "green" | "blue" | "gray" | "yellow";
  /** What each of several numbers can be; `content` has those that stand there at first. */
  pickerData?: readonly number[];
}

/** A titled group of options: one play of the server's tree. */
export interface CreditPicker {
  title: string;
  /** Its play code. */
  code: string;
  /** The options; in a play with `specialLayout` they only name the odds. */
  labelList: readonly CreditOption[];
  /** What is picked in a play with `specialLayout`. */
  ballList?: readonly CreditOption[];
  contentStyle?: CreditStyle;
  contentItemStyle?: "pk10BallItemStyle" | "LHC_SEBO" | "k3BigBallItemStyle";
  pickerContentItemBox?: CellWidth;
  /** Goes before `pickerContentItemBox` in skins that have wider rows. */
  pickerContentItemBoxLysalo?: CellWidth;
  /** "flexcolumn": the odds stand below the option, not beside it. */
  template?: "flexcolumn";
  /** So many picks make a bet. */
  minSelect?: number;
  /** At most so many can be picked. */
  maxSelect?: number;
  /** Offers the zodiac signs above the numbers. */
  animalFilter?: boolean;
  /** Where the picker itself has odds, not its options. */
  oddsCode?: string;
}

export interface CreditTab {
  title: string;
  labelList: readonly CreditPicker[];
}

export interface CreditPickConfig {
  /** The pickers, for which the odds are asked. */
  pickerTitle: readonly CreditPicker[];
  /** One picker at a time, each under a tab of its own. */
  tabBar?: true;
  /** Under a tab stand all of these that share its code, each with its title. */
  tabBarPickerTitle?: readonly CreditPicker[];
  /** The tabs, where they aren't the pickers themselves. */
  renderList?: readonly CreditTab[];
  /**
   * What is picked are balls, several to a bet: "lhc" with the odds of the play, "lhchexiao" with
   * those of each picker.
   */
  specialLayout?: "lhc" | "lhchexiao";
  /** 1: can't be bet with an amount for each option. */
  disableMode?: 1;
}

export interface CreditPlayType {
  playwayTypeName: string;
  playwayTypeCode: string;
  picker: CreditPickConfig;
}

export type CreditTable = readonly CreditPlayType[];
