import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { RetryView } from "@/shell/ui/RetryView";
import { useHomeState } from "../frame/homeState";
import { repeatIndexPageInit } from "../frame/runLoads";

/** Offers another try after a failed start, among sections that stay. */
export function HomeRetry() {
  const failed = useHomeState((home) => home.initLoadErrors.length > 0);
  return failed ? (
    <View style={styles.area}>
      <RetryView onPress={repeatIndexPageInit} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({ area: { marginVertical: Screen.width(40) } });
