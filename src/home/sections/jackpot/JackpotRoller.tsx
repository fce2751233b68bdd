/*
 * Shows the jackpot as a rolling counter in one of two looks, or nothing when the operator has
 * switched it off. The "elegame" template puts plain digits on a hosted picture, and any other
 * template puts tiled digits on a gradient box. Both get their amount from useJackpot and their
 * text from jackpotText, and leave the rolling to DigitRollColumn.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { templatePictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";
import { DigitRollColumn } from "./DigitRollColumn";
import { jackpotText } from "./jackpotText";
import { useJackpot } from "./useJackpot";

/** The platform's jackpot as a counter that rolls, where the operator shows it. */
export function JackpotRoller() {
  const { isShow, template } = useConfig("app_config").jackpotConfig;
  // Returning before either look is mounted means that useJackpot, which is called inside them,
  // doesn't run while the counter is hidden.
  if (!isOn(isShow)) return null;
  return template === "elegame" ? <JackpotRollerFrame /> : <DigitRollDefault />;
}

function JackpotRollerFrame() {
  const { cdn } = useConfig("site_config");
  const { totalJackpotAmount } = useJackpot(3);
  // The picture fills the frame and comes first, so the digits are drawn on top of it. Their look
  // has no tile, and their size of 24 doesn't go through Screen as the frame's measures do.
  return (
    <View style={styles.frame}>
      <PlaceholderImage
        source={{ uri: `${templatePictures(cdn)}/pasane/jackPotBg.png` }}
        style={StyleSheet.absoluteFill}
      />
      <DigitRollColumn
        value={jackpotText(totalJackpotAmount, true)}
        look={{ size: 24, color: "#ffff57" }}
        rowStyle={styles.framed}
      />
    </View>
  );
}

function DigitRollDefault() {
  // The whole text is kept here, decimals included, and every sign of it counts towards the scale
  // below.
  const value = jackpotText(useJackpot(3).totalJackpotAmount, false);
  // A long figure has smaller tiles, so that it stays in its box.
  const scale = Math.min(1, 11 / value.length);
  // Up to 11 signs keep their full size. With 16, the scale is 11 / 16 = 0.6875, so digits go from
  // 48 to 33 and tiles from 60 to 41.25 wide. Without digitsOnly, the decimal point gets a tile
  // too, which is why it has to be counted.
  return (
    <LinearGradient colors={["#e8421f", "#a3160f"]} style={styles.box}>
      <Text style={styles.title}>JACKPOT</Text>
      <DigitRollColumn
        value={value}
        look={{
          size: Screen.size(48 * scale),
          color: "#73420e",
          tile: {
            width: Screen.width(60 * scale),
            height: Screen.size(86 * scale),
            colours: ["#fff6d8", "#f4c460"],
          },
        }}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: Screen.width(728),
    height: Screen.width(169),
    marginVertical: Screen.width(12),
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  framed: { marginTop: Screen.width(22) },
  box: {
    width: Screen.width(728),
    height: Screen.width(250),
    marginVertical: Screen.width(12),
    paddingBottom: Screen.width(24),
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "space-evenly",
    borderRadius: Screen.width(16),
    borderWidth: Screen.width(4),
    borderColor: "#f4c460",
  },
  title: {
    fontSize: Screen.size(48),
    fontWeight: "bold",
    letterSpacing: Screen.width(10),
    color: "#ffe08a",
  },
});
