/*
 * Shows the savings wallet: the amount held, its income, and buttons that lead to transfers,
 * records and approvals. Loading only dispatches to the store and returns nothing, so the figures
 * reach the page through hooks such as useSavings. The page hands its formatting and masking
 * functions to the account card, so both cards show the same summary and obey the same eye button.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { isTooMuch } from "@/common/logic/decimal";
import { RT, withMask } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useFreshPage } from "@/common/ui/usePage";
import type { YebBalance } from "@/net/catalogue";
import { useBalanceText, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch, useAppSelector } from "@/store";
import { getServiceConfig } from "@/store/app/operations";
import { useTheme } from "@/store/config/theme";
import { isGuest } from "@/store/member";
import { balanceText } from "@/store/money";
import { getUserBalance, getYebBalance } from "@/store/user/operations";
import { EyeButton, Figure, HeaderIcons, orange, SavingsCard } from "./SavingsCard";
import { SavingsIntroduction } from "./SavingsIntroduction";
import { refreshSavings, useSavings } from "./useSavings";
import { useSavingsWords } from "./useSavingsWords";

/**
 * Called without its object from here on, so goPage must not rely on this.
 */
const { goPage } = NavigationUtil;

/**
 * Of one length for every amount, so the mask does not betray how many digits it covers.
 */
const hidden = "****";

/**
 * Loads both balances side by side. The service configuration is not awaited and its failure is
 * swallowed, so it neither delays the balances nor spoils them. A failed balance request is
 * reported here and not passed on, so the caller sees a load that has ended.
 */
async function loadBalances(): Promise<void> {
  // The site may approve transfers since the app was started, or no longer.
  dispatch(getServiceConfig()).catch(() => undefined);
  // Promise.all rejects with the first failure, so two failed requests still give one toast. The
  // other request is not cancelled and may yet bring its balance.
  try {
    await Promise.all([dispatch(getUserBalance()), dispatch(getYebBalance())]);
  } catch (failure) {
    // The client has said why a login ends.
    if (isGuest()) return;
    // The failure may be undefined or carry no msg. The || also passes over an empty msg, which ??
    // would show as a blank toast.
    RT.toast((failure as { msg?: string } | undefined)?.msg || "服务器开小差了");
  }
}

/**
 * A function rather than a constant because the last text depends on how often interest is paid:
 * each hour, or at 2 o'clock the next morning.
 */
const features = (isHourly: boolean) => [
  { icon: "shield-checkmark", title: "官方运营", text: "正规安全" },
  { icon: "swap-horizontal", title: "主账户无缝对接", text: "转账秒到" },
  { icon: "people", title: "所有会员齐参与", text: "均可享受此项服务" },
  {
    icon: "trending-up",
    title: "存入即时有收益",
    text: isHourly ? "每小时结息" : "次日凌晨2点结息",
  },
];

/** The savings wallet: what it holds, what it earned, and the ways in and out. */
export function Yeb() {
  const theme = useTheme();
  const { amount, unit, isHourly } = useSavingsWords();
  const savings = useSavings();
  const balances = useFreshPage({ load: loadBalances });
  // One flag is enough to show the button to the approval records. String makes the number 1 and
  // the text "1" count alike, while a missing flag becomes "undefined" and counts as no. The
  // selector gives a boolean, so a new configuration with the same answer does not by itself
  // render the page again.
  const needsApproval = useAppSelector(({ App: { serviceConfig } }) =>
    [serviceConfig.yeb_in_is_need_approve, serviceConfig.yeb_out_is_need_approve].some(
      (flag) => String(flag) === "1",
    ),
  );
  // Not stored anywhere, so the figures are shown again whenever the page is mounted anew.
  const [isOpen, setIsOpen] = useState(true);
  const [isIntroduced, setIsIntroduced] = useState(false);

  /** Nothing before the summary has come. */
  const figure = (field: keyof YebBalance) => (savings ? String(savings[field] ?? 0) : "");
  // Worked out once for the large balance and the account card, so the two cannot differ.
  const held = balanceText(savings?.yebBalance);
  // Masks whatever it is given, also an empty text: with the eye closed, the stars stand there
  // even before the summary has come.
  const masked = (text: string) => (isOpen ? text : hidden);

  // Opens the transfer page only if the wallet can spare 1. The summary at hand is asked first,
  // and only when it falls short is a new one fetched behind a mask. With 0 known and 50 in the
  // new summary, the page opens; with 0 in both, the toast appears. If the refresh gives nothing,
  // the old summary decides again.
  const takeOut = async () => {
    const lacks = (summary?: YebBalance) => isTooMuch(1, summary?.yebBalance);
    // More may have come since: by another phone, or by an approval.
    if (lacks(savings) && lacks((await withMask("加载中", refreshSavings)) ?? savings))
      RT.toast("储蓄钱包账户余额不足");
    else goPage("YebTransfer", { param: "type=out" });
  };

  return (
    <PageView
      content="normal"
      headerBgColor={theme.pageHeaderBgColor}
      // The ground below begins in the same colour.
      noShowColor
      center={<Text style={[styles.title, { color: theme.pageHeaderColor }]}>储蓄钱包</Text>}
      right={
        <HeaderIcons
          color={theme.pageHeaderColor}
          icons={[
            {
              name: "information-circle-outline",
              testID: "introduction",
              // The icon opens and closes the introduction by turns, while the popup's own close
              // only ever sets it to false.
              onPress: () => setIsIntroduced(!isIntroduced),
            },
            { name: "receipt-outline", testID: "records", onPress: () => goPage("YebRecord") },
          ]}
        />
      }
    >
      <LinearGradient
        colors={[theme.pageHeaderBgColor, theme.appBackgroundColor]}
        style={styles.ground}
      />
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={
          <RefreshControl
            refreshing={balances.isFetching}
            onRefresh={balances.reload}
            colors={[theme.headerBgColor, theme.headerColor]}
          />
        }
      >
        <SavingsCard style={styles.centred}>
          <View style={styles.row}>
            <Text style={styles.label}>{`总${amount}(${unit})`}</Text>
            <EyeButton isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
          </View>
          <Text testID="savings-balance" style={styles.balance}>
            {masked(held)}
          </Text>
          <Text style={[styles.tip, !savings && styles.unseen]}>
            {`转入一万${unit}，每天收益${figure("incomeAmountWanDay")}${unit}`}
          </Text>
          <View style={styles.figures}>
            <Figure
              label={`昨日收益(${unit})`}
              value={masked(figure("incomeMoneyYes"))}
              color={orange}
            />
            <Figure label={`历史累计收益(${unit})`} value={masked(figure("incomeTotal"))} />
            <Figure label="七日年化(%)" value={masked(figure("incomeRate7Day"))} />
          </View>
          <View style={styles.buttons}>
            <LoadingButton
              testID="take-out"
              title="转出"
              onClick={takeOut}
              containerStyle={[styles.button, styles.quiet]}
              textStyle={styles.quietText}
            />
            <LoadingButton
              testID="put-in"
              title="转入"
              onClick={() => goPage("YebTransfer", { param: "type=in" })}
              containerStyle={[styles.button, styles.orange]}
              textStyle={styles.buttonText}
            />
          </View>
          {needsApproval ? (
            <LoadingButton
              testID="approvals"
              title="审批记录"
              onClick={() => goPage("YebApproveRecord")}
              containerStyle={[styles.approvals, styles.orange]}
              textStyle={styles.buttonText}
            />
          ) : null}
        </SavingsCard>

        <AccountCard held={held} figure={figure} masked={masked} />

        <View style={styles.features}>
          {features(isHourly).map(({ icon, title, text }) => (
            <View key={title} style={styles.feature}>
              <Icon name={icon} size={Screen.size(52)} color={orange} />
              <View style={styles.featureTexts}>
                <Text style={styles.featureTitle}>{title}</Text>
                <Text style={styles.label}>{text}</Text>
              </View>
            </View>
          ))}
        </View>
      </ScrollView>
      <SavingsIntroduction visible={isIntroduced} close={() => setIsIntroduced(false)} />
    </PageView>
  );
}

/**
 * The card keeps no state for hiding or loading. What it needs for that comes from the page.
 */
interface AccountCardProps {
  /** What lies in savings. */
  held: string;
  /**
   * Gives an empty text until the summary is there, and "0" for a field the summary lacks.
   */
  figure: (field: keyof YebBalance) => string;
  /**
   * Gives the text back or the stars, as the page's eye button stands.
   */
  masked: (text: string) => string;
}

/**
 * Repeats some figures of the card above beside the member's account and the balance outside
 * savings, which it reads through its own hooks.
 */
function AccountCard({ held, figure, masked }: AccountCardProps) {
  // The account may be missing, and masked needs a string, hence the empty default.
  const { memberAccount = "" } = useMember();
  const balance = useBalanceText();
  // Pairs of label and value, in reading order. The yearly rate is the one value left unmasked.
  // Its && keeps the place empty until the summary comes, instead of showing a lone ‱. A rate of 0
  // still appears as "0‱", because figure gives the text "0", which is truthy.
  const items = [
    ["会员账户：", masked(memberAccount)],
    ["今日年利率：", figure("fixYearRate") && `${figure("fixYearRate")}‱`],
    ["站内余额：", masked(balance)],
    ["昨日收益：", masked(figure("incomeMoneyYes"))],
    ["储蓄钱包余额：", masked(held)],
    ["总收益：", masked(figure("incomeTotal"))],
  ] as const;
  // Items are half the card wide, so the six pairs fill three rows. A label is also the React key
  // and must not occur twice.
  return (
    <SavingsCard>
      <Text style={styles.cardTitle}>账户信息</Text>
      <View style={styles.items}>
        {items.map(([label, value]) => (
          <View key={label} style={styles.item}>
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={1} style={styles.itemValue}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </SavingsCard>
  );
}

/**
 * The ground is absolute and comes before the scroll view, so it stays still behind the cards
 * while they move. For the features, two at 40% leave room for the gap, but a third would make
 * 120% and wraps; flexGrow then stretches each pair over the full row.
 */
const styles = StyleSheet.create({
  title: { fontSize: Screen.size(36) },
  ground: { position: "absolute", left: 0, right: 0, top: 0, height: Screen.width(600) },
  page: { paddingBottom: Screen.width(40) },
  centred: { alignItems: "center" },
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(14) },
  label: { color: "#777", fontSize: Screen.size(24), lineHeight: Screen.size(34) },
  balance: {
    marginVertical: Screen.width(14),
    minHeight: Screen.size(80),
    color: "#333",
    fontSize: Screen.size(64),
    fontWeight: "bold",
  },
  tip: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(24),
    backgroundColor: "#f4f4f4",
    color: orange,
    fontSize: Screen.size(24),
  },
  // Keeps its place, so that the buttons stand still when it appears.
  unseen: { opacity: 0 },
  figures: { alignSelf: "stretch", flexDirection: "row", marginVertical: Screen.width(32) },
  buttons: { alignSelf: "stretch", flexDirection: "row", columnGap: Screen.width(24) },
  button: { flex: 1, width: "auto", height: Screen.width(80), borderRadius: Screen.width(40) },
  orange: { backgroundColor: orange },
  quiet: { backgroundColor: "#ebebeb" },
  buttonText: { color: "#fff", fontSize: Screen.size(32) },
  quietText: { color: "#333", fontSize: Screen.size(32) },
  approvals: {
    marginTop: Screen.width(24),
    height: Screen.width(80),
    borderRadius: Screen.width(40),
  },
  cardTitle: { color: "#333", fontSize: Screen.size(30), fontWeight: "bold" },
  items: { flexDirection: "row", flexWrap: "wrap", rowGap: Screen.width(18), marginTop: 12 },
  item: { width: "50%", flexDirection: "row", alignItems: "center" },
  itemValue: { flex: 1, color: "#333", fontSize: Screen.size(24), lineHeight: Screen.size(34) },
  features: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(20),
    margin: Screen.width(24),
  },
  feature: {
    // Two to a row, whatever the window's width leaves after rounding.
    flexBasis: "40%",
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(14),
    padding: Screen.width(20),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  featureTexts: { flex: 1, rowGap: Screen.width(6) },
  featureTitle: { color: "#333", fontSize: Screen.size(26) },
});
