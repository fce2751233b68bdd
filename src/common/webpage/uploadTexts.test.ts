/*
 * Pins what a member reads after a failed upload: Chinese words pass through trimmed, known
 * English signs are translated, and the rest gets the general sentence.
 */
import { expect, it } from "vitest";
import { uploadFailureText } from "./uploadTexts";

it.each([
  [" 请选择图片 ", "请选择图片"],
  ["timeout of 30000ms exceeded", "图片上传超时，请检查网络后重试"],
  ["Network Error", "网络连接异常，请检查网络后重试"],
  ["status code 413", "图片过大，请压缩后重试"],
  ["Unsupported\nMedia type", "图片格式不支持，请重新选择"],
  ["file is unsupported", "图片上传失败，请稍后重试"],
  ["", "图片上传失败，请稍后重试"],
  [undefined, "图片上传失败，请稍后重试"],
])("%j is told as %s", (message, told) => {
  expect(uploadFailureText(message)).toBe(told);
});
