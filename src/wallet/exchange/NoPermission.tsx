import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

/** In place of a side of the exchange that the platform doesn't open to this member. */
export const NoPermission = () => (
  <View testID="no-permission" style={styles.area}>
    <Icon name="lock-closed-outline" size={Screen.width(120)} color="#b3b3b3" />
    <Text style={styles.text}>没有权限</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center", justifyContent: "center", rowGap: Screen.width(24) },
  text: { color: quietText, fontSize: Screen.size(30) },
});
