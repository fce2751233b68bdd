/*
 * Reads the load errors from the home state and, while there are some, draws a retry view whose
 * press repeats the page's start.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { RetryView } from "@/shell/ui/RetryView";
import { useHomeState } from "../frame/homeState";
import { getIndexInitErrorMessage } from "../frame/loadFailures";
import { repeatIndexPageInit } from "../frame/runLoads";

/** Offers another try after a failed start, among sections that stay. */
export function HomeRetry({ tellsReason = false }: { tellsReason?: boolean }) {
  // Takes the first error alone; an empty list gives undefined, and nothing is drawn, not even the
  // margin.
  const [reason] = useHomeState((home) => home.initLoadErrors);
  return reason ? (
    <View style={styles.area}>
      <RetryView
        tips={tellsReason ? getIndexInitErrorMessage(reason) : undefined}
        onPress={repeatIndexPageInit}
      />
    </View>
  ) : null;
}

const styles = StyleSheet.create({ area: { marginVertical: Screen.width(40) } });
