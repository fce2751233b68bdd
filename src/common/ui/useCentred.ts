import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from "react-native";

/** The row stands still for so long after a press: a hasty second tap must not choose another one. */
const secondTap = 400;

/**
 * Keeps the chosen one of a row that scrolls in its middle, as far as the row reaches.
 *
 *     const { row, item } = useCentred(chosenKey);
 *     <ScrollView horizontal {...row}>{keys.map((key) => <View key={key} onLayout={item(key)} />)}</ScrollView>
 */
export function useCentred(chosen: string | undefined) {
  const ref = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [places, setPlaces] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const place = places[chosen ?? ""];
  const centred = useRef<string>(undefined);

  useEffect(() => {
    if (width === 0 || !place) return;
    const x = Math.max(0, place.x + (place.width - width) / 2);
    const move = () => {
      centred.current = chosen;
      ref.current?.scrollTo({ x, animated: true });
    };
    if (centred.current === undefined || centred.current === chosen) return move();
    const timer = setTimeout(move, secondTap);
    return () => clearTimeout(timer);
  }, [place, width, chosen]);

  return {
    row: {
      ref,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
    },
    item:
      (key: string) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setPlaces((known) => ({ ...known, [key]: layout })),
  };
}
