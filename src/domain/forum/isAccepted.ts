import { RT } from "@/common/overlay/RT";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";

/** Whether the forum has taken what was sent. A refusal is shown by the client, a missing answer here. */
export async function isAccepted(sending: Promise<Answer<unknown>>): Promise<boolean> {
  const answer = await sending.catch(() => undefined);
  if (!answer) RT.toast("网络开小差了");
  return isSuccess(answer);
}
