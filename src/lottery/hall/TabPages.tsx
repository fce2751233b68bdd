import { Activity, type ReactElement, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export interface TabBarLook {
  /** Design units. */
  height: number;
  background: string;
  color: string;
  selectedColor: string;
  /** The mark under the selected tab; as wide as the tab without a width. */
  mark: { color: string; height: number; width?: number; rounded?: boolean };
}

interface TabPagesProps<Tab> {
  tabs: readonly Tab[];
  /** Position of the page in view. */
  selected: number;
  onSelect: (position: number) => void;
  look: TabBarLook;
  /** How many pages on either side are made before they are shown. */
  preload?: number;
  renderPage: (tab: Tab) => ReactElement;
}

const tabWidth = Screen.width(187.5);

/** Pages side by side under a bar of tabs: a press or a swipe changes them. */
export function TabPages<Tab extends { key: string; title: string }>({
  tabs,
  selected,
  onSelect,
  look,
  preload = 0,
  renderPage,
}: TabPagesProps<Tab>) {
  const pager = useRef<ScrollView>(null);
  const stands = useRef({ page: 0, width: 0 });
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [made, setMade] = useState<readonly boolean[]>([]);

  const near = (position: number, distance: number) => Math.abs(position - selected) <= distance;
  if (tabs.some((_, position) => near(position, preload) && !made[position])) {
    setMade(tabs.map((_, position) => made[position] || near(position, preload)));
  }

  // A press jumps: sliding there, a second press would meet the pages on their way.
  useEffect(() => {
    const { page, width: before } = stands.current;
    if (width === 0 || (page === selected && before === width)) return;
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
      <TabBar tabs={tabs} selected={selected} onSelect={onSelect} look={look} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.fill}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
      >
        {tabs.map((tab, position) => (
          <View key={tab.key} style={{ width, height }}>
            {made[position] && width > 0 ? (
              // Pages out of reach keep their place in the list, but no longer follow the clock.
              <Activity mode={near(position, 1) ? "visible" : "hidden"}>{renderPage(tab)}</Activity>
            ) : null}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function TabBar({
  tabs,
  selected,
  onSelect,
  look,
}: Pick<TabPagesProps<{ key: string; title: string }>, "tabs" | "selected" | "onSelect" | "look">) {
  const bar = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const { mark } = look;
  const markWidth = mark.width ? Screen.width(mark.width) : tabWidth;

  // The selected tab stands in the middle, as far as the bar reaches.
  useEffect(() => {
    if (width === 0) return;
    const left = (selected + 0.5) * tabWidth - width / 2;
    bar.current?.scrollTo({ x: Math.max(0, left), animated: true });
  }, [selected, width]);

  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, { height: Screen.width(look.height), backgroundColor: look.background }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {tabs.map(({ key, title }, position) => (
        <TouchableOpacity
          key={key}
          testID={`page-tab-${key}`}
          accessible={false}
          style={styles.tab}
          onPress={() => onSelect(position)}
        >
          <Text
            numberOfLines={1}
            style={[
              styles.title,
              { color: position === selected ? look.selectedColor : look.color },
            ]}
          >
            {title}
          </Text>
        </TouchableOpacity>
      ))}
      <View
        style={[
          styles.mark,
          mark.rounded && styles.rounded,
          {
            left: selected * tabWidth + (tabWidth - markWidth) / 2,
            width: markWidth,
            height: Math.max(1, Screen.width(mark.height)),
            backgroundColor: mark.color,
          },
        ]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexGrow: 0, flexShrink: 0 },
  tab: { width: tabWidth, alignItems: "center", justifyContent: "center" },
  title: { fontSize: Screen.size(28), paddingHorizontal: Screen.width(8) },
  mark: { position: "absolute", bottom: 0 },
  rounded: { borderTopLeftRadius: Screen.width(6), borderTopRightRadius: Screen.width(6) },
});
