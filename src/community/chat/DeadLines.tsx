/*
 * Shows a card for a chat that could not be opened: the user's IP, the failed lines with masked
 * hosts, a colour legend and a link to check again. The domains and the check come from the
 * caller, and only the IP is read from the store. No check runs here, so each listed domain gets
 * the same failure mark.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";
import { maskedHost } from "./chatAddress";

/**
 * The text is also the React key, so no two entries may share one.
 */
const legend = [
  { color: "#35C759", text: "流畅" },
  { color: "#F7C948", text: "较慢" },
  { color: "#FA5151", text: "接口异常" },
];
/**
 * Must match the last legend colour, or the marks on the lines would no longer agree with the
 * legend that explains them.
 */
const dead = "#FA5151";

/** The lines of the chat service after none of them has answered. */
export function DeadLines({
  domains,
  checkAgain,
}: {
  domains: readonly string[];
  checkAgain: () => void;
}) {
  // Selected from the store, so the card updates when the address arrives. Blank text is trimmed
  // to nothing and shows the fetching text instead.
  const ip = useAppSelector(({ App }) => App.ip).trim();
  return (
    <View testID="dead-lines" style={styles.cover}>
      <View style={styles.card}>
        <Text style={styles.title}>无法打开聊天室</Text>
        <Text style={styles.ip}>{`当前IP: ${ip || "获取中..."}`}</Text>
        <ScrollView style={styles.list} contentContainerStyle={styles.lines}>
          {domains.map((domain, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a line is named by its place
            <View key={place} style={styles.line}>
              <View style={styles.row}>
                <Text style={styles.name}>{`线路${place + 1}`}</Text>
                <Mark color={dead} text="接口异常" />
              </View>
              <Text numberOfLines={1} ellipsizeMode="middle" style={styles.host}>
                {maskedHost(domain)}
              </Text>
            </View>
          ))}
        </ScrollView>
        <View style={styles.legend}>
          {legend.map((mark) => (
            <Mark key={mark.text} {...mark} />
          ))}
        </View>
        <TouchableOpacity testID="check-lines" hitSlop={10} onPress={checkAgain}>
          <Text style={styles.link}>重新检测线路</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * Used for the lines as well as the legend, so a change of its look reaches both.
 */
const Mark = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.mark}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text style={styles.host}>{text}</Text>
  </View>
);

/**
 * Two lines fit in a row: the card is 670 wide less 36 of padding on either side, which leaves
 * 598, and two lines of 290 leave a gap of 18, the same as rowGap. A wider line would wrap into a
 * single column. The list does not grow, so a short one keeps the card small, while a long one
 * scrolls once the card reaches 80% of the height.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ededed",
  },
  card: {
    width: Screen.width(670),
    maxHeight: "80%",
    alignItems: "center",
    padding: Screen.width(36),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: { color: "#333", fontSize: Screen.size(36), fontWeight: "bold" },
  ip: { marginTop: Screen.width(14), color: quietText, fontSize: Screen.size(24) },
  list: { flexGrow: 0, alignSelf: "stretch", marginVertical: Screen.width(30) },
  lines: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: Screen.width(18),
  },
  line: {
    width: Screen.width(290),
    rowGap: Screen.width(8),
    padding: Screen.width(18),
    borderRadius: Screen.width(12),
    backgroundColor: "#f7f7f7",
  },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  name: { color: "#333", fontSize: Screen.size(28) },
  host: { color: quietText, fontSize: Screen.size(22) },
  mark: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(8) },
  dot: { width: Screen.width(14), height: Screen.width(14), borderRadius: Screen.width(7) },
  legend: { flexDirection: "row", columnGap: Screen.width(30) },
  link: { marginTop: Screen.width(30), color: "#576b95", fontSize: Screen.size(30) },
});
