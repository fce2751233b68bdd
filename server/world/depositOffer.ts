/*
 * Holds the accounts and online channels on offer as constants built once when the module loads.
 * Online kinds go through offered, which numbers them, fills in common values and lets each
 * channel replace them. Deposits.payOnline then searches the flattened channels of onlineOffer by
 * payChannelId, checks the amount against the channel's limits and chooses the form of its answer
 * by `cashier`. The ids follow from the order of the calls, so the order of the list matters.
 */
import type {
  DueBankCard,
  DueScAccount,
  DueVcAccount,
  OnlinePayType,
  PayChannel,
} from "@/net/catalogue";

/** Where members of this site send money, and through whom they pay online. All of it is made up. */
export const receivingCards: DueBankCard[] = [
  {
    dueBankcardId: 1,
    bankCode: "ICBC",
    bankName: "中国工商银行",
    cardNo: "6222020200112345678",
    name: "练习站财务",
    branchBank: "练习路支行",
    remarks: "转账时请勿填写备注",
    currencyType: "CNY",
    minAmount: 100,
    maxAmount: 50_000,
    tipAmount: 20_000,
    tipMsg: "",
  },
  {
    dueBankcardId: 2,
    bankCode: "CCB",
    bankName: "中国建设银行",
    cardNo: "6217000010087654321",
    name: "练习站出纳",
    branchBank: "样例街支行",
    currencyType: "CNY",
    minAmount: 500,
    maxAmount: 200_000,
  },
  {
    dueBankcardId: 3,
    bankCode: "CTBC",
    bankName: "練習商業銀行",
    cardNo: "901540123456",
    name: "練習站",
    branchBank: "台北分行",
    currencyType: "TWD",
    minAmount: 100,
    maxAmount: 20_000,
  },
  {
    dueBankcardId: 4,
    bankCode: "KBANK",
    bankName: "Practice Bank",
    cardNo: "0123456789",
    name: "Practice Site",
    branchBank: "Bangkok",
    currencyType: "THB",
    minAmount: 100,
    maxAmount: 20_000,
  },
  {
    dueBankcardId: 5,
    bankCode: "BBL",
    bankName: "Example Bank",
    cardNo: "9876543210",
    name: "Practice Desk",
    branchBank: "Chiang Mai",
    currencyType: "THB",
    minAmount: 100,
    maxAmount: 20_000,
    tipAmount: 1000,
  },
];

/**
 * The id also goes into the account number and the path of the QR picture, so 11 leads to
 * /receipt/qrcode11.png. The pay type doubles as the name of its icon, and the upper limit is the
 * same for all.
 */
const scanAccount = (
  id: number,
  showAlias: string,
  payType: string,
  minAmount: number,
): DueScAccount => ({
  dueScAccountId: id,
  accountNo: `practice${id}@example.com`,
  accountName: "练习站财务",
  showAlias,
  payType,
  payTypeIcon: payType,
  qrCodeUrl: `/receipt/qrcode${id}.png`,
  minAmount,
  maxAmount: 5000,
});

/**
 * The ids start at 11 and those of the coin accounts at 21, which keeps them apart from each other
 * and from the bank cards.
 */
export const scanAccounts = [
  scanAccount(11, "支付宝", "ZFB", 100),
  scanAccount(12, "微信支付", "WX", 50),
];

export const coinAccounts: DueVcAccount[] = [
  {
    dueVcAccountId: 21,
    coinType: "USDT",
    protocolName: "TRC20",
    address: "TPracticeAddressOfThisSite000001",
    exchangeRate: 7.2,
    minAmount: 100,
    maxAmount: 100_000,
  },
  {
    dueVcAccountId: 22,
    coinType: "ETH",
    protocolName: "ERC20",
    address: "0xPracticeAddressOfThisSite00000000002",
    exchangeRate: 18_500,
    minAmount: 500,
    maxAmount: 100_000,
  },
];

/** How the cashier of a channel is reached; see `deposits.ts`. */
export type Cashier = "link" | "picture" | "form" | "builtForm" | "code" | "own";

/**
 * `cashier` is for the server: payOnline takes it off before it puts the channel into its answer.
 */
interface Offered {
  type: OnlinePayType;
  channels: (PayChannel & { cashier: Cashier })[];
}

/**
 * Raised before use, so the first kind gets 101. A kind inserted into the middle of the offer
 * shifts the ids of all that follow it, and those of their channels.
 */
let ids = 100;

/** One kind of online payment with its channels. */
function offered(
  payTypeCode: string,
  payTypeName: string,
  currencyType: string,
  ...channels: ({ cashier: Cashier } & Partial<PayChannel>)[]
): Offered {
  // Channel ids are this times ten plus the place: 101 gives 1010, 1011 and 1012. That leaves room
  // for ten channels, since an eleventh would get 1020, the first id of the next kind, and
  // payOnline takes the first match.
  const payTypeId = ++ids;
  const type = { payTypeId, payTypeCode, payTypeName, currencyType, showType: "online" };
  // The channel's own fields are spread last and so win over the common values, which also brings
  // in `cashier`. A channel that names no limits takes 50 to 10,000. Codes and names count from 1,
  // though the ids count from 0.
  return {
    type: { ...type, payTypeIcon: payTypeCode },
    channels: channels.map((channel, place) => ({
      payChannelId: payTypeId * 10 + place,
      payChannelCode: `${payTypeCode}_${place + 1}`,
      payChannelName: `${payTypeName}${place + 1}`,
      payChannelDesc: `${payTypeName}${place + 1}`,
      payPlatformName: payTypeName,
      payPlatformCode: "Practice",
      payTypeId,
      payTypeCode,
      payTypeIcon: payTypeCode,
      currencyType,
      supportDeviceType: "",
      payAmountMin: 50,
      payAmountMax: 10_000,
      payAmountType: 1,
      ...channel,
    })),
  };
}

/**
 * The prefix matters to Deposits: it cuts seven characters, the length of "ONLINE_", off the code
 * to make a wallet address, and it asks for a password where the whole code is ONLINE_VIPNEIPAY.
 * Balances of wallets with the cashier "own" are kept by member and code, so channels of one such
 * kind would share a balance.
 */
const wallet = (name: string, code: string, ...channels: Parameters<typeof offered>[3][]) =>
  offered(`ONLINE_${code}`, name, "CNY", ...channels);

/**
 * A payment through an "own" channel is settled at once, while the other channels leave an order
 * that waits. Of those, "picture" and "code" are not marked as paid at the cashier's page, so
 * Deposits.decide settles them with the site's own deposits.
 */
export const onlineOffer: Offered[] = [
  offered(
    "ONLINE_ZFB",
    "支付宝",
    "CNY",
    { cashier: "link", payChannelDesc: "支付宝网页" },
    { cashier: "picture", payChannelDesc: "支付宝扫码", payNote: "请用支付宝扫码付款" },
    {
      cashier: "code",
      payChannelDesc: "支付宝固定金额",
      payAmountType: 2,
      payFixedAmount: "100,200,500",
    },
  ),
  offered(
    "ONLINE_UNION",
    "银联支付",
    "CNY",
    { cashier: "builtForm", payChannelDesc: "网银支付", payOptionalAmount: "300,600,900" },
    { cashier: "form", payChannelDesc: "快捷支付" },
    { cashier: "link", payChannelDesc: "苹果专用", supportDeviceType: "ios" },
  ),
  offered("ONLINE_WY_TWD", "台幣網銀", "TWD", { cashier: "link" }),
  offered("ONLINE_USDT", "USDT支付", "USDT", { cashier: "link", payPlatformCode: "Pologa" }),
  wallet("GOPay", "GOPAY", { cashier: "link" }),
  wallet("OKPay", "OKPAY", { cashier: "code" }),
  wallet("VIPPay", "VIPNEIPAY", { cashier: "own", payNote: "钱包余额实时划转" }),
  wallet("波币", "BOBINEIPAY", { cashier: "own" }),
  wallet(
    "聚合钱包",
    "MULTI_WALLET",
    { cashier: "link", payChannelDesc: "EBPay", walletType: 160 },
    { cashier: "link", payChannelDesc: "TGPay", walletType: 170 },
  ),
  wallet("挂单充值plus", "GUADANPLUS", { cashier: "link" }),
];
