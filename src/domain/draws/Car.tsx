/*
 * Draws a car number as a small car made of plain views: two tyre bars, a wing and a body with a
 * gradient. The number picks the paint, and a number without paint gives an empty box instead. The
 * lengths are shares of one width, so a single size scales the whole drawing.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { gloss } from "./Ball";

/** Paint of the cars "01" to "10". */
export const carColours: Record<string, string | undefined> = {
  "01": "#edc026",
  "02": "#2895d9",
  "03": "#004279",
  "04": "#e27b26",
  "05": "#23b2b0",
  "06": "#6265c2",
  "07": "#a2a2a2",
  "08": "#cb383a",
  "09": "#5c110e",
  "10": "#3b924f",
};

interface CarProps {
  /** "01" to "10"; any other number leaves the place empty. */
  number: string;
  /** Design units across. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const carSize = 48;

/** A racing car seen from above, its number on the roof. */
export function Car({ number, size = carSize, style }: CarProps) {
  const across = Screen.width(size);
  // Both "7" and "07" find the paint of "07", while "0" becomes "00", which has none.
  const paint = carColours[number.padStart(2, "0")];
  const box = { width: across, height: across };
  // The box keeps its size and the caller's style, so the other cars of the row stay in their
  // places.
  if (!paint) return <View style={[box, style]} />;
  const tyres = { height: across * 0.25, borderRadius: across * 0.08 };
  // Later children paint over earlier ones: the body, 0.74 of the width, hides the middle of both
  // tyre bars and leaves their ends showing. The upper bar is inset by 6% on each side, the lower
  // one reaches the edges.
  return (
    <View style={[styles.box, box, style]}>
      <View style={[styles.tyres, tyres, { top: across * 0.16, left: "6%", right: "6%" }]} />
      <View style={[styles.tyres, tyres, { bottom: across * 0.08 }]} />
      <View style={[styles.wing, { backgroundColor: paint, height: across * 0.1 }]} />
      <LinearGradient
        colors={gloss(paint)}
        style={[
          styles.body,
          {
            width: across * 0.74,
            borderTopLeftRadius: across * 0.37,
            borderTopRightRadius: across * 0.37,
            borderBottomLeftRadius: across * 0.12,
            borderBottomRightRadius: across * 0.12,
          },
        ]}
      >
        <Text style={[styles.number, { fontSize: Screen.width(size * 0.5) }]}>
          {Number(number)}
        </Text>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center" },
  tyres: { position: "absolute", left: 0, right: 0, backgroundColor: "#2b2e35" },
  wing: { position: "absolute", left: "4%", right: "4%", bottom: 0 },
  body: { height: "100%", alignItems: "center", justifyContent: "center" },
  number: { color: "#fff", fontWeight: "700" },
});
