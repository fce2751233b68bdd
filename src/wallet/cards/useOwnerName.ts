import { useEffect, useState } from "react";
import { useMember } from "@/shell/member";
import { dispatch } from "@/store";
import { getUserInfo } from "@/store/user/operations";

/** The name that accounts are held under. Once the platform knows it, it can't be changed here. */
export function useOwnerName() {
  const known = useMember().realName || "";
  const [typed, setTyped] = useState("");
  useEffect(() => {
    dispatch(getUserInfo()).catch(() => undefined);
  }, []);
  return { realName: known || typed, isFixed: known !== "", setRealName: setTyped };
}
