import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NoticeMark } from "./NoticeMark";

/** Keeps the text under it off the edges, in line with the head. */
export const letterStyles = ".content { padding: 12px; font-size: 15px; line-height: 1.7 }";

interface LetterHeadProps {
  kind: "notice" | "message";
  title?: string;
  /** As the server writes it. */
  time?: string | number;
}

/** What stands over the text of a notice or message. */
export const LetterHead = ({ kind, title, time }: LetterHeadProps) => (
  <View style={styles.head}>
    <NoticeMark kind={kind} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {time ? <Text style={styles.time}>{time}</Text> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: {
    padding: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "#fff",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#e6e6e6",
  },
  texts: { flex: 1, marginLeft: Screen.width(24), rowGap: Screen.width(10) },
  title: {
    fontSize: Screen.size(32),
    lineHeight: Screen.size(44),
    fontWeight: "600",
    color: "#333",
  },
  time: { fontSize: Screen.size(24), color: quietText },
});
