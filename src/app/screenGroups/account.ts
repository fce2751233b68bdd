export { ProxyCommission } from "@/account/agency/commission/ProxyCommission";
export { OpeningAccount as openingAccount } from "@/account/agency/opening/OpeningAccount";
export { ProxyRpSet as proxyRpSet } from "@/account/agency/subAccounts/ProxyRpSet";
export { UserDetail } from "@/account/agency/subAccounts/UserDetail";
export { UserManage as userManage } from "@/account/agency/subAccounts/UserManage";
export { My } from "@/account/centre/My";
export { Feedback } from "@/account/feedback/Feedback";
export { FeedbackDetail } from "@/account/feedback/FeedbackDetail";
export { FeedbackForm } from "@/account/feedback/FeedbackForm";
export { Login } from "@/account/login/Login";
export { Message } from "@/account/messages/Message";
export {
  MessageCenter,
  MessageCenter as MessageList,
  MessageCenter as NoticeList,
} from "@/account/messages/MessageCenter";
export { Notice } from "@/account/messages/Notice";
export {
  InfomationChangeAddress,
  InfomationChangeEmail,
  InfomationChangeMobile,
  InfomationChangeName,
  InfomationChangeNickName,
  InfomationChangeQq,
  InfomationChangeSex,
  InfomationChangeWx,
} from "@/account/profile/InfomationChange";
export { InfomationChangePortrait } from "@/account/profile/InfomationChangePortrait";
export { PersonalInfomation } from "@/account/profile/PersonalInfomation";
export { Register } from "@/account/register/Register";
export { About } from "@/account/settings/About";
export { Financial } from "@/account/settings/Financial";
export { UserSetting } from "@/account/settings/UserSetting";
export { Provision } from "@/account/terms/Provision";
