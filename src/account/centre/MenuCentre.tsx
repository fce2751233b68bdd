/*
 * Draws the personal centre as a configurable menu. The configured routes and the site go through
 * offeredMenu, and arrangeMenu then divides the result into the shortcut bar and the blocks below
 * it. Whatever is pressed, be it a shortcut, a single row or a row in a group, ends in the same
 * open function. The route's parameters can ask for the agency group to start unfolded. The
 * occasions do not belong to this menu: they come from useCentre and are handed on to MenuMember.
 */
import { useRoute } from "@react-navigation/native";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { act } from "@/domain/member/act";
import { arrangeMenu, isAgencyGroup, menuAction, offeredMenu } from "@/domain/member/menu";
import { KefuButton } from "@/shell/header/KefuButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { MenuMember } from "./MenuMember";
import { MenuPicture } from "./parts/MenuPicture";
import { MenuGroupRows, MenuRow } from "./parts/MenuRows";
import { useCentre } from "./useCentre";

/** The operator's menu: a bar of shortcuts, then blocks of rows and groups that unfold. */
export function MenuCentre() {
  const { site, occasions } = useCentre("lolofa");
  const theme = useTheme();
  const menu = offeredMenu(useConfig("app_config").myPageRouteConfig, site);
  const { top, blocks } = arrangeMenu(menu, site);
  // The parameters are undefined when the page is reached without any, and the flag's type is left
  // unknown because a link may carry it in several forms; isOn decides what counts as set.
  const params = useRoute().params as { isOpenProxyGroup?: unknown } | undefined;
  const open = (entry: (typeof menu)[number]) => act(menuAction(entry, site));
  const ground = { backgroundColor: theme.bg3, borderColor: theme.borderColor };
  return (
    <PageView
      left={null}
      title="我的账户"
      right={
        <View style={styles.tools}>
          <TouchableOpacity
            testID="settings"
            style={styles.tool}
            onPress={() => NavigationUtil.goPage("UserSetting")}
          >
            <Icon name="vesaqu-shezhi" size={Screen.size(40)} color={theme.headerColor} />
            <Text style={[styles.toolText, { color: theme.headerColor }]}>设置</Text>
          </TouchableOpacity>
          <KefuButton />
        </View>
      }
      appBackgroundColor={theme.bgeee}
    >
      <MenuMember occasions={occasions} />
      <View style={[styles.top, ground]}>
        {top.map((entry) => (
          <TouchableOpacity
            key={entry.key}
            testID={`entry-${entry.key}`}
            style={styles.cell}
            onPress={() => open(entry)}
          >
            <MenuPicture name={entry.key} />
            <Text numberOfLines={1} style={[styles.cellText, { color: theme.text333 }]}>
              {entry.name}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      {blocks.map((groups) => (
        <View key={groups[0]?.entries[0]?.key} style={[styles.block, ground]}>
          {groups.map((group) => {
            // Taking the first two entries is enough to tell the cases apart. One entry gives a
            // plain row that opens it directly, two or more give a group that unfolds, and an
            // empty group also falls through to MenuGroupRows.
            const [first, second] = group.entries;
            if (first && !second) {
              return <MenuRow key={group.title} entry={first} onPress={() => open(first)} />;
            }
            // Both conditions must hold, so the other groups keep their key and their state when
            // the flag changes. For the agency group the key then goes from the title with "false"
            // to the title with "true", which mounts it afresh.
            const opensAgency = isOn(params?.isOpenProxyGroup) && isAgencyGroup(group);
            return (
              <MenuGroupRows
                // A link that asks for the agency's entries unfolds them again.
                key={`${group.title}${opensAgency}`}
                group={group}
                startsOpen={opensAgency}
                onPress={open}
              />
            );
          })}
        </View>
      ))}
      <View style={styles.end} />
    </PageView>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: "row" },
  tool: { width: Screen.width(80), alignItems: "center", justifyContent: "center" },
  toolText: { fontSize: Screen.size(24) },
  top: {
    paddingVertical: Screen.width(26),
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  cell: { flex: 1, alignItems: "center", rowGap: Screen.width(12) },
  cellText: { fontSize: Screen.size(25) },
  block: { marginTop: Screen.width(24) },
  end: { height: Screen.width(40) },
});
