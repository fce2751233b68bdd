/*
 * Draws the account types on offer side by side, each as an icon on a round plate above a radio
 * mark. It keeps no choice of its own: a press reports the type through onChoose, and the mark
 * moves once the owner passes a new chosen type. The whole option takes the press, so its
 * RadioOption gets no onPress.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { memberTypes, type OpenedType } from "./openingRules";
import { RadioOption } from "./RadioOption";

/**
 * Keyed by the values of memberTypes. The Record type makes the compiler ask for a face when a
 * type is added.
 */
const faces: Record<OpenedType, { title: string; icon: string }> = {
  [memberTypes.agent]: { title: "代理账号", icon: "dailizhongxin" },
  [memberTypes.member]: { title: "会员账号", icon: "huiyuan2" },
};

interface MemberTypeBoxProps {
  offered: readonly OpenedType[];
  /**
   * Has to be among the offered types, or no option is marked.
   */
  chosen: OpenedType;
  onChoose: (type: OpenedType) => void;
}

/** What kind of account the new one becomes. */
export function MemberTypeBox({ offered, chosen, onChoose }: MemberTypeBoxProps) {
  const { themeColor } = useTheme();
  return (
    <View style={styles.box}>
      {offered.map((type) => (
        <TouchableOpacity
          key={type}
          testID={`member-type-${type}`}
          activeOpacity={0.8}
          style={styles.option}
          onPress={() => onChoose(type)}
        >
          <View style={styles.plate}>
            <Icon name={faces[type].icon} size={Screen.width(64)} color={themeColor} />
          </View>
          <RadioOption title={faces[type].title} checked={type === chosen} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", justifyContent: "space-evenly", paddingVertical: Screen.width(30) },
  option: { alignItems: "center", rowGap: Screen.width(20) },
  plate: {
    width: Screen.width(150),
    height: Screen.width(150),
    borderRadius: Screen.width(75),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
});
