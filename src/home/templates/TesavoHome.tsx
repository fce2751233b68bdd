import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { HomeBanners } from "../sections/banners/HomeBanners";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { HomeGames } from "../sections/HomeGames";
import { homeHeaderSlots } from "../sections/HomeHeader";
import { HomeQuickBetBox } from "../sections/HomeQuickBetBox";
import { NoticeMarqueeBar } from "../sections/NoticeMarqueeBar";
import { WinnersList } from "../sections/WinnersList";

const accent = "#fb2764";

/** Games over the whole width, under a card of shortcuts. It shows only once all has come. */
export function TesavoHome() {
  const { bg3 } = useTheme();
  return (
    <HomeFrame waits header={homeHeaderSlots} floating={<FloatingEntries />}>
      <HomeGames
        look={{ lotteries: { flame: { color: accent }, barColor: accent } }}
        headerComp={
          <>
            <HomeBanners />
            <NoticeMarqueeBar
              leftIcon={<Icon name="laba" size={Screen.width(36)} color={accent} />}
            />
            <HomeQuickEntryBar
              place={702}
              linkContainer={[styles.entries, { backgroundColor: bg3 }]}
            />
          </>
        }
        bottomComp={
          <View style={styles.bottom}>
            <HomeQuickBetBox />
            <WinnersList />
          </View>
        }
      />
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  entries: {
    marginBottom: Screen.width(24),
    marginHorizontal: Screen.width(24),
    boxShadow: "0 0 5px rgba(0,0,0,0.1)",
  },
  bottom: {
    rowGap: Screen.width(24),
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(24),
  },
});
