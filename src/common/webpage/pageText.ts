/** A value as it may stand in a page's script: nothing in it can end the script element. */
export const scriptValue = (value: unknown): string =>
  (JSON.stringify(value) ?? "undefined").replace(/</g, "\\u003c");

const entities: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

/** A text as it may stand in a page, between tags or in a quoted attribute. */
export const escapeHtml = (text: unknown): string =>
  String(text ?? "").replace(/[&<>"']/g, (sign) => entities[sign] ?? sign);

/** A script of ours as an element of a page. */
export const scriptElement = (script: string): string =>
  `<script>${script.replace(/<\/(?=script)/gi, "<\\/")}</script>`;

/**
 * The text of a call that runs one of our functions inside a page. The function must say
 * "show source", use nothing from outside itself, and be given other such functions or plain values.
 */
export const pageCall = <Args extends readonly unknown[]>(
  run: (...args: Args) => void,
  ...args: Args
): string =>
  `(${run})(${args.map((arg) => (typeof arg === "function" ? `${arg}` : scriptValue(arg))).join(", ")});\ntrue;`;
