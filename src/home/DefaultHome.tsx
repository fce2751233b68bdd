/*
 * Draws a plain home with a title and one padded line of text, marked as the index page.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";

export function DefaultHome() {
  return (
    <PageView title="首页" isIndexPage>
      <View style={styles.page}>
        <Text>首页</Text>
      </View>
    </PageView>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
