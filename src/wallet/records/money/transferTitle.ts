import { same } from "@/common/logic/isOn";
import type { PlatformTransfer } from "@/net/catalogue";

/** Which way a transfer went. */
export const transferTitle = ({
  transferType,
  platformName = "",
}: Partial<PlatformTransfer>): string =>
  same(transferType, 1) ? `主账号转入${platformName}` : `${platformName}转出到主账号`;
