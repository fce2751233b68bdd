import { same } from "@/common/logic/isOn";
import { store } from "./index";
import type { UserState } from "./user/state";

type Member = Pick<UserState, "token" | "userInfo">;
const member = (): Member => store.getState().User;

/** Each also takes the `User` slice, for a component that follows it. */
export const isGuest = (user: Member = member()): boolean => !user.token;
export const isTrial = (user: Member = member()): boolean => same(user.userInfo.memberType, 3);
export const isPromotion = (user: Member = member()): boolean => same(user.userInfo.memberType, 4);
