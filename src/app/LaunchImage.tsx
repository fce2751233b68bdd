import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

const balls = [
  { number: "8", color: "#ffb21a" },
  { number: "6", color: "#ffffff" },
  { number: "9", color: "#4da3ff" },
];

/** Drawn, so that it stands at once and on every screen size. */
export function LaunchImage({ dimmed }: { dimmed: boolean }) {
  return (
    <LinearGradient colors={["#e8574d", "#b4232b", "#7d1220"]} style={StyleSheet.absoluteFill}>
      <View style={[styles.ring, styles.wide]} />
      <View style={styles.ring} />
      <View style={styles.balls}>
        {balls.map(({ number, color }) => (
          <View key={number} style={[styles.ball, { backgroundColor: color }]}>
            <Text style={styles.number}>{number}</Text>
          </View>
        ))}
      </View>
      {dimmed ? <View style={styles.veil} /> : null}
    </LinearGradient>
  );
}

const size = Screen.width(420);

const styles = StyleSheet.create({
  ring: {
    position: "absolute",
    top: "12%",
    alignSelf: "center",
    width: size,
    height: size,
    borderRadius: size,
    backgroundColor: "rgba(255,255,255,0.06)",
  },
  wide: { transform: [{ scale: 1.5 }] },
  balls: {
    position: "absolute",
    top: "12%",
    height: size,
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
  },
  ball: {
    width: Screen.width(104),
    height: Screen.width(104),
    borderRadius: Screen.width(52),
    alignItems: "center",
    justifyContent: "center",
  },
  number: { fontSize: Screen.size(52), fontWeight: "700", color: "#3a2326" },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.85)" },
});
