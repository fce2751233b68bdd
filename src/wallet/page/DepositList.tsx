/*
 * Draws the operator's deposit entries as rows and leads each press to the screen that takes the
 * deposit. `Rows` picks a component by the entry's type; bank and online entries are split further
 * by currency, and types without a case of their own are tried as outside wallets. What the
 * platform has enabled at the moment decides which currencies, channels and wallets appear. The
 * operator's fixed amounts and tips travel along as route parameters through `offerOf`.
 */
import { useState } from "react";
import { LayoutAnimation } from "react-native";
import { isOffered, linksOf, type PayType } from "@/domain/money/payTypes";
import { MULTI_WALLET_PAY_TYPE } from "@/domain/money/payWallets";
import { usePayTypes } from "@/domain/money/usePayTypes";
import { entryIcon } from "@/domain/money/walletIcons";
import { walletByEntryType } from "@/domain/money/walletRules";
import type { DueBankCard, OnlinePayType } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { onlineGroups } from "../deposit/channels";
import { MultiWalletRows } from "./MultiWalletRows";
import { openBuying, openExchangeOf } from "./orderExchange";
import { NoRows, OpenMark, WayRow } from "./WayRow";

/** What the platform takes deposits with at the moment. */
export interface Enabled {
  /**
   * Decides which bank currencies besides CNY get a row.
   */
  cards: readonly DueBankCard[];
  /**
   * Feeds both the online channels, grouped by currency, and the search for an outside wallet's
   * channel.
   */
  payTypes: readonly OnlinePayType[];
}

type RowsProps = { entry: PayType; enabled: Enabled };

/** Every way to deposit, as the operator lists them. */
export const DepositList = ({ enabled }: { enabled: Enabled }) =>
  usePayTypes()
    .filter(isOffered)
    .map((entry) => <Rows key={entry.type + entry.name} entry={entry} enabled={enabled} />);

function Rows(props: RowsProps) {
  const { entry, enabled } = props;
  // The order of the cases doesn't matter, but a new type without a case lands in `WalletRow`,
  // which draws nothing unless it finds a wallet with an enabled channel.
  switch (entry.type) {
    case "bank":
      return <BankRows {...props} />;
    case "online":
      return <OnlineRows {...props} />;
    case MULTI_WALLET_PAY_TYPE:
      return <MultiWalletRows entry={entry} payTypes={enabled.payTypes} />;
    // Both share one row; the entry's own type goes along as `type` and tells the deposit screen
    // which of them was pressed.
    case "qrcode":
    case "crypto":
      return (
        <EntryRow
          entry={entry}
          onPress={() => NavigationUtil.goPage("Recharge", { type: entry.type, ...offerOf(entry) })}
        />
      );
    case "gd":
      // Wrapped in a function so that the press event isn't handed to `openBuying` as an argument.
      return <EntryRow entry={entry} onPress={() => openBuying()} />;
    case "other":
      // An entry without links would open an empty list, so it gets no row.
      return linksOf(entry).length === 0 ? null : (
        <EntryRow
          entry={entry}
          picture="/pay_icon/OTHER.png"
          onPress={() => NavigationUtil.goPage("OtherPayList", { payType: entry })}
        />
      );
    default:
      return <WalletRow {...props} />;
  }
}

/** What the operator sets for an entry, as the deposit screen takes it. */
const offerOf = ({ rechargeFixedAmountList, tips }: PayType) => ({ rechargeFixedAmountList, tips });

const EntryRow = ({
  entry,
  picture,
  onPress,
}: {
  entry: PayType;
  /**
   * A path below the `cdn` address, with its leading slash; without one the icon follows from the
   * entry's type.
   */
  picture?: string;
  onPress: () => void;
}) => {
  const { cdn } = useConfig("site_config");
  return (
    <WayRow
      icon={picture ? cdn + picture : entryIcon(cdn, entry.type)}
      name={entry.name}
      note={entry.subName}
      noteColor={entry.subNameColor}
      onPress={onPress}
    />
  );
};

type Currency = "CNY" | "TWD" | "USDT" | "THB";

/** How an entry calls its channels in a currency. */
const variants = {
  CNY: { suffix: "", icon: "", note: "subName", color: "subNameColor" },
  TWD: { suffix: "(台币)", icon: "TWD", note: "subNameTWD", color: "subNameColorTWD" },
  USDT: { suffix: "(USDT)", icon: "USDT", note: "subNameUSDT", color: "subNameColorUSDT" },
  THB: { suffix: "(泰铢)", icon: "THB", note: "subNameTHB", color: "subNameColorTHB" },
} as const;

/**
 * `note` and `color` name fields of the entry, so each currency reads its own texts: for TWD the
 * name gets "(台币)" added, and the note comes from `subNameTWD`.
 */
function useVariant(entry: PayType, currency: Currency) {
  const { cdn } = useConfig("site_config");
  const { suffix, icon, note, color } = variants[currency];
  return {
    icon: entryIcon(cdn, entry.type, icon),
    name: entry.name + suffix,
    note: entry[note],
    noteColor: entry[color],
  };
}

/**
 * CNY is drawn even when no card is enabled for it; TWD and THB need at least one enabled card in
 * that currency. USDT has no bank row.
 */
const BankRows = ({ entry, enabled }: RowsProps) =>
  (["CNY", "TWD", "THB"] as const)
    .filter(
      (currency) =>
        currency === "CNY" || enabled.cards.some((card) => card.currencyType === currency),
    )
    .map((currency) => <BankRow key={currency} entry={entry} currency={currency} />);

/**
 * The currency goes into the route as `currencyType`, which is all that tells the rows of one bank
 * entry apart there.
 */
const BankRow = ({ entry, currency }: { entry: PayType; currency: Currency }) => (
  <WayRow
    {...useVariant(entry, currency)}
    onPress={() =>
      NavigationUtil.goPage("Recharge", {
        type: "bank",
        currencyType: currency,
        ...offerOf(entry),
      })
    }
  />
);

/**
 * The CNY group stays even without channels, and once opened says that there are none. The other
 * currencies are left out when their group is empty, so only CNY can show that line.
 */
function OnlineRows({ entry, enabled }: RowsProps) {
  const groups = onlineGroups(enabled.payTypes);
  return (["CNY", "TWD", "USDT", "THB"] as const)
    .filter((currency) => currency === "CNY" || groups[currency].length > 0)
    .map((currency) => (
      <OnlineGroup key={currency} entry={entry} currency={currency} payTypes={groups[currency]} />
    ));
}

/**
 * A row that opens to the channels of one currency. Each channel passes its own id and code to the
 * deposit screen, and its picture is named by `payTypeIcon`, or by `payTypeCode` where that is
 * empty.
 */
function OnlineGroup({
  entry,
  currency,
  payTypes,
}: {
  entry: PayType;
  currency: Currency;
  payTypes: readonly OnlinePayType[];
}) {
  const { cdn } = useConfig("site_config");
  // Kept by each group for itself: opening one closes no other.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <WayRow
        {...useVariant(entry, currency)}
        right={<OpenMark isOpen={isOpen} />}
        onPress={() => {
          // Must come before `setOpen`, as it animates the layout change that follows it.
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          setOpen(!isOpen);
        }}
      />
      {isOpen && payTypes.length === 0 && <NoRows text="暂无可用充值通道" />}
      {isOpen &&
        payTypes.map(({ payTypeId, payTypeCode, payTypeIcon, payTypeName }) => (
          <WayRow
            key={payTypeId}
            depth={1}
            icon={`${cdn}/pay_icon/${payTypeIcon || payTypeCode}.png`}
            name={payTypeName}
            onPress={() =>
              NavigationUtil.goPage("Recharge", {
                type: "online",
                currencyType: currency,
                onlinePayTypeId: payTypeId,
                onlinePayTypeCode: payTypeCode,
                ...offerOf(entry),
              })
            }
          />
        ))}
    </>
  );
}

/** An outside wallet, as long as the platform takes deposits from it. */
function WalletRow({ entry, enabled }: RowsProps) {
  // The entry's type leads to the wallet, and the wallet's code to the enabled channel. If either
  // is missing, `payType` is empty and no row is drawn.
  const wallet = walletByEntryType(entry.type);
  const payType =
    wallet && enabled.payTypes.find(({ payTypeCode }) => payTypeCode === wallet.payTypeCode);
  if (!payType) return null;
  const { payTypeId, payTypeCode, currencyType } = payType;

  const open = () => {
    // This type doesn't go to the deposit screen: the exchange is opened with the channel's id,
    // and the `return` keeps the navigation below from running as well.
    if (entry.type === "guadanplus") {
      // The client has told what went wrong.
      openExchangeOf(payTypeId).catch(() => undefined);
      return;
    }
    // A wallet with `purseType` "nei" goes with its name and type "nei"; any other goes as an
    // online channel and needs its code and currency. The operator's type travels as `payType`,
    // apart from the `type` that names the form.
    NavigationUtil.goPage("Recharge", {
      payType: entry.type,
      onlinePayTypeId: payTypeId,
      ...offerOf(entry),
      ...(wallet.purseType === "nei"
        ? { type: "nei", name: entry.name }
        : { type: "online", onlinePayTypeCode: payTypeCode, currencyType }),
    });
  };
  return <EntryRow entry={entry} onPress={open} />;
}
