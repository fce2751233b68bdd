/*
 * Lays out a bet screen around a picker that is handed in as children. The core brings the
 * lottery, its look, the loading state and the retry. The title, the help button, the periods bar
 * and the popups at the end share one popup state, so opening one popup takes the place of
 * another. The periods bar, picker and bottom are put together once and then placed either inside
 * the index panel or under the countdown and draws.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetCore } from "../core/useBetCore";
import { LotteryPeriodsList } from "../draws/LotteryPeriodsList";
import { PeriodsBar, type PeriodsBarProps } from "../draws/PeriodsBar";
import { LotteryHeader } from "../header/LotteryHeader";
import { ZhishuPanel } from "../zhishu/ZhishuPanel";
import { BetScreenPopups } from "./BetScreenPopups";
import type { BetType } from "./playKinds";
import { useBetPopups } from "./useBetPopups";

/**
 * The three picked props go to the periods bar untouched.
 */
export interface BetFrameProps
  extends Pick<PeriodsBarProps, "openBasket" | "showsBalance" | "credit"> {
  core: BetCore;
  betType: BetType;
  /** The play in view: it stands under the lottery's name. */
  playName?: string;
  /** The time left and the recent draws, in place of the usual ones. Index lotteries keep theirs. */
  header?: ReactNode;
  draws?: ReactNode;
  /** The picker. Without plays on offer, another try stands in its place. */
  children: ReactNode;
  /** Below the picker, with or without plays. */
  bottom: ReactNode;
}

/** The usual bet screen around a picker: title, periods, draws, road map and help. */
export function BetFrame({
  core,
  betType,
  playName,
  header,
  draws,
  openBasket,
  showsBalance,
  credit,
  children,
  bottom,
}: BetFrameProps) {
  // The same `retry` serves a page that failed to load and a lottery without plays.
  const { lottery, look, pageState, retry } = core;
  // Held here rather than in the popups, because the buttons that open them lie in other parts of
  // the frame.
  const popups = useBetPopups();
  // Built ahead of the choice between index and other lotteries, as both need it. The bottom
  // stands outside the check on plays, so it remains when the retry replaces the picker.
  const below = (
    <>
      <PeriodsBar
        core={core}
        popups={popups}
        openBasket={openBasket}
        showsBalance={showsBalance}
        credit={credit}
      />
      {core.plays.length > 0 ? (
        children
      ) : (
        <RetryView tryTips="" tips="暂无开启的玩法" onPress={retry} />
      )}
      {bottom}
    </>
  );
  // The title can be pressed only at page state 2. `header` and `draws` fall back with `??`, so
  // null brings the usual part just as undefined does, while an empty fragment leaves the place
  // bare. For an index lottery neither is used.
  return (
    <PageView
      content="normal"
      pageLoadingState={pageState}
      reloadHandle={retry}
      bottomColor="#fff"
      center={
        <Title
          lotteryName={lottery.lotteryName}
          playName={playName}
          onPress={pageState === 2 ? () => popups.open("plays") : undefined}
        />
      }
      right={<HelpButton onPress={() => popups.open("help")} />}
    >
      {lotteryTraits(lottery.lotteryTypeCode).isIndex ? (
        <ZhishuPanel core={core}>{below}</ZhishuPanel>
      ) : (
        <>
          {header ?? (
            <LotteryHeader
              lotteryCode={lottery.lotteryCode}
              look={look}
              isFocused={core.isFocused}
            />
          )}
          {draws ?? <LotteryPeriodsList core={core} />}
          {below}
        </>
      )}
      <BetScreenPopups core={core} betType={betType} popups={popups} />
    </PageView>
  );
}

/**
 * A missing `onPress` does two things: it disables the press and hides the play's name with its
 * arrow, even when a name is given. So while the page isn't ready, the lottery's name stands
 * alone.
 */
function Title({
  lotteryName,
  playName,
  onPress,
}: {
  lotteryName: string;
  playName?: string;
  onPress?: () => void;
}) {
  const { headerColor } = useTheme();
  return (
    <Pressable testID="bet-title" disabled={!onPress} style={styles.title} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.lotteryName, { color: headerColor }]}>
        {lotteryName}
      </Text>
      {onPress && playName ? (
        <Text numberOfLines={1} style={[styles.playName, { color: headerColor }]}>
          {playName} <Icon name="U+E65B" size={Screen.size(28)} color={headerColor} />
        </Text>
      ) : null}
    </Pressable>
  );
}

/**
 * Takes its label from the operator's texts and its colour from the theme, like the title beside
 * it.
 */
function HelpButton({ onPress }: { onPress: () => void }) {
  const { headerColor } = useTheme();
  const texts = useTranslateText();
  return (
    <Pressable testID="bet-help" style={styles.help} onPress={onPress}>
      <Text style={[styles.helpText, { color: headerColor }]}>{texts.lotteryBetHelp.name}</Text>
    </Pressable>
  );
}

/**
 * The play's name is larger than the lottery's above it. Full height on the help button makes the
 * whole height of its parent respond to a press, not just the word.
 */
const styles = StyleSheet.create({
  title: { alignItems: "center" },
  lotteryName: { fontSize: Screen.size(24) },
  playName: { fontSize: Screen.size(34) },
  help: { height: "100%", paddingHorizontal: Screen.width(20), justifyContent: "center" },
  helpText: { fontSize: Screen.size(28) },
});
