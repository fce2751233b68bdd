import { createContext, useEffect, useSyncExternalStore } from "react";
import { type GestureResponderEvent, Platform, StyleSheet, View } from "react-native";
import { onBackKey } from "@/platform/backKey";
import { appFrame } from "../ui/appFrame";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import {
  backKeyOnOverlays,
  currentBarePlace,
  currentOverlays,
  currentToast,
  noteTouch,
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
  const bare = useSyncExternalStore(subscribeOverlays, currentBarePlace, currentBarePlace);
  const covering = overlays.findLast(({ isNotice }) => !isNotice)?.key;

  useEffect(() => onBackKey(backKeyOnOverlays, "overlay"), []);
  useEffect(() => {
    if (covering !== undefined && Platform.OS === "web") leaveWebPage();
  }, [covering]);

  return (
    <>
      {overlays.map(({ key, element, mask, isNotice }) => (
        <View key={key} testID={mask ? "overlay-mask" : "overlay"} style={styles.overlay}>
          <OverlayContext value={key}>{element}</OverlayContext>
          {!mask && !isNotice && <TapShield lasts={doubleTap} />}
        </View>
      ))}
      {bare && (
        <View key={`bare-${bare.key}`} style={styles.overlay}>
          <TapShield lasts={hastyTap} around={bare.touch} />
        </View>
      )}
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
  if (focused instanceof HTMLIFrameElement) focused.blur();
}

/**
 * The second tap of a hasty double tap is meant for the button that opened the overlay: it must
 * neither close the overlay again nor press what has just appeared under the finger.
 */
const doubleTap = 300;

/**
 * A tap that comes so soon after an overlay has gone, or another screen has come, was meant for what
 * was there before: about the touch that did it, or anywhere where an overlay went by itself.
 */
const hastyTap = 400;

/** For the app's outermost view. Only looks on, and leaves the touch to whom it is meant for. */
export const seeTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean => {
  noteTouch(pageX, pageY);
  // In a wide browser window the app doesn't begin at the window's corner. On the phone it does, but
  // measuring starts below the status bar there.
  if (Platform.OS === "web") {
    appFrame.current?.measureInWindow((left, top) => noteTouch(pageX - left, pageY - top));
  }
  return false;
};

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
