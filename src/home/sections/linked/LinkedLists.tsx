import { type ComponentProps, type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { SideTab, type SideTabLook } from "@/domain/lotteries/SideTab";
import { useTheme } from "@/store/config/theme";
import { sectionAt, startOf } from "./linkedPlaces";

export interface LinkedSection {
  key: string;
  title: string;
  mark: (isChosen: boolean) => ComponentProps<typeof SideTab>["mark"];
  /** Two to a row, all of one height. */
  cells: readonly { key: string; render: () => ReactNode }[];
}

interface LinkedListsProps {
  sections: readonly LinkedSection[];
  look: SideTabLook;
}

/** The section that lies here, below the top of the list, is the one in view. */
const readingLine = Screen.width(50);
/** Milliseconds in which a list reports that it has jumped. */
const jumpTime = 120;

/** A menu beside a long list: a press there leads to a section, and the menu follows the list. */
export function LinkedLists({ sections, look }: LinkedListsProps) {
  const { bg1, borderColor, text757575 } = useTheme();
  const list = useRef<ScrollView>(null);
  const heights = useRef<number[]>([]);
  const jumpedAt = useRef(0);
  const [active, setActive] = useState(0);

  const jumpTo = (section: number) => {
    // It stays the chosen one where the list ends too early to bring it to the top.
    jumpedAt.current = Date.now();
    setActive(section);
    list.current?.scrollTo({ y: startOf(heights.current, section), animated: false });
  };
  const follow = (offset: number) => {
    if (Date.now() - jumpedAt.current < jumpTime) return;
    setActive(sectionAt(heights.current, sections.length, offset + readingLine));
  };

  return (
    <View style={[styles.lists, { backgroundColor: bg1 }]}>
      <ScrollView
        style={styles.menu}
        contentContainerStyle={styles.menuContent}
        showsVerticalScrollIndicator={false}
      >
        {sections.map(({ key, title, mark }, section) => (
          <SideTab
            key={key}
            testID={`linked-tab-${key}`}
            title={title}
            mark={mark(section === active)}
            isChosen={section === active}
            look={look}
            onPress={() => jumpTo(section)}
          />
        ))}
      </ScrollView>
      <ScrollView
        ref={list}
        testID="linked-list"
        style={styles.list}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={38}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {sections.map(({ key, cells }, section) => (
          <View
            key={key}
            testID={`linked-section-${key}`}
            onLayout={({ nativeEvent }) => {
              heights.current[section] = nativeEvent.layout.height;
            }}
          >
            <View style={styles.cells}>
              {cells.map((cell) => (
                <View key={cell.key} style={styles.cell}>
                  {/* Pictures are fetched for what is near; elsewhere their places are kept. */}
                  {Math.abs(section - active) <= 2 ? cell.render() : <View style={styles.far} />}
                </View>
              ))}
            </View>
            {section < sections.length - 1 ? (
              <View style={[styles.separator, { backgroundColor: borderColor }]} />
            ) : null}
          </View>
        ))}
        <Text style={[styles.end, { color: text757575 }]}>已经没有更多内容!</Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  lists: { flex: 1, flexDirection: "row" },
  menu: { flexGrow: 0, flexShrink: 0 },
  menuContent: { padding: Screen.width(16) },
  list: { flex: 1 },
  cells: { flexDirection: "row", flexWrap: "wrap", paddingTop: Screen.width(16) },
  cell: {
    width: "50%",
    height: Screen.width(186),
    paddingRight: Screen.width(16),
    paddingBottom: Screen.width(16),
  },
  far: { flex: 1, borderRadius: Screen.width(16), backgroundColor: "#cfd8dc" },
  separator: { height: 1, marginVertical: Screen.width(36) },
  end: {
    paddingTop: Screen.height(80),
    paddingBottom: Screen.height(320),
    textAlign: "center",
    fontSize: Screen.size(26),
  },
});
