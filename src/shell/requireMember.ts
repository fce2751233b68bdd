import { RT } from "@/common/overlay/RT";
import { isGuest, isTrial } from "@/store/member";
import { refusals } from "./guards";
import { answerGuest } from "./navigation";

/** Whether a member with an account of their own is here. Everybody else is told what is missing. */
export function requireMember(): boolean {
  if (isGuest()) answerGuest();
  else if (isTrial()) RT.toast(refusals.trial);
  else return true;
  return false;
}
