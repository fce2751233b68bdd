import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { PopView } from "@/common/overlay/PopView";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { recordOf } from "@/domain/betting/order";
import type { LotteryMenuEntry } from "@/shell/lotteryMenu";
import { NavigationUtil } from "@/shell/navigation";
import type { GuideRoute } from "@/shell/routes";
import { useLotteryDropMenu } from "@/shell/useLotteryDropMenu";
import { useAppSelector } from "@/store";

interface HelpMenuProps {
  visible: boolean;
  close: () => void;
  lotteryCode: string;
  lotteryTypeCode: string;
  lotteryName: string;
  /** Kind of the play in view, as the long-dragon list asks for it. */
  playwayModel: () => 0 | 1;
  /** The lottery has road maps. */
  hasRoadMap: boolean;
  showRoadMap: () => void;
}

/** What helps with betting: records, draws, trends, road map, long dragons and rules. */
export function HelpMenu({
  visible,
  close,
  playwayModel,
  hasRoadMap,
  showRoadMap,
  ...lottery
}: HelpMenuProps) {
  const { lotteryCode, lotteryTypeCode } = lottery;
  const item = useAppSelector((state) => recordOf(state.Lottery.lotteryList, lotteryCode));
  const menu = useLotteryDropMenu(item);
  const showsLuzi = useAppSelector((state) => isOn(state.App.serviceConfig.lottery_is_show_luzi));
  const hasTrend = !same(lotteryTypeCode, "LHC") && !same(lotteryTypeCode, "LSC");

  /** What an entry does; nothing when the lottery lacks it. */
  const actionOf = ({ type, navigate }: LotteryMenuEntry): (() => void) | undefined => {
    switch (type) {
      case "link":
        return () => navigate && NavigationUtil.goPage<string>(navigate);
      case "drawrecords":
        return () => NavigationUtil.goPage("OpenRecords", { back: true, ...lottery });
      case "trend":
        return hasTrend
          ? () => NavigationUtil.goPage("Trend", { back: true, lotteryCode })
          : undefined;
      case "luzi":
        return showsLuzi && hasRoadMap ? showRoadMap : undefined;
      case "changlong":
        return () =>
          NavigationUtil.goPage("Changlong", { ...lottery, playwayModel: playwayModel() });
      case "guide":
        return () => NavigationUtil.goPage(`Playway${lotteryTypeCode}` as GuideRoute);
      default:
        return undefined;
    }
  };

  return (
    <PopView
      visible={visible}
      testID="help-menu"
      overlayOpacity={0.3}
      KeyboardViewStyles={styles.place}
      onTouchOutside={close}
    >
      <View style={styles.tip} />
      <View style={styles.panel}>
        {menu.map((entry) => {
          const action = actionOf(entry);
          return (
            action && (
              <LotteryHelpItem
                key={entry.label}
                entry={entry}
                style={same(entry.type, "guide") && styles.last}
                onPress={() => {
                  close();
                  action();
                }}
              />
            )
          );
        })}
      </View>
    </PopView>
  );
}

export const LotteryHelpItem = ({
  entry,
  onPress,
  style,
  iconColor = "#FFA800",
  iconSize = 36,
}: {
  entry: Pick<LotteryMenuEntry, "icon" | "label" | "type">;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  iconColor?: string;
  iconSize?: number;
}) => (
  <TouchableOpacity testID={`help-${entry.type}`} style={[styles.item, style]} onPress={onPress}>
    <View style={styles.icon}>
      <Icon name={entry.icon} size={Screen.width(iconSize)} color={iconColor} />
    </View>
    <Text style={styles.label}>{entry.label}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  place: {
    alignItems: "flex-end",
    justifyContent: "flex-start",
    paddingTop: Screen.height(84),
    paddingRight: Screen.width(16),
  },
  tip: {
    position: "absolute",
    top: -Screen.width(8),
    right: Screen.width(52),
    width: Screen.width(24),
    height: Screen.width(24),
    backgroundColor: "#fff",
    transform: [{ rotate: "45deg" }],
  },
  panel: {
    minWidth: Screen.width(270),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  item: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(80),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#e0e0e0",
  },
  last: { borderBottomWidth: 0 },
  icon: { width: Screen.width(48), marginRight: Screen.width(12), alignItems: "center" },
  label: { color: "#333", fontSize: Screen.size(28) },
});
