import { Animated, PanResponder, Platform } from "react-native";

const nearer = 2.5;
const doubleTapTime = 250;
/** How far down a picture is swiped to close it. */
const closingWay = 90;

/** The gestures on one full-screen picture: a double tap, a drag while it is near, a swipe down. */
export function createZoom({
  width,
  height,
  onNear,
  onClose,
}: {
  width: number;
  height: number;
  onNear: (isNear: boolean) => void;
  onClose: () => void;
}) {
  const scale = new Animated.Value(1);
  const offset = new Animated.ValueXY();
  /** Where the last drag left the picture. */
  let rest = { x: 0, y: 0 };
  let isNear = false;
  /** With a mouse, a drag ends in a click, which is no tap. */
  let isDragged = false;
  let secondTap: ReturnType<typeof setTimeout> | undefined;

  const moveTo = (size: number, place: { x: number; y: number }) => {
    rest = place;
    const move = { duration: 180, useNativeDriver: Platform.OS !== "web" };
    Animated.parallel([
      Animated.timing(scale, { ...move, toValue: size }),
      Animated.timing(offset, { ...move, toValue: place }),
    ]).start();
  };
  /** Keeps the edges of the picture from leaving the screen's. */
  const within = (way: number, side: number) => {
    const most = (side * (nearer - 1)) / 2;
    return Math.max(-most, Math.min(most, way));
  };

  const pan = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      isDragged = false;
      return false;
    },
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => {
      const way = Math.hypot(dx, dy);
      isDragged ||= way > (isNear ? 4 : 8);
      return isNear ? way > 4 : dy > 8 && dy > 2 * Math.abs(dx);
    },
    onPanResponderMove: (_event, { dx, dy }) =>
      offset.setValue(isNear ? { x: rest.x + dx, y: rest.y + dy } : { x: 0, y: Math.max(0, dy) }),
    onPanResponderRelease: (_event, { dx, dy }) => {
      if (isNear) {
        moveTo(nearer, { x: within(rest.x + dx, width), y: within(rest.y + dy, height) });
      } else if (dy > closingWay) onClose();
      else moveTo(1, { x: 0, y: 0 });
    },
    onPanResponderTerminate: () => moveTo(isNear ? nearer : 1, rest),
  });

  return {
    panHandlers: pan.panHandlers,
    style: { transform: [...offset.getTranslateTransform(), { scale }] },
    tap: () => {
      if (isDragged) return;
      if (secondTap === undefined) {
        secondTap = setTimeout(() => {
          secondTap = undefined;
          onClose();
        }, doubleTapTime);
        return;
      }
      clearTimeout(secondTap);
      secondTap = undefined;
      isNear = !isNear;
      onNear(isNear);
      moveTo(isNear ? nearer : 1, { x: 0, y: 0 });
    },
  };
}
