/*
 * Shows the bank cards that can take a transfer and reports the member's pick through onChoose;
 * the choice itself is held by the caller. The settings of the "bank" pay type decide between two
 * layouts: a full list whose chosen row unfolds its details, or the chosen card alone with a link
 * that opens a ChooserSheet. They also decide, where the form allows it, whether card numbers and
 * payees are held back. Both layouts draw cards with the same label and details, so a change to
 * either part shows in both.
 */
import { useState } from "react";
import { Keyboard, LayoutAnimation, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { findPayType } from "@/domain/money/payTypes";
import { usePayTypes } from "@/domain/money/usePayTypes";
import type { DueBankCard } from "@/net/catalogue";
import { bankPictures } from "@/shell/siteImages";
import { ListRow } from "@/shell/ui/ListRow";
import { useConfig } from "@/store/config/read";
import { limitsBeside } from "../amount";
import { AccountLabel } from "./AccountLabel";
import { ChooserSheet } from "./ChooserSheet";
import { largeAmountTip } from "./largeAmount";
import { DetailLine, OthersLink } from "./parts";

interface BankCardChoiceProps {
  cards: readonly DueBankCard[];
  /** None when it has gone. */
  chosen: DueBankCard | undefined;
  onChoose: (card: DueBankCard) => void;
  /** In CNY: a large one comes with advice. */
  amount: string;
  /** The operator may keep card numbers for the payment screen. Forms without one show them. */
  mayHide?: boolean;
}

/** The card that the money goes to: one with a way to the others, or all of them, as the operator likes. */
export function BankCardChoice({
  cards,
  chosen,
  onChoose,
  amount,
  mayHide = false,
}: BankCardChoiceProps) {
  // Undefined when the pay types hold no such entry; the numbers are then shown and the layout is
  // "pop".
  const bank = findPayType(usePayTypes(), "bank");
  const [isOpen, setOpen] = useState(false);
  // Operators rely on it: the text "2" shows them.
  const hides = mayHide && bank?.isShowFirstViewCardInfo === 2;
  // An unset or empty mode counts as "pop". A value other than "view" and "pop" gets past both
  // branches below and draws nothing.
  const mode = bank?.selectMode || "pop";
  // Compares ids rather than objects, so a card is still recognised when a reload has brought a
  // new object for it.
  const isChosen = (card: DueBankCard) => card.dueBankcardId === chosen?.dueBankcardId;
  const details = { amount, hides };

  if (mode === "view") {
    return (
      <View>
        {cards.map((card) => (
          <ListRow
            key={card.dueBankcardId}
            icon={
              <Icon
                name={isChosen(card) ? "checkmark-circle" : "ellipse-outline"}
                size={Screen.width(40)}
                color={isChosen(card) ? "#f08c1e" : "#ccc"}
              />
            }
            onPress={() => {
              // Has to come before onChoose: the animation applies to the next layout change,
              // which is the details folding up in one row and opening in another.
              LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
              onChoose(card);
            }}
          >
            <BankCardLabel card={card} hides={hides} />
            {isChosen(card) && <CardDetails card={card} {...details} />}
          </ListRow>
        ))}
      </View>
    );
  }
  if (mode !== "pop") return null;
  return (
    <View style={styles.box}>
      {chosen && (
        <>
          <BankCardLabel card={chosen} hides />
          <CardDetails card={chosen} {...details} />
        </>
      )}
      <OthersLink
        title="选择其他银行卡"
        onPress={() => {
          // The keyboard may still be up from the amount field and would cover the panel that
          // rises from below.
          Keyboard.dismiss();
          setOpen(true);
        }}
      />
      <ChooserSheet
        visible={isOpen}
        title="选择银行卡"
        items={cards}
        keyOf={(card) => card.dueBankcardId}
        isChosen={isChosen}
        draw={(card) => <BankCardLabel card={card} hides={hides} payee />}
        onChoose={onChoose}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * The chosen card in the "pop" layout passes hides in any case, since its full number, if allowed,
 * stands in the details right below.
 */
const BankCardLabel = ({
  card,
  hides,
  payee = false,
}: {
  card: DueBankCard;
  hides: boolean;
  /**
   * Adds the payee's name to the title, but not while numbers are hidden: hiding covers both.
   */
  payee?: boolean;
}) => {
  const { cdn } = useConfig("site_config");
  // A card number ending in 5678 gives " (5678)", with the space included, so that a hidden number
  // leaves no gap after the bank's name.
  const number = hides ? "" : ` (${String(card.cardNo).slice(-4)})`;
  return (
    <AccountLabel
      icon={`${bankPictures(cdn)}/${card.bankCode}.png`}
      title={`${card.bankName}${number}${payee && !hides ? ` - ${card.name}` : ""}`}
      note={`限额：${limitsBeside(card.currencyType, { min: card.minAmount, max: card.maxAmount })}`}
    />
  );
};

const CardDetails = ({
  card,
  amount,
  hides,
}: {
  /**
   * Remarks and the tip stay visible when hides is set; number, payee and bank are what it takes
   * away.
   */
  card: DueBankCard;
  amount: string;
  hides: boolean;
}) => {
  // Worked out anew on each render, so the advice follows the amount as it is typed. BankDeposit
  // asks the member to confirm the same tip before going on.
  const tip = largeAmountTip(card, amount);
  return (
    <View style={styles.details}>
      {!hides && (
        <>
          <DetailLine label="卡号：" text={card.cardNo} copies />
          <DetailLine label="收款人：" text={card.name} copies />
          <DetailLine label="开户银行：" text={card.bankName} copies />
        </>
      )}
      {card.remarks ? <DetailLine label="备注：" text={card.remarks} /> : null}
      {tip ? <DetailLine label="温馨提示：" text={tip} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { padding: Screen.width(24), backgroundColor: "#fff" },
  details: { marginTop: Screen.width(12) },
});
