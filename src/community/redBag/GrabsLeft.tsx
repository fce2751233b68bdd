import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { RedBag } from "./useRedBag";

/** How often the member can still grab. A press asks again where that could not be learnt. */
export const GrabsLeft = ({ count: { data, pageState, retry } }: Pick<RedBag, "count">) => (
  <Text
    testID="grabs-left"
    style={styles.text}
    onPress={pageState === 3 ? () => retry() : undefined}
  >
    剩余可抢次数：{pageState === 3 ? "点击重试" : data}
  </Text>
);

const styles = StyleSheet.create({
  text: { marginTop: Screen.width(16), color: "#fff", fontSize: Screen.size(30) },
});
