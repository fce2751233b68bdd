/*
 * Builds the page that moves money between the wallet and one platform, in three layers. The outer
 * one starts the page afresh for a new opening, the middle one finds the chosen platform in the
 * store's list, and the inner one shows the form once that platform is there. The inner layer
 * takes the amount, the direction and the actions from usePlatformTransfer and shares them with
 * the balances on top. Choosing another platform only changes the code held in the middle layer,
 * and the new platform then flows down as a prop.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { quietText } from "@/common/ui/colours";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useReturn } from "@/common/ui/useReturn";
import { PlatformLogo } from "@/domain/games/PlatformLogo";
import { useFreshMember } from "@/domain/money/useFreshMember";
import { PageView } from "@/shell/PageView";
import type { RouteParams, ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useOpening } from "@/shell/useOpening";
import { dispatch, useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getPlatformList, refreshPlatformBalance } from "@/store/dsf/operations";
import type { Platform } from "@/store/dsf/state";
import { PlatformChooser } from "./PlatformChooser";
import { TransferBalances } from "./TransferBalances";
import { type Direction, usePlatformTransfer } from "./usePlatformTransfer";

/**
 * Shown in place of the form when the chosen code is not in the list of platforms that allow
 * transfers.
 */
const noTransfers = "该平台不支持转账";

/**
 * The order here is the order of the tabs. The wallet stands left of the platform on the page, so
 * transIn is drawn as an arrow to the right and transOut as one to the left.
 */
const directions: readonly { key: Direction; label: string; icon: string; all: string }[] = [
  { key: "transIn", label: "转入", icon: "enter-outline", all: "全部转入" },
  { key: "transOut", label: "转出", icon: "exit-outline", all: "全部转出" },
];

/** Moves money between the member's wallet and what they have on one outside platform. */
export function TransferDsf({ route: { params } }: ScreenProps<"TransferDsf">) {
  // A changed key makes React mount a new TransferPage. Without it, the state that starts from the
  // params would keep the platform of the earlier opening, since useState reads its initial value
  // only on mount.
  return <TransferPage key={useOpening(params)} {...params} />;
}

function TransferPage({ platformCode, transStatu }: NonNullable<RouteParams["TransferDsf"]>) {
  const theme = useTheme();
  // The route only gives the first value; after that the chooser decides, and the params are not
  // read again for the platform.
  const [chosen, setChosen] = useState(platformCode);
  const platforms = useAppSelector((state) => state.Dsf.platfromisShowTransferList);
  // Looked up on each render and not kept in state, so a balance or loading flag that changes in
  // the store reaches the form at once. It is undefined as long as the list lacks the code.
  const platform = platforms.find((one) => same(one.platformCode, chosen));
  const list = usePage({ load: () => dispatch(getPlatformList()) });

  useFreshMember();

  // With the platform at hand the state is 2 even if the list is still loading; without it the
  // load decides what is seen, and the title has no name in front. Any transStatu other than
  // "transOut", a left out one included, opens the page on transIn.
  return (
    <PageView
      title={`${platform?.platformName ?? ""}转账`}
      content="normal"
      headerBgColor={theme.pageHeaderBgColor}
      noShowColor
      pageLoadingState={platform ? 2 : list.pageState}
      reloadHandle={list.retry}
    >
      {platform ? (
        <PlatformTransfer
          platform={platform}
          platforms={platforms}
          first={transStatu === "transOut" ? "transOut" : "transIn"}
          change={setChosen}
        />
      ) : (
        <EmptyText>{noTransfers}</EmptyText>
      )}
    </PageView>
  );
}

/**
 * Mounted only with a platform that was found, so nothing below has to deal with a missing one. It
 * has no key of its own: choosing another platform keeps this instance and its state and only
 * changes the props.
 */
function PlatformTransfer({
  platform,
  platforms,
  first,
  change,
}: {
  platform: Platform;
  platforms: readonly Platform[];
  first: Direction;
  change: (platformCode: string) => void;
}) {
  const theme = useTheme();
  const amountWord = useTranslateText().amount.name;
  const model = usePlatformTransfer(platform, first);
  const ask = useAskPanel();
  const { platformCode, platformName } = platform;
  // The type allows for no match, hence the optional reads further down.
  const selected = directions.find(({ key }) => key === model.direction);

  /** What is known may be from before a game. */
  const askBalance = () => {
    // The braces matter: useEffect takes what its function returns as a cleanup, so the result of
    // dispatch must not be returned.
    dispatch(refreshPlatformBalance(platformCode));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the screen opens
  useEffect(askBalance, []);
  // The effect above runs only on mount, and a screen that stayed mounted underneath another needs
  // this second trigger.
  useReturn(askBalance);

  const choose = async () => {
    // The panel's answer function is passed as choose directly, so a pressed cell settles the
    // promise with its code.
    const code = await ask<string>((answer) => (
      <PlatformChooser platforms={platforms} choose={answer} />
    ));
    // The panel was closed without a pick, so the platform and its balance stay as they are.
    if (code === undefined) return;
    change(code);
    // The effect that asks on opening does not run again for a new platform, so the request is
    // made here. It must use code: after a change from A to B, platformCode in this closure is
    // still A, and askBalance would refresh the wrong one. Picking the same platform again changes
    // nothing but still refreshes its balance.
    dispatch(refreshPlatformBalance(code));
  };

  // The amount passes through checkNumber before it reaches the model, so the field shows the
  // checked text and not the raw keystrokes. The button for the whole amount only calls the model,
  // with words that follow the direction.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <TransferBalances platform={platform} model={model} />
      <View style={styles.bar}>
        <View style={styles.end}>
          <View style={[styles.central, { backgroundColor: theme.themeColor }]}>
            <Icon name="wallet" size={Screen.width(48)} color="#fff" />
          </View>
          <Text style={styles.name}>中心钱包</Text>
        </View>
        <Icon
          name={model.direction === "transIn" ? "arrow-forward" : "arrow-back"}
          size={Screen.width(48)}
          color={theme.themeColor}
        />
        <TouchableOpacity testID="choose-platform" style={styles.end} onPress={choose}>
          <PlatformLogo platformCode={platformCode} style={styles.logo} />
          <View style={styles.choice}>
            <Text numberOfLines={1} style={styles.name}>
              {platformName}
            </Text>
            <Icon name="caret-down" size={Screen.width(22)} color="#999" />
          </View>
        </TouchableOpacity>
      </View>
      <View style={styles.tabs}>
        {directions.map(({ key, label, icon }) => {
          // Taken from the model, so the tab, the arrow, the label and the words for the whole
          // amount always agree on one direction.
          const isSelected = key === model.direction;
          return (
            <TouchableOpacity
              key={key}
              testID={key}
              style={[styles.tab, isSelected && styles.raised]}
              onPress={() => model.turn(key)}
            >
              <Icon
                name={icon}
                size={Screen.width(36)}
                color={isSelected ? theme.themeColor : "#999"}
              />
              <Text style={[styles.tabText, isSelected && styles.selectedText]}>{label}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.box}>
        <Text style={styles.label}>
          {selected?.label}
          {amountWord}
        </Text>
        <View style={styles.amountRow}>
          <Text style={styles.yuan}>￥</Text>
          <MoneyField
            decimals={0}
            testID="platform-amount"
            selectTextOnFocus
            style={styles.amount}
            placeholder={`请输入${amountWord}`}
            autoCapitalize="none"
            autoCorrect={false}
            clearButtonMode="while-editing"
            value={model.amount}
            onChangeText={(typed) => model.setAmount(checkNumber(typed))}
          />
          <TouchableOpacity testID="whole-amount" hitSlop={12} onPress={model.setWhole}>
            <Text style={[styles.all, { color: theme.themeColor }]}>{selected?.all}</Text>
          </TouchableOpacity>
        </View>
      </View>
      <LoadingButton
        testID="transfer"
        title="确认"
        loading={model.isTransferring}
        containerStyle={styles.button}
        onClick={model.transfer}
      />
    </ScrollView>
  );
}

/**
 * The selected tab has the same white as the box under it, so the two read as one sheet on the
 * grey strip. The wallet circle and the platform logo share the size 92 with a radius of 46, which
 * keeps both ends of the bar level.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-around",
    paddingVertical: Screen.width(32),
    backgroundColor: "#fff",
  },
  end: { width: Screen.width(240), alignItems: "center" },
  central: {
    width: Screen.width(92),
    height: Screen.width(92),
    borderRadius: Screen.width(46),
    alignItems: "center",
    justifyContent: "center",
  },
  logo: { width: Screen.width(92), height: Screen.width(92), borderRadius: Screen.width(46) },
  choice: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
  },
  name: {
    flexShrink: 1,
    marginTop: Screen.width(12),
    marginBottom: Screen.width(12),
    color: "#333",
    fontSize: Screen.size(26),
  },
  tabs: { flexDirection: "row", marginTop: Screen.width(24), backgroundColor: "#f3f3f3" },
  tab: {
    flex: 1,
    height: Screen.width(92),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(12),
  },
  raised: {
    borderTopLeftRadius: Screen.width(16),
    borderTopRightRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  tabText: { color: quietText, fontSize: Screen.size(30) },
  selectedText: { color: "#333", fontWeight: "bold" },
  box: { padding: Screen.width(32), backgroundColor: "#fff" },
  label: { color: "#333", fontSize: Screen.size(28) },
  amountRow: {
    height: Screen.width(110),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  yuan: { marginBottom: Screen.width(8), color: "#333", fontSize: Screen.size(44) },
  amount: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(40),
  },
  all: { marginLeft: Screen.width(16), fontSize: Screen.size(28) },
  button: { width: Screen.width(702), alignSelf: "center", marginVertical: Screen.width(48) },
});
