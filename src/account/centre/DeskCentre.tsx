import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { askToLogOut } from "@/domain/member/askToLogOut";
import { GuestLinks } from "@/domain/member/GuestLinks";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { useTheme } from "@/store/config/theme";
import { DeskMember } from "./DeskMember";
import { deskLooks } from "./deskLooks";
import { CentreCard } from "./parts/CentreCard";
import { Entries } from "./parts/Entries";
import { FoldingList } from "./parts/FoldingList";
import { HeaderTools } from "./parts/HeaderTool";
import type { TemplateOf } from "./templates";
import { useCentre } from "./useCentre";

const logOut = async () => {
  if (await askToLogOut()) NavigationUtil.goPage("Login");
};

/** The member's money on top, then the records, then panels with everything else. */
export function DeskCentre({ name }: { name: TemplateOf<"desk"> }) {
  const { groups, money, occasions, showsCommission } = useCentre(name);
  const theme = useTheme();
  const isLoggedIn = useIsLoggedIn();
  const look = deskLooks[name](theme);
  const { ground, title, tools } = look.header;
  return (
    <PageView
      left={null}
      center={<Text style={[styles.title, { color: title }]}>个人中心</Text>}
      right={<HeaderTools look={tools} />}
      headerBgColor={ground}
      noShowColor={ground !== undefined}
      appBackgroundColor={theme.bgeee}
    >
      {isLoggedIn ? (
        <DeskMember look={look} occasions={occasions} showsCommission={showsCommission} />
      ) : (
        <GuestLinks look={look.member} />
      )}
      <View style={[styles.money, { backgroundColor: look.money.ground }]}>
        <Entries entries={money} look={look.money.tiles} inOneRow />
      </View>
      {groups.map(({ key, title, entries }) =>
        key === "record" && look.records ? (
          <FoldingList key={key} title={title} entries={entries} look={look.records} />
        ) : (
          <CentreCard key={key} title={title} look={look.card.panel}>
            <Entries entries={entries} look={look.card.tiles} />
          </CentreCard>
        ),
      )}
      {isLoggedIn && look.logOut ? (
        <TouchableOpacity
          testID="log-out"
          style={[
            styles.logOut,
            { backgroundColor: look.logOut.ground },
            look.logOut.border ? { borderWidth: 1, borderColor: look.logOut.border } : null,
          ]}
          onPress={logOut}
        >
          <Text style={[styles.logOutText, { color: look.logOut.text }]}>退出登录</Text>
        </TouchableOpacity>
      ) : null}
    </PageView>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: Screen.size(36) },
  money: { marginBottom: Screen.width(24), paddingVertical: Screen.width(24) },
  logOut: {
    height: Screen.width(92),
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(40),
    borderRadius: Screen.width(16),
    alignItems: "center",
    justifyContent: "center",
  },
  logOutText: { fontSize: Screen.size(30), fontWeight: "600" },
});
