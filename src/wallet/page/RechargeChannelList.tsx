/*
 * Shows the wallet as one scrolling page: the balance, two tabs, and the list for the tab in view.
 * The tab belongs to the parent, which passes it in and is told of a press through `turnTo`.
 * Permissions decide which lists are mounted; a permitted list out of view is hidden by style, so
 * changing tabs does not load it again. The header floats above the scrolling part and takes on
 * its colour and title once the balance has moved up far enough.
 */
import { useFocusEffect } from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { isOff } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { refreshBalance } from "@/domain/money/sendMoney";
import { ApigetEnabledDueBankCard, ApigetEnabledOnlinePayType } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { gradientColours, leftToRight } from "@/shell/header/gradient";
import { PageHeader } from "@/shell/header/PageHeader";
import { TopInsetSpacer } from "@/shell/InsetFrame";
import { useBalanceText } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { DepositList } from "./DepositList";
import { type Direction, usePermissions } from "./usePermissions";
import type { WalletPageProps } from "./Wallet";
import { WithdrawalList } from "./WithdrawalList";

/**
 * Keyed by the same words that the tab row passes to `turnTo`.
 */
const tabs = { recharge: "充值", withdrawal: "提现" };

/** So far down, the page's title and colour stand on their own. */
const headEnds = 100;

/** Withdrawals to this wallet are offered elsewhere. */
const notHere = ["410"];

/** The wallet as a list of ways: each deposit has a screen of its own. */
export function RechargeChannelList({ direction: tab, turnTo }: WalletPageProps) {
  const { pageHeaderBgColor, headerBgColor, secondaryColor } = useTheme();
  // Holds which side of the limit the page is on and not the offset itself, so scrolling on one
  // side causes no new render: 100 still counts as the top, 101 as scrolled.
  const [isScrolled, setScrolled] = useState(false);
  // `may` is read below in every page state, so it must hold an answer even while the permissions
  // load or after they fail. The refusal text waits for state 2, or it would flash up before the
  // answer is known.
  const permissions = usePermissions();

  // Passed as it is, because useFocusEffect runs again whenever its callback changes. An arrow
  // function written here would be new on each render and refresh the balance each time.
  useFocusEffect(refreshBalance);

  // Shared by the inset spacer and the header, so that the two change colour as one bar.
  const barColour = isScrolled ? pageHeaderBgColor || headerBgColor : "transparent";
  // The page's own header and top inset are switched off, as the balance and the floating header
  // each bring a spacer. The header comes after the scroll view in order to be drawn over it.
  return (
    <PageView showHeader={false} content="normal" topInset={false}>
      <ScrollView
        scrollEventThrottle={160}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > headEnds)}
      >
        <BalanceHead tab={tab} />
        <View style={styles.tabs}>
          {(["recharge", "withdrawal"] as const).map((one) => (
            <TouchableOpacity
              key={one}
              testID={`wallet-${one}`}
              style={styles.tab}
              onPress={() => turnTo(one)}
            >
              <Text style={[styles.tabText, one === tab && { color: secondaryColor }]}>
                {tabs[one]}
              </Text>
              {one === tab && <View style={[styles.mark, { backgroundColor: secondaryColor }]} />}
            </TouchableOpacity>
          ))}
        </View>
        {permissions.pageState === 1 && <Waiting />}
        {permissions.pageState === 3 && <Failed retry={permissions.retry} />}
        {permissions.pageState === 2 && !permissions.may[tab] && (
          <Text style={styles.refusal}>{permissions.refusals[tab]}</Text>
        )}
        {/* Both are loaded, whichever is in view. */}
        {permissions.may.recharge && (
          <View style={tab !== "recharge" && styles.hidden}>
            <Deposits />
          </View>
        )}
        {permissions.may.withdrawal && (
          <View style={tab !== "withdrawal" && styles.hidden}>
            <WithdrawalList without={notHere} />
          </View>
        )}
        <View style={styles.end} />
      </ScrollView>
      <View style={styles.header}>
        <TopInsetSpacer backgroundColor={barColour} />
        <PageHeader
          title={isScrolled ? "充值/提现" : ""}
          noShowColor
          headerBoxStyle={{ backgroundColor: barColour }}
        />
      </View>
    </PageView>
  );
}

/**
 * The coloured top of the page. Its records button passes the current tab on, so the records open
 * for the same direction.
 */
function BalanceHead({ tab }: { tab: Direction }) {
  const theme = useTheme();
  // A gradient needs at least two colours, so a theme without one gets this colour twice, which
  // gives an even fill.
  const plain = theme.pageHeaderBgColor || theme.headerBgColor;
  const colour = { color: theme.pageHeaderColor };
  const { amountUnit } = useTranslateText();
  const balance = useBalanceText();
  return (
    <LinearGradient
      colors={gradientColours(theme.headerBgColorGradient) ?? [plain, plain]}
      {...leftToRight}
      style={styles.head}
    >
      <TopInsetSpacer />
      <View style={[styles.ring, styles.largeRing]} />
      <View style={[styles.ring, styles.smallRing]} />
      <Text style={[styles.headLabel, colour]}>{`账户余额（${amountUnit.name}）`}</Text>
      <Text testID="wallet-balance" style={[styles.balance, colour]}>
        {balance}
      </Text>
      <TouchableOpacity
        testID="wallet-records"
        style={[styles.records, { borderColor: theme.pageHeaderColor }]}
        onPress={() => NavigationUtil.goPage("PayOrWithdrawal", { type: tab })}
      >
        <Text style={[styles.recordsText, colour]}>查看详情</Text>
      </TouchableOpacity>
    </LinearGradient>
  );
}

/**
 * Mounted only with the permission to deposit, and it keeps its own waiting and failed states,
 * apart from those of the permissions.
 */
function Deposits() {
  const { template } = useConfig("app_config");
  // Goes into the default notice, and is not used when the settings bring a text of their own.
  const word = useTranslateText().amount.name;
  // Asked again on each return to the screen. The list and the notice below depend on the data and
  // not on the page state.
  const page = usePage({
    reload: "focus",
    load: async () => {
      // Both requests go out together, and one failure fails the whole load: a list with half of
      // the ways is not shown.
      const [cards, payTypes] = await Promise.all([
        ApigetEnabledDueBankCard().then(dataOf),
        ApigetEnabledOnlinePayType().then(dataOf),
      ]);
      // A reply without data becomes an empty list, so DepositList gets two arrays to work with.
      return { cards: cards ?? [], payTypes: payTypes ?? [] };
    },
  });
  const { walletIsShowTips, walletTips } = template;
  // The notice is hidden only by a setting that is present and off. A missing setting shows it,
  // which is why undefined is ruled out before `isOff` is asked.
  const isTipHidden = walletIsShowTips !== undefined && isOff(walletIsShowTips);
  return (
    <>
      <Text style={styles.title}>支付方式</Text>
      {page.pageState === 1 && <Waiting />}
      {page.pageState === 3 && <Failed retry={page.retry} />}
      {page.data && <DepositList enabled={page.data} />}
      {page.data && !isTipHidden && (
        <View style={styles.notice}>
          <Text style={styles.noticeTitle}>请注意:</Text>
          <Text style={styles.noticeText}>
            {walletTips ||
              `您好，请您不要保存公司收款卡或者二维码，公司收款卡或者二维码随时会更换哦，每次入款前务必进入公司入款获取最新的收款二维码，以免给您带来${word}损失哦，谢谢~`}
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * Has the same fixed height as `Failed`, so going from one to the other does not move what lies
 * below.
 */
const Waiting = () => (
  <View style={styles.state}>
    <LoadingView />
  </View>
);

const Failed = ({ retry }: { retry: () => void }) => (
  <View style={styles.state}>
    <RetryView tips="加载失败" onPress={retry} />
  </View>
);

/**
 * The rings are circles because each radius is half the width: 210 for 420, 130 for 260. Negative
 * offsets push them past the edges, where the hidden overflow of `head` cuts them off. `hidden`
 * uses display none, which takes a list out of the layout but leaves it mounted with its state.
 */
const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0 },
  head: {
    alignItems: "center",
    paddingTop: Screen.height(88),
    paddingBottom: Screen.width(40),
    overflow: "hidden",
  },
  ring: { position: "absolute", borderColor: "rgba(255,255,255,0.08)" },
  largeRing: {
    top: -Screen.width(140),
    right: -Screen.width(120),
    width: Screen.width(420),
    height: Screen.width(420),
    borderRadius: Screen.width(210),
    borderWidth: Screen.width(60),
  },
  smallRing: {
    bottom: -Screen.width(120),
    left: -Screen.width(60),
    width: Screen.width(260),
    height: Screen.width(260),
    borderRadius: Screen.width(130),
    borderWidth: Screen.width(36),
  },
  headLabel: { opacity: 0.85, fontSize: Screen.size(26) },
  balance: {
    marginVertical: Screen.width(16),
    fontSize: Screen.size(64),
    fontWeight: "bold",
  },
  records: {
    paddingHorizontal: Screen.width(32),
    paddingVertical: Screen.width(10),
    borderWidth: 1,
    borderRadius: Screen.width(30),
  },
  recordsText: { fontSize: Screen.size(24) },
  tabs: { flexDirection: "row", backgroundColor: "#fff" },
  tab: {
    flex: 1,
    height: Screen.width(92),
    alignItems: "center",
    justifyContent: "center",
  },
  tabText: { color: "#333", fontSize: Screen.size(32) },
  mark: {
    position: "absolute",
    bottom: 0,
    width: Screen.width(60),
    height: Screen.width(6),
    borderRadius: Screen.width(3),
  },
  title: { padding: Screen.width(24), color: quietText, fontSize: Screen.size(28) },
  state: { height: Screen.width(400) },
  refusal: {
    padding: Screen.width(100),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(28),
  },
  hidden: { display: "none" },
  notice: {
    margin: Screen.width(24),
    padding: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  noticeTitle: { color: "#333", fontSize: Screen.size(28), fontWeight: "bold" },
  noticeText: {
    marginTop: Screen.width(12),
    color: "#666",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(42),
  },
  end: { height: Screen.width(40) },
});
