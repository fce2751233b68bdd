/*
 * Lists the customer service contacts as rows on a white card, with a round closing button below
 * it. The component keeps no state and opens nothing: a tap on a row hands that entry to
 * `onSelect`, the cross calls `onClose`, and the caller decides what follows.
 */
import { Dimensions, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { KefuLink } from "./kefuLinks";

type Props = {
  /**
   * Rows are keyed by their place, so the list must keep its order while it is shown. An entry
   * without a title shows its link instead, and one without tips has no second line.
   */
  links: KefuLink[];
  /**
   * Gets the whole entry, not just its link. The popup doesn't close itself after a choice, so the
   * caller has to take it away.
   */
  onSelect: (link: KefuLink) => void;
  onClose: () => void;
};

/** The member's choice among several contacts of the customer service. */
export const KefuLinksPopup = ({ links, onSelect, onClose }: Props) => (
  <View style={styles.box} testID="kefu-links">
    <View style={styles.card}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {links.map((entry, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the list is fixed, and links may repeat
            key={place}
            style={styles.row}
            onPress={() => onSelect(entry)}
          >
            <View style={styles.texts}>
              <Text style={styles.title} numberOfLines={1}>
                {entry.title || entry.link}
              </Text>
              {entry.tips ? (
                <Text style={styles.tips} numberOfLines={2}>
                  {entry.tips}
                </Text>
              ) : null}
            </View>
            <Text style={styles.arrow}>›</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
    <TouchableOpacity style={styles.close} aria-label="关闭客服链接选择" onPress={() => onClose()}>
      <Text style={styles.cross}>×</Text>
    </TouchableOpacity>
  </View>
);

/**
 * The card grows with its rows up to 68% of the window height, about 544 of 800, and beyond that
 * the list scrolls inside it. The height is read once when the module loads, so a later change of
 * the window size isn't followed. `texts` takes the free width, which keeps the arrow at the right
 * edge, and the closing button is a circle because its radius of 36 is half its side of 72.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center" },
  card: {
    width: Screen.width(690),
    maxHeight: Dimensions.get("window").height * 0.68,
    borderRadius: Screen.size(24),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  list: { padding: Screen.size(30), gap: Screen.size(20) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.size(110),
    paddingHorizontal: Screen.size(28),
    paddingVertical: Screen.size(20),
    borderWidth: 1,
    borderColor: "#e6e6e6",
    borderRadius: Screen.size(16),
  },
  texts: { flex: 1 },
  title: { fontSize: Screen.size(30), color: "#333" },
  tips: {
    marginTop: Screen.size(8),
    fontSize: Screen.size(24),
    lineHeight: Screen.size(34),
    color: quietText,
  },
  arrow: { marginLeft: Screen.size(20), fontSize: Screen.size(40), color: "#bbb" },
  close: {
    marginTop: Screen.size(40),
    width: Screen.size(72),
    height: Screen.size(72),
    borderRadius: Screen.size(36),
    borderWidth: 1,
    borderColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  cross: { fontSize: Screen.size(44), lineHeight: Screen.size(52), color: "#fff" },
});
