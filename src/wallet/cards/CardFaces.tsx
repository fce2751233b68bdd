/*
 * Draws held accounts as coloured cards that overlap into a stack. BankCardFace and WalletFace
 * turn one record into texts and pictures and hand them to Face, which supplies the gradient, the
 * overlap and the press on the whole card. The place in the stack decides both colour and overlap,
 * so the caller has to number the cards from 0 in the order in which it renders them. Nothing is
 * kept here: a wallet's default mark and review state are read from its record at each render, and
 * presses go out through callbacks.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { hidenWalletNumber } from "@/common/logic/text";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { walletName } from "@/domain/money/labels";
import { entryIcon, walletIcon } from "@/domain/money/walletIcons";
import { AccountLogo, BankLogo, ReviewStamp } from "@/domain/payout/AccountPictures";
import {
  foreignCurrency,
  getWalletAddName,
  type HeldWallet,
  usdtNetwork,
} from "@/domain/payout/accounts";
import type { BankCard } from "@/net/catalogue";
import { leftToRight } from "@/shell/header/gradient";
import { useConfig } from "@/store/config/read";

/**
 * One gradient for each place, starting over after the fifth: place 5 gives 5 % 5 = 0, the first
 * again. Face also falls back to the first entry if the index finds nothing, as -1 would.
 */
const colours = [
  ["#9C33FF", "#9C33FF", "#BB33FF"],
  ["#42A7FF", "#42A7FF", "#41D4FF"],
  ["#38D6C8", "#38D6C8", "#40EABB"],
  ["#FF9C49", "#FF9C49", "#FFB643"],
  ["#FF4A47", "#FF4A47", "#FF6565"],
] as const;

/** One card of the stack. Each but the first covers the lower edge of the one before. */
function Face({
  place,
  onPress,
  children,
}: {
  place: number;
  onPress: () => void;
  children: ReactNode;
}) {
  return (
    <TouchableOpacity
      testID="account-card"
      activeOpacity={0.9}
      style={place > 0 && styles.covering}
      onPress={onPress}
    >
      <LinearGradient
        colors={colours[place % colours.length] ?? colours[0]}
        {...leftToRight}
        style={styles.face}
      >
        {children}
      </LinearGradient>
    </TouchableOpacity>
  );
}

export function BankCardFace({
  card: { bankCode, bankName, bankcardNo, currencyType },
  place,
  onPress,
}: {
  card: BankCard;
  place: number;
  onPress: () => void;
}) {
  // An empty string means that the card gets no ribbon; otherwise the text runs across the top
  // right corner.
  const currency = foreignCurrency(currencyType);
  return (
    <Face place={place} onPress={onPress}>
      <View style={styles.head}>
        <BankLogo bankCode={bankCode} size={92} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {bankName}
          </Text>
          <Text style={styles.kind}>储蓄卡</Text>
        </View>
      </View>
      <Text style={styles.number}>{hidenWalletNumber(bankcardNo)}</Text>
      {currency !== "" && (
        <View style={styles.ribbon}>
          <Text style={styles.ribbonText}>{currency}</Text>
        </View>
      )}
    </Face>
  );
}

export function WalletFace({
  wallet,
  code,
  place,
  onPress,
  switchDefault,
  showPicture,
}: {
  wallet: HeldWallet;
  code: string | number;
  place: number;
  /**
   * Runs for a press on the card outside its inner buttons. React Native gives a touch to the
   * innermost touchable, so switching the default or showing the code doesn't trigger this as
   * well.
   */
  onPress: () => void;
  switchDefault: () => void;
  showPicture: () => void;
}) {
  const { cdn } = useConfig("site_config");
  const isDefault = isOn(wallet.isDefault);
  // Whatever isOn doesn't accept counts as in review. The grey sheet is rendered before the head
  // and the foot, so it covers the gradient but not the texts. The stamp takes the place of the
  // default button, so the default can't be switched from this card meanwhile.
  const isInReview = !isOn(wallet.isApproveSuc);
  // The record's own entry comes before the name for the code, and the logo below prefers that
  // entry too. With ?? only a missing displayName falls back; an empty one would stay.
  const name = wallet.wallet?.displayName ?? walletName(code);
  return (
    <Face place={place} onPress={onPress}>
      {isInReview && <View style={styles.review} />}
      <View style={styles.head}>
        <AccountLogo
          size={92}
          source={wallet.wallet ? entryIcon(cdn, wallet.wallet.name) : walletIcon(cdn, code)}
          isInReview={isInReview}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
            {getWalletAddName(code)}
            {isDefault ? "(默认)" : ""}
          </Text>
          {same(code, 10) && <Text style={styles.kind}>网络：{usdtNetwork(wallet)}</Text>}
        </View>
        {isInReview ? (
          <ReviewStamp color="#fff" />
        ) : (
          <TouchableOpacity
            testID="switch-default"
            hitSlop={8}
            style={styles.default}
            onPress={switchDefault}
          >
            <Text style={styles.defaultText}>{isDefault ? "取消默认" : "设为默认"}</Text>
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.foot}>
        <Text style={styles.number}>{hidenWalletNumber(wallet.receiveAddress)}</Text>
        {wallet.receiveAddressQrcode ? (
          <TouchableOpacity testID="show-code" hitSlop={8} onPress={showPicture}>
            <Icon name="qr-code-outline" size={Screen.width(60)} color="#fff" />
          </TouchableOpacity>
        ) : null}
      </View>
    </Face>
  );
}

/**
 * The bottom padding of a face is 44 against 32 on the other sides, which makes room for the next
 * card: that one is pulled up by 15, so 29 stay free under the content. The face also clips what
 * overflows. The ribbon is 220 wide, turned by 45 degrees and pushed 56 past the right edge, and
 * without the clipping its end would stick out of the card.
 */
const styles = StyleSheet.create({
  covering: { marginTop: -Screen.width(15) },
  face: {
    minHeight: Screen.width(260),
    padding: Screen.width(32),
    paddingBottom: Screen.width(44),
    borderRadius: Screen.width(18),
    overflow: "hidden",
  },
  head: { flexDirection: "row", alignItems: "center" },
  texts: { flex: 1, minWidth: 0, marginHorizontal: Screen.width(20) },
  name: { color: "#fff", fontSize: Screen.size(32) },
  kind: { marginTop: Screen.width(8), color: "#fff", fontSize: Screen.size(24) },
  foot: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
  number: { marginTop: Screen.width(32), color: "#fff", fontSize: Screen.size(44) },
  ribbon: {
    position: "absolute",
    top: Screen.width(28),
    right: -Screen.width(56),
    width: Screen.width(220),
    paddingVertical: Screen.width(8),
    backgroundColor: "rgba(0,0,0,0.28)",
    transform: [{ rotate: "45deg" }],
  },
  ribbonText: {
    color: "#fff",
    fontSize: Screen.size(24),
    fontWeight: "bold",
    textAlign: "center",
  },
  review: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(111,111,111,0.9)" },
  default: {
    paddingHorizontal: Screen.width(16),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(24),
    backgroundColor: "rgba(255,255,255,0.25)",
  },
  defaultText: { color: "#fff", fontSize: Screen.size(24) },
});
