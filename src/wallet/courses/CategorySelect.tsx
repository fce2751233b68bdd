/*
 * Shows the chosen lesson in a field that opens a list of all the lessons. The parent owns the
 * choice and passes it in as a position in titles; only whether the list is open is kept here. A
 * second press on the field closes the list without a choice.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Picture } from "./Picture";
import { useHelpPictures } from "./useHelpPictures";

/** The lessons of a wallet, of which one is shown below. */
export function CategorySelect({
  titles,
  chosen,
  onChoose,
}: {
  /**
   * Each title is also the React key of its option, so no two may be equal.
   */
  titles: readonly string[];
  chosen: number;
  onChoose: (place: number) => void;
}) {
  const help = useHelpPictures();
  const [isOpen, setOpen] = useState(false);
  // The pictures are numbered from 1 and the places from 0, so place 0 loads
  // course_cat_icon_1.png. One more title therefore needs a picture with the next number.
  const icon = (place: number) => (
    <Picture
      uri={`${help}/app/help/okpay/course_cat_icon_${place + 1}.png`}
      size={[48, 48]}
      fit="contain"
    />
  );
  return (
    <View style={styles.select}>
      <TouchableOpacity
        testID="category"
        activeOpacity={1}
        style={[styles.field, isOpen && styles.pressed]}
        onPress={() => setOpen(!isOpen)}
      >
        {icon(chosen)}
        <Text style={styles.chosen}>{titles[chosen]}</Text>
        <Icon name="chevron-down" size={Screen.width(32)} color="#666" />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.list}>
          {titles.map((title, place) => (
            <TouchableOpacity
              key={title}
              testID="category-option"
              style={styles.option}
              onPress={() => {
                onChoose(place);
                setOpen(false);
              }}
            >
              {icon(place)}
              <Text style={styles.optionText}>{title}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The list is placed absolutely, so opening it doesn't move what is below. It starts at 110, which
 * leaves a gap of 18 under the field with its height of 92, and the zIndex lifts it above siblings
 * that come after the select.
 */
const styles = StyleSheet.create({
  select: { marginHorizontal: Screen.width(44), zIndex: 10 },
  field: {
    height: Screen.width(92),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(18),
    backgroundColor: "#fff",
  },
  pressed: { backgroundColor: "#d4d4d4" },
  chosen: { flex: 1, marginLeft: Screen.width(12), color: "#333", fontSize: Screen.size(34) },
  list: {
    position: "absolute",
    top: Screen.width(110),
    left: 0,
    right: 0,
    paddingVertical: Screen.width(6),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    boxShadow: "0 4px 10px rgba(0,0,0,0.1)",
  },
  option: {
    height: Screen.width(70),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(18),
  },
  optionText: { marginLeft: Screen.width(12), color: "#333", fontSize: Screen.size(28) },
});
