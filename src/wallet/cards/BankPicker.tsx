/*
 * Lets the member search a list of banks by name and hands the tapped one to `onChoose`. It keeps
 * only the typed text; the list comes from the caller, who also decides what happens to the panel
 * after a choice.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { markedBankName } from "@/domain/payout/accounts";
import type { BankType } from "@/net/catalogue";
import { ListRow } from "@/shell/ui/ListRow";

/** The banks whose names hold what the member types. */
export function BankPicker({
  banks,
  onChoose,
}: {
  /**
   * `bankTypeId` serves as the row key, so it has to differ from bank to bank.
   */
  banks: readonly BankType[];
  onChoose: (bank: BankType) => void;
}) {
  const [keyword, setKeyword] = useState("");
  // Both sides are compared in lower case, so " abc " finds "ABC Bank". With nothing typed every
  // bank matches; one without a name shows only then.
  const wanted = keyword.trim().toLowerCase();
  // The field takes the focus at once, so the keyboard is usually open.
  // `keyboardShouldPersistTaps` lets the first tap on a row choose the bank instead of just
  // closing the keyboard.
  return (
    <View style={styles.panel}>
      <View style={styles.search}>
        <Icon name="U+E734" size={Screen.width(36)} color="#999" />
        <Text style={styles.title}>开户银行</Text>
        <TextInput
          testID="bank-search"
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          placeholder="请输入开户银行"
          style={styles.field}
          value={keyword}
          onChangeText={setKeyword}
        />
      </View>
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={banks.filter(({ bankName }) => (bankName ?? "").toLowerCase().includes(wanted))}
        keyExtractor={({ bankTypeId }) => String(bankTypeId)}
        renderItem={({ item }) => (
          <ListRow testID="bank" showIcon={false} onPress={() => onChoose(item)}>
            <Text style={styles.bank}>{markedBankName(item)}</Text>
          </ListRow>
        )}
      />
    </View>
  );
}

/**
 * `flexShrink` lets the panel give way where less than its full height is free, and the list
 * scrolls in what is left.
 */
const styles = StyleSheet.create({
  panel: { height: Screen.height(700), flexShrink: 1 },
  search: {
    height: Screen.width(96),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  title: { marginHorizontal: Screen.width(16), color: "#333", fontSize: Screen.size(28) },
  field: { flex: 1, minWidth: 0, height: "100%", color: "#333", fontSize: Screen.size(28) },
  bank: { color: "#333", fontSize: Screen.size(28), lineHeight: Screen.size(44) },
});
