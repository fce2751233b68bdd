/** In bytes. A picture of exactly this size is still sent. */
export const pictureLimit = 15 * 1024 * 1024;
export const tooLarge = "上传图片过大，请上传小于15MB的图片";

const reasons: [RegExp, string][] = [
  [/timeout|ECONNABORTED|ETIMEDOUT/i, "图片上传超时，请检查网络后重试"],
  [/network error|ERR_NETWORK|failed to fetch|load failed/i, "网络连接异常，请检查网络后重试"],
  [/status code 413/i, "图片过大，请压缩后重试"],
  [/unsupported[\s\S]*(file|media|image)|invalid file type/i, "图片格式不支持，请重新选择"],
];

/** What a member is told: the server's own words when they are Chinese, else what they mean. */
export const uploadFailureText = (message: unknown): string => {
  const text = String(message ?? "").trim();
  if (/[\u3400-\u9fff]/.test(text)) return text;
  return reasons.find(([sign]) => sign.test(text))?.[1] ?? "图片上传失败，请稍后重试";
};
