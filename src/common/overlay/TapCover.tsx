import { useSyncExternalStore } from "react";
import {
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  View,
  type ViewProps,
} from "react-native";
import { appFrame } from "../ui/appFrame";
import { keepFocus } from "../ui/keepFocus";
import { currentCover, holdCover, noteTouch, releaseCover, subscribeCover } from "./hastyTap";

/** For the app's outermost view. Only looks on, and leaves the touch to whom it is meant for. */
export const seeTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean => {
  const place = { x: pageX, y: pageY };
  noteTouch(place);
  // In a wide browser window the app doesn't begin at the window's corner. On the phone it does, but
  // measuring starts below the status bar there.
  if (Platform.OS === "web") {
    appFrame.current?.measureInWindow((left, top) => {
      place.x -= left;
      place.y -= top;
    });
  }
  return false;
};

/** Draws what `hastyTap` covers. Stands once in the app, above all else. */
export function TapCover() {
  const cover = useSyncExternalStore(subscribeCover, currentCover, currentCover);
  return (
    cover && (
      <TapShield
        onTouchStart={holdCover}
        onTouchEnd={releaseCover}
        onTouchCancel={releaseCover}
        style={
          cover === "everything"
            ? styles.everything
            : [styles.spot, { left: cover.x - reach, top: cover.y - reach }]
        }
      />
    )
  );
}

/** Lies over what must not be pressed by chance. The keyboard stays open under a tap on it. */
export const TapShield = (props: ViewProps) => (
  <View {...keepFocus} testID="second-tap-shield" collapsable={false} {...props} />
);

/** How far from the first a hasty second tap may fall. */
const reach = 30;

const styles = StyleSheet.create({
  everything: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  spot: { position: "absolute", zIndex: 1000, width: 2 * reach, height: 2 * reach },
});
