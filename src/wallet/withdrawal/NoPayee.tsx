/*
 * Stands in for the withdrawal form when the kind needs an account and none is held. The way on
 * leads through openWithTradePassword, which is handed the kind to bind; the way back closes the
 * screen.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { openWithTradePassword } from "@/domain/money/tradePassword";
import { NoAccount } from "@/domain/payout/NoAccount";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import type { PayoutKind } from "./payee";

/** In place of the form, while the member has no account of this kind. */
export function NoPayee({ kind }: { kind: PayoutKind }) {
  const close = useCloseScreen();
  // payoutKind leaves the code undefined when no offered wallet fits. The add button is then
  // disabled, as there would be no kind to bind.
  return (
    <View style={styles.page}>
      <NoAccount {...kind} />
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
  page: { padding: Screen.width(24) },
  back: { marginTop: Screen.width(24), backgroundColor: "#fff" },
  backText: { color: "#666" },
});
