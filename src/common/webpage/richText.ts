/**
 * Runs in the page: draws what the rich-text editor marks by classes and attributes only, that is
 * striped and sortable tables, and lists with their marks.
 */
export function renderRichText(selector: string, listIndent: number): void {
  "show source";
  const content = document.querySelector(selector);
  if (!content) return;
  const all = <Kind extends HTMLElement>(within: Element, query: string) =>
    Array.from(within.querySelectorAll<Kind>(query));

  const stripe = (table: HTMLTableElement) => {
    if (table.getAttribute("interlaced") !== "enabled") return;
    Array.from(table.rows).forEach((row, index) => {
      row.classList.toggle("ue-table-interlace-color-single", index % 2 === 0);
      row.classList.toggle("ue-table-interlace-color-double", index % 2 === 1);
    });
  };

  /** A press on a cell of the first row sorts the others by that column, a second press backwards. */
  const makeSortable = (table: HTMLTableElement) => {
    let sorted = -1;
    table.rows[0]?.addEventListener("click", (event) => {
      const cell = (event.target as Element).closest<HTMLTableCellElement>("th, td");
      if (!cell) return;
      const column = cell.cellIndex;
      const textOf = (row: HTMLTableRowElement) => row.cells[column]?.textContent?.trim() || "";
      const rows = Array.from(table.rows).slice(1);
      rows.sort((one, other) => textOf(one).localeCompare(textOf(other), "zh", { numeric: true }));
      if (sorted === column) rows.reverse();
      sorted = sorted === column ? -1 : column;
      for (const row of rows) row.parentNode?.appendChild(row);
      stripe(table);
    });
  };

  for (const table of all<HTMLTableElement>(content, "table")) {
    stripe(table);
    if (table.classList.contains("sortEnabled")) makeSortable(table);
  }

  const digits = "零一二三四五六七八九";
  const chinese = (count: number) => {
    const tens = Math.floor(count / 10);
    const ten = tens ? `${tens > 1 ? digits[tens] : ""}十` : "";
    return ten + (count % 10 ? digits[count % 10] : "");
  };
  const marks: Record<string, (count: number) => string> = {
    num: (count) => `${count}.`,
    num1: (count) => `${count})`,
    num2: (count) => `(${count})`,
    cn: (count) => `${chinese(count)}、`,
    cn1: (count) => `${chinese(count)})`,
    cn2: (count) => `(${chinese(count)})`,
    dash: () => "—",
    dot: () => "•",
  };

  for (const list of all(content, "ul, ol")) {
    list.style.paddingLeft = `${listIndent}px`;
    const mark = marks[/(?:^|\s)custom_(\w+)/.exec(list.className)?.[1] || ""];
    if (!mark) {
      if (!list.style.listStyleType) {
        list.style.listStyleType = list.nodeName === "OL" ? "decimal" : "disc";
      }
      continue;
    }
    list.style.listStyleType = "none";
    const first = Number(list.getAttribute("start")) || 1;
    Array.from(list.children).forEach((item, index) => {
      item.setAttribute("data-list-mark", mark(first + index));
    });
  }
}
