import { RT, withMask } from "@/common/overlay/RT";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";

/** Sends something about feedback, tells the member how it went, and whether it was accepted. */
export async function tellOutcome(
  sent: Promise<Answer>,
  { done, refused }: { done: string; refused: string },
): Promise<boolean> {
  try {
    // Whoever could leave or write on now would lose what they have written.
    const answer = await withMask("提交中", () => sent);
    const isDone = isSuccess(answer);
    RT.toast(isDone ? done : answer?.msg || refused);
    return isDone;
  } catch {
    RT.toast("网络异常，请重试");
    return false;
  }
}
