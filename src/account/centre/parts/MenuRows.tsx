/*
 * Draws the operator's menu as rows with a picture, a label, an unread badge and an arrow. MenuRow
 * turns one entry into a Row, and MenuGroupRows puts a Row above its entries and shows or hides
 * them. Presses on entries go up to the caller, while a press on a group's row is handled here and
 * changes just that group's own state.
 */
import { useState } from "react";
import { LayoutAnimation, StyleSheet, TouchableOpacity, View } from "react-native";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { MenuGroup } from "@/domain/member/menu";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import type { MyPageRoute } from "@/store/config/types";
import { MenuPicture } from "./MenuPicture";

interface RowProps {
  /**
   * Built from the entry's key or the group's title, so it doesn't change with an entry's wording.
   */
  testID: string;
  /** Of the picture. */
  name: string;
  label: string;
  arrow: string;
  isInner?: boolean;
  /**
   * Counts as 0 when left out, as it is for the row of a group.
   */
  unread?: number;
  onPress: () => void;
}

/**
 * An inner row gets 54 on the left in place of 30, because paddingLeft outranks paddingHorizontal;
 * its right edge stays at 30, so the arrows line up.
 */
function Row({ testID, name, label, arrow, isInner, unread = 0, onPress }: RowProps) {
  const theme = useTheme();
  return (
    <TouchableOpacity
      testID={testID}
      activeOpacity={0.7}
      style={[styles.row, { borderBottomColor: theme.borderColor }, isInner && styles.inner]}
      onPress={onPress}
    >
      <MenuPicture name={name} />
      <Text numberOfLines={1} style={[styles.label, { color: theme.text333 }]}>
        {label}
      </Text>
      <CountBadge count={unread} style={styles.unread} />
      <Icon name={arrow} size={Screen.width(28)} color="#b3b3b3" />
    </TouchableOpacity>
  );
}

interface MenuRowProps {
  entry: MyPageRoute;
  isInner?: boolean;
  onPress: () => void;
}

/**
 * The names cross over here: the entry's key picks the picture, and the entry's name is the label.
 */
export function MenuRow({ entry: { key, name }, isInner, onPress }: MenuRowProps) {
  // Read from the store by every row, though just the one with the key "MessageCenter" shows it.
  const messages = useAppSelector((state) => state.User.messageCount);
  return (
    <Row
      testID={`entry-${key}`}
      name={key}
      label={name}
      arrow="jiantou-right"
      isInner={isInner}
      unread={key === "MessageCenter" ? messages : 0}
      onPress={onPress}
    />
  );
}

interface MenuGroupRowsProps {
  group: MenuGroup;
  /**
   * Read once, when the group mounts; a later change does not open or close it.
   */
  startsOpen: boolean;
  onPress: (entry: MyPageRoute) => void;
}

/** Entries behind a row that unfolds them. */
export function MenuGroupRows({
  group: { title, entries },
  startsOpen,
  onPress,
}: MenuGroupRowsProps) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const unfold = () => {
    // Has to come with the state change that follows, since it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View>
      <Row
        testID={`group-${title}`}
        name={title}
        label={title}
        arrow={isOpen ? "jiantou1-up" : "jiantou1-down"}
        onPress={unfold}
      />
      {isOpen
        ? entries.map((entry) => (
            <MenuRow key={entry.key} entry={entry} isInner onPress={() => onPress(entry)} />
          ))
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: Screen.width(100),
    paddingHorizontal: Screen.width(30),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  inner: { paddingLeft: Screen.width(54) },
  label: { flex: 1, marginLeft: Screen.width(24), fontSize: Screen.size(29) },
  unread: { position: "relative", marginRight: Screen.width(16) },
});
