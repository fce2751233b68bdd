import type { renderRichText } from "./page/renderRichText.page";
import bundle from "./page/renderRichText.page.json";
import { plainStyles, richTextStyles } from "./pageStyles";
import { pageCall, scriptElement } from "./pageText";

const pageOf = (head: string, body: string): string => `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no">
<meta http-equiv="X-UA-Compatible" content="ie=edge">
${head}</head>
<body>
${body}
</body>
</html>`;

const styleElement = (styles: string, extraStyles: string | undefined) =>
  `<style>${styles}${extraStyles ?? ""}</style>\n`;

type Text = string | null;

/** The page of a text that the operator wrote as plain HTML. `extraStyles` overrides the page's own. */
export const createdWeb = (content?: Text, extraStyles?: string): string =>
  pageOf(styleElement(plainStyles, extraStyles), content ?? "");

/** The editor marks the colour of the whole page on an element of the text. The last mark counts. */
const backgroundOf = (content: string): string => {
  // A script may hold a text of its own: the one of a post sets its colour itself.
  const written = content.replace(/<script[\s\S]*?<\/script>/gi, "");
  const marks = [...written.matchAll(/\sdata-background\s*=\s*(?:"([^"]*)"|'([^']*)')/gi)];
  const [, double, single] = marks.at(-1) ?? [];
  const declaration = /(?:^|;)\s*background-color\s*:([^;]*)/i.exec(double ?? single ?? "");
  const colour = declaration?.[1]?.trim();
  // What is no colour could end the style element or its rule.
  if (!colour || /[<>{}]/.test(colour)) return "";
  return `<style>body { background-color: ${colour} !important }</style>`;
};

/**
 * The page of a text from the back office's rich-text editor. `headScript` runs before any of the
 * text is there.
 */
export const createdUEditorWeb = (
  content?: Text,
  extraStyles?: string,
  headScript?: string,
): string => {
  const text = content ?? "";
  const script = scriptElement(pageCall<typeof renderRichText>(bundle, "#content"));
  return pageOf(
    styleElement(richTextStyles, extraStyles) + (headScript ? scriptElement(headScript) : ""),
    `<div id="content" class="content">${text}${backgroundOf(text)}</div>\n${script}`,
  );
};

/** The page that goes straight on to a payment service: its form is sent as soon as it is there. */
export const createdWebSubForm = (form?: Text): string =>
  pageOf(
    "",
    `${form ?? ""}\n${scriptElement(`var form = document.querySelector("form");
if (form) HTMLFormElement.prototype.submit.call(form);`)}`,
  );
