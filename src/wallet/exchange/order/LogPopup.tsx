/*
 * Shows the log of an order as a timeline in a panel that fills the screen below the status bar.
 * The entries come from the page, which also loads them; this code turns each into a step through
 * logLine and draws it. A refresh puts a spinner in place of the list until it is done, and a
 * press on a picture hands that entry's pictures back to the page for viewing.
 */
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PullPanel } from "@/common/overlay/PullPanel";
import { quietText } from "@/common/ui/colours";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import type { OperationLogEntry } from "@/net/catalogue";
import { logLine } from "./logLines";
import { PictureRow } from "./PictureRow";

interface LogPopupProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Drawn in the order in which it comes; nothing here sorts it.
   */
  log: readonly OperationLogEntry[];
  onRefresh: () => Promise<unknown>;
  /**
   * Gets the pictures of one entry, with the place of the pressed one among them, not its place in
   * the whole log.
   */
  onPictures: (addresses: readonly string[], first: number) => void;
}

/** All that has happened to an order, newest first, over the whole screen. */
export function LogPopup({ visible, onClose, log, onRefresh, onPictures }: LogPopupProps) {
  // The safe area's top inset comes off the window's height: 800 with an inset of 44 gives a panel
  // of 756, so the header with its two buttons stays clear of the status bar.
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // While isRefreshing holds, the ScrollView is unmounted, so the list starts from its top again
  // afterwards. An empty log shows EmptyText, but not during a refresh.
  const [refresh, isRefreshing] = useBusyPress(onRefresh);
  return (
    <PullPanel visible={visible} onTouchOutside={onClose} containerStyle={{ height: height - top }}>
      <View testID="order-log" style={styles.fill}>
        <View style={styles.header}>
          <TouchableOpacity testID="close-log" style={styles.button} onPress={onClose}>
            <Icon name="chevron-down" size={Screen.width(44)} color="#333" />
          </TouchableOpacity>
          <Text style={styles.title}>挂单日志</Text>
          <TouchableOpacity testID="refresh-log" style={styles.button} onPress={refresh}>
            <Text style={styles.refresh}>刷新</Text>
          </TouchableOpacity>
        </View>
        {isRefreshing ? (
          <ActivityIndicator size="large" color="#aaa" style={styles.fill} />
        ) : (
          <ScrollView contentContainerStyle={styles.list}>
            {log.length === 0 && <EmptyText />}
            {log.map((entry, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: steps have no number of their own
              <LogStep key={place} entry={entry} onPictures={onPictures} />
            ))}
          </ScrollView>
        )}
      </View>
    </PullPanel>
  );
}

/**
 * One entry of the timeline: label, then pictures, lines of text and the time. An entry without
 * pictures skips their row, so that the gap between rows is not spent on nothing.
 */
function LogStep({
  entry,
  onPictures,
}: { entry: OperationLogEntry } & Pick<LogPopupProps, "onPictures">) {
  // The colour goes to both the dot and the label, which ties them together. The lines are keyed
  // by their own text, so they need to differ within one entry.
  const { label, colour, pictures, lines, time } = logLine(entry);
  return (
    <View testID="log-step" style={styles.step}>
      <View style={styles.rail}>
        <View style={[styles.dot, { backgroundColor: colour }]} />
        <View style={styles.line} />
      </View>
      <View style={styles.content}>
        <Text style={[styles.label, { color: colour }]}>{label}</Text>
        {pictures.length > 0 && <PictureRow pictures={pictures} size={150} onPress={onPictures} />}
        {lines.map((line) => (
          <Text key={line} style={styles.text}>
            {line}
          </Text>
        ))}
        <Text style={styles.time}>{time}</Text>
      </View>
    </View>
  );
}

/**
 * The margin of 8.5 puts the line under the middle of the dot: (18 - 1) / 2. The padding is at the
 * bottom of content and not on step, because the line has to run through it to reach the next dot.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(96),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  button: {
    width: Screen.width(120),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  title: { flex: 1, color: "#333", fontSize: Screen.size(32), textAlign: "center" },
  refresh: { color: "#409eff", fontSize: Screen.size(28) },
  list: { padding: Screen.width(32), paddingBottom: Screen.width(40) },
  step: { flexDirection: "row" },
  rail: { width: Screen.width(44), alignItems: "flex-start" },
  dot: {
    width: Screen.width(18),
    height: Screen.width(18),
    marginTop: Screen.width(12),
    borderRadius: Screen.width(9),
  },
  line: { flex: 1, width: 1, marginLeft: Screen.width(8.5), backgroundColor: "#ddd" },
  content: { flex: 1, paddingBottom: Screen.width(36), rowGap: Screen.width(10) },
  label: { fontSize: Screen.size(28), lineHeight: Screen.size(42) },
  text: { color: "#333", fontSize: Screen.size(26), lineHeight: Screen.size(38) },
  time: { color: quietText, fontSize: Screen.size(24) },
});
