import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { HomeGameTabs } from "@/domain/games/HomeGameTabs";
import { PageView } from "@/shell/PageView";
import { useLogoUrl } from "@/shell/siteImages";
import { useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { homeTexts } from "../frame/homeTexts";
import { getIndexInitErrorMessage } from "../frame/loadFailures";
import { useHomeData } from "../frame/useHomeData";
import { BannerCarousel } from "../sections/banners/BannerCarousel";
import { openBannerJumpUrl } from "../sections/banners/openBannerJump";
import { HomeQuickEntryBar } from "../sections/entries/HomeQuickEntryBar";
import { HomeRecommendGrid } from "../sections/entries/HomeRecommendGrid";
import { HomeCheckInEntry } from "../sections/floating/HomeCheckInEntry";
import { HomeRedBagEntry } from "../sections/floating/HomeRedBagEntry";
import { HomeHeader } from "../sections/HomeHeader";
import { HomeQuickBetBox } from "../sections/HomeQuickBetBox";
import { NoticeMarqueeBar } from "../sections/notices/NoticeMarqueeBar";
import { WinnersList } from "../sections/WinnersList";

/** The home of operators who chose no other. Each section stands as soon as it has its data. */
export function DefaultHome() {
  const theme = useTheme();
  const home = useHomeData();
  const config = useConfig("app_config");
  const texts = useTranslateText();
  const logo = useLogoUrl();
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  const lotteryTypeSet = useAppSelector((state) => state.Lottery.lotteryTypeSet);
  const lotteryOfficialType = useAppSelector((state) => state.Lottery.lotteryOfficialType);
  const lotteryCreditType = useAppSelector((state) => state.Lottery.lotteryCreditType);
  const platformList = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  const { heroListTitle, herolistRtext1Name } = homeTexts(config, texts);

  const load = async () => {
    home.updateMyState({ loadStatu: 1 });
    try {
      await Promise.all([
        home.getLoopimgList(),
        home.getLotteryList(),
        home.getPlatformList(),
        home.ApigetAdminlooprewardList(),
        home.getByscroll(),
      ]);
      home.updateMyState({ loadStatu: 2 });
    } catch (reason) {
      home.updateMyState({ loadStatu: 3, indexLoadStatuText: getIndexInitErrorMessage(reason) });
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the home opens
  useEffect(() => {
    load();
  }, []);

  const loaded = home.loadStatu === 2;
  const offersQuickBet =
    loaded &&
    isOn(config.isShowQuickBetBox) &&
    lotteryList.some(
      ({ lotteryCode, supportPlayway }) => lotteryCode === "CQSSC" && !same(supportPlayway, 2),
    );

  return (
    <View style={styles.page}>
      <PageView
        showHeader={false}
        content="normal"
        pageLoadingState={home.loadStatu === 3 ? 3 : 2}
        tips={home.indexLoadStatuText}
        reloadHandle={load}
      >
        <HomeHeader logoUrl={logo} />
        <HomeGameTabs
          isDefault
          loading={!loaded && (lotteryList.length === 0 || platformList.length === 0)}
          lotteryList={lotteryList}
          lotteryTypeSort={lotteryTypeSet}
          lotteryOfficialType={lotteryOfficialType}
          lotteryCreditType={lotteryCreditType}
          platformList={platformList}
          iconfontHot={
            <Icon name="vesaqu-hot" size={Screen.size(42)} color={theme.headerBgColor} />
          }
          propsStyles={gridStyles}
          headerComp={
            <>
              {/* An operator without banners leaves nothing to wait for. */}
              {loaded && home.bannerList.length === 0 ? null : (
                <View style={styles.fullWidth}>
                  <BannerCarousel
                    banners={home.bannerList}
                    onPress={({ jumpUrl }) => openBannerJumpUrl(jumpUrl)}
                  />
                </View>
              )}
              <NoticeMarqueeBar noticeScrolList={home.noticeScrolList} />
              <HomeQuickEntryBar />
              <VerticalSpacer size={Screen.width(24)} />
              <HomeRecommendGrid
                containerStyles={[styles.recommended, { backgroundColor: theme.bg1 }]}
              />
            </>
          }
          bottomComp={
            <View style={styles.bottom}>
              {offersQuickBet ? (
                <HomeQuickBetBox homeQuickBetConfig={config.homeQuickBetConfig} />
              ) : null}
              {home.looprewardList.length > 0 && isOn(config.isShowHeroList) ? (
                <WinnersList
                  title={heroListTitle}
                  winners={home.looprewardList}
                  word={herolistRtext1Name[0] ?? ""}
                  unit={texts.amountUnit.name}
                  amountColor={config.template?.heroThemeColor as string | undefined}
                />
              ) : null}
            </View>
          }
        />
      </PageView>
      <HomeRedBagEntry />
      <HomeCheckInEntry />
    </View>
  );
}

const gridStyles = StyleSheet.create({
  hotgameBarText: { color: "#757575" },
  gameItemStyle: {
    margin: Screen.width(6),
    backgroundColor: "#f5f3f8",
    borderWidth: 1,
    borderColor: "#e6e6e6",
  },
  textBox: { marginLeft: Screen.width(24) },
  titleStyle: { color: "#666" },
  desStyle: { color: "#666" },
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  fullWidth: { marginHorizontal: -Screen.width(15) },
  recommended: {
    borderRadius: Screen.width(12),
    padding: Screen.width(12),
    marginBottom: Screen.width(24),
  },
  bottom: { rowGap: Screen.width(24), marginBottom: Screen.width(24) },
});
