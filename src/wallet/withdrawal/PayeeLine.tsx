/*
 * Draws one account as a row of logo, title and number, with a stamp while it is in review. Form
 * and picker share it, so a change here shows in both.
 */
import { StyleSheet, View } from "react-native";
import { hidenWalletNumber } from "@/common/logic/text";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { walletIcon } from "@/domain/money/walletIcons";
import { AccountLogo, BankLogo, ReviewStamp } from "@/domain/payout/AccountPictures";
import { useConfig } from "@/store/config/read";
import type { Payee, PayoutKind } from "./payee";

/** An account in the form and in its picker. */
export function PayeeLine({ payee, code }: { payee: Payee; code: PayoutKind["code"] }) {
  const { cdn } = useConfig("site_config");
  const { name, number, isInReview, bankCode } = payee;
  // payeesOf sets bankCode on cards alone, so its absence selects the wallet icon, found by the
  // kind's code. Cards carry isInReview as false and get no stamp.
  return (
    <View style={styles.line}>
      {bankCode === undefined ? (
        <AccountLogo size={64} source={walletIcon(cdn, code)} isInReview={isInReview} />
      ) : (
        <BankLogo size={64} bankCode={bankCode} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.number}>{hidenWalletNumber(number)}</Text>
      </View>
      {isInReview && <ReviewStamp color="#e07a1f" />}
    </View>
  );
}

/**
 * The texts take the width left between logo and stamp, so a long name is cut at one line instead
 * of pushing the stamp out.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center" },
  texts: { flex: 1, minWidth: 0, marginLeft: Screen.width(20) },
  name: { color: "#333", fontSize: Screen.size(28) },
  number: { marginTop: Screen.width(6), color: quietText, fontSize: Screen.size(24) },
});
