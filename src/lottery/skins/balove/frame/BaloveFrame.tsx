/*
 * Sets the bet screen around a picker: the cloth at the back, then the page with its top bar, the
 * kinds of play, the draws with the countdown, the picker and the owner's bar. Index lotteries get
 * a panel in place of draws and period bar, with picker and bar inside it. The core supplies the
 * lottery, the plays and the page state to all of these. One set of popups is shared by the top
 * bar and the popups at the end of the page.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { useOffSale } from "@/lottery/bet/core/useOffSale";
import { BetScreenPopups } from "@/lottery/bet/frame/BetScreenPopups";
import type { BetType } from "@/lottery/bet/frame/playKinds";
import { useBetPopups } from "@/lottery/bet/frame/useBetPopups";
import { LotteryDrawer } from "@/lottery/bet/lotteries/LotteryDrawer";
import type { LotteryPanelProps } from "@/lottery/bet/lotteries/LotteryListLeftPop";
import { ZhishuPanel } from "@/lottery/bet/zhishu/ZhishuPanel";
import { BackButton } from "@/shell/header/BackButton";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { onCloth } from "../look";
import { Cloth } from "./Cloth";
import { Draws } from "./Draws";
import { KindTabs } from "./KindTabs";
import { BasketButton, PeriodBar } from "./PeriodBar";
import { TopBar } from "./TopBar";

interface BaloveFrameProps {
  core: BetCore;
  /**
   * Marks the open tab among the kinds of play, and goes to the popups too.
   */
  betType: BetType;
  /** For official play. */
  openBasket?: () => void;
  /** The picker. Without plays on offer, another try stands in its place. */
  children: ReactNode;
  /** Below the picker, with or without plays. */
  bottom: ReactNode;
}

/** The bet screen of this skin around a picker, for official and credit play. */
export function BaloveFrame({ core, betType, openBasket, children, bottom }: BaloveFrameProps) {
  // The same retry serves the page when loading fails and the picker's place when there are no
  // plays.
  const { lottery, pageState, retry } = core;
  // Held here because the top bar and the popups below are siblings and need the same object.
  const popups = useBetPopups();
  useOffSale(core);
  // Used in one of two places, depending on the lottery type. A switch between them changes the
  // parent, so React mounts picker and bar anew and their local state is lost.
  const below = (
    <>
      <View style={styles.picker}>
        {core.plays.length > 0 ? children : <RetryView tips="暂无开启的玩法" onPress={retry} />}
      </View>
      {bottom}
    </>
  );
  // The page and its header are transparent so that the cloth shows through. The page's own
  // header, with back button and name, gives way in state 2, when the bottom gets its colour.
  return (
    <View style={styles.fill}>
      <Cloth />
      <PageView
        appBackgroundColor="transparent"
        headerBgColor="transparent"
        bottomColor={pageState === 2 ? onCloth.veil : undefined}
        noShowColor
        showHeader={pageState !== 2}
        left={<BackButton color={onCloth.text} />}
        center={<Text style={styles.title}>{lottery.lotteryName}</Text>}
        right={null}
        barStyle="light-content"
        content="normal"
        pageLoadingState={pageState}
        reloadHandle={retry}
        retryColor={onCloth.soft}
      >
        <TopBar core={core} popups={popups} />
        <KindTabs core={core} betType={betType} />
        {lotteryTraits(lottery.lotteryTypeCode).isIndex ? (
          <ZhishuPanel core={core} tone={indexTone}>
            {openBasket && (
              <View style={styles.basket}>
                <BasketButton open={openBasket} />
              </View>
            )}
            {below}
          </ZhishuPanel>
        ) : (
          <>
            <Draws core={core} />
            <PeriodBar core={core} openBasket={openBasket} />
            {below}
          </>
        )}
        <BetScreenPopups core={core} betType={betType} popups={popups} Lotteries={Lotteries} />
      </PageView>
    </View>
  );
}

/**
 * The index panel takes its colours from here; the transparent ground leaves the cloth in view.
 */
const indexTone = {
  ground: "transparent",
  line: onCloth.line,
  text: onCloth.soft,
  title: onCloth.text,
  figure: onCloth.gold,
  chart: "#ff8a80",
};

/**
 * Stands outside the frame, since a function made during render would be a new component type each
 * time and the drawer would lose its state.
 */
const Lotteries = (props: LotteryPanelProps) => (
  <LotteryDrawer {...props} drawer={{ width: 480, back: "返回首页", perRow: 2 }} />
);

/**
 * The picker's hidden overflow cuts its content to the rounded corners.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { color: onCloth.text, fontSize: Screen.size(34) },
  basket: { alignItems: "flex-end", paddingRight: Screen.width(20) },
  picker: {
    flex: 1,
    borderTopLeftRadius: Screen.width(20),
    borderTopRightRadius: Screen.width(20),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
});
