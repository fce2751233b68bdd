import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  Animated,
  PanResponder,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Screen } from "@/common/ui/Screen";
import { snap } from "./snap";

type Props = {
  /** Where it stands at first, in layout units. */
  x?: number;
  y?: number;
  z?: number;
  /** What it takes at the edges. */
  componentSize?: number;
  componentSizeX?: number;
  componentSizeY?: number;
  /** How far up and down it may go; by default as far as the window is free. */
  MINY?: number;
  MAXY?: number;
  onClick?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

const within = (value: number, low: number, high: number) =>
  Math.max(low, Math.min(value, Math.max(low, high)));

/** Holds something that can be dragged about the screen and glides to an edge when let go. */
export const DraggableFloat = ({
  x = 300,
  y = 100,
  z = 0,
  componentSize = Screen.size(90),
  componentSizeX = componentSize,
  componentSizeY = componentSize,
  MINY,
  MAXY,
  onClick,
  style,
  testID,
  children,
}: Props) => {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const top = MINY ?? insets.top;
  const bottom = MAXY ?? window.height - insets.bottom;
  const size = { width: componentSizeX, height: componentSizeY };

  const [start] = useState({ x: within(x, 0, window.width - componentSizeX), y });
  const [place] = useState(() => new Animated.ValueXY(start));
  // What the gesture below needs of the newest drawing; it is set up once.
  const newest = useRef({ room: { window, top, bottom, size }, onClick });
  useEffect(() => {
    newest.current = { room: { window, top, bottom, size }, onClick };
  });
  const drawn = useRef({ width: componentSizeX, height: componentSizeY });

  const [isHeld, setIsHeld] = useState(false);
  const [gesture] = useState(() => {
    let from = start;
    let now = from;
    place.addListener((value) => {
      now = value;
    });
    return PanResponder.create({
      // Buttons inside keep their taps: only a movement takes the touch from them.
      onStartShouldSetPanResponder: () => newest.current.onClick !== undefined,
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => Math.hypot(dx, dy) > 4,
      onPanResponderGrant: () => {
        place.stopAnimation();
        from = now;
        setIsHeld(true);
      },
      onPanResponderMove: (_event, { dx, dy }) => {
        const { room } = newest.current;
        place.setValue({
          x: within(from.x + dx, 0, room.window.width - drawn.current.width),
          y: within(from.y + dy, room.top, room.bottom - drawn.current.height),
        });
      },
      onPanResponderTerminate: () => setIsHeld(false),
      onPanResponderRelease: (_event, { dx, dy }) => {
        setIsHeld(false);
        if (Math.hypot(dx, dy) <= 4) {
          newest.current.onClick?.();
          return;
        }
        const { width, height } = drawn.current;
        const held = { left: now.x, top: now.y, right: now.x + width, bottom: now.y + height };
        Animated.spring(place, {
          toValue: snap(held, newest.current.room),
          bounciness: 0,
          useNativeDriver: false,
        }).start();
      },
    });
  });

  return (
    <>
      {/* In a browser, a page in a frame below would take the mouse away. */}
      {isHeld && Platform.OS === "web" ? (
        <View style={[StyleSheet.absoluteFill, { zIndex: z }]} />
      ) : null}
      <Animated.View
        testID={testID}
        {...gesture.panHandlers}
        onLayout={({ nativeEvent }) => {
          drawn.current = nativeEvent.layout;
        }}
        style={[styles.float, { zIndex: z, transform: place.getTranslateTransform() }, style]}
      >
        {children}
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({
  float: { position: "absolute", top: 0, left: 0, userSelect: "none" },
});
