/*
 * Lays the notice bar and a customer service button side by side in one card. The bar may render
 * nothing when there are no notices; the wrapper around it still takes the free width, so the
 * button keeps its place at the right.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { leftToRight } from "@/shell/header/gradient";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { NoticeMarqueeBar } from "./NoticeMarqueeBar";

/** The running notices beside a way to customer service, which stands without them too. */
export const NoticeCard = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[style, styles.card]}>
    <View style={styles.notices}>
      <NoticeMarqueeBar
        showLeftIcon={false}
        MarqueeWidth={Screen.width(500)}
        textStyle={styles.text}
      />
    </View>
    <TouchableOpacity testID="kefu-notice" onPress={() => openKefuUrl()}>
      <LinearGradient colors={["#fb7f7f", "#fb3232"]} {...leftToRight} style={styles.service}>
        <Icon name="kefu" size={Screen.width(30)} color="#fff" />
        <Text style={styles.serviceText}>客服</Text>
      </LinearGradient>
    </TouchableOpacity>
  </View>
);

/**
 * The card style is applied after the caller's, so its height and row direction cannot be
 * overridden from outside. The button's radius of 25 is half its height of 50, which gives round
 * ends.
 */
const styles = StyleSheet.create({
  card: { height: Screen.width(70), flexDirection: "row", alignItems: "center" },
  notices: { flex: 1 },
  text: { color: "#333" },
  service: {
    height: Screen.width(50),
    marginRight: Screen.width(16),
    paddingHorizontal: Screen.width(18),
    borderRadius: Screen.width(25),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
  },
  serviceText: { color: "#fff", fontSize: Screen.size(26) },
});
