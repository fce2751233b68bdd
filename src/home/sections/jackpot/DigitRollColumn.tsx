import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/common/ui/Text";

const strip = [..."0123456789"];

export interface DigitLook {
  /** Of the digits, in layout units. */
  size: number;
  color: string;
  /** A tile behind each sign, or behind each digit alone. */
  tile?: {
    width: number;
    height: number;
    colours: readonly [string, string];
    digitsOnly?: boolean;
  };
}

/** A figure whose digits roll to their new places, as on a counter. */
export function DigitRollColumn({
  value,
  look,
  rowStyle,
}: {
  value: string;
  look: DigitLook;
  rowStyle?: StyleProp<ViewStyle>;
}) {
  return (
    <View testID="jackpot" style={[styles.row, rowStyle]}>
      {/* Behind the decimal point each digit keeps its place; another length starts all anew. */}
      {[...value].map((sign, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
        <Sign key={`${value.length}-${place}`} sign={sign} look={look} />
      ))}
    </View>
  );
}

function Sign({ sign, look: { size, color, tile } }: { sign: string; look: DigitLook }) {
  const text = [styles.digit, { height: size, fontSize: size, lineHeight: size, color }];
  const place = strip.indexOf(sign);
  const content =
    place < 0 ? (
      <Text style={text}>{sign}</Text>
    ) : (
      <Reel to={-place * size} size={size}>
        {strip.map((digit) => (
          <Text key={digit} style={text}>
            {digit}
          </Text>
        ))}
      </Reel>
    );
  return tile && (place >= 0 || !tile.digitsOnly) ? (
    <LinearGradient
      colors={tile.colours}
      style={[styles.tile, { width: tile.width, height: tile.height }]}
    >
      {content}
    </LinearGradient>
  ) : (
    content
  );
}

/** Shows one digit of the strip, and slides to another. */
function Reel({ to, size, children }: { to: number; size: number; children: React.ReactNode }) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const roll = Animated.timing(offset, {
      toValue: to,
      duration: 1000,
      useNativeDriver: Platform.OS !== "web",
    });
    roll.start();
    return () => roll.stop();
  }, [offset, to]);
  return (
    <View style={[styles.reel, { height: size }]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  tile: {
    marginHorizontal: 1,
    borderRadius: 4,
    alignItems: "center",
    justifyContent: "center",
  },
  reel: { overflow: "hidden" },
  digit: { fontWeight: "bold", textAlign: "center", fontVariant: ["tabular-nums"] },
});
