import { type Fields, type Operations, Refusal, text } from "../call";
import { EntryChecks } from "../world/entryChecks";
import { type Member, profileFields } from "../world/members";
import { yuan } from "../world/money";
import { levels } from "../world/siteContent";

/** The form of an account name on this site. */
const ACCOUNT = /^[a-z0-9_]{4,16}$/i;

const commissionOf = ({ memberType }: Member) => (memberType === 2 ? "1288.50" : "0.00");

const forms: Record<string, [RegExp, string]> = {
  mobile: [/^1\d{10}$/, "请输入正确的手机号"],
  email: [/^\S+@\S+\.\S+$/, "请输入正确的邮箱"],
  memberQq: [/^\d{5,12}$/, "请输入正确的QQ号"],
  birthday: [/^\d{4}-\d{2}-\d{2}$/, "请选择正确的生日"],
  sex: [/^[123]$/, "请选择性别"],
};

/** What members may write into their record. Name and birthday stand once they are told. */
function changeProfile(member: Member, params: Fields): void {
  const { profile } = member;
  for (const field of profileFields) {
    if (params[field] === undefined) continue;
    const value = text(params[field]).trim();
    const [form, problem] = forms[field] ?? [/./, "内容不能为空"];
    if (!form.test(value)) throw new Refusal(20110, problem);
    const isFixed = field === "realName" || field === "birthday";
    if (isFixed && profile[field] && profile[field] !== value) {
      throw new Refusal(20111, "该信息不可修改，请联系客服");
    }
    profile[field] = value;
  }
  if (params.headIcon !== undefined) member.headIcon = text(params.headIcon);
}

export const memberOperations: Operations = {
  "memberuser/login": (call) => {
    const account = text(call.params.memberAccount);
    const checks = call.world.part(EntryChecks);
    if (checks.needsCaptcha(account)) checks.checkCaptcha(call.params);
    const member = call.world.members.find(account);
    if (!member || member.password !== text(call.params.password)) {
      checks.spendCaptcha(call.params);
      throw checks.wrongPassword(account);
    }
    checks.checkIdentity(member, call.params);
    checks.spendCaptcha(call.params);
    checks.rightPassword(account);
    call.logIn(member);
    return { memberAccount: member.memberAccount };
  },

  /** With `isTry` a trial account is made up on the spot. */
  "memberuser/register": (call) => {
    const { members } = call.world;
    const checks = call.world.part(EntryChecks);
    if (text(call.params.isTry) === "1") {
      call.logIn(members.addTrial());
      return undefined;
    }
    if (checks.registerColumns.some(({ attributeValue }) => attributeValue === "verifyCode")) {
      checks.checkCaptcha(call.params);
      checks.spendCaptcha(call.params);
    }
    const memberAccount = text(call.params.memberAccount).trim();
    const password = text(call.params.password);
    if (!ACCOUNT.test(memberAccount)) throw new Refusal(20102, "账号为4至16位字母或数字");
    if (password.length < 6) throw new Refusal(20103, "密码至少6位");
    if (members.find(memberAccount)) throw new Refusal(20104, "该账号已被注册");
    call.logIn(members.add({ memberAccount, password, cents: 0, totalRechargeAmount: 0 }));
    return undefined;
  },

  "memberuser/logout": (call) => call.logOut(),

  "memberuser/getInfo": ({ member }) => ({
    memberId: member.memberId,
    memberAccount: member.memberAccount,
    memberType: member.memberType,
    memberLevelId: member.memberLevelId,
    memberLevelName: levels.find(({ levelId }) => levelId === member.memberLevelId)?.levelName,
    totalRechargeAmount: member.totalRechargeAmount,
    headIcon: member.headIcon,
    balance: yuan(member.cents),
    totalProxyRpAmount: commissionOf(member),
    ...member.rebates,
    ...member.profile,
  }),
  "memberuser/updateMemberInfo": ({ member, params }) => changeProfile(member, params),
  /** This operator's strategies: one table for each kind of game, a rate for each type. */
  "memberuser/getProxyRp": ({ member }) => {
    const rates = {
      lottery: [7.5, 8],
      chess: [5, 6],
      eleGame: [6, 7],
      realMan: [4, 5],
      sports: [3, 0.7],
    };
    return member.memberType === 2
      ? { proxyStrategyRpConf: rates, upProxyStrategyRpConf: rates }
      : {};
  },
  "memberuser/getSumProxyRp": ({ member }) => ({ returnPointAmount: commissionOf(member) }),
  "memberuser/getMemberPermission2": ({ member }) => ({
    isIm: member.memberType === 3 ? 0 : 1,
    isDeposit: member.memberType === 3 ? 0 : 1,
    isWithdrawals: member.memberType === 3 ? 0 : 1,
  }),
  "memberuser/getLevelList": () => levels,
  "wallet/getBalance": ({ member }) => ({ balance: yuan(member.cents) }),
};
