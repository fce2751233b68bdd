/*
 * Lets members log in, register, read their record and change parts of it. Logging in and
 * registering lean on EntryChecks for captchas and identity, and both end by handing the member to
 * the call's logIn. The checks run in a fixed order, since some of them use up a captcha or change
 * what is counted against an account. Money is held in cents and turned into yuan when it is sent
 * out.
 */
import { type Fields, type Operations, Refusal, text } from "../call";
import { Agency } from "../world/agency";
import { EntryChecks } from "../world/entryChecks";
import { type Member, profileFields } from "../world/members";
import { yuan } from "../world/money";
import { Savings } from "../world/savings";
import { levelOf, levels } from "../world/siteContent";
import type { World } from "../world/world";

/** The form of an account name on this site. */
const ACCOUNT = /^[a-z0-9_]{4,16}$/i;

/** The name and password of an account to be opened; refused where they don't do. */
export function newAccount(world: World, account: unknown, password: string) {
  // The name is trimmed but the password is taken as given, blanks included.
  const memberAccount = text(account).trim();
  if (!ACCOUNT.test(memberAccount)) throw new Refusal(20102, "账号为4至16位字母或数字");
  if (password.length < 6) throw new Refusal(20103, "密码至少6位");
  // Asked last, after the form of the name and the length of the password, so that find sees only
  // well-formed names.
  if (world.members.find(memberAccount)) throw new Refusal(20104, "该账号已被注册");
  const registeredAt = world.now();
  // This only describes the account. Nothing is stored until the caller passes it to members.add.
  return { memberAccount, password, cents: 0, totalRechargeAmount: 0, registeredAt };
}

/**
 * Each profile field with the form it must have and the words for refusing it. A field without an
 * entry here need only be filled in.
 */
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
    // A field that was not sent is left alone. One that was sent empty goes on to the test and is
    // refused, so a value can't be cleared this way.
    if (params[field] === undefined) continue;
    const value = text(params[field]).trim();
    // The fallback form asks for one character, which after trimming means something other than
    // blanks.
    const [form, problem] = forms[field] ?? [/./, "内容不能为空"];
    if (!form.test(value)) throw new Refusal(20110, problem);
    const isFixed = field === "realName" || field === "birthday";
    // Sending the same value again passes, so a form that returns the whole record still works.
    // The first value is accepted because nothing is there yet to compare it with.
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
    // The captcha is looked at before the account is searched for, so a failure here says nothing
    // about whether the account exists.
    if (checks.needsCaptcha(account)) checks.checkCaptcha(call.params);
    const member = call.world.members.find(account);
    // An unknown account and a wrong password take the same path and get the same refusal.
    if (!member || member.password !== text(call.params.password)) {
      // Spent on failure as well as on success, so that each attempt at a password costs a
      // captcha.
      checks.spendCaptcha(call.params);
      throw checks.wrongPassword(account);
    }
    // Asked only after the password has matched. Others who try the name get the ordinary refusal
    // and don't learn that the account is locked.
    if (member.isLocked) throw new Refusal(20107, "账号已停用，请联系客服");
    // Stands before the next two calls: if it throws, the captcha is not spent and rightPassword
    // is not told.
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
    // A trial member needs no name, password or captcha, so this returns before all of those are
    // looked at.
    if (text(call.params.isTry) === "1") {
      call.logIn(members.addTrial());
      return undefined;
    }
    // The captcha is demanded only while the registration form has a verifyCode column.
    if (checks.registerColumns.some(({ attributeValue }) => attributeValue === "verifyCode")) {
      checks.checkCaptcha(call.params);
      checks.spendCaptcha(call.params);
    }
    const account = newAccount(call.world, call.params.memberAccount, text(call.params.password));
    const promoteCode = text(call.params.promoteCode).trim();
    const link = promoteCode ? call.world.part(Agency).linkByCode(promoteCode) : undefined;
    // Counted after newAccount has passed, so a refused name or password doesn't raise the number.
    if (link) link.registerNum += 1;
    // Without a link this is undefined, and spreading undefined adds nothing: the member is then
    // added with no upline, type or rebates passed along.
    const place = link && {
      upline: link.agent,
      memberType: link.memberType,
      rebates: link.rebates,
    };
    call.logIn(members.add({ ...account, ...place }));
    return undefined;
  },

  "memberuser/logout": (call) => call.logOut(),

  "memberuser/getInfo": ({ world, member }) => ({
    memberId: member.memberId,
    memberAccount: member.memberAccount,
    memberType: member.memberType,
    ...levelOf(member),
    totalRechargeAmount: member.totalRechargeAmount,
    headIcon: member.headIcon,
    balance: yuan(member.cents),
    totalProxyRpAmount: world.part(Agency).earnedBy(member).sum.returnPointAmount,
    ...member.rebates,
    ...member.profile,
  }),
  "memberuser/updateMemberInfo": ({ member, params }) => changeProfile(member, params),
  "memberuser/getMemberPermission2": ({ member }) => ({
    isIm: member.memberType === 3 ? 0 : 1,
    isDeposit: member.memberType === 3 ? 0 : 1,
    isWithdrawals: member.memberType === 3 ? 0 : 1,
  }),
  "memberuser/getLevelList": () => levels,
  "wallet/getBalance": ({ world, member }) => {
    // Has to come before the cents are read, so that what it pays out is already in the balance.
    world.part(Savings).payDue(member);
    return { balance: yuan(member.cents) };
  },
};
