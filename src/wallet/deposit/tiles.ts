/*
 * Turns the operator's list of payment entries and the accounts on offer into tiles. `readOffer`
 * first sorts the raw data by currency and device; `tilesOf` then expands each entry in turn, and
 * one entry may give no tile, one or several. The `kind` of a tile says what a press leads to and
 * which extra data it carries. `hasForm` picks out the kinds that are filled in on the same page.
 */
import { linksOf, type PayLink, type PayType } from "@/domain/money/payTypes";
import { walletByEntryType } from "@/domain/money/walletRules";
import type {
  DueBankCard,
  DueScAccount,
  DueVcAccount,
  PayChannel,
  RechargeMergeData,
} from "@/net/catalogue";
import { type Device, forDevice, generalChannels, walletChannels } from "./channels";

const bankCurrencies = ["CNY", "TWD", "THB"] as const;
export type BankCurrency = (typeof bankCurrencies)[number];

/** Whom members of this platform can pay, and through what. */
export interface Offer {
  /**
   * All three currencies are present at all times, if only as empty lists, so they can be read
   * without a check.
   */
  cards: Record<BankCurrency, DueBankCard[]>;
  scans: DueScAccount[];
  coins: DueVcAccount[];
  channels: PayChannel[];
}

/**
 * Missing data gives empty lists, so tiles can be worked out before the reply is there.
 */
export function readOffer(data: RechargeMergeData | undefined, device: Device): Offer {
  // The currency has to match exactly: a card without one, or in a fourth currency, lands in no
  // list and gets no tile.
  const cardsIn = (currency: BankCurrency) =>
    (data?.dueBankcard ?? []).filter((card) => card.currencyType === currency);
  return {
    cards: { CNY: cardsIn("CNY"), TWD: cardsIn("TWD"), THB: cardsIn("THB") },
    scans: data?.dueScAccount ?? [],
    coins: data?.dueVcAccount ?? [],
    channels: forDevice(data?.online ?? [], device),
  };
}

/** What a press on a tile leads to: a form below the tiles, or another place. */
type Target =
  | { kind: "bank"; currency: BankCurrency }
  | { kind: "qrcode" }
  | { kind: "crypto" }
  | { kind: "online"; channel: PayChannel }
  | { kind: "ownWallet"; channel: PayChannel }
  | { kind: "link"; link: PayLink }
  | { kind: "exchange" };

export type Tile = Target & {
  /**
   * An entry with several tiles needs more than its type here: "bank" becomes "bankTWD", and a
   * channel goes by its id, as in "channel2".
   */
  key: string;
  payType: PayType;
  /** Path on the picture host. */
  icon: string;
  title: string;
  note: string;
  ribbon?: string;
};

/**
 * CNY has no ribbon, as it is missing here.
 */
const ribbons: Partial<Record<string, string>> = { TWD: "新台币", THB: "泰铢" };

/**
 * The wallet behind the entry decides the kind: a `purseType` of "nei" gives "ownWallet", which
 * has no form on the page. An empty icon name falls back to the pay type's code.
 */
const channelTile = (payType: PayType, channel: PayChannel, ribbon?: string): Tile => ({
  kind: walletByEntryType(payType.type)?.purseType === "nei" ? "ownWallet" : "online",
  channel,
  key: `channel${channel.payChannelId}`,
  payType,
  icon: `/pay_icon/${channel.payTypeIcon || channel.payTypeCode}.png`,
  title: channel.payPlatformName ?? "",
  note: channel.payChannelDesc ?? "",
  ribbon,
});

function tilesOfEntry(payType: PayType, { cards, scans, coins, channels }: Offer): Tile[] {
  const { type, name, sub } = payType;
  const wallet = walletByEntryType(type);
  // Wallets go first, because their entry types have no case below and would end in `default`
  // without a tile.
  if (wallet) return walletChannels(channels, wallet).map((one) => channelTile(payType, one));
  // Spread first in each tile, so that a case can replace the key or the title with its own.
  const own = { payType, key: type, title: name };
  switch (type) {
    case "bank":
      // One tile for each currency that has cards, in the fixed order CNY, TWD, THB.
      return bankCurrencies
        .filter((currency) => cards[currency].length > 0)
        .map((currency) => ({
          ...own,
          kind: "bank",
          currency,
          key: type + currency,
          icon: "/pay_icon/ONLINE_UNION.png",
          note: sub || "简单·快速",
          ribbon: ribbons[currency],
        }));
    case "online":
      return generalChannels(channels).map((channel) => {
        const { currencyType = "" } = channel;
        // USDT is its own ribbon; CNY, or no currency at all, gives none.
        const ribbon = currencyType === "USDT" ? "USDT" : ribbons[currencyType];
        return channelTile(payType, channel, ribbon);
      });
    case "qrcode":
      if (scans.length === 0) return [];
      return [
        { ...own, kind: "qrcode", icon: "/pay_icon/default.png", note: sub || "支付宝·微信" },
      ];
    case "crypto":
      if (coins.length === 0) return [];
      return [{ ...own, kind: "crypto", icon: "/pay_icon/VC.png", note: "安全·快捷" }];
    case "other":
      // The links share one entry, so name and address go into the key to tell them apart.
      return linksOf(payType).map((link) => ({
        ...own,
        kind: "link",
        link,
        key: `${type}${link.name}${link.href}`,
        icon: `/pay_icon/${link.icon || "OTHER"}.png`,
        title: link.name,
        note: link.remark ?? "",
      }));
    // Depends on no account or channel, so it shows whenever the operator lists it.
    case "gd":
      return [{ ...own, kind: "exchange", icon: "/pay_icon/deposit/gd.png", note: "安全·快捷" }];
    // An entry type that is not known here is left out without an error.
    default:
      return [];
  }
}

/** The ways to deposit as tiles, in the operator's order. */
export const tilesOf = (payTypes: readonly PayType[], offer: Offer): Tile[] =>
  payTypes.flatMap((payType) => tilesOfEntry(payType, offer));

/**
 * Has to name the same kinds as `hasForm` below: TypeScript takes that function's word for the
 * type and does not notice when the two differ.
 */
export type FormTile = Extract<Tile, { kind: "bank" | "qrcode" | "crypto" | "online" }>;

/** Tiles that are filled in on the page itself. The first of them is chosen from the start. */
export const hasForm = (tile: Tile): tile is FormTile =>
  tile.kind === "bank" ||
  tile.kind === "qrcode" ||
  tile.kind === "crypto" ||
  tile.kind === "online";
