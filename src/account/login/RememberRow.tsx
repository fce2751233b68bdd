/*
 * Draws the row with the remember control and, if a handler is given, the forgot link. It keeps no
 * state: a press calls onToggle, and the new isOn arrives with the next render. The skin chooses
 * between switch and tick box, and the look supplies their colours.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { TickBox } from "@/shell/ui/TickBox";
import { useTheme } from "@/store/config/theme";
import type { Look } from "../form/look";
import type { LoginSkin } from "./skins";

interface RememberRowProps {
  look: Look;
  skin: LoginSkin;
  isOn: boolean;
  onToggle: () => void;
  /** Absent where the way stands among the links. */
  onForgot?: () => void;
}

export function RememberRow({ look, skin, isOn, onToggle, onForgot }: RememberRowProps) {
  const { themeColor } = useTheme();
  const { control, label, isColoured } = skin.remember;
  // A switch also reverses the row: it stands at the right with the forgot link at the left, while
  // a tick box stands at the left.
  const isSwitch = control === "switch";
  // Each colour falls back on its own, so a look that sets only off still gets the theme colour
  // for on. While the switch is on, thumbOn comes last and paints the thumb white; the thumb
  // colour then shows only in its border.
  const { on = themeColor, off = "#9aa0a6", thumb = "#ffffff" } = look.toggle ?? {};
  return (
    <View
      style={[
        styles.row,
        isSwitch && styles.mirrored,
        { marginHorizontal: Screen.width(look.aside ?? 0) },
      ]}
    >
      <TouchableOpacity testID="remember" style={styles.control} onPress={onToggle}>
        {isSwitch ? (
          <View
            testID={isOn ? "ticked" : "unticked"}
            style={[styles.track, { backgroundColor: isOn ? on : off }]}
          >
            <View
              style={[
                styles.thumb,
                { borderColor: thumb, backgroundColor: thumb },
                isOn && styles.thumbOn,
              ]}
            />
          </View>
        ) : (
          <TickBox {...look.tickBox} isTicked={isOn} />
        )}
        <Text style={[styles.label, { color: isColoured ? themeColor : look.text }]}>{label}</Text>
      </TouchableOpacity>
      {onForgot ? (
        <TouchableOpacity testID="forgot" style={styles.control} onPress={onForgot}>
          <Text style={[styles.label, { color: skin.forgot.colour ?? look.text }]}>
            {skin.forgot.label}
          </Text>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The track's height of 52 less 5 of padding on both sides leaves exactly the thumb's 42. The
 * track is a column, so alignSelf "flex-end" moves the thumb to the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginTop: Screen.width(16),
    paddingHorizontal: Screen.width(6),
  },
  mirrored: { flexDirection: "row-reverse" },
  control: {
    minHeight: Screen.width(80),
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(14),
  },
  label: { fontSize: Screen.size(26) },
  track: {
    width: Screen.width(92),
    height: Screen.width(52),
    padding: Screen.width(5),
    borderRadius: Screen.width(26),
  },
  thumb: {
    width: Screen.width(42),
    height: Screen.width(42),
    borderRadius: Screen.width(21),
    borderWidth: 1,
  },
  thumbOn: { alignSelf: "flex-end", backgroundColor: "#ffffff" },
});
