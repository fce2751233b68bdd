/*
 * Paints a gradient around the splash colour of app.json, with the emblem on it and a dark veil on
 * request. The shades are worked out once, when the module loads.
 */
import { colord } from "colord";
import { LinearGradient } from "expo-linear-gradient";
import { Image, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { plugins } from "../../app.json";

/**
 * An entry may be a name or a pair of name and options; flat() opens the pairs, so that find meets
 * the options themselves.
 */
const splash = plugins
  .flat()
  .find((part) => typeof part === "object" && "backgroundColor" in part)?.backgroundColor;
const ground = colord(splash ?? "#fff");
const shades = [ground.lighten(0.18).toHex(), ground.toHex(), ground.darken(0.14).toHex()] as const;

/** Goes on where the phone's own start picture ends. */
export function LaunchImage({ dimmed }: { dimmed: boolean }) {
  return (
    <LinearGradient colors={shades} style={StyleSheet.absoluteFill}>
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
