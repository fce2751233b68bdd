/*
 * Turns one direction, held by the parent, into a header of two titles and the matching tab page.
 * A tap on a title and a move inside the tab pages both go through the same function, which asks
 * the parent to change the direction; the new value then comes back as a prop and marks the title
 * and the page together. One permission request answers for both tabs, and its result decides what
 * stands in a tab.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { TabPages } from "@/common/ui/TabPages";
import { Text } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { useTheme } from "@/store/config/theme";
import { DepositPage } from "./DepositPage";
import { type Direction, usePermissions } from "./usePermissions";
import type { WalletPageProps } from "./Wallet";
import { WithdrawalPage } from "./WithdrawalPage";

/**
 * The header and the tab pages both count positions in this array, so its order is the order on
 * screen: 0 is recharge, 1 is withdrawal.
 */
const tabs: readonly { key: Direction; title: string }[] = [
  { key: "recharge", title: "充值" },
  { key: "withdrawal", title: "提现" },
];

/** The wallet as one page: deposits are filled in where they are chosen. */
export function WalletTabbedPage({ direction, turnTo }: WalletPageProps) {
  const { headerColor } = useTheme();
  const selected = tabs.findIndex(({ key }) => key === direction);
  // A position outside the tabs has no key; the current direction is then handed back and nothing
  // turns.
  const select = (position: number) => turnTo(tabs[position]?.key ?? direction);
  const { pageState, retry, may, refusals } = usePermissions();

  // Waiting and failure have to be ruled out before the permission is read: until an answer is
  // there, `may` is false for both directions, and the member would be shown a refusal that nobody
  // gave.
  const page = (direction: Direction) => {
    if (pageState === 1) return <LoadingView />;
    if (pageState === 3) return <RetryView onPress={retry} />;
    if (!may[direction]) return <Text style={styles.refusal}>{refusals[direction]}</Text>;
    return direction === "recharge" ? <DepositPage /> : <WithdrawalPage />;
  };
  return (
    <PageView
      content="normal"
      center={
        <View style={styles.titles}>
          {tabs.map(({ key, title }, position) => (
            <TouchableOpacity
              key={key}
              testID={`wallet-${key}`}
              hitSlop={Screen.width(16)}
              onPress={() => select(position)}
            >
              <Text
                style={[
                  styles.title,
                  { color: headerColor },
                  position === selected ? styles.selected : styles.other,
                ]}
              >
                {title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      }
    >
      <TabPages
        tabs={tabs}
        selected={selected}
        onSelect={select}
        renderPage={({ key }) => page(key)}
      />
    </PageView>
  );
}

/**
 * `selected` stands after `title` in the style array, so its size of 32 replaces 28; the other
 * title keeps 28 and is faded.
 */
const styles = StyleSheet.create({
  titles: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(48) },
  title: { fontSize: Screen.size(28) },
  selected: { fontSize: Screen.size(32), fontWeight: "bold" },
  other: { opacity: 0.75 },
  refusal: {
    padding: Screen.width(100),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(28),
  },
});
