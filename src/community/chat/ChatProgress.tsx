/*
 * Covers the chat with a waiting screen while a line is checked and then connected. The state
 * passed in decides the title, the detail lines and which of the two steps is lit; the only state
 * kept here is a counter of seconds waited.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { maskedHost } from "./chatAddress";
import type { ChatState } from "./chatRoom";

/** The kinds of line that the chat service has, the preferred one first. */
const lineTypes = [
  { type: "im-apionly", label: "链接模式A" },
  { type: "im", label: "链接模式B" },
] as const;

const green = "#07C160";

/** How far the way into the chat room is. */
export function ChatProgress({ state: { status, line, progress } }: { state: ChatState }) {
  // Counts from mounting and is not reset when the status changes, so it spans both steps.
  const [waited, setWaited] = useState(0);
  useEffect(() => {
    // The updater form is needed as the effect runs once: a plain waited + 1 would keep reading
    // the first value and stop at 1.
    const timer = setInterval(() => setWaited((seconds) => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  const isChecking = status === "checking";
  // Undefined before a line is chosen, or when its type is not in lineTypes; the title then names
  // no type.
  const label = lineTypes.find(({ type }) => type === line?.lineType)?.label;
  const title = label ? `正在连接：${label}` : "正在连接聊天室";
  const details = line
    ? [`线路${Math.max(line.index, 0) + 1} · ${maskedHost(line.domain)}`]
    : lineTypes.map(({ type, label }) => {
        const count = progress[type];
        return `${label}  ${count === undefined ? "获取线路中" : `线路${count}条`}`;
      });
  return (
    <View testID="chat-progress" style={styles.cover}>
      <ActivityIndicator size="large" color={green} />
      <Text style={styles.title}>{isChecking ? "正在检测线路" : title}</Text>
      {details.map((detail) => (
        <Text key={detail} numberOfLines={2} ellipsizeMode="middle" style={styles.detail}>
          {detail}
        </Text>
      ))}
      <View style={styles.steps}>
        <Step mark={isChecking ? "1" : "✓"} text="检测线路" isReached />
        <View style={styles.way} />
        <Step mark="2" text="连接聊天室" isReached={!isChecking} />
      </View>
      <Text style={styles.detail}>{`已等待 ${waited}s`}</Text>
    </View>
  );
}

/**
 * The mark and its text turn green together once the step is reached; the mark is grey until then.
 */
const Step = ({ mark, text, isReached }: { mark: string; text: string; isReached: boolean }) => (
  <View style={styles.step}>
    <Text style={[styles.mark, isReached && styles.reached]}>{mark}</Text>
    <Text style={[styles.detail, isReached && { color: green }]}>{text}</Text>
  </View>
);

/**
 * Serves as width, height and line height, with half of it as the radius, so the mark is a circle
 * with its character centred vertically. Change it here and not in one of those styles alone.
 */
const markSize = Screen.width(48);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(20),
    padding: Screen.width(40),
    backgroundColor: "#F2F2F2",
  },
  title: { marginTop: Screen.width(20), color: "#333", fontSize: Screen.size(34) },
  detail: { color: quietText, fontSize: Screen.size(26), textAlign: "center" },
  steps: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    marginVertical: Screen.width(24),
  },
  way: { width: Screen.width(60), height: 1, backgroundColor: "#ccc" },
  step: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  mark: {
    width: markSize,
    height: markSize,
    borderRadius: markSize / 2,
    overflow: "hidden",
    backgroundColor: "#ccc",
    color: "#fff",
    fontSize: Screen.size(26),
    lineHeight: markSize,
    textAlign: "center",
  },
  reached: { backgroundColor: green },
});
