/*
 * Draws one fixed notice that a page is not open yet, whatever route it is mounted under. The
 * route's name goes into the testID alone: for "About" that is "pending-About".
 */
import { useRoute } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";

/** Stands behind every route and tab whose screen is still to be built. */
export function PendingScreen() {
  // useRoute throws outside a navigator's screen, so this component can only be drawn within one.
  const { name } = useRoute();
  return (
    <PageView title="敬请期待" content="normal">
      <View style={styles.page} testID={`pending-${name}`}>
        <Text style={styles.title}>功能建设中</Text>
        <Text style={styles.line}>该页面尚未开放，敬请期待</Text>
      </View>
    </PageView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center" },
  title: { fontSize: Screen.size(34), color: "#333" },
  line: { fontSize: Screen.size(26), color: "#999", marginTop: Screen.width(16) },
});
