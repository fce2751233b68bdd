import { RT } from "@/common/overlay/RT";
import { isGuest, isKnown, isTrial } from "@/store/member";
import { askMember } from "./askMember";
import { refusals } from "./guards";
import { answerGuest } from "./navigation";

/**
 * Does what only members with an account of their own may do: at once, as a press may need it.
 * Everybody else is told what is missing.
 */
export async function asMember(run: () => unknown): Promise<void> {
  if (isGuest()) answerGuest();
  else if (isTrial()) RT.toast(refusals.trial);
  else if (isKnown()) await run();
  else if (await askMember()) await asMember(run);
}
