/*
 * Fills the place of an account list that is empty, with a large picture of the kind and a line
 * that names it.
 */
import { StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { walletIcon } from "../money/walletIcons";
import { isMultiWallet } from "./accounts";

/** The member has no account of this kind yet. */
export function NoAccount({ code, name }: { code?: string | number; name: string }) {
  // Just the aggregate kind has its icon looked up by `walletIcon`; for the others the code itself
  // is the file's name, so 20 asks for `pay_icon/ww/20.png`. `name` goes into the text alone and
  // has no say in the picture.
  const { cdn } = useConfig("site_config");
  return (
    <View style={styles.box}>
      <PlaceholderImage
        source={isMultiWallet(code) ? walletIcon(cdn, code) : `${cdn}/pay_icon/ww/${code}.png`}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.text}>您还未添加{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", paddingVertical: Screen.width(40) },
  picture: { width: Screen.width(376), height: Screen.width(376) },
  text: { marginTop: Screen.width(32), color: "#666", fontSize: Screen.size(30) },
});
