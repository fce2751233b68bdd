import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  PixelRatio,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { Screen } from "./Screen";
import { useIsInView } from "./useIsInView";

interface CarouselProps<Item> {
  items: readonly Item[];
  /** Of a slide, and so of the carousel. */
  width: number;
  height: number;
  /**
   * Draws the slide at a place in `items`. Before the first and behind the last stands a copy of
   * the other end, at the places -1 and `items.length`.
   */
  renderItem: (item: Item, place: number) => ReactNode;
  /** Milliseconds that a slide stays. Without them only the member turns. */
  interval?: number;
  /** The place that it opens on. */
  start?: number;
  /** False: it ends at the last slide instead of going on with the first. */
  goesRound?: boolean;
  onTurn?: (shown: number) => void;
  /** Drawn over the slides; by default a mark for each. */
  renderMarks?: (shown: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Scrolling stops at whole pixels, which a browser counts by the page's own measure. */
const perUnit = Platform.OS === "web" ? 1 : PixelRatio.get();

/** From slide to slide. One that ends between two pixels has a gap around it, which hides the others. */
function pageWidth(width: number): number {
  const pixels = width * perUnit;
  const isWhole = Math.abs(pixels - Math.round(pixels)) < 0.01;
  return isWhole ? width : (Math.ceil(pixels) + 1) / perUnit;
}

/** Slides that are turned by hand or by themselves, round and round. */
export function Carousel<Item>({
  items,
  width,
  height,
  renderItem,
  interval,
  start = 0,
  goesRound = true,
  onTurn,
  renderMarks,
  style,
}: CarouselProps<Item>) {
  const count = items.length;
  const loops = goesRound && count > 1;
  const slides = loops ? [items[count - 1] as Item, ...items, items[0] as Item] : items;
  const pages = useRef<ScrollView>(null);
  /** Place among the slides, copies included. */
  const at = useRef(loops ? start + 1 : start);
  const isHeld = useRef(false);
  const [shown, setShown] = useState(start);
  const isInView = useIsInView();
  const page = pageWidth(width);

  const jumpTo = (place: number) => pages.current?.scrollTo({ x: place * page, animated: false });

  // Before the first drawing, and anew for another list.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the slides keep their places otherwise
  useLayoutEffect(() => {
    if (loops || start) jumpTo(loops ? start + 1 : start);
  }, [count]);

  useEffect(() => {
    if (!interval || !loops || !isInView) return;
    const timer = setInterval(() => {
      if (!isHeld.current) pages.current?.scrollTo({ x: (at.current + 1) * page });
    }, interval);
    return () => clearInterval(timer);
  }, [interval, loops, isInView, page]);

  const follow = (offset: number) => {
    at.current = Math.round(offset / page);
    // Arrived at a copy, it goes on from the slide itself, unseen.
    if (loops && offset <= 1) jumpTo(count);
    else if (loops && offset >= (count + 1) * page - 1) jumpTo(1);
    const turned = loops ? (at.current - 1 + count) % count : at.current;
    if (turned === shown) return;
    setShown(turned);
    onTurn?.(turned);
  };
  const hold = (held: boolean) => () => {
    isHeld.current = held;
  };

  return (
    <View style={[{ width: page, height }, style]}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onTouchStart={hold(true)}
        onTouchEnd={hold(false)}
        onTouchCancel={hold(false)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {slides.map((item, slide) => {
          const place = loops ? slide - 1 : slide;
          return (
            <View
              key={place}
              style={{ width: page, height: "100%", paddingHorizontal: (page - width) / 2 }}
            >
              {renderItem(item, place)}
            </View>
          );
        })}
      </ScrollView>
      {count > 1
        ? (renderMarks?.(shown) ?? (
            <View style={styles.marks}>
              {items.map((_item, place) => (
                <View
                  // biome-ignore lint/suspicious/noArrayIndexKey: one mark for each place
                  key={place}
                  style={[styles.mark, place === shown && styles.current]}
                />
              ))}
            </View>
          ))
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: {
    position: "absolute",
    bottom: Screen.width(16),
    alignSelf: "center",
    flexDirection: "row",
    columnGap: Screen.width(10),
    pointerEvents: "none",
  },
  mark: {
    width: Screen.width(12),
    height: Screen.width(12),
    borderRadius: Screen.width(6),
    backgroundColor: "rgba(255,255,255,0.5)",
  },
  current: { width: Screen.width(32), backgroundColor: "#fff" },
});
