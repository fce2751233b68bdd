/*
 * Shows an icon and a request to log in, centred in the space of a list. It only displays: neither
 * the icon nor the text reacts to a tap.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

/** In place of a list that only members have. */
export const LogInFirst = () => (
  <View style={styles.area} testID="forum-guest">
    <Icon name="log-in-outline" size={Screen.width(120)} color="#bbb" />
    <Text style={styles.text}>请登录后查看</Text>
  </View>
);

/**
 * Growing to fill the parent is what lets the content sit in the vertical middle.
 */
const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    paddingVertical: Screen.width(60),
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(20),
  },
  text: { color: quietText, fontSize: Screen.size(30) },
});
