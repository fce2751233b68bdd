/*
 * Draws the captcha row of a form: an EntryField with the captcha picture as a button at its right
 * end. Typed text goes to the caller through onChange, while the picture comes from the
 * PictureCaptcha object passed in, which this component watches and asks to renew.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import { EntryField } from "./EntryField";
import type { FieldLook } from "./look";
import type { PictureCaptcha } from "./pictureCaptcha";

interface CodeFieldProps {
  look: FieldLook;
  label?: string;
  value?: string;
  onChange: (text: string) => void;
  onSubmit?: () => void;
  picture: PictureCaptcha;
}

/** The code of the picture beside it; a tap on the picture brings another one. */
export function CodeField({ picture, ...field }: CodeFieldProps) {
  // While there is no source, a spinner stands in the picture's place. The button around it stays
  // pressable, so a tap can still ask for a picture.
  const { source } = useLiveState(picture);
  return (
    <EntryField {...field} field="verifyCode" placeholder="请输入验证码">
      <TouchableOpacity
        testID="captcha-picture"
        style={styles.picture}
        onPress={() => picture.renew()}
      >
        {source ? (
          <PlaceholderImage source={source} resizeMode="contain" style={styles.fill} />
        ) : (
          <ActivityIndicator color="#999999" />
        )}
      </TouchableOpacity>
    </EntryField>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: Screen.width(216),
    height: Screen.width(60),
    borderRadius: Screen.width(8),
    overflow: "hidden",
    backgroundColor: "#ffffff",
    justifyContent: "center",
  },
  fill: { width: "100%", height: "100%" },
});
