import { expect, it } from "vitest";
import { startedInstallation, withProgress, withStep } from "./progress";

const after = (receivedBytes: number, totalBytes: number) =>
  withProgress({ ...startedInstallation, percent: 7 }, { receivedBytes, totalBytes });

it("shows the download in whole per cent, and nothing odd at its ends", () => {
  expect([after(29, 100).percent, after(0, 0).percent]).toEqual([29, 0]);
  expect(after(996, 1000)).toMatchObject({ percent: 7, message: "安装中,即将重启" });
});

it("ends when nothing was installed, and starts over", () => {
  const failed = withStep(startedInstallation, "failed");
  expect(failed).toMatchObject({ ended: true, message: "更新失败" });
  expect(withStep(failed, "checking").ended).toBe(false);
});
