/*
 * Shows headlines from the forum state in small vertical loops, one under the other, and opens a
 * post on a press. The lines are refreshed on a timer and on a return to the screen, but only once
 * the home's loadStatu is 2. The component only reads the ticker state; the asking is left to
 * refreshTicker.
 */
import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePoll } from "@/common/ui/usePoll";
import { useScreenReturn } from "@/common/ui/useReturn";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import { openPost } from "@/domain/forum/openPost";
import { useTheme } from "@/store/config/theme";
import { useHomeState } from "../../frame/homeState";
import { useForumState } from "./forumState";
import { refreshTicker } from "./tickerLoad";

/**
 * In milliseconds, so 27 seconds.
 */
const refreshEvery = 27_000;

/** The newest headlines, one line for each lottery. */
export function HeadlineTicker() {
  const { themeColor, text333, bg1 } = useTheme();
  // A list of lists: each inner one feeds a scroller of its own.
  const lists = useForumState(({ ticker }) => ticker);
  const runs = useHomeState(({ loadStatu }) => loadStatu === 2);
  const isFocused = useIsFocused();
  // Refreshes at once on a return, since the timer was off while the screen was out of focus and
  // would otherwise let old lines stand.
  useScreenReturn(() => {
    if (runs) refreshTicker();
  });
  // An interval of 0 stands for no polling, used before the home is ready and while another screen
  // is in front.
  usePoll(refreshTicker, runs && isFocused ? refreshEvery : 0);

  // This must come after the hooks, which React needs in the same order on each draw. It also
  // keeps the polling going while there are no lines, so the ticker can appear later.
  if (lists.length === 0) return null;
  return (
    <View testID="headline-ticker" style={[styles.ticker, { backgroundColor: bg1 }]}>
      <View style={styles.sign}>
        <Icon name="newspaper" size={Screen.width(56)} color={themeColor} />
        <Text style={[styles.word, { color: themeColor }]}>头条</Text>
      </View>
      <View style={styles.lines}>
        {lists.map((posts, place) => (
          <VerticalLoopScroller
            // biome-ignore lint/suspicious/noArrayIndexKey: another number of lines begins anew
            key={`${lists.length} ${place}`}
            data={posts}
            height={Screen.width(74) + 1}
            loopTime={5000}
            scrollEnabled={false}
            renderItem={({ item }) => (
              <TouchableOpacity
                testID="ticker-headline"
                style={styles.line}
                onPress={() => openPost(item.postId)}
              >
                <Text numberOfLines={1} style={[styles.title, { color: text333 }]}>
                  {item.title}
                </Text>
              </TouchableOpacity>
            )}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ticker: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(12),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
  },
  sign: { width: Screen.width(120), alignItems: "center" },
  word: { fontSize: Screen.size(26), fontWeight: "bold" },
  lines: { flex: 1 },
  line: { flex: 1, justifyContent: "center" },
  title: { fontSize: Screen.size(28), fontWeight: "bold" },
});
