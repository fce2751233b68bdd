/*
 * Turns the sections of a guide into one HTML page: each section becomes a table, each entry a
 * block of rows, and every text passes through `textHtml`.
 */
import { createdWeb } from "@/common/webpage/pageBuilders";
import { escapeHtml } from "@/common/webpage/pageText";
import type { GuideEntry, GuideSection } from "./guide";

/**
 * The keys must match the names in the pattern of `textHtml`.
 */
const colours: Record<string, string> = { red: "red", blue: "blue", yellow: "#FFA000" };

const styles = `
body { color: #333 }
h2 { font-size: 16px; line-height: 44px }
table { width: 100%; margin-bottom: 5px; border: 1px solid #ccc; background: #fff }
th, td { padding: 5px; font-size: 12px; line-height: 1.4 }
th { width: 100px; font-weight: normal; text-align: center }
`;

/**
 * Escaping comes first, or it would destroy the tags added here. "{red 02 06}" becomes 02 06 in a
 * red span.
 */
const textHtml = (text: string): string =>
  escapeHtml(text)
    .replace(/\n/g, "<br>")
    .replace(
      /\{(red|blue|yellow) ([^}]*)\}/g,
      (_, colour: string, words: string) =>
        `<span style="color:${colours[colour]}">${words}</span>`,
    );

function entryHtml({ title, rules, example }: GuideEntry, lead: string): string {
  const cells = [...rules, ...(example ? [lead + example] : [])];
  return cells
    .map((text, row) => {
      // The title cell spans all rows: 3 for two rules and an example.
      const name = row === 0 ? `<th rowspan="${cells.length}">${textHtml(title)}</th>` : "";
      return `<tr>${name}<td>${textHtml(text)}</td></tr>`;
    })
    .join("");
}

const sectionHtml = ({ title, entries, lead = "投注方案：" }: GuideSection): string =>
  `${title ? `<h2>${textHtml(title)}</h2>` : ""}<table>${entries
    .map((entry) => entryHtml(entry, lead))
    .join("")}</table>`;

/** A guide as a web page. */
export const guidePage = (sections: readonly GuideSection[]): string =>
  createdWeb(sections.map(sectionHtml).join("\n"), styles);
