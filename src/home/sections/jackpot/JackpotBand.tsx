/*
 * Fills the jackpot's place on the home page with either a rolling counter or the operator's
 * picture. The template in the config decides: "elegame" gives the counter, and anything else
 * gives the picture, or nothing where no picture is set.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { hostedPicture } from "@/shell/imageUrls";
import { useConfig } from "@/store/config/read";
import { DigitRollColumn } from "./DigitRollColumn";
import { jackpotText } from "./jackpotText";
import { useJackpot } from "./useJackpot";

/** The slots' jackpot in whole dollars, or the picture that the operator has in its place. */
export function JackpotBand() {
  const { template, bannerSrc } = useConfig("app_config").jackpotConfig;
  const { cdn } = useConfig("site_config");
  // The counter is a component of its own so that useJackpot runs only when the counter is shown;
  // a hook can't be called conditionally in here.
  if (template === "elegame") return <Roll />;
  return bannerSrc ? (
    <View style={styles.place}>
      <PlaceholderImage source={{ uri: hostedPicture(cdn, bannerSrc) }} style={styles.band} />
    </View>
  ) : null;
}

function Roll() {
  // Only what stands before the decimal point is kept, so 1234.56 would roll as 1234.
  const [whole = "0"] = jackpotText(useJackpot(3).totalJackpotAmount, true).split(".");
  // A long figure has smaller tiles, so that it stays in its box.
  const scale = Math.min(1, 9 / whole.length);
  // A whole part of 12 signs gives a scale of 9 / 12 = 0.75 and tiles 46.5 wide instead of 62. The
  // dollar sign isn't counted, and digitsOnly leaves it without a tile.
  return (
    <View style={styles.place}>
      <LinearGradient colors={["#5a1a22", "#2a1013"]} style={[styles.band, styles.roll]}>
        <Text style={styles.title}>JACKPOT</Text>
        <DigitRollColumn
          value={`$${whole}`}
          look={{
            size: Screen.size(54 * scale),
            color: "#ffc978",
            tile: {
              width: Screen.width(62 * scale),
              height: Screen.width(78 * scale),
              colours: ["#f55c6e", "#b61f15"],
              digitsOnly: true,
            },
          }}
        />
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { padding: Screen.width(24) },
  band: { width: "100%", height: Screen.width(260), borderRadius: Screen.width(20) },
  roll: { alignItems: "center", justifyContent: "space-evenly" },
  title: {
    fontSize: Screen.size(44),
    fontWeight: "bold",
    letterSpacing: Screen.width(10),
    color: "#ffe08a",
  },
});
