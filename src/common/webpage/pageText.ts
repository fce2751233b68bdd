/**
 * A value as it may stand in a page's script: nothing in it can end the script element, or a line,
 * which the two last signs do in older web views.
 */
export const scriptValue = (value: unknown): string =>
  (JSON.stringify(value) ?? "undefined").replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );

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

/** A function for pages, as `scripts/pages.ts` has bundled it. */
interface PageBundle {
  script: string;
}

/** The text of a call that runs in a page: of the bundled function, whose type is named beside it. */
export const pageCall = <Run extends (...given: never[]) => void>(
  { script }: PageBundle,
  ...given: Parameters<Run>
): string => `(${script})([${given.map(scriptValue).join(", ")}]);\ntrue;`;
