import * as Clipboard from "expo-clipboard";

export const setClipboard = async (text: string): Promise<void> => {
  if (!(await Clipboard.setStringAsync(text))) throw new Error("The clipboard refused the text");
};

export const readClipboard = (): Promise<string> => Clipboard.getStringAsync();
