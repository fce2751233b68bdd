/**
 * Adds to tables and lists what their classes and attributes ask for. Tables are striped by the
 * position of their rows, and sorting changes those positions, so it stripes again afterwards.
 * Lists get an indent and either a mark on each item, stored in an attribute, or a plain list
 * style.
 */
const listIndent = 36;

function stripe(table: HTMLTableElement): void {
  if (table.getAttribute("interlaced") !== "enabled") return;
  // Counting starts at 0, so the first row is "single".
  Array.from(table.rows).forEach((row, index) => {
    row.classList.toggle("ue-table-interlace-color-single", index % 2 === 0);
    row.classList.toggle("ue-table-interlace-color-double", index % 2 === 1);
  });
}

/** A press on a cell of the first row sorts the others by that column, a second press backwards. */
function makeSortable(table: HTMLTableElement): void {
  // The column that now stands in ascending order, or -1. Presses on column 2 sort it upwards (2),
  // then backwards (-1), then upwards again.
  let sorted = -1;
  table.rows[0]?.addEventListener("click", ({ target }) => {
    const cell = (target as Element).closest<HTMLTableCellElement>("th, td");
    if (!cell) return;
    const column = cell.cellIndex;
    // A row with fewer cells counts as empty text there.
    const textOf = (row: HTMLTableRowElement) => row.cells[column]?.textContent?.trim() ?? "";
    const rows = Array.from(table.rows).slice(1);
    // Numbers within the text compare by value, so 9 comes before 10.
    rows.sort((one, other) => textOf(one).localeCompare(textOf(other), "zh", { numeric: true }));
    if (sorted === column) rows.reverse();
    sorted = sorted === column ? -1 : column;
    // Appending a row that is already in the table moves it. Each goes to the end of its own
    // parent, so rows never change between sections.
    for (const row of rows) row.parentNode?.appendChild(row);
    stripe(table);
  });
}

const digits = "零一二三四五六七八九";
/**
 * Meant for 1 to 99: 10 gives 十, 12 gives 十二, 20 gives 二十 and 35 gives 三十五. A single ten has no
 * digit before it.
 */
const chinese = (count: number): string => {
  const tens = Math.floor(count / 10);
  const ten = tens ? `${tens > 1 ? digits.charAt(tens) : ""}十` : "";
  return ten + (count % 10 ? digits.charAt(count % 10) : "");
};
const marks = new Map<string | undefined, (count: number) => string>([
  ["num", (count) => `${count}.`],
  ["num1", (count) => `${count})`],
  ["num2", (count) => `(${count})`],
  ["cn", (count) => `${chinese(count)}、`],
  ["cn1", (count) => `${chinese(count)})`],
  ["cn2", (count) => `(${chinese(count)})`],
  ["dash", () => "—"],
  ["dot", () => "•"],
]);

function markItems(list: HTMLElement): void {
  list.style.paddingLeft = `${listIndent}px`;
  // The class "custom_cn1" looks up "cn1"; a list without such a class, or with an unknown one,
  // finds no mark.
  const mark = marks.get(/(?:^|\s)custom_(\w+)/.exec(list.className)?.[1]);
  if (mark) {
    list.style.listStyleType = "none";
    // A missing, unreadable or zero start counts as 1. With "cn" and a start of 3, the items get
    // 三、 and 四、.
    const first = Number(list.getAttribute("start")) || 1;
    Array.from(list.children).forEach((item, index) => {
      item.setAttribute("data-list-mark", mark(first + index));
    });
  } else if (!list.style.listStyleType) {
    list.style.listStyleType = list.nodeName === "OL" ? "decimal" : "disc";
  }
}

/**
 * Draws what the rich-text editor marks by classes and attributes only: striped and sortable tables,
 * and lists with their marks. The page's styles do the rest.
 */
export function renderRichText(selector: string): void {
  // When nothing matches the selector the list is empty, and nothing is drawn.
  const all = <Kind extends HTMLElement>(kind: string) =>
    Array.from(document.querySelector(selector)?.querySelectorAll<Kind>(kind) ?? []);
  all<HTMLTableElement>("table").forEach(stripe);
  all<HTMLTableElement>("table.sortEnabled").forEach(makeSortable);
  all("ul, ol").forEach(markItems);
}
