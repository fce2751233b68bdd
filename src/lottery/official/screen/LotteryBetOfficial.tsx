import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { same } from "@/common/logic/isOn";
import { PullPanel } from "@/common/overlay/PullPanel";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { KeyboardAwareBox } from "@/common/ui/KeyboardAwareBox";
import { RetryView } from "@/common/ui/RetryView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { usePage } from "@/common/ui/usePage";
import { basketRecords, setBasket } from "@/domain/betting/basket";
import { recordOf } from "@/domain/betting/order";
import { saleNumber } from "@/domain/betting/useSubmission";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { LotteryPeriodsList } from "@/lottery/bet/draws/LotteryPeriodsList";
import { PeriodsBar } from "@/lottery/bet/draws/PeriodsBar";
import { phoneDraws, useRecentDraws } from "@/lottery/bet/draws/useRecentDraws";
import { PlaywayGroup } from "@/lottery/bet/frame/PlaywayGroup";
import { LotteryHeader } from "@/lottery/bet/header/LotteryHeader";
import { HelpMenu } from "@/lottery/bet/help/HelpMenu";
import { LotteryLuzi } from "@/lottery/bet/roadMap/LotteryLuzi";
import { ZhishuPanel } from "@/lottery/bet/zhishu/ZhishuPanel";
import {
  ApigetLotteryLuziConfig,
  ApigetLotteryTree,
  ApigetMemRewardSeekBarVo,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch, store, useAppSelector } from "@/store";
import { getCommonConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getAllLotteryList, getLotteryList } from "@/store/lottery/operations";
import { getUserBalanceThrottle } from "@/store/user/operations";
import { LotteryNumbPicker } from "../picker/LotteryNumbPicker";
import { createNumberPicker, type NumberPicker } from "../picker/numberPicker";
import { clearPicks, type PickerState, randomBets } from "../picker/picks";
import { LotteryBetSetting } from "../settings/LotteryBetSetting";
import type { BetSettingHandle } from "../settings/types";
import { BottomBar } from "./BottomBar";
import { officialPlays, openingPlay } from "./officialPlays";

const balanceEvery = 10_000;

/** Official play on one lottery: draws, plays, picks, and the way to an order. */
export function LotteryBetOfficial({ route }: ScreenProps<"LotteryPurchase">) {
  const { lotteryCode = "", lotteryTypeCode = "", lotteryName = "", ...given } = route.params ?? {};
  const lottery = { lotteryCode, lotteryTypeCode, lotteryName };
  const isFocused = useIsFocused();
  const record = useAppSelector((state) => recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode));
  const settings = useRef<BetSettingHandle>(null);
  const [opened, setOpened] = useState<"plays" | "help" | "roadMap">();
  const close = () => setOpened(undefined);

  const [picker] = useState(() =>
    createNumberPicker(
      {
        lotteryCode,
        lotteryTypeCode,
        unitAmount: getCommonConfig("lotteryDefPurchaseAmount") ?? "",
        selectArr: (given.selectArr ?? []) as PickerState["selectArr"],
        creditSelectArr: (given.creditSelectArr ?? []) as PickerState["creditSelectArr"],
      },
      { askOdds: ApigetMemRewardSeekBarVo, toast: (message) => RT.toast(message) },
    ),
  );

  const [recent] = useState(() => phoneDraws(lotteryCode));

  const page = usePage({
    load: async () => {
      const [tree, roadMaps] = await Promise.all([
        ApigetLotteryTree({ lotteryTypeCode }),
        ApigetLotteryLuziConfig({ lotteryTypeCode }),
        dispatch(getLotteryList()),
        // While the screen stands, `useLivePeriods` keeps them fresh.
        recordOf(store.getState().Lottery.lotteryLatelyLpVo, lotteryCode) ??
          dispatch(getAllLotteryList()),
        recent.load(),
      ]);
      return {
        playwayTree: officialPlays(dataOf(tree), lotteryCode),
        luzituConfigList: dataOf(roadMaps)?.[0]?.luzituConfigList ?? [],
      };
    },
  });
  const { playwayTree = [], luzituConfigList = [] } = page.data ?? {};
  const isLoaded = page.pageState === 2;
  const draws = useRecentDraws(recent, lotteryTypeCode, record, isLoaded);
  useLivePeriods(isFocused);

  const loaded = page.data;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first play opens once for each load
  useEffect(() => {
    if (!loaded) return;
    const { group, play } = openingPlay(loaded.playwayTree, given);
    if (group) picker.open(group, play);
  }, [loaded]);

  useEffect(() => {
    const refresh = () => dispatch(getUserBalanceThrottle());
    refresh();
    const timer = setInterval(refresh, balanceEvery);
    return () => clearInterval(timer);
  }, []);

  // The basket belongs to the lottery that it was filled for.
  useEffect(() => () => setBasket([]), []);

  const openBasket = () => {
    const { playwayGroupCurr, playwayCurr, pickConfig, position, minPosition } = picker.get();
    NavigationUtil.goPage("LotteryOrderList", {
      ...lottery,
      playwayGroupCurr,
      playwayCurr,
      pickConfig,
      position,
      minPosition,
    });
  };
  const addRandomBets = (n: number) => {
    const records = randomBets(picker.get(), n);
    if (records.length === 0) return;
    picker.change(clearPicks);
    setBasket([...basketRecords(), ...records]);
    openBasket();
  };
  const confirm = () => {
    const periodsNumber = saleNumber(lotteryCode);
    if (periodsNumber === undefined) RT.toast("该彩种暂停销售");
    else settings.current?.switchPop({ periodsNumber });
  };

  const hasRoadMap = luzituConfigList.length > 0;
  const showRoadMap = () => setOpened("roadMap");
  const below = (
    <>
      <PeriodsBar
        {...lottery}
        hasRoadMap={hasRoadMap}
        onClickLuzi={showRoadMap}
        openBasket={openBasket}
      />
      {playwayTree.length > 0 ? (
        <LotteryNumbPicker picker={picker} playwayTree={playwayTree} />
      ) : (
        <RetryView tryTips="" tips="暂无开启的玩法" onPress={page.retry} />
      )}
      <BottomBar
        picker={picker}
        addRandomBets={playwayTree.length > 0 ? addRandomBets : undefined}
        confirm={confirm}
      />
    </>
  );
  return (
    <PageView
      content="normal"
      pageLoadingState={page.pageState}
      reloadHandle={page.retry}
      bottomColor="#fff"
      center={
        <Title
          picker={picker}
          lotteryName={lotteryName}
          onPress={isLoaded ? () => setOpened("plays") : undefined}
        />
      }
      right={<HelpButton onPress={() => setOpened("help")} />}
    >
      <KeyboardAwareBox>
        {lotteryTypeCode === "ZHISHU" ? (
          <ZhishuPanel
            lotteryCode={lotteryCode}
            record={record}
            draws={draws}
            isFocused={isFocused}
          >
            {below}
          </ZhishuPanel>
        ) : (
          <>
            <LotteryHeader lotteryCode={lotteryCode} isFocused={isFocused} />
            <LotteryPeriodsList {...lottery} draws={draws} />
            {below}
          </>
        )}
      </KeyboardAwareBox>

      <Settings ref={settings} picker={picker} lotteryName={lotteryName} />
      <PlaywayGroup {...lottery} visible={opened === "plays"} close={close} betType="official" />
      <HelpMenu
        {...lottery}
        visible={opened === "help"}
        close={close}
        playwayModel={() => (same(picker.get().playwayCurr?.model, 1) ? 1 : 0)}
        hasRoadMap={hasRoadMap}
        showRoadMap={showRoadMap}
      />
      <PullPanel visible={opened === "roadMap"} onTouchOutside={close} bottomInset>
        <LotteryLuzi
          lotteryCode={lotteryCode}
          luzituConfigList={luzituConfigList}
          draws={draws}
          close={close}
        />
      </PullPanel>
    </PageView>
  );
}

/** The settings popup follows the picks by itself, so that a tap on a ball leaves the screen alone. */
function Settings({
  ref,
  picker,
  lotteryName,
}: {
  ref: React.Ref<BetSettingHandle>;
  picker: NumberPicker;
  lotteryName: string;
}) {
  const state = useLiveState(picker, (whole) => whole);
  return (
    <LotteryBetSetting ref={ref} {...state} lotteryName={lotteryName} updateMyState={picker.set} />
  );
}

function Title({
  picker,
  lotteryName,
  onPress,
}: {
  picker: NumberPicker;
  lotteryName: string;
  onPress?: () => void;
}) {
  const { headerColor } = useTheme();
  const playwayName = useLiveState(picker, (state) => state.playwayCurr?.playwayName);
  return (
    <Pressable
      testID="bet-title"
      accessible={false}
      disabled={!onPress}
      style={styles.title}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.lotteryName, { color: headerColor }]}>
        {lotteryName}
      </Text>
      {onPress && playwayName ? (
        <Text numberOfLines={1} style={[styles.playName, { color: headerColor }]}>
          {playwayName} <Icon name="U+E65B" size={Screen.size(28)} color={headerColor} />
        </Text>
      ) : null}
    </Pressable>
  );
}

function HelpButton({ onPress }: { onPress: () => void }) {
  const { headerColor } = useTheme();
  const texts = useTranslateText();
  return (
    <Pressable testID="bet-help" accessible={false} style={styles.help} onPress={onPress}>
      <Text style={[styles.helpText, { color: headerColor }]}>{texts.lotteryBetHelp.name}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: "center" },
  lotteryName: { fontSize: Screen.size(24) },
  playName: { fontSize: Screen.size(34) },
  help: { height: "100%", paddingHorizontal: Screen.width(20), justifyContent: "center" },
  helpText: { fontSize: Screen.size(28) },
});
