import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Entry } from "@/domain/member/entries";
import { Balance, Commission } from "@/domain/member/Figures";
import { LevelPress } from "@/domain/member/MemberLevelPopup";
import { MemberLevelProgress } from "@/domain/member/MemberLevelProgress";
import { openForumCount, useForumCounts } from "@/domain/member/useForumCounts";
import { gradientColours, leftToRight } from "@/shell/header/gradient";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { Portrait } from "@/shell/ui/Portrait";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { type GreetingLook, greetingLooks } from "./greetingLooks";
import { CentreCard } from "./parts/CentreCard";
import { EdgeButtons } from "./parts/EdgeButtons";
import { Entries } from "./parts/Entries";
import type { TemplateOf } from "./templates";
import { useCentre } from "./useCentre";

const openSettings = () => NavigationUtil.goPage("UserSetting");

/** Greets the member, tells what they have, and offers everything in panels. */
export function GreetingCentre({ name }: { name: TemplateOf<"greeting"> }) {
  const { groups, occasions, showsCommission } = useCentre(name);
  const theme = useTheme();
  const look = greetingLooks[name](theme, Boolean(useConfig("app_config").isDarkMode));
  const { ground, colour } = look.header;
  return (
    <PageView
      left={null}
      center={<Text style={[styles.title, { color: colour }]}>个人中心</Text>}
      right={
        <TouchableOpacity testID="settings" style={styles.gear} onPress={openSettings}>
          <Icon name="U+E626" size={Screen.width(42)} color={colour} />
        </TouchableOpacity>
      }
      headerBgColor={ground}
      noShowColor={ground !== undefined}
      appBackgroundColor={look.page}
    >
      <MemberBox look={look} occasions={occasions} />
      <View style={styles.lift} />
      <Amounts look={look.figures} showsCommission={showsCommission} />
      <ForumCounts look={look.figures} />
      {groups.map(({ key, title, entries }) => {
        const { panel, tiles } = key === "amount" ? look.money : look.card;
        return (
          <CentreCard key={key} title={title} look={panel}>
            <Entries entries={entries} look={tiles} />
          </CentreCard>
        );
      })}
    </PageView>
  );
}

function MemberBox({ look, occasions }: { look: GreetingLook; occasions: readonly Entry[] }) {
  const theme = useTheme();
  const isLoggedIn = useIsLoggedIn();
  const { memberAccount, headIcon } = useMember();
  const { ground, text, done, track } = look.member;
  const colours = ground ? null : gradientColours(theme.headerBgColorGradient);
  const logIn = () => NavigationUtil.goPage("Login");
  return (
    <View style={[styles.member, { backgroundColor: ground ?? theme.headerBgColor }]}>
      {colours ? (
        <LinearGradient colors={colours} {...leftToRight} style={StyleSheet.absoluteFill} />
      ) : null}
      <TouchableOpacity testID="portrait" onPress={isLoggedIn ? openSettings : logIn}>
        <Portrait path={headIcon} size={Screen.width(124)} style={styles.portrait} />
      </TouchableOpacity>
      {isLoggedIn ? (
        <LevelPress style={styles.greeting}>
          <Text numberOfLines={1} style={[styles.account, { color: text }]}>
            你好 {memberAccount}
          </Text>
          <View style={styles.level}>
            <Text style={[styles.levelTitle, { color: text }]}>等级: </Text>
            <MemberLevelProgress colour={text} fill={done} track={track} />
          </View>
        </LevelPress>
      ) : (
        <TouchableOpacity testID="log-in" style={styles.greeting} onPress={logIn}>
          <Text style={[styles.account, { color: text }]}>点击登录</Text>
        </TouchableOpacity>
      )}
      <EdgeButtons entries={occasions} {...look.occasions} />
    </View>
  );
}

type FiguresLook = GreetingLook["figures"];

function Amounts({ look, showsCommission }: { look: FiguresLook; showsCommission: boolean }) {
  const texts = useTranslateText();
  const amount = [styles.amount, { color: look.amount }];
  const title = [styles.amountTitle, { color: look.title }];
  return (
    <View style={[styles.figures, { backgroundColor: look.ground }]}>
      <View style={styles.figure}>
        <Text style={title}>{texts.amount.name}</Text>
        <Balance style={amount} />
      </View>
      {showsCommission ? (
        <>
          <View style={[styles.between, { backgroundColor: look.line }]} />
          <View style={styles.figure}>
            <Text style={title}>佣金</Text>
            <Commission style={amount} />
          </View>
        </>
      ) : null}
    </View>
  );
}

function ForumCounts({ look }: { look: FiguresLook }) {
  const counts = useForumCounts();
  if (counts.length === 0) return null;
  return (
    <View style={[styles.figures, { backgroundColor: look.ground }]}>
      {counts.map(({ key, name, unit, count }) => (
        <TouchableOpacity
          key={key}
          testID={`count-${key}`}
          style={styles.figure}
          onPress={() => openForumCount(key)}
        >
          <Text numberOfLines={1} style={[styles.count, { color: look.amount }]}>
            {count}
            {unit}
          </Text>
          <Text numberOfLines={1} style={[styles.countTitle, { color: look.title }]}>
            {name}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: Screen.size(36) },
  gear: {
    width: Screen.width(88),
    height: Screen.width(88),
    alignItems: "center",
    justifyContent: "center",
  },
  member: {
    minHeight: Screen.width(240),
    paddingTop: Screen.width(20),
    paddingBottom: Screen.width(70),
    paddingLeft: Screen.width(30),
    flexDirection: "row",
    alignItems: "center",
  },
  portrait: { borderWidth: 2, borderColor: "rgba(255, 255, 255, 0.7)" },
  greeting: { flex: 1, marginLeft: Screen.width(24) },
  account: { fontSize: Screen.size(34), fontWeight: "600" },
  level: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(16) },
  levelTitle: { fontSize: Screen.size(24) },
  // The figures lie half over the member's box.
  lift: { marginTop: -Screen.width(46) },
  figures: {
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(24),
    paddingVertical: Screen.width(26),
    borderRadius: Screen.width(16),
    flexDirection: "row",
    alignItems: "center",
  },
  figure: { flex: 1, alignItems: "center" },
  between: { width: 1, height: Screen.width(60) },
  amountTitle: { fontSize: Screen.size(25) },
  amount: { marginTop: Screen.width(10), fontSize: Screen.size(38), fontWeight: "600" },
  count: { fontSize: Screen.size(28), fontWeight: "600" },
  countTitle: { marginTop: Screen.width(8), fontSize: Screen.size(22) },
});
