/*
 * Runs the bet screen of this skin, from route parameters down to the options and the bar beneath
 * them. `VeloquBet` decides which lottery is shown and when to start afresh; `BetScreen` loads it
 * through `useBetCore`, and `useDesk` adds the plays and the state of the picks. The group in view
 * settles whether `Play` shows credit or official options, and the kind of lottery settles the
 * band around them. The panel for choosing plays or another lottery lies over all this while
 * `choosing` is set.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import { recordOf } from "@/domain/lotteries/recordOf";
import { type BetCore, type Lottery, lotteryOf, useBetCore } from "@/lottery/bet/core/useBetCore";
import { BetScreenPopups } from "@/lottery/bet/frame/BetScreenPopups";
import { useBetPopups } from "@/lottery/bet/frame/useBetPopups";
import { CreditOptions } from "@/lottery/credit/picker/CreditPickerGroup";
import { PlayContent } from "@/lottery/official/picker/LotteryNumbPicker";
import { BackButton } from "@/shell/header/BackButton";
import { PageView } from "@/shell/PageView";
import type { BetScreenParams } from "@/shell/routes";
import { RetryView } from "@/shell/ui/RetryView";
import { store } from "@/store";
import { OrderBar } from "./bar/OrderBar";
import { CreditQuickBar, OfficialQuickBar } from "./bar/QuickBar";
import { DrawBand } from "./frame/DrawBand";
import { IndexBand } from "./frame/IndexBand";
import { Title } from "./frame/Title";
import { isDice, type SkinLook, skinLook } from "./look";
import { creditPieces, officialPieces, Sizes } from "./picker/pieces";
import type { Desk } from "./plays/desk";
import { isCredit, offeredGroups } from "./plays/groups";
import { PlayCards } from "./plays/PlayCards";
import { PlayChips } from "./plays/PlayChips";
import { PlayPanel } from "./plays/PlayPanel";
import { useDesk } from "./plays/useDesk";
import { usePeriodNotice } from "./sheets/periodNotice";

/**
 * One bet screen for official and credit play. Opened again, it starts anew, unless it already shows
 * the lottery that is asked for, and no play is named.
 */
export function VeloquBet({ route: { params } }: { route: { params?: BetScreenParams } }) {
  // Keeps the parameters last handled next to the lottery, as the two can part: the panel may
  // switch the lottery without any navigation.
  const [opening, setOpening] = useState({ params, lottery: lotteryOf(params), count: 0 });
  const { lottery, count } = opening;
  // State is set while rendering, so React renders again before showing the old lottery. The new
  // state holds the same `params`, which ends the loop. With lottery A on view, a call for A
  // without a play keeps `count` and the picks; a call for A with a play, or for B, raises `count`
  // from 0 to 1.
  if (opening.params !== params) {
    const isShown = params?.lotteryCode === lottery.lotteryCode && !params.playwayGroupCurr;
    setOpening(
      isShown ? { ...opening, params } : { params, lottery: lotteryOf(params), count: count + 1 },
    );
  }
  // A new `count` is a new key, which remounts the screen and drops its state. `setLottery` leaves
  // `count` alone, so a switch from the panel keeps the screen mounted, with the panel's open
  // state.
  return (
    <BetScreen
      key={count}
      asked={opening.params}
      lottery={lottery}
      setLottery={(other) => setOpening({ ...opening, lottery: other })}
    />
  );
}

interface BetScreenProps {
  asked: BetScreenParams | undefined;
  lottery: Lottery;
  setLottery: (lottery: Lottery) => void;
}

function BetScreen({ asked, lottery, setLottery }: BetScreenProps) {
  const [choosing, setChoosing] = useState(false);
  const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
  const look = skinLook(lotteryTypeCode);
  const core = useBetCore({
    lottery,
    // Reads the lottery list from the store at the moment of the call, without subscribing to it.
    playsOf: (tree, type) =>
      offeredGroups(tree, type, recordOf(store.getState().Lottery.lotteryList, lotteryCode)),
    look,
    drawLimit: 200,
  });
  // Gets `asked` so that a play named in the route can be opened; `core` has to exist first.
  const plays = useDesk(core, asked);
  const popups = useBetPopups();
  usePeriodNotice(core.record, core.isFocused);

  const { group } = plays;
  // State 1 shows the loading view, 3 the retry view and 2 the content. The title is told that it
  // is loaded in state 2 alone.
  const { pageState, retry } = core;
  // Follows the group in view, so options, bar and popups change sides together when the member
  // moves between credit and official play.
  const credit = isCredit(group);
  // The band is keyed by the lottery code below, so a switch of lottery remounts it and the play
  // inside it, although the screen stays. If the lottery has no groups, the band holds a message
  // with a retry instead of options.
  const Band = lotteryTraits(lotteryTypeCode).isIndex ? IndexBand : DrawBand;
  const closePanel = () => setChoosing(false);
  return (
    <PageView
      headerBgColor="#000"
      noShowColor
      barStyle="light-content"
      content="normal"
      bottomColor="#1c1c1c"
      left={<BackButton color="#fff" />}
      center={
        <Title
          lotteryName={lotteryName}
          plays={plays}
          isLoaded={pageState === 2}
          isOpen={choosing}
          toggle={() => setChoosing(!choosing)}
        />
      }
      right={
        <Pressable testID="bet-help" style={styles.help} onPress={() => popups.open("help")}>
          <Icon name="apps-outline" size={Screen.width(40)} color="#fff" />
        </Pressable>
      }
    >
      <View style={[styles.fill, { backgroundColor: look.ground }]}>
        {pageState === 1 && <LoadingView />}
        {pageState === 3 && <RetryView textColor={look.onGround} tryTips="" onPress={retry} />}
        {pageState === 2 && (
          <Band key={lotteryCode} core={core} look={look}>
            {group && <Play core={core} desk={plays.desk} look={look} isCredit={credit} />}
            {plays.groups.length === 0 && (
              <RetryView
                textColor={look.onGround}
                tryTips=""
                tips="暂无开启的玩法"
                subTips="请点击重试或联系管理员"
                onPress={retry}
              />
            )}
          </Band>
        )}
        {choosing && (
          <PlayPanel
            lottery={lottery}
            look={look}
            close={closePanel}
            switchLottery={(item) => setLottery(lotteryOf(item))}
          >
            {isDice(lotteryTypeCode) ? (
              <PlayCards lottery={lottery} plays={plays} look={look} close={closePanel} />
            ) : (
              <PlayChips plays={plays} look={look} close={closePanel} />
            )}
          </PlayPanel>
        )}
      </View>
      <BetScreenPopups core={core} betType={credit ? "credit" : "official"} popups={popups} />
    </PageView>
  );
}

interface PlayProps {
  core: BetCore;
  desk: Desk;
  look: SkinLook;
  isCredit: boolean;
}

/** The options of the play in view, and the bar that bets on them or gathers them. */
function Play({ core, desk, look, isCredit }: PlayProps) {
  // Credit options work on the desk's slip, official ones on its picker. The bar has to match, as
  // it bets on whichever of the two was filled.
  if (isCredit) {
    return (
      <>
        <View style={styles.fill}>
          <CreditOptions slip={desk.slip} pieces={creditPieces} />
        </View>
        <CreditQuickBar core={core} desk={desk} look={look} />
      </>
    );
  }
  // With `betsAtOnce` the look gets the quick bar, which is given the whole desk; otherwise the
  // order bar needs no more than the picker.
  return (
    <>
      <View style={styles.fill}>
        <PlayContent picker={desk.picker} pieces={officialPieces}>
          <Sizes sizes={desk.sizes} />
        </PlayContent>
      </View>
      {look.betsAtOnce ? (
        <OfficialQuickBar core={core} desk={desk} look={look} />
      ) : (
        <OrderBar picker={desk.picker} look={look} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  help: {
    width: Screen.width(88),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
});
