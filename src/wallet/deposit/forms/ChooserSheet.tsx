/*
 * A generic panel for picking one of several items, used for bank cards and coin addresses. It
 * knows nothing about the items: the caller supplies the key, the test for the chosen one and the
 * drawing, while the panel adds the check mark and the press. It keeps no state either, so it
 * stays open until the caller answers onClose by turning visible off.
 */
import type { ReactElement } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { PullPanel } from "@/common/overlay/PullPanel";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { ListRow } from "@/shell/ui/ListRow";
import { useTheme } from "@/store/config/theme";

interface ChooserSheetProps<Item> {
  visible: boolean;
  title: string;
  items: readonly Item[];
  /**
   * Must be unique among the items, as it serves as the React key of the row.
   */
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
    <PullPanel visible={visible} onTouchOutside={onClose} containerStyle={styles.panel}>
      <PanelHeader title={title} onClose={onClose} />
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
              // The pick is reported first and the panel closed after it. Pressing the item
              // already chosen does both as well.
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

/**
 * The blank is 36 wide like the check mark, so that rows with and without it line up.
 */
const styles = StyleSheet.create({
  panel: {
    height: Screen.width(720),
    borderTopLeftRadius: Screen.width(20),
    borderTopRightRadius: Screen.width(20),
    overflow: "hidden",
  },
  noMark: { width: Screen.width(36) },
});
