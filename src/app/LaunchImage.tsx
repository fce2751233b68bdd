import { LinearGradient } from "expo-linear-gradient";
import { Image, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";

/** Goes on where the phone's own start picture ends. */
export function LaunchImage({ dimmed }: { dimmed: boolean }) {
  return (
    <LinearGradient colors={["#e8574d", "#b4232b", "#7d1220"]} style={StyleSheet.absoluteFill}>
      <Image source={require("../../assets/splash-icon.png")} style={styles.emblem} />
      {dimmed ? <View style={styles.veil} /> : null}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  emblem: {
    position: "absolute",
    top: "16%",
    alignSelf: "center",
    width: Screen.width(360),
    height: Screen.width(360),
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.85)" },
});
