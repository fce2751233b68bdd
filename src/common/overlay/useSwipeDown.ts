import { useEffectEvent, useState } from "react";
import { type GestureResponderHandlers, PanResponder } from "react-native";

/** Layout units that a finger moves down to close what it holds. */
const closingWay = 50;

/** Handlers for the part of an overlay that closes it when it is swiped down. */
export function useSwipeDown(close: () => void): GestureResponderHandlers {
  const swiped = useEffectEvent(close);
  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy > 8 && dy > 2 * Math.abs(dx),
      onPanResponderRelease: (_event, { dy }) => {
        if (dy > closingWay) swiped();
      },
    }),
  );
  return pan.panHandlers;
}
