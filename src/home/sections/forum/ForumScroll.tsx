/*
 * Lays out a home that ends in the forum: a scrolling page with the given sections, the forum
 * block and a retry part, and over it the buttons and the pinned lotteries. Scrolling is turned
 * into two flags in the shared forum state, isScrolled and isPinned. The top button and the pinned
 * row each read their own flag, so the page itself need not be drawn again when one changes.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { type ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { edgeBottom } from "@/shell/floating/edgePlaces";
import { ThemeScope, useTheme } from "@/store/config/theme";
import { HomeScroll } from "../../frame/HomeScroll";
import { lightSkin } from "../../looks/colours";
import { HomeRetry } from "../HomeRetry";
import { ForumBlock, type ForumBlockLook } from "./ForumBlock";
import { ForumLotteries, underlinedLotteries } from "./ForumLotteries";
import { forumState, useForumLottery, useForumState, writePost } from "./forumState";

interface ForumScrollProps {
  /**
   * Goes on to ForumBlock; its isCards also colours the write button and brings the top button.
   */
  look: ForumBlockLook;
  /** The sections above the forum. */
  children: ReactNode;
}

/** Sections of a home above the forum. Once they are out of view, the lotteries stay at the top. */
export function ForumScroll({ look, children }: ForumScrollProps) {
  const page = useRef<ScrollView>(null);
  // The height of the sections above the forum. It is kept in a ref because only the scroll
  // handler reads it, and a new height should not cause a redraw.
  const above = useRef(0);
  const { top } = useSafeAreaInsets();
  // With sections 600 high, a margin of 15 and a top inset of 44, the row is pinned beyond 600 +
  // 15 + 44 = 659; at 659 itself it is not yet.
  const follow = (offset: number) => {
    const { isScrolled, isPinned } = forumState.get();
    const next = {
      isScrolled: offset >= Screen.width(50),
      isPinned: offset > above.current + Screen.width(30) + top,
    };
    // Most steps change nothing, and then nothing is drawn.
    if (next.isScrolled !== isScrolled || next.isPinned !== isPinned) forumState.set(next);
  };
  // The flags outlive this component. Without the reset the next home with a forum would begin at
  // its top with the row pinned.
  useEffect(() => () => forumState.set({ isScrolled: false, isPinned: false }), []);
  const site = useTheme();
  // A dark site lends the light skin its theme colour alone, also for buttons; a light site's
  // theme passes unchanged.
  const { isDark, themeColor } = site;
  return (
    // The forum is light on every site, and so is the page around it.
    <ThemeScope value={isDark ? lightSkin({ themeColor, buttonColor: themeColor }) : site}>
      <View style={styles.page}>
        <HomeScroll ref={page} onScroll={follow}>
          <View
            onLayout={({ nativeEvent }) => {
              // Runs again when a section above loads or folds, so the point of pinning moves with
              // it.
              above.current = nativeEvent.layout.height;
            }}
          >
            {children}
          </View>
          <ForumBlock look={look} />
          <HomeRetry />
        </HomeScroll>
        <WriteButton isColourful={look.isCards} />
        {look.isCards ? <TopButton press={() => page.current?.scrollTo({ y: 0 })} /> : null}
        <PinnedLotteries />
      </View>
    </ThemeScope>
  );
}

/**
 * Lies outside the scrolling part and comes last, so it covers the page. It reads the same chosen
 * lottery as the row in the block, and the two agree.
 */
function PinnedLotteries() {
  return useForumState(({ isPinned }) => isPinned) ? (
    <View testID="pinned-lotteries" style={styles.pinned}>
      <ForumLotteries look={underlinedLotteries} />
    </View>
  ) : null;
}

/**
 * The post begins with the lottery chosen at the moment.
 */
function WriteButton({ isColourful }: { isColourful?: boolean }) {
  const { themeColor } = useTheme();
  const { lotteryCode, lotteryThemeColor, lotterySecondaryColor } = useForumLottery().lottery;
  // Without cards, or where the lottery has no colour, the site's is used.
  const colour = (isColourful && lotteryThemeColor) || themeColor;
  const ground = (isColourful && lotterySecondaryColor) || "#fff";
  return (
    <TouchableOpacity
      testID="write-post"
      style={[styles.button, { borderColor: colour, backgroundColor: ground }]}
      onPress={() => writePost(lotteryCode)}
    >
      <Icon
        name={isColourful ? "a-ziyuan2" : "bianjixiugai"}
        size={Screen.width(36)}
        color={colour}
      />
    </TouchableOpacity>
  );
}

/**
 * Stands beside the write button: 20 from the edge + 70 for that button + 16 between them = 106.
 */
function TopButton({ press }: { press: () => void }) {
  return useForumState(({ isScrolled }) => isScrolled) ? (
    <TouchableOpacity testID="to-top" style={[styles.button, styles.top]} onPress={press}>
      <Icon name="a-ziyuan1111" size={Screen.width(36)} color="#888" />
    </TouchableOpacity>
  ) : null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pinned: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    boxShadow: "0 2px 6px rgba(0,0,0,0.12)",
  },
  button: {
    position: "absolute",
    right: Screen.width(20),
    bottom: edgeBottom("write"),
    width: Screen.width(70),
    height: Screen.width(70),
    borderWidth: 1,
    borderRadius: Screen.width(35),
    alignItems: "center",
    justifyContent: "center",
    boxShadow: "0 2px 6px rgba(0,0,0,0.15)",
  },
  top: { right: Screen.width(106), borderColor: "#ddd", backgroundColor: "#fafafa" },
});
