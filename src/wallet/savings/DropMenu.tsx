/*
 * Draws a bar of drop-down menus and keeps only the key of the open one as its state. The choice
 * itself belongs to the parent, which passes it in with the menus and learns of a tap through
 * onChoose. While a menu is open, a layer behind the bar catches taps elsewhere and closes it.
 */
import { useState } from "react";
import { Pressable, StyleSheet, TouchableHighlight, TouchableOpacity, View } from "react-native";
import { useTapCover } from "@/common/overlay/hastyTap";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

export interface Menu {
  /**
   * Must differ from menu to menu, as it tells which one is open. It must not be empty either: the
   * options would show, but the layer that closes them would not.
   */
  key: string;
  label: string;
  /**
   * Codes serve as React keys, so they must differ within a menu. An empty code is allowed.
   */
  options: readonly { label: string; code: string }[];
  /** Code of the option in force. */
  chosen: string;
}

interface DropMenuProps {
  menus: readonly Menu[];
  /**
   * Also called when the option already in force is tapped, so the parent decides whether that
   * means anything.
   */
  onChoose: (key: string, code: string) => void;
}

/** Menus side by side, one of them open at most. */
export function DropMenu({ menus, onChoose }: DropMenuProps) {
  const { themeColor } = useTheme();
  const [open, setOpen] = useState<string>();
  useTapCover(open);
  const close = () => setOpen(undefined);
  return (
    <>
      {open ? <Pressable style={styles.outside} onPress={close} /> : null}
      <View style={styles.bar}>
        {menus.map(({ key, label, options, chosen }) => (
          <View key={key} style={styles.menu}>
            <TouchableOpacity
              testID={`menu-${key}`}
              style={styles.head}
              onPress={() => setOpen(open === key ? undefined : key)}
            >
              <Text style={styles.text}>{label}</Text>
              <Icon name={open === key ? "jiantou1-up" : "jiantou1-down"} size={Screen.size(26)} />
            </TouchableOpacity>
            {open === key ? (
              <View style={styles.options}>
                {options.map(({ label: option, code }) => (
                  <TouchableHighlight
                    key={code}
                    underlayColor="#dddddd"
                    onPress={() => {
                      // The parent gets the menu's key along with the code, so one handler can
                      // serve all menus.
                      onChoose(key, code);
                      close();
                    }}
                  >
                    <View style={styles.option}>
                      <Text style={[styles.text, code === chosen && { color: themeColor }]}>
                        {option}
                      </Text>
                    </View>
                  </TouchableHighlight>
                ))}
              </View>
            ) : null}
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The bar's zIndex of 2 keeps it above the closing layer with 1, so heads and options still take
 * taps. The options start at 88, the height of the bar, and being absolute they cover what follows
 * instead of pushing it down.
 */
const styles = StyleSheet.create({
  outside: { ...StyleSheet.absoluteFill, zIndex: 1 },
  bar: {
    zIndex: 2,
    height: Screen.width(88),
    flexDirection: "row",
    backgroundColor: "#fff",
    boxShadow: "0 2px 6px #ccc",
  },
  menu: { flex: 1, alignItems: "center" },
  head: {
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
  },
  options: {
    position: "absolute",
    top: Screen.width(88),
    minWidth: Screen.width(220),
    borderWidth: 1,
    borderColor: "rgba(0,0,0,.1)",
    borderRadius: 4,
    backgroundColor: "#fff",
  },
  option: {
    height: Screen.width(88),
    paddingHorizontal: Screen.width(20),
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#eee",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
});
