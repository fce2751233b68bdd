import { same } from "@/common/logic/isOn";
import { store } from "./index";
import type { UserState } from "./user/state";

type Member = Pick<UserState, "token" | "userInfo">;
type User = Pick<UserState, "token" | "userInfo" | "isKnown">;
const member = (): Member => store.getState().User;

/** Each also takes the `User` slice, for a component that follows it. */
export const isGuest = (user: Member = member()): boolean => !user.token;
export const isTrial = (user: Member = member()): boolean => same(user.userInfo.memberType, 3);
/** False for a member whose record couldn't be had yet. There is nothing to know about a guest. */
export const isKnown = ({ token, isKnown }: Omit<User, "userInfo"> = store.getState().User) =>
  !token || isKnown;
/** A member with an account of their own; one who isn't known yet may be on trial. */
export const hasOwnAccount = (user: User = store.getState().User): boolean =>
  !isGuest(user) && isKnown(user) && !isTrial(user);
export const isPromotion = (user: Member = member()): boolean => same(user.userInfo.memberType, 4);

/** Notes who is logged in, and tells later whether another member has logged in on this phone since. */
export function watchMember(): () => boolean {
  const { memberAccount } = member().userInfo;
  return () =>
    memberAccount !== undefined && !isGuest() && member().userInfo.memberAccount !== memberAccount;
}
