import { same } from "@/common/logic/isOn";
import { once } from "@/common/logic/timing";
import { askConfirm } from "@/common/overlay/Confirm";
import { withMask } from "@/common/overlay/RT";
import { ApiIsHasPw } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { NavigationUtil, type Openable, type ParamsOf } from "@/shell/navigation";

/** Whether the member has set a trade password; nothing where the platform doesn't tell. */
export async function hasTradePassword(): Promise<boolean | undefined> {
  const reply = await ApiIsHasPw().catch(() => undefined);
  return isSuccess(reply) ? !same(reply.data?.isSetTradePw, 0) : undefined;
}

/** Tells that a trade password is missing, and leads to where it is set. */
export async function offerTradePassword(): Promise<void> {
  const wants = await askConfirm({
    title: "提示",
    text: "您尚未设置交易密码，是否去设置交易密码？",
    confirmText: "设置密码",
    cancelText: "取消",
  });
  if (wants) NavigationUtil.goPage("SetTraderPassword");
}

/** True for members who have set a trade password; leads the others to where it is set. */
export async function needTradePassword(): Promise<boolean> {
  const isSet = await withMask("加载中", hasTradePassword);
  if (isSet === false) await offerTradePassword();
  return isSet === true;
}

const passWithTradePassword = once(async (goOn: () => unknown) => {
  if (await needTradePassword()) goOn();
});

/** Opens a screen that needs the trade password, for members who have set one. */
export const openWithTradePassword = async <N extends string>(
  route: Openable<N>,
  params?: ParamsOf<N>,
): Promise<void> => {
  await passWithTradePassword(() => NavigationUtil.goPage(route, params));
};
