/*
 * Lists, binds and unbinds the bank cards and wallets to which a member's money is paid out.
 * PayoutAccounts holds them, while this code decides whether a change may go ahead. Binding first
 * passes `checkOwner`, which tests the trade password and the name; unbinding needs the password
 * and a site setting that permits it.
 */
import { type Call, type Operations, Refusal, text } from "../call";
import { banks, PayoutAccounts } from "../world/payoutAccounts";
import { systemParameters } from "../world/systemParameters";
import { checkTradePassword } from "./security";

const accounts = ({ world }: Call) => world.part(PayoutAccounts);

/** The first account that a member binds tells the site their name. */
function checkOwner({ member, params }: Call): void {
  // The password is checked first, so that a request with a wrong one can't set the member's name.
  checkTradePassword(member, params.tradePassword);
  const name = text(params.realName).trim();
  if (!name) throw new Refusal(40325, "请输入真实姓名");
  // The name is stored only while the profile has none. From then on a request must give exactly
  // the same name, apart from spaces around it.
  member.profile.realName ||= name;
  if (member.profile.realName !== name) throw new Refusal(40326, "姓名与账户不符");
}

const unbind = (call: Call) => {
  checkTradePassword(call.member, call.params.tradePassword);
  // Only the value "1" permits unbinding, for cards and wallets alike.
  if (text(systemParameters(call.world).is_allow_update_bankcard) !== "1") {
    throw new Refusal(40327, "暂不支持解绑");
  }
  accounts(call).unbind(call.member, call.params);
};

export const cardOperations: Operations = {
  "bankcardType/list": () => banks,
  "memberbankcard/list": (call) => accounts(call).of(call.member).cards,
  "memberbankcard/bind": (call) => {
    checkOwner(call);
    const limit = systemParameters(call.world).member_bind_many_cards_count;
    // A missing limit counts as infinite. With a limit of 5, the member who has five cards is
    // refused the sixth.
    const most = Number(limit || Number.POSITIVE_INFINITY);
    if (accounts(call).of(call.member).cards.length >= most) {
      throw new Refusal(40328, `最多绑定${most}张银行卡`);
    }
    accounts(call).bindCard(call.member, call.params);
  },
  "memberbankcard/unEnable": unbind,
  "memberwithdrawalwallet/list": (call) => accounts(call).of(call.member).wallets,
  "memberwithdrawalwallet/bind": (call) => {
    checkOwner(call);
    accounts(call).bindWallet(call.member, call.params);
  },
  "memberwithdrawalwallet/defaultSet": (call) =>
    accounts(call).setDefault(call.member, call.params.mwwId, text(call.params.isDefault) === "1"),
  "memberwithdrawalwallet/unEnable": unbind,
};
