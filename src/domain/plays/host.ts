/** The five words of the K3 table that an operator may rename. */
export type K3WordKey = "k3DA" | "k3XIAO" | "k3DAN" | "k3SHUANG" | "k3DXDSPickerTitle";

/** A piece of a dialog line; `strong` pieces stand out in red. */
export interface DialogText {
  text: string;
  strong?: boolean;
}

export interface PlayDialog {
  title: string;
  lines: readonly (readonly DialogText[])[];
  confirmText: string;
  /** Without it the dialog has one button. */
  cancelText?: string;
}

/** What the bet logic needs from the phone and the store. The practice server hands in nothing. */
export interface PlayHost {
  toast: (message: string) => void;
  /** Shows the dialog, closes it on either button and tells whether the member confirmed. */
  ask: (dialog: PlayDialog) => Promise<boolean>;
  /** The service setting `lottery_bet_cutoff_after_handle_style`. */
  cutoffStyle: () => string | number | undefined;
  /** The operator's `app_my_config`, once it has been loaded. */
  displayWords: () => Partial<Record<K3WordKey, { name?: string }>> | undefined;
}

export const host: PlayHost = {
  toast: () => {},
  ask: async () => false,
  cutoffStyle: () => "30",
  displayWords: () => undefined,
};

/** Called once at start-up. */
export const connectPlays = (parts: Partial<PlayHost>): void => {
  Object.assign(host, parts);
};
