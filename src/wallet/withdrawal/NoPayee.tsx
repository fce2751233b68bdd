import { StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { openWithTradePassword } from "@/domain/money/tradePassword";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useConfig } from "@/store/config/read";
import type { PayoutKind } from "./payee";

/** In place of the form, while the member has no account of this kind. */
export function NoPayee({ kind }: { kind: PayoutKind }) {
  const { cdn } = useConfig("site_config");
  const close = useCloseScreen();
  return (
    <View style={styles.page}>
      <PlaceholderImage
        source={`${cdn}/pay_icon/ww/${kind.code}.png`}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.text}>您还未添加{kind.name}</Text>
      <LoadingButton
        testID="add-account"
        title={`添加${kind.name}`}
        disabled={kind.code === undefined}
        onClick={() => openWithTradePassword("Bindcard", kind)}
      />
      <LoadingButton
        title="返回"
        containerStyle={styles.back}
        textStyle={styles.backText}
        onClick={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", padding: Screen.width(24), paddingTop: Screen.width(60) },
  picture: { width: Screen.width(376), height: Screen.width(400) },
  text: {
    marginVertical: Screen.width(48),
    color: "#666",
    fontSize: Screen.size(30),
    textAlign: "center",
  },
  back: { marginTop: Screen.width(24), backgroundColor: "#fff" },
  backText: { color: "#666" },
});
