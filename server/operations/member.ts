import { type Operations, Refusal, text } from "../call";
import { EntryChecks } from "../world/entryChecks";
import { yuan } from "../world/money";
import { levels } from "../world/siteContent";

/** The form of an account name on this site. */
const ACCOUNT = /^[a-z0-9_]{4,16}$/i;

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
    nickName: member.nickName,
    memberType: member.memberType,
    memberLevelId: member.memberLevelId,
    memberLevelName: levels.find(({ levelId }) => levelId === member.memberLevelId)?.levelName,
    totalRechargeAmount: member.totalRechargeAmount,
    headIcon: member.headIcon,
    balance: yuan(member.cents),
    ...member.profile,
  }),
  "memberuser/updateMemberInfo": ({ member, params }) => {
    const { headIcon } = params;
    if (headIcon !== undefined) member.headIcon = text(headIcon);
    return undefined;
  },
  "memberuser/getMemberPermission2": ({ member }) => ({
    isIm: member.memberType === 3 ? 0 : 1,
    isDeposit: member.memberType === 3 ? 0 : 1,
    isWithdrawals: member.memberType === 3 ? 0 : 1,
  }),
  "memberuser/getLevelList": () => levels,
  "wallet/getBalance": ({ member }) => ({ balance: yuan(member.cents) }),
};
