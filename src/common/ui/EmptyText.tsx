import { StyleSheet } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "./Screen";
import { Text } from "./Text";

/** In place of a list or page that has nothing to show. */
export const EmptyText = ({ children = "暂无数据" }: { children?: string }) => (
  <Text testID="list-empty" style={styles.text}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    paddingVertical: Screen.width(160),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(28),
  },
});
