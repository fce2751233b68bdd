import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useScreenReturn } from "@/common/ui/useReturn";
import { dispatch, useAppSelector } from "@/store";
import { isKnown } from "@/store/member";
import { getUserBalance, getUserInfo } from "@/store/user/operations";

/** As the home opens; then also at every new login; or whenever the member comes back to it. */
export type RefreshOccasion = "opening" | "login" | "return";

const ignore = () => undefined;

/** Asks who the member is and what they have. What fails leaves them as they are known. */
export function MemberRefresh({ on }: { on?: RefreshOccasion }) {
  const token = useAppSelector((state) => state.User.token);
  const isFocused = useIsFocused();
  const occasion = on && { opening: true, login: token, return: isFocused }[on];
  const refresh = () => {
    if (!token) return;
    dispatch(getUserInfo()).catch(ignore);
    dispatch(getUserBalance()).catch(ignore);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a login alone is no other occasion
  useEffect(() => {
    if (occasion) refresh();
  }, [occasion]);
  // Sections wait for whoever isn't known yet.
  useScreenReturn(() => {
    if (on !== "return" && !isKnown()) refresh();
  });
  return null;
}
