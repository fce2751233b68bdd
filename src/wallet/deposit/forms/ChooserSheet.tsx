import type { ReactElement } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PullPanel } from "@/common/overlay/PullPanel";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { ListRow } from "@/shell/ui/ListRow";
import { useTheme } from "@/store/config/theme";

interface ChooserSheetProps<Item> {
  visible: boolean;
  title: string;
  items: readonly Item[];
  keyOf: (item: Item) => string | number;
  isChosen: (item: Item) => boolean;
  draw: (item: Item) => ReactElement;
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** A panel from below, in which one of several accounts is chosen. */
export function ChooserSheet<Item>({
  visible,
  title,
  items,
  keyOf,
  isChosen,
  draw,
  onChoose,
  onClose,
}: ChooserSheetProps<Item>) {
  const { themeColor } = useTheme();
  return (
    <PullPanel visible={visible} onTouchOutside={onClose} containerStyle={styles.panel} bottomInset>
      <View style={styles.head}>
        <TouchableOpacity
          testID="close-sheet"
          accessible={false}
          style={styles.close}
          onPress={onClose}
        >
          <Icon name="close" size={Screen.width(40)} color="#666" />
        </TouchableOpacity>
        <Text style={styles.title}>{title}</Text>
      </View>
      <ScrollView>
        {items.map((item) => (
          <ListRow
            key={keyOf(item)}
            icon={
              isChosen(item) ? (
                <Icon name="checkmark" size={Screen.width(36)} color={themeColor} />
              ) : (
                <View style={styles.noMark} />
              )
            }
            onPress={() => {
              onChoose(item);
              onClose();
            }}
          >
            {draw(item)}
          </ListRow>
        ))}
      </ScrollView>
    </PullPanel>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: Screen.width(720),
    borderTopLeftRadius: Screen.width(20),
    borderTopRightRadius: Screen.width(20),
    overflow: "hidden",
  },
  head: {
    height: Screen.width(88),
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  close: {
    position: "absolute",
    left: 0,
    top: 0,
    bottom: 0,
    paddingHorizontal: Screen.width(24),
    justifyContent: "center",
  },
  title: { color: "#333", fontSize: Screen.size(32) },
  noMark: { width: Screen.width(36) },
});
