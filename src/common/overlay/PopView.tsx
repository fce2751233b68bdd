import { type ReactNode, useContext, useEffect, useState } from "react";
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardAwareBox } from "../ui/KeyboardAwareBox";
import { OverlayContext } from "./OverlayHost";
import { ROVirivir } from "./stack";
import { TapShield } from "./TapCover";
import { useCloseRequest } from "./useCloseRequest";
import { type Placed, useOverlay } from "./useOverlay";

interface LayerProps {
  children?: ReactNode;
  /** A touch beside the content, or the back key. */
  onTouchOutside?: () => void;
  /** The back key alone, where a touch beside the content does nothing. */
  onBackKey?: () => void;
  /** Fades in. */
  animated?: boolean;
  /** False: without `onTouchOutside`, a touch beside the content closes the overlay. */
  modal?: boolean;
  /** How dark the screen behind gets, 0 to 1. */
  overlayOpacity?: number;
  /** Where the content stands: centred, or for example `{ justifyContent: "flex-end" }`. */
  KeyboardViewStyles?: StyleProp<ViewStyle>;
  /** A sheet at the lower edge, which ends in a strip for the system's bar. A keyboard covers that. */
  isSheet?: boolean;
  testID?: string;
}

export type PopViewProps = LayerProps | Placed<LayerProps>;

/**
 * A dimmed layer over the whole app with a dialog on it. Either shown through `ROVirivir.show`, or
 * placed in a screen and switched by `visible`.
 */
export function PopView(props: PopViewProps) {
  return "visible" in props ? <PlacedPopView {...props} /> : <PopLayer {...props} />;
}

function PlacedPopView({ visible, onGone, ...layer }: Placed<LayerProps>) {
  useOverlay(
    visible,
    <PopLayer overlayOpacity={0.75} {...layer} />,
    onGone ?? layer.onTouchOutside,
  );
  return null;
}

function PopLayer({
  children,
  onTouchOutside,
  onBackKey,
  animated = true,
  modal = true,
  overlayOpacity = 0.5,
  KeyboardViewStyles,
  isSheet = false,
  testID,
}: LayerProps) {
  const { bottom } = useSafeAreaInsets();
  const overlay = useContext(OverlayContext);
  const [opacity] = useState(() => new Animated.Value(animated ? 0 : 1));
  /** Before, no tap is meant for it: another thumb may have been picking numbers there. */
  const [isSeen, setIsSeen] = useState(!animated);
  const close =
    onTouchOutside ?? (modal || overlay === undefined ? undefined : () => ROVirivir.hide(overlay));
  useCloseRequest(close ?? onBackKey);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 180,
      useNativeDriver: Platform.OS !== "web",
    });
    fade.start(({ finished }) => finished && setIsSeen(true));
    return () => fade.stop();
  }, [opacity]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]} testID={testID}>
      {/* Takes every touch beside the content, so that none reaches the screen below. */}
      <Pressable
        testID="touch-outside"
        style={[StyleSheet.absoluteFill, { backgroundColor: `rgba(0,0,0,${overlayOpacity})` }]}
        onPress={close}
      />
      <KeyboardAwareBox
        overlap={isSheet ? bottom : 0}
        style={[styles.place, isSheet && styles.lowerEdge, KeyboardViewStyles]}
      >
        <View>{children}</View>
      </KeyboardAwareBox>
      {!isSeen && <TapShield style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
  lowerEdge: { justifyContent: "flex-end" },
});
