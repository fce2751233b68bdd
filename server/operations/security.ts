/*
 * Sets, checks and changes a member's trade password and account password. Whatever writes a
 * password finishes its checks first, so a Refusal leaves the old one in place. The withdrawal
 * operations share checkTradePassword.
 */
import { type Operations, Refusal, text } from "../call";
import type { Member } from "../world/members";

const TRADE_PASSWORD = /^\d{6}$/;

/** Refuses what moves money without the member's trade password. */
export function checkTradePassword(member: Member, given: unknown): void {
  // Comes first, so that a member without a trade password is told to set one, not that the given
  // one is wrong.
  if (!member.tradePassword) throw new Refusal(40310, "请先设置交易密码");
  if (text(given) !== member.tradePassword) throw new Refusal(40311, "交易密码错误");
}

function newTradePassword(given: unknown): string {
  const password = text(given);
  if (!TRADE_PASSWORD.test(password)) throw new Refusal(40312, "交易密码为6位数字");
  return password;
}

export const securityOperations: Operations = {
  "memberuser/isSetTradePw": ({ member }) => ({ isSetTradePw: member.tradePassword ? 1 : 0 }),
  "wallet/setTradePw": ({ member, params }) => {
    // Works once per member; later changes go through changeTradePw, which asks for the old
    // password.
    if (member.tradePassword) throw new Refusal(40313, "交易密码已设置");
    member.tradePassword = newTradePassword(params.password);
  },
  "wallet/changeTradePw": ({ member, params }) => {
    checkTradePassword(member, params.oldPassword);
    member.tradePassword = newTradePassword(params.newPassword);
  },
  "memberuser/changePassword": ({ member, params }) => {
    if (text(params.oldPassword) !== member.password) throw new Refusal(20110, "旧密码错误");
    const password = text(params.newPassword);
    if (!/^[A-Za-z0-9]{6,16}$/.test(password)) throw new Refusal(20111, "密码为6至16位数字或字母");
    member.password = password;
  },
};
