/*
 * Centres a large spinner and its caption in the room that the parent gives.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "./Screen";
import { Text } from "./Text";

export const LoadingView = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View testID="loading-view" style={[styles.area, containerStyle]}>
    <View style={styles.box}>
      <ActivityIndicator size="large" color="#aaaaaa" />
      <Text style={styles.caption}>加载中</Text>
    </View>
  </View>
);

/**
 * `area` grows by `flex`, so it needs a parent with height to spare; `containerStyle` is applied
 * after it and can set a fixed height instead.
 */
const styles = StyleSheet.create({
  area: { flex: 1, width: "100%", alignItems: "center", justifyContent: "center" },
  box: { minWidth: Screen.width(220), alignItems: "center" },
  caption: { marginTop: Screen.width(20), color: "#aaaaaa", fontSize: Screen.size(24) },
});
