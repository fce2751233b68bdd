export { OpeningAccount as openingAccount } from "@/account/agency/opening/OpeningAccount";
export { My } from "@/account/centre/My";
export { Login } from "@/account/login/Login";
export { InfomationChangePortrait } from "@/account/profile/InfomationChangePortrait";
export { Register } from "@/account/register/Register";
export { Provision } from "@/account/terms/Provision";
