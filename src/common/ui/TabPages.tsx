import { Activity, type ReactElement, use, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "./Screen";
import { TabBar, type TabBarLook } from "./TabBar";
import { ScreensCovered } from "./useIsInView";

interface TabPagesProps<Tab> {
  tabs: readonly Tab[];
  /** Position of the page in view. */
  selected: number;
  onSelect: (position: number) => void;
  /** Without one, the screen draws the tabs itself. */
  look?: TabBarLook;
  /** How many pages on either side are made before they are shown. */
  preload?: number;
  /** False: only the tabs change the page. */
  swipes?: boolean;
  renderPage: (tab: Tab) => ReactElement;
}

/** Pages side by side under a bar of tabs: a press or a swipe changes them. */
export function TabPages<Tab extends { key: string; title: string }>({
  tabs,
  selected,
  onSelect,
  look,
  preload = 0,
  swipes = true,
  renderPage,
}: TabPagesProps<Tab>) {
  const pager = useRef<ScrollView>(null);
  const stands = useRef({ page: 0, width: 0 });
  // As wide as the screen until it is measured: Android loses an order to scroll that comes in one
  // step with the room for it.
  const [{ width, height }, setSize] = useState({ width: Screen.width(750), height: 0 });
  const [made, setMade] = useState<readonly boolean[]>([]);
  const isCovered = use(ScreensCovered);

  const near = (position: number, distance: number) => Math.abs(position - selected) <= distance;
  if (tabs.some((_, position) => near(position, preload) && !made[position])) {
    setMade(tabs.map((_, position) => made[position] || near(position, preload)));
  }

  // A press jumps: sliding there, a second press would meet the pages on their way.
  useEffect(() => {
    const { page, width: before } = stands.current;
    if (page === selected && before === width) return;
    stands.current = { page: selected, width };
    pager.current?.scrollTo({ x: selected * width, animated: false });
  }, [selected, width]);

  /** A swiped page counts once it has come to rest in view. */
  const onScroll = (offset: number) => {
    const page = Math.round(offset / width);
    if (page === stands.current.page || Math.abs(offset - page * width) > 1) return;
    stands.current.page = page;
    onSelect(page);
  };

  return (
    <View style={styles.fill}>
      {look && <TabBar tabs={tabs} selected={selected} onSelect={onSelect} look={look} />}
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={swipes}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.fill}
        onLayout={({ nativeEvent: { layout } }) => {
          // Under another screen it has no size; the pages are kept for the way back.
          if (layout.width > 0) setSize(layout);
        }}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // Nor does it stand anywhere there.
          if (layoutMeasurement.width > 0) onScroll(contentOffset.x);
        }}
      >
        {tabs.map((tab, position) => (
          <View key={tab.key} style={{ width, height }}>
            {made[position] && height > 0 ? (
              // Pages out of reach keep their place in the list, but no longer follow the clock.
              <Activity mode={near(position, 1) ? "visible" : "hidden"}>
                <ScreensCovered value={isCovered || position !== selected}>
                  {renderPage(tab)}
                </ScreensCovered>
              </Activity>
            ) : null}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
