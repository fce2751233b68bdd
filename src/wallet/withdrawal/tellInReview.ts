import { RT } from "@/common/overlay/RT";

/** Answers a press on a wallet in review. It may have been approved since it was loaded. */
export function tellInReview(reload: () => unknown): void {
  RT.toast("请选择审核通过的取款钱包");
  reload();
}
