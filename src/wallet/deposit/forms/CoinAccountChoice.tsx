/*
 * Shows the coin address chosen for a crypto deposit, with its network and rate, and a link to a
 * sheet with all the accounts. The caller owns the choice; the one state kept here is whether the
 * sheet is open. Addresses appear shortened throughout, so this is a place to tell accounts apart,
 * not to copy an address from.
 */
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import type { DueVcAccount } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import { AccountLabel } from "./AccountLabel";
import { ChooserSheet } from "./ChooserSheet";
import { DetailLine, OthersLink } from "./parts";

/**
 * An address ending in 9xYz12 becomes *****9xYz12. The five stars are fixed and say nothing about
 * its length.
 */
const addressEnd = ({ address }: DueVcAccount): string => `*****${String(address).slice(-6)}`;

/** The address that takes the coins, with a way to the others. */
export function CoinAccountChoice({
  accounts,
  chosen,
  onChoose,
}: {
  /**
   * An empty list still leaves the link, which then opens an empty sheet.
   */
  accounts: readonly DueVcAccount[];
  /** None when it has gone. */
  chosen: DueVcAccount | undefined;
  onChoose: (account: DueVcAccount) => void;
}) {
  const { cdn } = useConfig("site_config");
  const [isOpen, setOpen] = useState(false);
  // Pictures go by coin, so accounts for one coin on two networks look alike; the sheet's titles
  // therefore add the network's name.
  const iconOf = ({ coinType }: DueVcAccount) => `${cdn}/pay_icon/${coinType}.png`;
  return (
    <View style={styles.box}>
      {chosen && (
        <>
          <AccountLabel icon={iconOf(chosen)} title={`${chosen.coinType}(${addressEnd(chosen)})`} />
          <CoinDetails account={chosen} />
        </>
      )}
      <OthersLink
        title="选择其他虚拟币通道"
        onPress={() => {
          // Puts the keyboard away first, as the sheet comes up from the bottom edge where it
          // stands.
          Keyboard.dismiss();
          setOpen(true);
        }}
      />
      <ChooserSheet
        visible={isOpen}
        title="选择虚拟币通道"
        items={accounts}
        keyOf={(account) => account.dueVcAccountId}
        isChosen={(account) => account.dueVcAccountId === chosen?.dueVcAccountId}
        draw={(account) => (
          <AccountLabel
            icon={iconOf(account)}
            title={`${account.coinType}(${account.protocolName})`}
            note={`参考汇率：1${account.coinType} ≈ ${account.exchangeRate}元\n收币地址：${addressEnd(account)}`}
          />
        )}
        onChoose={onChoose}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * Coin and rate can be copied. The rate line hands over the bare figure: at a rate of 7.2 it reads
 * "1USDT = 7.2人民币CNY" but gives "7.2" to copy.
 */
const CoinDetails = ({
  account: { coinType, protocolName, exchangeRate },
}: {
  account: DueVcAccount;
}) => (
  <View style={styles.details}>
    <DetailLine label="币种：" text={coinType} copies />
    <DetailLine label="网络：" text={`${coinType}-${protocolName}`} />
    <DetailLine
      label="汇率："
      text={`1${coinType} = ${exchangeRate}人民币CNY`}
      copies={String(exchangeRate)}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { padding: Screen.width(24), backgroundColor: "#fff" },
  details: { marginTop: Screen.width(12) },
});
