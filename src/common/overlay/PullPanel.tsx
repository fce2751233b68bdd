import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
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
import { letThrough } from "./stack";
import { useCloseRequest } from "./useCloseRequest";
import { type Placed, useOverlay } from "./useOverlay";

type Side = "bottom" | "top" | "left" | "right";

interface PanelProps {
  children?: ReactNode;
  /** The edge that it slides in from. */
  side?: Side;
  /** A touch beside the panel, or the back key. */
  onTouchOutside?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A panel that slides over the screen while `visible`. Removed while open, it closes at once. */
export function PullPanel({
  visible,
  onDismiss,
  onGone,
  ...panel
}: Placed<PanelProps> & {
  /** Called when the panel is out of sight. */
  onDismiss?: () => void;
}) {
  // It is drawn until it has slid out of sight.
  const [drawn, setDrawn] = useState(visible);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setDrawn(true);
  }
  const end = () => {
    setDrawn(false);
    onDismiss?.();
  };
  const element = <SlidingPanel {...panel} open={visible} onClosed={end} />;
  useOverlay(drawn, element, () => {
    if (visible) (onGone ?? panel.onTouchOutside)?.();
    end();
  });
  return null;
}

/** The panel itself, for what is shown through `ROVirivir.show`. */
export function SlidingPanel({
  children,
  side = "bottom",
  onTouchOutside,
  containerStyle,
  open = true,
  onClosed,
}: PanelProps & {
  open?: boolean;
  onClosed?: () => void;
}) {
  const overlay = useCloseRequest(onTouchOutside);
  useLayoutEffect(() => {
    if (overlay !== undefined) letThrough(overlay, !open);
  }, [overlay, open]);
  const insets = useSafeAreaInsets();
  const [shown] = useState(() => new Animated.Value(0));
  /** How far the panel has to move to be out of sight; unknown until it is laid out. */
  const [way, setWay] = useState(0);
  const isUpright = side === "bottom" || side === "top";
  const away = side === "bottom" || side === "right" ? way : -way;
  const offset = shown.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new handler must not start the movement again
  useEffect(() => {
    if (way === 0) return;
    const move = Animated.timing(shown, {
      toValue: open ? 1 : 0,
      duration: 150,
      useNativeDriver: Platform.OS !== "web",
    });
    move.start(({ finished }) => {
      if (finished && !open) onClosed?.();
    });
    return () => move.stop();
  }, [open, way, shown]);

  // In a browser, what stands in a "box-none" takes touches whatever its parents say.
  const room = open ? styles.room : styles.untouched;
  return (
    <View style={[StyleSheet.absoluteFill, !open && styles.untouched]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: shown }]}>
        <Pressable
          testID="touch-outside"
          style={StyleSheet.absoluteFill}
          onPress={onTouchOutside}
        />
      </Animated.View>
      {/* The keyboard covers the panel's strip for the system's bar. */}
      <KeyboardAwareBox overlap={side === "top" ? 0 : insets.bottom} style={room}>
        <View style={[styles.fill, room]}>
          {/* A tap ahead of the panel, where it will stand, is none beside it. */}
          <View
            collapsable={false}
            style={[edges[side], { position: "absolute", [isUpright ? "height" : "width"]: way }]}
          />
          <Animated.View
            style={[
              styles.panel,
              edges[side],
              way === 0 && styles.unmeasured,
              { transform: [isUpright ? { translateY: offset } : { translateX: offset }] },
              containerStyle,
            ]}
            onLayout={({ nativeEvent: { layout } }) =>
              setWay(isUpright ? layout.height : layout.width)
            }
          >
            {side !== "bottom" && <View style={{ height: insets.top }} />}
            {children}
            {side !== "top" && <View style={{ height: insets.bottom }} />}
          </Animated.View>
        </View>
      </KeyboardAwareBox>
    </View>
  );
}

const styles = StyleSheet.create({
  // Fields in a panel move up with it, above the keyboard.
  room: { pointerEvents: "box-none" },
  untouched: { pointerEvents: "none" },
  fill: { flex: 1 },
  dim: { backgroundColor: "rgba(0,0,0,0.5)" },
  panel: { position: "absolute", backgroundColor: "#fff" },
  unmeasured: { opacity: 0 },
});

const edges = StyleSheet.create({
  // What can shrink in it does so while the keyboard is up.
  bottom: { left: 0, right: 0, bottom: 0, maxHeight: "100%" },
  top: { left: 0, right: 0, top: 0 },
  left: { top: 0, bottom: 0, left: 0 },
  right: { top: 0, bottom: 0, right: 0 },
});
