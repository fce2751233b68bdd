/*
 * Shows the balance beside an eye button that masks it and a button that asks for it again.
 * Whether it is masked lives in the store and not in the component, so bars on different screens
 * agree on it. While the request runs, a spinner takes the place of the figure.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useBalanceText } from "@/shell/member";
import { dispatch, useAppSelector } from "@/store";
import { getUserBalance } from "@/store/user/operations";
import { switchShowBalance } from "@/store/user/state";

/** The member's balance on a tab above a bar; it can be hidden, and asked for again. */
export function BalanceBar() {
  const balance = useBalanceText();
  // Masking only swaps the figure for "***"; the unit after it and both buttons stay.
  const isShown = useAppSelector((state) => state.User.showBalance);
  // A failed request is turned into undefined, so the promise handed to useBusyPress doesn't
  // reject and a failure shows no message from here.
  const [refresh, isBusy] = useBusyPress(() => dispatch(getUserBalance()).catch(() => undefined));
  return (
    <View style={styles.tab} testID="balance-bar">
      <Text style={styles.text}>余额:</Text>
      {isBusy ? (
        <ActivityIndicator size="small" color="#fff" />
      ) : (
        <Text style={styles.text}>{isShown ? balance : "***"}元</Text>
      )}
      <Pressable
        testID="show-balance"
        hitSlop={8}
        onPress={() => dispatch(switchShowBalance(!isShown))}
      >
        <Icon
          name={isShown ? "eye-outline" : "eye-off-outline"}
          size={Screen.width(34)}
          color="#fff"
        />
      </Pressable>
      <Pressable testID="refresh-balance" hitSlop={8} onPress={refresh}>
        <Icon name="refresh" size={Screen.width(32)} color="#fff" />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: Screen.width(16),
    height: Screen.width(62),
    paddingHorizontal: Screen.width(24),
    borderTopRightRadius: Screen.width(24),
    backgroundColor: "rgba(0,0,0,0.45)",
  },
  text: { color: "#fff", fontSize: Screen.size(26), fontVariant: ["tabular-nums"] },
});
