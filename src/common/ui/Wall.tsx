import { type ReactElement, useState } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { isNear, layWall } from "./wallLayout";

interface WallProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  columns: number;
  /** Of one column. */
  width: number;
  heightOf: (item: Item) => number;
  weigh?: (item: Item) => number;
  renderItem: (item: Item) => ReactElement;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Cells of different heights side by side. Only those in and near the view are there. */
export function Wall<Item>({
  items,
  keyOf,
  renderItem,
  contentContainerStyle,
  ...layout
}: WallProps<Item>) {
  const [view, setView] = useState(0);
  /** In steps of half a view, so that most scrolling draws nothing anew. */
  const [step, setStep] = useState(0);
  const half = Math.max(1, view / 2);
  const { cells, height } = layWall(items, layout);
  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={32}
      contentContainerStyle={contentContainerStyle}
      onLayout={({ nativeEvent }) => setView(nativeEvent.layout.height)}
      onScroll={({ nativeEvent }) => setStep(Math.floor(nativeEvent.contentOffset.y / half))}
    >
      <View style={{ height, width: layout.columns * layout.width }}>
        {items.map((item, place) => {
          const cell = cells[place];
          if (!cell || !isNear(cell, step * half, view)) return null;
          return (
            <View key={keyOf(item)} style={{ position: "absolute", width: layout.width, ...cell }}>
              {renderItem(item)}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}
