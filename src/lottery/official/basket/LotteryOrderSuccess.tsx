/*
 * Tells the member that the bet was placed and names the lottery. The wording comes from the
 * operator's configuration and the lottery name from the route; the one button closes the screen.
 * Nothing is loaded or submitted here, as the basket screen opens it after booking.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

export function LotteryOrderSuccess({ route }: ScreenProps<"LotteryOrderSuccess">) {
  const theme = useTheme();
  const close = useCloseScreen();
  // Both the message and the label in front of the lottery name are the operator's. If the route
  // brings no name, the label stands alone with its colon.
  const { tips, title_label } = useConfig("lottery_betsetting_tips_config");
  return (
    <PageView title="投注成功" content="normal" appBackgroundColor="#fff">
      <View style={styles.panel} testID="bet-success">
        <Icon name="checkmark-circle" size={Screen.width(140)} color="#2fb65a" />
        <Text style={styles.tips}>{tips}</Text>
        <Text style={styles.lottery}>
          {title_label}：{route.params?.lotteryName}
        </Text>
      </View>
      <TouchableOpacity
        testID="done"
        style={[styles.button, { backgroundColor: theme.themeColor }]}
        onPress={close}
      >
        <Text style={styles.buttonText}>确定</Text>
      </TouchableOpacity>
    </PageView>
  );
}

/**
 * The panel takes the free height, which pushes the button to the foot of the page.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: "center", paddingTop: Screen.width(140) },
  tips: { marginTop: Screen.width(40), color: "#333", fontSize: Screen.size(38) },
  lottery: { marginTop: Screen.width(24), color: "#666", fontSize: Screen.size(28) },
  button: {
    height: Screen.width(98),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#fff", fontSize: Screen.size(34) },
});
