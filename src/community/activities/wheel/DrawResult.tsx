/*
 * Shows the outcome of one draw in a pop-up, with a picture for winning or not and the prize's
 * name over it. It has no state of its own: it is open as long as drawn is given, so onClose has
 * to make the caller take that away.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Drawn } from "./useDraw";

interface DrawResultProps {
  pictures: string;
  drawn: Drawn | undefined;
  onClose: () => void;
}

/** What a draw has brought. A touch anywhere closes it. */
export function DrawResult({ pictures, drawn, onClose }: DrawResultProps) {
  // Undefined before a draw, which counts as not won. Winning picks win.webp and draw.webp,
  // anything else nowin.webp and confirm.webp. These names are put straight behind pictures, so
  // that prefix must end with a slash.
  const isWon = drawn?.isWon;
  return (
    <PopView visible={drawn !== undefined} overlayOpacity={0.6} onTouchOutside={onClose}>
      <Pressable testID="drawn" style={styles.box} onPress={onClose}>
        <PlaceholderImage
          source={`${pictures}${isWon ? "win" : "nowin"}.webp`}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
        {isWon ? (
          <View style={styles.prize}>
            <Text testID="won-prize" style={styles.name}>
              {drawn?.name}
            </Text>
          </View>
        ) : null}
        <PlaceholderImage
          source={`${pictures}${isWon ? "draw" : "confirm"}.webp`}
          resizeMode="contain"
          style={styles.button}
        />
      </Pressable>
    </PopView>
  );
}

const styles = StyleSheet.create({
  box: { width: Screen.width(600), height: Screen.width(600), alignItems: "center" },
  prize: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: Screen.width(90),
    alignItems: "center",
    justifyContent: "center",
  },
  name: { color: "#e0301e", fontSize: Screen.size(52), fontWeight: "bold", textAlign: "center" },
  button: {
    position: "absolute",
    bottom: Screen.width(84),
    width: Screen.width(300),
    height: Screen.width(90),
  },
});
