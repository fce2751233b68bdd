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

/** A browser takes a mouse that is let go for a click, and would open what has just been dragged. */
function dropClick(): void {
  if (Platform.OS !== "web") return;
  const drop = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener("click", drop, true);
  setTimeout(() => window.removeEventListener("click", drop, true));
}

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

  const right = window.width - componentSizeX;
  const lowest = bottom - componentSizeY;
  const startX = within(x, 0, right);
  const startY = within(y, top, lowest);
  const [place] = useState(() => new Animated.ValueXY({ x: startX, y: startY }));
  /** Where the member has put it. */
  const moved = useRef<{ x: number; y: number }>(undefined);
  // The operator's place may become known after the first drawing, and the window may turn sideways.
  useEffect(() => {
    const { x: left, y: upper } = moved.current ?? { x: startX, y: startY };
    place.setValue({ x: within(left, 0, right), y: within(upper, top, lowest) });
  }, [place, startX, startY, right, top, lowest]);
  // What the gesture below needs of the newest drawing; it is set up once.
  const newest = useRef({ room: { window, top, bottom, size }, onClick });
  useEffect(() => {
    newest.current = { room: { window, top, bottom, size }, onClick };
  });
  const drawn = useRef({ width: componentSizeX, height: componentSizeY });

  const [isHeld, setIsHeld] = useState(false);
  const [gesture] = useState(() => {
    let from = { x: startX, y: startY };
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
        moved.current = {
          x: within(from.x + dx, 0, room.window.width - drawn.current.width),
          y: within(from.y + dy, room.top, room.bottom - drawn.current.height),
        };
        place.setValue(moved.current);
      },
      onPanResponderTerminate: () => setIsHeld(false),
      onPanResponderRelease: (_event, { dx, dy }) => {
        setIsHeld(false);
        const { room, onClick: press } = newest.current;
        if (press && Math.hypot(dx, dy) <= 4) return press();
        dropClick();
        const { width, height } = drawn.current;
        const held = { left: now.x, top: now.y, right: now.x + width, bottom: now.y + height };
        moved.current = snap(held, room);
        Animated.spring(place, {
          toValue: moved.current,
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
