import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { dispatch, useAppSelector } from "@/store";
import { getUserBalance, getUserInfo } from "@/store/user/operations";

/** As the home opens; then also at every new login; or whenever the member comes back to it. */
export type RefreshOccasion = "opening" | "login" | "return";

const ignore = () => undefined;

/** Asks who the member is and what they have. What fails leaves them as they are known. */
export function MemberRefresh({ on }: { on: RefreshOccasion }) {
  const token = useAppSelector((state) => state.User.token);
  const isFocused = useIsFocused();
  const occasion = { opening: true, login: token, return: isFocused }[on];
  // biome-ignore lint/correctness/useExhaustiveDependencies: a login alone is no other occasion
  useEffect(() => {
    if (!occasion || !token) return;
    dispatch(getUserInfo()).catch(ignore);
    dispatch(getUserBalance()).catch(ignore);
  }, [occasion]);
  return null;
}
