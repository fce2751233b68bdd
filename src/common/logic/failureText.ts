/** What a caught failure says: a refused answer's message, an error's, or the thrown text itself. */
export function failureText(failure: unknown): string {
  const { msg, message } = Object(failure) as { msg?: unknown; message?: unknown };
  const text = String(msg || message || failure);
  return text === "[object Object]" ? "请求失败" : text;
}
