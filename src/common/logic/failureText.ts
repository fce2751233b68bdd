/** What a caught failure says: a refused answer's message, an error's, or the thrown text itself. */
export function failureText(failure: unknown): string {
  const { msg, message } = Object(failure) as { msg?: unknown; message?: unknown };
  return String(msg || message || failure);
}
