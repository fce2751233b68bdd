import { type Operations, Refusal, text } from "../call";
import { yuan } from "../world/members";

export const memberOperations: Operations = {
  "memberuser/login": (call) => {
    const member = call.world.members.find(text(call.params.memberAccount));
    if (!member || member.password !== text(call.params.password)) {
      throw new Refusal(20101, "账号或密码错误");
    }
    call.logIn(member);
    return { memberAccount: member.memberAccount };
  },
  "memberuser/logout": (call) => call.logOut(),
  "memberuser/getInfo": ({ member }) => ({
    memberId: member.memberId,
    memberAccount: member.memberAccount,
    nickName: member.nickName,
    memberType: member.memberType,
    headIcon: member.headIcon,
    balance: yuan(member.cents),
    isIm: 1,
  }),
  "memberuser/getMemberPermission2": ({ member }) => ({ isIm: member.memberType === 3 ? 0 : 1 }),
  "memberuser/getLevelList": () => [],
  "wallet/getBalance": ({ member }) => ({ balance: yuan(member.cents) }),
  "websiteMessage/getNoReadMsgCount": ({ member }) => ({ count: member ? 0 : 0, isPop: 0 }),
};
