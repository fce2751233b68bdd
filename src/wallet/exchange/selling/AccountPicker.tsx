/*
 * Lists the member's accounts of one kind in a panel and reports the choice through a single
 * callback: an account, or the word "new". It saves and binds nothing itself, so the caller
 * decides what follows. The row for adding an account comes last and depends on the kind and on
 * how many cards are bound.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { cardsLeft, hasPayeeCode } from "@/domain/payout/accounts";
import { ListRow } from "@/shell/ui/ListRow";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { PayeeLine } from "../../withdrawal/PayeeLine";
import type { Payee } from "../../withdrawal/payee";
import type { SellMethod } from "./sellRules";

/** What the member has taken: an account, or the way to a new one. */
export type Picked = Payee | "new";

/** The member's accounts of one kind, for a panel that ends in an answer. */
export function AccountPicker({
  method,
  answer,
}: {
  method: SellMethod;
  /**
   * Called without a value it means that nothing was taken, and PendSellForm then leaves the
   * choice as it was.
   */
  answer: (picked?: Picked) => void;
}) {
  const { themeColor } = useTheme();
  // The limit on bound cards comes from the service config and is weighed against the method's
  // boundCards below.
  const mostCards = useAppSelector((state) => state.App.serviceConfig.member_bind_many_cards_count);
  const { code, label: name, accounts, boundCards } = method;
  const isWallet = hasPayeeCode(code);
  // Kinds with a payee code skip the card count. For the others only a result of exactly 0 removes
  // the row; any other result keeps it.
  const mayBind = isWallet || cardsLeft(mostCards, boundCards) !== 0;
  // Reaches the screen only for kinds without a payee code, as the row has its own wording for the
  // rest.
  const another = accounts.length > 0 ? `使用新${name}提现` : `暂未添加${name}钱包`;
  return (
    <View testID="account-picker">
      <PanelHeader title={`选择到账${name}`} onClose={answer} />
      <ScrollView style={styles.list}>
        {accounts.length === 0 && (
          <ListRow showIcon={false}>
            <Text style={styles.none}>{`无可用${name}`}</Text>
          </ListRow>
        )}
        {accounts.map((account) => (
          <ListRow
            key={account.id}
            testID="account-choice"
            showIcon={false}
            onPress={() => answer(account)}
          >
            <PayeeLine payee={account} code={code} />
          </ListRow>
        ))}
        {mayBind && (
          <ListRow testID="account-new" onPress={() => answer("new")}>
            <View style={styles.more}>
              <Icon name="add" size={Screen.width(48)} color={themeColor} />
              <Text style={styles.moreText}>
                {isWallet ? `添加带收款二维码的${name}` : another}
              </Text>
            </View>
          </ListRow>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: Screen.height(700) },
  none: { color: quietText, fontSize: Screen.size(28), lineHeight: Screen.size(60) },
  more: { flexDirection: "row", alignItems: "center" },
  moreText: { marginLeft: Screen.width(24), color: "#333", fontSize: Screen.size(28) },
});
