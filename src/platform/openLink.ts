import { Linking, NativeModules } from "react-native";

/** Hands a link to the system. Rejects when nothing there can open it. */
export const openSystemLink = async (link: string): Promise<void> => {
  await Linking.openURL(link);
};

/**
 * Lets the member choose the app that opens a link, where a build brings that ability along;
 * rejects elsewhere.
 */
export const openWithChooser = async (link: string): Promise<void> => {
  const bridge = NativeModules.BridgeManager as
    | { openURLWithChooser?: (link: string) => Promise<void> }
    | undefined;
  if (!bridge?.openURLWithChooser) throw new Error("This build has no chooser");
  await bridge.openURLWithChooser(link);
};
