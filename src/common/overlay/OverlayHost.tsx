/*
 * Draws what the overlay stack holds: the overlays in their order, then the toast over them. The
 * stack lives outside React; the host subscribes to it and draws again when it changes. Each
 * element gets its own key through `OverlayContext`, by which a popup can close itself. The host
 * also hands the back key to the stack and takes the focus from an embedded web page once an
 * overlay covers it.
 */
import { createContext, useEffect, useSyncExternalStore } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { onBackKey } from "@/platform/backKey";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import {
  backKeyOnOverlays,
  currentOverlays,
  currentToast,
  inFront,
  type OverlayKey,
  subscribeOverlays,
} from "./stack";
import { TapCover } from "./TapCover";

/** Tells what an overlay draws which overlay it is in. */
export const OverlayContext = createContext<OverlayKey | undefined>(undefined);

/** Draws the overlay stack. Stands once in the app, above the navigator. */
export function OverlayHost() {
  const overlays = useSyncExternalStore(subscribeOverlays, currentOverlays, currentOverlays);
  const toast = useSyncExternalStore(subscribeOverlays, currentToast, currentToast);
  const covering = inFront(overlays)?.key;

  // Registered once for the life of the host; what `onBackKey` returns is the effect's cleanup.
  useEffect(() => onBackKey(backKeyOnOverlays, "overlay"), []);
  // Runs when another overlay comes to the front, not at each change of the stack.
  useEffect(() => {
    if (covering !== undefined && Platform.OS === "web") leaveWebPage();
  }, [covering]);

  return (
    <>
      {overlays.map(({ key, element, mask }) => (
        <View key={key} testID={mask ? "overlay-mask" : "overlay"} style={styles.overlay}>
          <OverlayContext value={key}>{element}</OverlayContext>
        </View>
      ))}
      <TapCover />
      {toast && (
        <View key={`toast-${toast.key}`} testID="toast" style={styles.toastLayer}>
          <View style={styles.toast}>
            <Text style={styles.toastText}>{toast.message}</Text>
          </View>
        </View>
      )}
    </>
  );
}

/** A web page below would keep the keyboard, and with it the back key, for itself. */
function leaveWebPage(): void {
  const focused = document.activeElement;
  // While the focus is inside a frame, `activeElement` is the frame itself. A focused field of the
  // app's own page is left alone.
  if (focused instanceof HTMLIFrameElement) focused.blur();
}

/**
 * Overlays and toast share one `zIndex`, so among them the order of drawing decides: the later one
 * lies on top.
 */
const layer = { ...StyleSheet.absoluteFill, zIndex: 1000 } as const;

const styles = StyleSheet.create({
  overlay: { ...layer, pointerEvents: "box-none" },
  toastLayer: {
    ...layer,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  toast: {
    maxWidth: Screen.width(560),
    paddingVertical: Screen.width(20),
    paddingHorizontal: Screen.width(30),
    borderRadius: Screen.width(12),
    backgroundColor: "rgba(0,0,0,.8)",
  },
  toastText: {
    color: "#fff",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(40),
    textAlign: "center",
  },
});
