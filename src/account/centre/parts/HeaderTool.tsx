/*
 * Lays out a row of small buttons, each an icon over a word, for the header of the personal
 * centre. Buttons for the given entries come first in their given order, and the two fixed ones
 * follow, so without entries just those two remain. A press hands the button's action to act, and
 * one shared look colours the whole row.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { act } from "@/domain/member/act";
import type { Action, Entry } from "@/domain/member/entries";

export interface ToolLook {
  /**
   * A colour, unlike the icon of HeaderToolProps, which names the drawing.
   */
  icon: string;
  label: string;
}

interface HeaderToolProps {
  /**
   * Serves as the testID alone and is not shown; entries get theirs as "entry-" plus their key.
   */
  name: string;
  icon: string;
  label: string;
  /**
   * Either a bare word such as "customerService" or an object such as { open: "UserSetting" }.
   */
  action: Action;
  look: ToolLook;
}

/** A button of the header: a drawing over a word. */
const HeaderTool = ({ name, icon, label, action, look }: HeaderToolProps) => (
  <TouchableOpacity testID={name} style={styles.tool} onPress={() => act(action)}>
    <Icon name={icon} size={Screen.width(40)} color={look.icon} />
    <Text style={[styles.label, { color: look.label }]}>{label}</Text>
  </TouchableOpacity>
);

/** Customer service and settings, after what else the template puts there. */
export const HeaderTools = ({ entries = [], look }: { entries?: Entry[]; look: ToolLook }) => (
  <View style={styles.tools}>
    {entries.map(({ key, icon, label, action }) => (
      <HeaderTool
        key={key}
        name={`entry-${key}`}
        icon={icon}
        label={label}
        action={action}
        look={look}
      />
    ))}
    <HeaderTool
      name="kefu"
      icon="headset-outline"
      label="客服"
      action="customerService"
      look={look}
    />
    <HeaderTool
      name="settings"
      icon="settings-outline"
      label="设置"
      action={{ open: "UserSetting" }}
      look={look}
    />
  </View>
);

const styles = StyleSheet.create({
  tools: { flexDirection: "row", paddingRight: Screen.width(10) },
  tool: { width: Screen.width(72), alignItems: "center", justifyContent: "center" },
  label: { marginTop: Screen.width(2), fontSize: Screen.size(20) },
});
