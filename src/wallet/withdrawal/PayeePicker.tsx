/*
 * Lets the member switch to another account or start binding a new one, in a panel over the form.
 * Visibility belongs to the form, while the accounts and the choice belong to the model, so the
 * panel itself holds no state. An account in review is checked against freshly loaded ones before
 * it can be chosen.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { PullPanel } from "@/common/overlay/PullPanel";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { cardsLeft, getCurrWalletName, isBankKind } from "@/domain/payout/accounts";
import { ListRow } from "@/shell/ui/ListRow";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { isApprovedNow } from "./isApprovedNow";
import { PayeeLine } from "./PayeeLine";
import type { WithdrawalModel } from "./useWithdrawal";

/** The accounts that can be paid to, and the way to a new one. */
export function PayeePicker({
  visible,
  close,
  model: { kind, payees, payee: chosen, choose, bindAnother, reloadPayees },
}: {
  visible: boolean;
  close: () => void;
  model: WithdrawalModel;
}) {
  const { themeColor } = useTheme();
  const mostCards = useAppSelector((state) => state.App.serviceConfig.member_bind_many_cards_count);
  const name = getCurrWalletName(kind.code);
  const isBank = isBankKind(kind.code);
  // The limit counts for bank cards alone, and just an exact 0 from cardsLeft hides the row for a
  // new one. Other kinds keep that row however many accounts are held.
  const mayBind = !isBank || cardsLeft(mostCards, payees.length) !== 0;
  // While nothing is chosen, chosen?.id is undefined and no row is ticked.
  return (
    <PullPanel visible={visible} onTouchOutside={close}>
      <PanelHeader title={`选择到账${name}`} onClose={close} />
      <ScrollView style={styles.list}>
        {payees.map((payee) => (
          <ListRow
            key={payee.id}
            testID="payee-choice"
            showIcon={payee.id === chosen?.id}
            icon={<Icon name="U+E659" size={Screen.width(36)} color={themeColor} />}
            onPress={async () => {
              // The list may be older than an approval, so a press on an account in review loads
              // the accounts again. A failed load counts as not approved. isApprovedNow has shown
              // the toast by then, so this just returns and leaves the panel open for another
              // choice.
              if (payee.isInReview && !(await isApprovedNow(payee, reloadPayees))) return;
              choose(payee);
              close();
            }}
          >
            <PayeeLine payee={payee} code={kind.code} />
          </ListRow>
        ))}
        {mayBind && (
          <ListRow
            onPress={() => {
              // Closing comes first, so that the picker is not still open over the form once the
              // member returns from binding.
              close();
              bindAnother();
            }}
          >
            <View style={styles.more}>
              <Icon name="add" size={Screen.width(48)} color={themeColor} />
              <Text style={styles.moreText}>{isBank ? "使用新卡提现" : `使用新${name}提现`}</Text>
            </View>
          </ListRow>
        )}
      </ScrollView>
    </PullPanel>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: Screen.height(700) },
  more: { flexDirection: "row", alignItems: "center" },
  moreText: { marginLeft: Screen.width(36), color: "#333", fontSize: Screen.size(28) },
});
