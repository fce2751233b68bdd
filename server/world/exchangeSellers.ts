/*
 * Supplies the exchange with sellers of its own and a backlog of offers, so that there is
 * something to buy from the start. ExchangeOrders calls bringInSellers from its constructor, and
 * the offers then go through the ordinary sell with its checks. The same table of sellers later
 * tells whether a member belongs to the site and what trading record they start with.
 */
import { text } from "../call";
import type { ExchangeOrders } from "./exchangeOrders";
import type { Member } from "./members";
import { PayoutAccounts } from "./payoutAccounts";
import type { World } from "./world";

/** Members who sell on the exchange, with the trades that they have made before the server opened. */
const sellers = [
  { account: "harbor17", realName: "陈海", card: "6217000010017730011", trades: 36, minutes: 4 },
  { account: "summit52", realName: "林峰", card: "6217000010052360022", trades: 8, minutes: 7 },
  { account: "meadow09", realName: "赵青", card: "6217000010009180033", trades: 0, minutes: 0 },
  { account: "lantern8", realName: "孙明", card: "6217000010008840044", trades: 121, minutes: 3 },
];

/** What they offer, from the oldest on: whose it is, the yuan, and the methods. */
const offers: readonly (readonly [seller: number, yuan: number, methods: string])[] = [
  [0, 5000, "2"],
  [1, 200, "2,20,30"],
  [2, 300, "20"],
  [3, 1000, "2,30"],
  [0, 100, "20,30"],
  [1, 8000, "2"],
  [2, 150, "30"],
  [3, 500, "2,20"],
  [0, 3000, "2,20"],
  [1, 120, "20"],
  [2, 2000, "2"],
  [3, 600, "2,20,30"],
  [0, 20000, "2"],
  [1, 450, "30"],
  [2, 800, "2,30"],
  [3, 1500, "20"],
  [0, 180, "2"],
  [1, 2600, "2,20"],
  [2, 100, "20,30"],
  [3, 400, "2"],
  [0, 700, "2,20,30"],
  [1, 1200, "2"],
  [2, 260, "20"],
  [3, 500, "2,20,30"],
];

/**
 * Recognises a seller by the account name alone.
 */
const sellerOf = ({ memberAccount }: Member) =>
  sellers.find(({ account }) => account === memberAccount);

export const isSiteSeller = (member: Member): boolean => sellerOf(member) !== undefined;

/**
 * The minutes are an average per trade, which statistics multiplies by the count. Other members
 * start from zero for both.
 */
export function tradedBefore(member: Member): { count: number; minutes: number } {
  const { trades = 0, minutes = 0 } = sellerOf(member) ?? {};
  return { count: trades, minutes };
}

/**
 * Gives each seller 100,000 yuan, well above the largest total on offer, the 28,980 yuan of
 * harbor17. One card and two wallets cover the methods "2", "20" and "30" that the offers use.
 */
function addSeller(world: World, { account, realName, card }: (typeof sellers)[number]): Member {
  const member = world.members.add({
    memberAccount: account,
    password: "demo1234",
    cents: 10_000_000,
    profile: { nickName: account, realName },
  });
  const accounts = world.part(PayoutAccounts);
  accounts.bindCard(member, { bankTypeId: 4, bankcardNo: card });
  for (const walletType of [20, 30]) {
    accounts.bindWallet(member, {
      walletType,
      receiveAddress: `${account}@mail.com`,
      receiveAddressQrcode: `/receipt/qrcode-${account}-${walletType}.png@,@png@,@qiniu`,
    });
  }
  return member;
}

/** Fills the hall before anybody comes. */
export function bringInSellers(world: World, orders: ExchangeOrders): void {
  // Keeps the order of the table, because offers name their seller by position.
  const members = sellers.map((one) => addSeller(world, one));
  const accounts = world.part(PayoutAccounts);
  // Has to precede the offers: sell refuses a wallet that is not approved.
  accounts.approveWallets();
  const shift = world.clockShift;
  offers.forEach(([seller, amount, methods], place) => {
    // Spaces the offers 7 minutes apart: the first of the 24 is set back 168 minutes, the last one
    // 7. Each shift is counted from the saved value, so they do not add up.
    world.clockShift = shift - (offers.length - place) * 7 * 60_000;
    const member = members[seller] as Member;
    const { cards, wallets } = accounts.of(member);
    // One account for each method, so "2,30" gives the card and the wallet of type 30. An
    // identifier that is not found would make sell throw.
    const memberWgdAccList = methods.split(",").map((type) => ({
      wgdAccType: type,
      wgdAccId:
        type === "2"
          ? cards[0]?.bankcardId
          : wallets.find(({ walletType }) => text(walletType) === type)?.withdrawalWalletId,
    }));
    orders.sell(member, { withdrawalType: "1000", withdrawalAmount: amount, memberWgdAccList });
  });
  // Puts the clock back; otherwise the world would stay 7 minutes behind after the last offer.
  world.clockShift = shift;
}
