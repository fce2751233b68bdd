/*
 * Shows the chosen pictures as tiles and lets the member add or remove some. The list belongs to
 * the parent: removal here and confirmation in the popup both report a complete new list through
 * `onChange`, and the tiles follow once it comes back as `value`. Only the popup's visibility is
 * kept here.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VoucherPicture, VoucherPopup } from "@/domain/money/VoucherPopup";
import { PAYMENT_VOUCHER_MAX_COUNT as most } from "@/domain/money/vouchers";

/** Pictures of a payment that go with its order, if the member likes. */
export function VoucherField({
  value,
  onChange,
}: {
  /**
   * Each address serves as key and identity, so it should occur once. Removing "a" from a, b, a
   * would leave only b.
   */
  value: readonly string[];
  onChange: (vouchers: readonly string[]) => void;
}) {
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  // The add tile disappears once the limit is reached, but a press on a picture still opens the
  // same popup.
  return (
    <View style={styles.field}>
      <Text style={styles.title}>
        支付完成，上传凭证
        <Text style={styles.hint}>{` （可选，最多${most}张）`}</Text>
      </Text>
      <View style={styles.pictures}>
        {value.map((uri) => (
          <VoucherPicture
            key={uri}
            uri={uri}
            size={140}
            onPress={open}
            onRemove={() => onChange(value.filter((other) => other !== uri))}
          />
        ))}
        {value.length < most && (
          <TouchableOpacity testID="add-voucher" style={styles.add} onPress={open}>
            <Icon name="add" size={Screen.width(56)} color="#999" />
          </TouchableOpacity>
        )}
      </View>
      <VoucherPopup
        visible={isOpen}
        value={value}
        onConfirm={onChange}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * The add tile's 140 is the same number as the `size` given to the pictures; change them together.
 */
const styles = StyleSheet.create({
  field: { padding: Screen.width(24), backgroundColor: "#fff" },
  title: { color: "#333", fontSize: Screen.size(28) },
  hint: { color: quietText, fontSize: Screen.size(24) },
  pictures: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(20),
    marginTop: Screen.width(20),
  },
  add: {
    width: Screen.width(140),
    height: Screen.width(140),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: Screen.width(6),
    backgroundColor: "#f1f1f1",
  },
});
