/*
 * Draws the header's back arrow, which closes the current screen unless the caller supplies its
 * own action.
 */
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { allowSecondBack } from "../navigation";
import { useCloseScreen } from "../useCloseScreen";

export type BackButtonProps = {
  /** Instead of leaving the screen. */
  onPress?: () => void;
  /**
   * Applied after the default box, so its values win.
   */
  boxStyles?: StyleProp<ViewStyle>;
  color?: string;
};

export const BackButton = ({ onPress, boxStyles, color }: BackButtonProps) => {
  const close = useCloseScreen();
  const theme = useTheme();
  // A given onPress replaces all of these steps, so such a caller must also dismiss the keyboard
  // and close the screen itself if it wants that.
  const leave = () => {
    Keyboard.dismiss();
    allowSecondBack();
    close();
  };
  // The wrapper around onPress keeps the touch event from being passed to it as an argument.
  return (
    <TouchableOpacity
      testID="back"
      style={[styles.box, boxStyles]}
      onPress={onPress ? () => onPress() : leave}
    >
      <Icon name="jiantou-left" size={Screen.size(40)} color={color ?? theme.headerColor} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  box: {
    width: Screen.width(100),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
});
