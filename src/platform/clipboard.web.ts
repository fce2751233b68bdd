/**
 * A page that is not served over https has no clipboard object; there a hidden field is copied the
 * old way.
 */
export async function setClipboard(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    const field = document.createElement("textarea");
    field.value = text;
    field.style.position = "fixed";
    field.style.opacity = "0";
    document.body.append(field);
    field.select();
    const copied = document.execCommand("copy");
    field.remove();
    if (!copied) throw new Error("The browser refused to copy");
  }
}

export const readClipboard = (): Promise<string> => navigator.clipboard.readText();
