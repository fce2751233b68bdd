import { createContext, useEffect, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { onBackKey } from "@/platform/backKey";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import {
  backKeyOnOverlays,
  currentOverlays,
  currentToast,
  type OverlayKey,
  subscribeOverlays,
} from "./stack";
import { TapShield } from "./TapShield";

/** Tells what an overlay draws which overlay it is in. */
export const OverlayContext = createContext<OverlayKey | undefined>(undefined);

/** Draws the overlay stack. Stands once in the app, above the navigator. */
export function OverlayHost() {
  const overlays = useSyncExternalStore(subscribeOverlays, currentOverlays, currentOverlays);
  const toast = useSyncExternalStore(subscribeOverlays, currentToast, currentToast);
  const isOpen = overlays.length > 0;

  useEffect(() => {
    if (isOpen) return onBackKey(backKeyOnOverlays, "overlay");
  }, [isOpen]);

  return (
    <>
      {overlays.map(({ key, element, mask }) => (
        <View key={key} testID={mask ? "overlay-mask" : "overlay"} style={styles.overlay}>
          <OverlayContext value={key}>{element}</OverlayContext>
          {!mask && <TapShield lasts={doubleTap} />}
        </View>
      ))}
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

/**
 * The second tap of a hasty double tap is meant for the button that opened the overlay: it must
 * neither close the overlay again nor press what has just appeared under the finger.
 */
const doubleTap = 300;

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
