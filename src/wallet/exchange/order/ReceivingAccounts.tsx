/*
 * Shows the accounts an order can be paid to, one tab for each receiving method, and the rows of a
 * single account. The tab is held by the caller through useTab, because the caller needs it for
 * its own texts too. ReceivingAccounts looks up the account of each method and leaves the drawing
 * to renderAccount, for which AccountRows is made. A mask turns the same rows into placeholders
 * without any action.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import type { TabBarLook } from "@/common/ui/TabBar";
import { TabPages } from "@/common/ui/TabPages";
import { Text } from "@/common/ui/Text";
import { CopyIcon } from "@/domain/money/CopyRow";
import { accountKindIcon } from "@/domain/money/walletIcons";
import { copy } from "@/shell/links";
import { useConfig } from "@/store/config/read";
import { methodIcon, type ReceivingMethod } from "../methods";
import { accountOf, type ReceivingAccount, type TradeOrder } from "./tradeOrder";

const look: TabBarLook = {
  height: 76,
  background: "#fff",
  color: quietText,
  selectedColor: "#333",
  mark: { color: "#BF242A", height: 4 },
  shareBar: true,
};

/**
 * Decides three things together: the icon, the rows and the height of the frame. A bank has three
 * rows, the other methods two.
 */
const isBank = ({ code }: ReceivingMethod): boolean => same(code, 2);

/** Where the buyer pays, a tab for each way. */
export function ReceivingAccounts({
  order,
  selected,
  onSelect,
  renderAccount,
}: {
  order: TradeOrder;
  selected: number;
  onSelect: (tab: number) => void;
  /**
   * The account is undefined when the order holds none for the method, and the caller has to cope
   * with that.
   */
  renderAccount: (method: ReceivingMethod, account: ReceivingAccount | undefined) => ReactNode;
}) {
  const { cdn } = useConfig("site_config");
  // An order without methods gives undefined here even for tab 0, and then nothing is drawn. The
  // frame's height follows the selected method: three rows of 62 take 186 of the 280, two take 124
  // of the 220, and the rest is for the tabs and some air.
  const method = order.methods[selected];
  if (!method) return null;
  return (
    <View
      testID="receiving-accounts"
      style={[styles.frame, { height: Screen.width(isBank(method) ? 280 : 220) }]}
    >
      <TabPages
        tabs={order.methods.map((one) => ({
          key: one.code,
          title: one.label,
          icon: isBank(one) ? methodIcon(cdn, one) : accountKindIcon(cdn, one.code),
          method: one,
        }))}
        selected={selected}
        onSelect={onSelect}
        look={look}
        renderPage={({ method }) => (
          <View style={styles.rows}>{renderAccount(method, accountOf(order, method))}</View>
        )}
      />
    </View>
  );
}

/** The tab in view; an order that is loaded again may have fewer. */
export function useTab({ methods }: TradeOrder) {
  // Keeps the tab as it was chosen, even if it is too high at the moment.
  const [tab, setTab] = useState(0);
  // With tab 2 chosen and one method left this gives min(2, 0) = 0. Without methods the inner max
  // turns -1 into 0, so the result is never negative.
  return [Math.min(tab, Math.max(0, methods.length - 1)), setTab] as const;
}

interface AccountRowsProps {
  method: ReceivingMethod;
  account: ReceivingAccount | undefined;
  /** Stands in place of every value; nothing can be copied or opened then. */
  mask?: string;
  /** Where there is no code to scan. */
  noCode?: string;
  onShowCode: (address: string) => void;
}

/** What a buyer needs for a transfer to this account. */
export function AccountRows({ method, account, mask, noCode, onShowCode }: AccountRowsProps) {
  // One row for a plain value. A press anywhere on it copies, and the icon shows that it does.
  const value = (label: string, held: string | undefined) => {
    // Needs both an absent mask and a value that is not empty. Otherwise the row gets no press and
    // no icon, so a mask is never copied in place of a value.
    const copies = mask === undefined && held;
    return (
      <Row label={label} onPress={copies ? () => copy(held) : undefined}>
        <Text numberOfLines={1} style={styles.value}>
          {mask ?? held}
        </Text>
        {copies ? <CopyIcon text={held} /> : null}
      </Row>
    );
  };
  // Used by the methods other than a bank. The mask wins over both the link and noCode, so under a
  // mask the row does not tell whether a code exists.
  const code = account?.wgdAccQrCode;
  return (
    <>
      {value("收款姓名", account?.wgdAccRealName)}
      {isBank(method) ? (
        <>
          {value("收款银行", account?.wgdAccBankName)}
          {value("收款账号", account?.wgdAccBankcardNo)}
        </>
      ) : (
        <Row label="收款二维码">
          {code && mask === undefined ? (
            <TouchableOpacity
              testID="show-code"
              style={styles.code}
              onPress={() => onShowCode(code)}
            >
              <Icon name="qr-code-outline" size={Screen.width(28)} color="#409eff" />
              <Text style={styles.codeText}>查看二维码</Text>
            </TouchableOpacity>
          ) : (
            <Text style={styles.value}>{mask ?? noCode}</Text>
          )}
        </Row>
      )}
    </>
  );
}

/**
 * Without onPress the whole row is disabled. The row with the code relies on this, as its press
 * sits on the link inside.
 */
const Row = ({
  label,
  onPress,
  children,
}: {
  label: string;
  onPress?: () => void;
  children: ReactNode;
}) => (
  <TouchableOpacity testID="account-row" disabled={!onPress} style={styles.row} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </TouchableOpacity>
);

/**
 * The label's fixed width lines up the values of different rows. The height of 62 for a row is
 * part of the sum behind the frame's 280 and 220.
 */
const styles = StyleSheet.create({
  frame: {
    marginTop: Screen.width(20),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(8),
    overflow: "hidden",
  },
  rows: { flex: 1, justifyContent: "center", paddingHorizontal: Screen.width(20) },
  row: { flexDirection: "row", alignItems: "center", height: Screen.width(62) },
  label: { width: Screen.width(150), color: quietText, fontSize: Screen.size(26) },
  value: { flexShrink: 1, color: "#333", fontSize: Screen.size(26) },
  code: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(10) },
  codeText: { color: "#409eff", fontSize: Screen.size(26) },
});
