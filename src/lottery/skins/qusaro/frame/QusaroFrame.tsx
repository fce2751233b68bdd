/*
 * Builds the bet screen: a page shell that deals with loading and retry, a header, the tabs for
 * the kinds of play, the picker handed in as `children`, and the popups. One popup state is made
 * here and goes to both the layout and `BetScreenPopups`, so a button in the header can open what
 * is drawn at the end of the page. The lottery type picks one of two layouts, each with its own
 * state for what drops down over the picker.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { useOffSale } from "@/lottery/bet/core/useOffSale";
import { DropButtons } from "@/lottery/bet/draws/DropButtons";
import { BetScreenPopups } from "@/lottery/bet/frame/BetScreenPopups";
import type { BetType } from "@/lottery/bet/frame/playKinds";
import { type BetPopups, useBetPopups } from "@/lottery/bet/frame/useBetPopups";
import { LotteryDrawer } from "@/lottery/bet/lotteries/LotteryDrawer";
import type { LotteryPanelProps } from "@/lottery/bet/lotteries/LotteryListLeftPop";
import { IndexBox } from "@/lottery/bet/zhishu/IndexBox";
import { useIndexBox } from "@/lottery/bet/zhishu/useIndexBox";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import type { SkinLook } from "../look";
import { DrawStrip, DrawsDrop } from "./Draws";
import { IndexTop } from "./IndexTop";
import { KindTabs } from "./KindTabs";
import { TopArea, TopBar } from "./TopBar";

interface QusaroFrameProps {
  core: BetCore;
  look: SkinLook;
  betType: BetType;
  /** The picker. Without plays on offer, another try stands in its place. */
  children: ReactNode;
  /** Below the picker, with or without plays. */
  bottom: ReactNode;
}

/** The bet screen of this skin around a picker, for official and credit play. */
export function QusaroFrame({ core, look, betType, children, bottom }: QusaroFrameProps) {
  const { pageState, retry, lottery } = core;
  const popups = useBetPopups();
  useOffSale(core);
  // Until then the page shows its own header and leaves room for the inset. Afterwards both go,
  // since `TopArea` pads for the inset itself and the room would be left twice.
  const isLoaded = pageState === 2;
  // Both layouts are declared outside the component, so the choice stays the same between renders.
  // A layout made in here would be a new component each time, and the picker inside would lose its
  // state.
  const Layout = lotteryTraits(lottery.lotteryTypeCode).isIndex ? IndexLayout : DrawLayout;
  return (
    <PageView
      title={lottery.lotteryName}
      right={null}
      showHeader={!isLoaded}
      headerBgColor={look.top[0]}
      noShowColor
      content="normal"
      pageLoadingState={pageState}
      reloadHandle={retry}
      barStyle="light-content"
      topInset={!isLoaded}
      bottomColor="#fff"
    >
      <Layout core={core} look={look} popups={popups}>
        <KindTabs core={core} look={look} betType={betType} popups={popups} />
        {core.plays.length > 0 ? children : <RetryView tips="暂无开启的玩法" onPress={retry} />}
        {bottom}
      </Layout>
      <BetScreenPopups core={core} betType={betType} popups={popups} Lotteries={Lotteries} />
    </PageView>
  );
}

/**
 * Passed on as a component, so it too has to stay the same function from render to render.
 */
const Lotteries = (props: LotteryPanelProps) => (
  <LotteryDrawer
    {...props}
    drawer={{
      width: 520,
      back: "返回大厅",
      hasHead: true,
      perRow: 1,
      groupPictures: "lysalo/lotteryIcon",
    }}
  />
);

interface LayoutProps {
  core: BetCore;
  look: SkinLook;
  popups: BetPopups;
  children: ReactNode;
}

/** The newest draw at the top; the ones before it drop down over the rest. */
function DrawLayout({ core, look, popups, children }: LayoutProps) {
  // The drop is mounted just while this is true. It comes after `children` within `fill`, so it
  // covers the tabs and the picker but leaves the strip free to close it.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TopArea look={look}>
        <TopBar core={core} popups={popups} />
        <DrawStrip core={core} isOpen={isOpen} toggle={() => setOpen(!isOpen)} />
      </TopArea>
      <View style={styles.fill}>
        {children}
        {isOpen && <DrawsDrop core={core} close={() => setOpen(false)} />}
      </View>
    </>
  );
}

/** An index lottery has its figures there. */
function IndexLayout({ core, look, popups, children }: LayoutProps) {
  // Shared by the tabs in `IndexTop` and the figures in `IndexBox`. It is made here, above the
  // check for a record, so it lasts while the record is missing.
  const box = useIndexBox(core);
  return (
    <>
      <TopArea look={look}>
        {core.record && (
          <IndexTop core={core} look={look} popups={popups} box={box} record={core.record} />
        )}
      </TopArea>
      <View style={styles.fill}>
        {children}
        <IndexBox core={core} box={box} chartColour={look.accent}>
          <DropButtons core={core} close={box.close} />
        </IndexBox>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
