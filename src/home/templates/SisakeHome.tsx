import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Balance } from "@/domain/member/Figures";
import { KefuButton } from "@/shell/header/KefuButton";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { sisakeGames } from "../looks/sisakeGames";
import { AccountBar, GuestButtons } from "../sections/AccountBar";
import { OnlineBanners } from "../sections/banners/OnlineBanners";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeGames } from "../sections/HomeGames";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";

/** What the member has at the top, and every game in small lists. */
export function SisakeHome() {
  const { bg1, headerColor, text333 } = useTheme();
  return (
    <HomeFrame
      waits
      bar={
        <AccountBar
          guest={<GuestButtons />}
          member={
            <>
              <Icon name="wallet" size={Screen.width(36)} color={headerColor} />
              <Balance style={[styles.balance, { color: headerColor }]} />
              <KefuButton />
            </>
          }
        />
      }
      loadsWinners={false}
      floating={<FloatingEntries />}
    >
      <HomeGames
        look={sisakeGames}
        headerComp={
          <>
            <OnlineBanners />
            <View style={{ backgroundColor: bg1 }}>
              <NoticeMarqueeBar
                leftIcon={<Icon name="laba" size={Screen.width(36)} color="#fbb0bd" />}
                rightIcon={<Icon name="jiantou-right" size={Screen.width(30)} color={text333} />}
                textStyle={styles.notice}
                MarqueeWidth={Screen.width(590)}
              />
            </View>
            <HomeQuickEntryBar
              linkContainer={styles.entries}
              linkItem={styles.entry}
              linkItemImage={styles.icon}
              linkItemText={styles.caption}
            />
          </>
        }
      />
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  balance: { flexShrink: 1, fontSize: Screen.size(32), fontWeight: "600" },
  notice: { fontSize: Screen.size(30) },
  entries: {
    paddingVertical: Screen.width(16),
    marginBottom: Screen.width(12),
    borderRadius: 0,
  },
  entry: { height: Screen.width(96) },
  icon: { width: Screen.width(40), height: Screen.width(40), borderRadius: Screen.width(10) },
  caption: { fontSize: Screen.size(28) },
});
