import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from "react-native";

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

  useEffect(() => {
    if (width === 0 || !place) return;
    ref.current?.scrollTo({ x: Math.max(0, place.x + (place.width - width) / 2), animated: true });
  }, [place, width]);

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
