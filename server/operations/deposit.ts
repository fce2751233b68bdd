/*
 * Shows the ways to deposit and places deposit orders. The offers are fixed lists shared by all
 * requests, so handlers copy an entry before they change it for an answer. Transfers to a bank
 * card, a code account or a coin account go through the `deposit` maker, online payment goes to
 * `payOnline`, and both end in the Deposits part, where `getById` later finds the record.
 */
import { forMembers, type Operations, Refusal, text } from "../call";
import { coinAccounts, onlineOffer, receivingCards, scanAccounts } from "../world/depositOffer";
import { Deposits } from "../world/deposits";

/**
 * `cashier` is taken off in a copy, so answers do not carry it and the shared offer keeps it.
 */
const channelsOf = ({ channels }: (typeof onlineOffer)[number]) =>
  channels.map(({ cashier, ...channel }) => channel);

/** Pictures of codes lie on this server, whatever its address. */
const scanAccountsAt = (origin: string) =>
  scanAccounts.map((account) => ({ ...account, qrCodeUrl: origin + account.qrCodeUrl }));

/** Orders a deposit to the account that the request names. */
const deposit = <Account extends object>(
  way: 2 | 3 | 5,
  accounts: readonly Account[],
  own: keyof Account,
  asked: string,
) =>
  forMembers(({ world, member, params }) => {
    // `own` is the name of the id in the account and `asked` its name in the request. They differ
    // for bank cards, where dueBankcardId is matched with dueBankId. Without a match, `order`
    // receives undefined as the account.
    const account = accounts.find((one) => text(one[own]) === text(params[asked]));
    const { rechargeRecordId, orderNo } = world.part(Deposits).order(member, way, account, params);
    // The answer holds just these two fields; the rest of the record can be fetched through
    // "recharge/getById".
    return { rechargeRecordId, orderNo };
  });

/**
 * The address is added to the pictures for each request, because it is known only from the
 * request's `origin`.
 */
export const depositOperations: Operations = {
  "recharge/getEnabledDueBankCard": forMembers(() => receivingCards),
  "recharge/getEnabledDueScAccount": forMembers(({ origin }) => scanAccountsAt(origin)),
  "recharge/getEnabledDueVcAccount": forMembers(() => coinAccounts),
  "recharge/getEnabledOnlinePayType": forMembers(() => onlineOffer.map(({ type }) => type)),
  "recharge/getPayChannelList": forMembers(({ params }) => {
    const offer = onlineOffer.find(({ type }) => text(type.payTypeId) === text(params.payTypeId));
    // An unknown payment type gives an empty list, not a refusal.
    return offer ? channelsOf(offer) : [];
  }),
  "recharge/mergeData": forMembers(({ origin }) => ({
    dueBankcard: receivingCards,
    dueScAccount: scanAccountsAt(origin),
    dueVcAccount: coinAccounts,
    online: onlineOffer.flatMap(channelsOf),
  })),

  "recharge/bankTransfer": deposit(2, receivingCards, "dueBankcardId", "dueBankId"),
  "recharge/scTransfer": deposit(3, scanAccounts, "dueScAccountId", "dueScAccountId"),
  "recharge/vcTransfer": deposit(5, coinAccounts, "dueVcAccountId", "dueVcAccountId"),
  "recharge/onlineByPayChannel": forMembers(({ world, member, params, origin }) =>
    world.part(Deposits).payOnline(member, params, origin),
  ),

  "recharge/getById": ({ world, member, params }) => {
    // The search covers only the member's own records, so the id of someone else's deposit gives
    // the same refusal as one that does not exist.
    const asked = text(params.rechargeRecordId);
    const record = world
      .part(Deposits)
      .recordsOf(member)
      .find(({ rechargeRecordId }) => text(rechargeRecordId) === asked);
    if (!record) throw new Refusal(40404, "记录不存在");
    return record;
  },
};
