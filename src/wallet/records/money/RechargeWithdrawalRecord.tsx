/*
 * A menu that leads to the lists of money records. Deposits and withdrawals open the same screen
 * and differ only in the type they pass, while transfers have a screen of their own. The transfer
 * row is left out when hasTransfers says no, which is asked at each render.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { hasTransfers } from "@/domain/games/gameAccess";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { ListRow } from "@/shell/ui/ListRow";
import { useTheme } from "@/store/config/theme";

/** The way to the records of money that came in, went out, or went to a game platform. */
export const RechargeWithdrawalRecord = () => (
  <PageView title="充提记录">
    <View style={styles.card}>
      <MenuRow
        icon="U+E608"
        text="充值记录"
        onPress={() => NavigationUtil.goPage("PayOrWithdrawal", { type: "recharge" })}
      />
      <MenuRow
        icon="U+E609"
        text="提现记录"
        onPress={() => NavigationUtil.goPage("PayOrWithdrawal", { type: "withdrawal" })}
      />
      {hasTransfers() ? (
        <MenuRow
          icon="U+E60F"
          text="转账记录"
          onPress={() => NavigationUtil.goPage("transferRecord")}
        />
      ) : null}
    </View>
  </PageView>
);

/**
 * The icon is given by its code, and its colour comes from the theme, so the entries change colour
 * together.
 */
const MenuRow = ({ icon, text, onPress }: { icon: string; text: string; onPress: () => void }) => {
  const { RechargeWithdrawalIcon } = useTheme();
  return (
    <ListRow contentBoxStyle={styles.row} onPress={onPress}>
      <Icon name={icon} size={Screen.width(40)} color={RechargeWithdrawalIcon} />
      <Text style={styles.text}>{text}</Text>
    </ListRow>
  );
};

/**
 * Hiding the overflow clips the rows to the card's rounded corners; without it their square
 * backgrounds could stick out.
 */
const styles = StyleSheet.create({
  card: { margin: Screen.width(24), borderRadius: Screen.width(12), overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(20) },
  text: { color: "#333", fontSize: Screen.size(30) },
});
