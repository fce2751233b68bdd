/*
 * Takes one member through bets, games, payments, savings, feedback and the forum, and collects
 * the ids of the records that this leaves. What the member does goes through `askAs`, like a
 * request; what others would do, such as approving a deposit or answering feedback, is called on
 * the world's parts directly. The order matters, as later steps need the ids, approvals or
 * accounts of earlier ones. An operation that refuses throws, which ends the whole run.
 */
import { askAs } from "./ask";
import type { Fields } from "./call";
import { Deposits } from "./world/deposits";
import { playCounterpart } from "./world/exchangeCounterpart";
import { Feedback } from "./world/feedback";
import { Forum } from "./world/forum";
import { GameBets } from "./world/gameBets";
import type { Member } from "./world/members";
import { Messages } from "./world/messages";
import { PayoutAccounts } from "./world/payoutAccounts";
import { PrizeWheels } from "./world/prizeWheel";
import { Savings } from "./world/savings";
import type { World } from "./world/world";

type Row = Record<string, string | number>;

/**
 * Has a member use everything, so that no record of theirs is empty. Gives what requests name those
 * records by.
 */
export function keepBusy(world: World, member: Member): Fields {
  const ask = (path: string, params?: Fields) =>
    askAs(world, member)(`/corvil/api/v1/${path}`, params);
  const rows = (path: string, params?: Fields) => ask(path, params) as Row[];
  // With an empty list this gives an empty row, so a missing record shows only as an undefined id.
  const newest = (path: string, params?: Fields) =>
    (ask(path, params) as { list: Row[] }).list[0] ?? {};
  // A password that the member already has is kept; binding accounts and withdrawing send it
  // along.
  member.tradePassword ||= "123456";
  const { tradePassword } = member;
  // Someone else has to write the post that the member comments on and tips. The world must hold
  // this account.
  const staff = world.members.find("harbor17") as Member;

  const lotteryCode = "FFSSC";
  const line = { playwayCode: "DWD", betContent: "1 3 5||||", unitAmount: 2, betMultiplier: 1 };
  const bet = { lotteryCode, orderDetailFormList: [line] };
  ask("lotteryorder/normalBet", bet);
  ask("lotteryorder/chaseBet", {
    ...bet,
    chasePeriodsFormList: rows("lotteryperiods/getCanChasePeriods", { lotteryCode, num: 3 }).map(
      ({ periodsNumber }) => ({ periodsNumber, chaseMultiplier: 1 }),
    ),
  });
  for (const kind of ["realman", "chess", "elegame", "sports"] as const) {
    world.part(GameBets).book(member, { kind, gameName: "百家乐", platformCode: "BG" });
  }
  ask("dsfplayer/transferIn", { platformCode: "BG", amount: 10 });

  ask("recharge/bankTransfer", { dueBankId: 1, amount: 100, depositorName: "李晴" });
  world.part(Deposits).decide(true);
  const account = { tradePassword, realName: member.profile.realName || "李晴", bankTypeId: 1 };
  // A member who comes with a card keeps it, and a second run binds no other.
  if (rows("memberbankcard/list").length === 0) {
    ask("memberbankcard/bind", { ...account, bankcardNo: "6222021001116245799" });
  }
  ask("memberwithdrawalwallet/bind", { ...account, walletType: 20, receiveAddress: "wallet-1" });
  world.part(PayoutAccounts).approveWallets();
  // Read after the binding, so that it is there in either case. Both withdrawals and the returned
  // `withdrawalAccId` use this card.
  const [card] = rows("memberbankcard/list");
  const order = { tradePassword, withdrawalAmount: 100 };
  ask("withdrawal/doit", { ...order, withdrawalType: 2, withdrawalAccId: card?.bankcardId });
  const memberWgdAccList = [{ wgdAccId: card?.bankcardId, wgdAccType: 2 }];
  const sale = ask("withdrawal/doit", { ...order, withdrawalType: 1000, memberWgdAccList }) as Row;
  // First the other side deals with the member's own sale; below, the roles are turned and the
  // member buys an offer.
  playCounterpart(world, member, "buy");
  playCounterpart(world, member, "accept");
  const offer = newest("wrgdwithdrawalrecord/queryPageByBuy");
  // The listed offer is sent back as the request's fields, with its full `wgdMoney` as the amount.
  const rechargeOrderNo = ask("recharge/rgdTransfer", { ...offer, amount: offer.wgdMoney });
  for (const step of ["accept", "pay", "receive"] as const) playCounterpart(world, member, step);
  // Half of the 10 yuan is taken out again, so that there are records of both directions.
  ask("yeb/yebTransferIn", { transferMoney: "10" });
  ask("yeb/yebTransferOut", { transferMoney: "5" });
  world.part(Savings).decide(true);

  ask("adminfeedback/feedback", { title: "建议", content: "希望增加彩种", feedbackType: 1 });
  world.part(Feedback).answer(member, "感谢您的建议");
  world.part(Messages).send(member, { messageTitle: "通知", content: "<p>您好</p>", isPop: 1 });
  world.popupNotices = newest("notice/getByPage") ? [newest("notice/getByPage")] : [];

  const forum = world.part(Forum);
  const postId = forum.publish(staff, { title: "走势", content: "<p>今日走势</p>" }).id;
  ask("forum/comment/save", { postId, content: "谢谢", isFocus: 1 });
  // The comment is approved before the list is read for its id, which the reply needs.
  forum.decide(true);
  const { commentId } = newest("forum/comment/list", { postId });
  ask("forum/replay/save", { commentId, content: "不客气" });
  ask("forum/post/tip", { postId, tipAmount: "2" });
  ask("forum/post/save", {
    ...{ areaId: 11, title: "求助", content: "<p>求助</p>", textContent: "求助" },
    lotteryCode: "HKLHC",
  });
  // Once more, because the member's own post came after the first approval.
  forum.decide(true);
  // Always the same one, which is no money: the balance doesn't depend on chance.
  world.part(PrizeWheels).draw(member, 1, 5);
  // Only a member of type 2 makes a link. It hands on the member's own rebates in full.
  if (member.memberType === 2) {
    ask("memberuser/promoteLinkGen", { ...member.rebates, memberType: 1 });
  }
  const { orderId, orderDetailId, periodsNumber } = newest("/orderDetail/queryPage");
  // Read anew, since the offer from above has been used by then.
  const offered = newest("wrgdwithdrawalrecord/queryPageByBuy");

  // One record can stand under several names: both feedback ids are the same, and a sale with the
  // record id 7 also gives the `wgdNo` "WG7". Requests look for these keys by name, so renaming
  // one leaves them without a value.
  return {
    ...{ orderId, orderDetailId, periodsNumber },
    rechargeOrderNo,
    rechargeRecordId: newest("recharge/queryPage").rechargeRecordId,
    withdrawalOrderNo: sale.orderNo,
    recordId: sale.withdrawalRecordId,
    accountChangeId: newest("accountchange/queryPage").accountChangeId,
    rootFeedbackId: newest("adminfeedback/queryPage").adminFeedbackId,
    adminFeedbackId: newest("adminfeedback/queryPage").adminFeedbackId,
    withdrawalAccId: card?.bankcardId,
    wgdId: offered.wgdId,
    amount: offered.wgdMoney,
    wgdNo: `WG${sale.withdrawalRecordId}`,
    postId,
    commentId,
  };
}
