import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { KesateBanner } from "../sections/banners/KesateBanner";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { kesateEntries } from "../sections/entries/ownEntries";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { homeHeaderSlots } from "../sections/HomeHeader";
import { KesateGameMenu } from "../sections/linked/KesateGameMenu";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

/** Long lists of games, each with a menu beside it, under a few shortcuts. */
export const KesateHome = () => (
  <HomeFrame
    waits
    header={homeHeaderSlots}
    loadsWinners={false}
    refreshesMember="opening"
    floating={<FloatingEntries />}
  >
    <Ground>
      <KesateBanner />
      <NoticeMarqueeBar
        leftIcon={<Text style={styles.notice}>公告:</Text>}
        MarqueeWidth={Screen.width(590)}
      />
      <HomeQuickEntryBar
        defTabs={kesateEntries}
        linkContainer={styles.entries}
        linkItem={styles.entry}
        linkItemImage={styles.icon}
      />
      <KesateGameMenu />
    </Ground>
  </HomeFrame>
);

function Ground({ children }: { children: ReactNode }) {
  const { bg1 } = useTheme();
  return <View style={[styles.ground, { backgroundColor: bg1 }]}>{children}</View>;
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  notice: { fontSize: Screen.size(26), color: "#7d7af0" },
  entries: { paddingVertical: Screen.width(14), borderRadius: 0 },
  entry: { height: Screen.width(112) },
  icon: { width: Screen.width(70), height: Screen.width(70) },
});
