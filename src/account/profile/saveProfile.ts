import { withMask } from "@/common/overlay/RT";
import { ApiUpdateMyInfo, type MemberFields } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import { dispatch } from "@/store";
import { getUserInfo } from "@/store/user/operations";
import { setUserInfo } from "@/store/user/state";

/**
 * Saves what the member tells, and whether that succeeded; a failure has been shown. The app shows it
 * at once, and then what the platform has made of it.
 */
export async function saveProfile(fields: MemberFields): Promise<boolean> {
  const login = currentLogin();
  // Whoever could type on now would take that for saved.
  const answer = await withMask("修改中", () => ApiUpdateMyInfo(fields)).catch(() => undefined);
  const isSaved = isSuccess(answer);
  if (login === currentLogin()) {
    if (isSaved) dispatch(setUserInfo({ ...fields }));
    // What got no answer may be saved too, and some of it can't be changed again.
    if (isSaved || !answer) dispatch(getUserInfo()).catch(() => undefined);
  }
  return isSaved;
}
