import { accMul } from "@/common/logic/decimal";
import type { InstallStep } from "@/platform/updates.types";

export const stepTexts: Record<InstallStep, string> = {
  checking: "获取最新更新中",
  downloading: "全力下载中",
  waiting: "等待用户",
  installing: "正在安装",
  upToDate: "已经是最新版本",
  ignored: "忽略这次更新",
  installed: "已安装!",
  failed: "更新失败",
};

export interface Installation {
  message: string;
  /** Whole per cent of the download. */
  percent: number;
  /** Nothing was installed; the member may try again or go on without. */
  ended: boolean;
}

export const startedInstallation: Installation = { message: "", percent: 0, ended: false };

export const withStep = (before: Installation, step: InstallStep): Installation => ({
  ...before,
  message: stepTexts[step],
  ended: step === "upToDate" || step === "failed",
});

export function withProgress(
  before: Installation,
  { receivedBytes, totalBytes }: { receivedBytes: number; totalBytes: number },
): Installation {
  const fraction = (totalBytes > 0 ? receivedBytes / totalBytes : 0).toFixed(2);
  // The restart follows by itself; the bar stays where it was.
  if (Number(fraction) >= 1) return { ...before, message: "安装中,即将重启" };
  return { ...before, percent: accMul(fraction, 100) };
}
