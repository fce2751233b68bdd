/**
 * Draws what the rich-text editor marks by classes and attributes only: striped and sortable tables,
 * and lists with their marks. The page's styles do the rest.
 */
export const renderRichText = String.raw`function (selector, listIndent) {
  const content = document.querySelector(selector);
  const all = (query) => Array.from(content.querySelectorAll(query));

  const stripe = (table) => {
    if (table.getAttribute("interlaced") !== "enabled") return;
    Array.from(table.rows).forEach((row, index) => {
      row.classList.toggle("ue-table-interlace-color-single", index % 2 === 0);
      row.classList.toggle("ue-table-interlace-color-double", index % 2 === 1);
    });
  };
  all("table").forEach(stripe);

  // A press on a cell of the first row sorts the others by that column, a second press backwards.
  all("table.sortEnabled").forEach((table) => {
    let sorted = -1;
    if (!table.rows[0]) return;
    table.rows[0].addEventListener("click", (event) => {
      const cell = event.target.closest("th, td");
      if (!cell) return;
      const column = cell.cellIndex;
      const textOf = (row) => (row.cells[column] ? row.cells[column].textContent.trim() : "");
      const rows = Array.from(table.rows).slice(1);
      rows.sort((one, other) => textOf(one).localeCompare(textOf(other), "zh", { numeric: true }));
      if (sorted === column) rows.reverse();
      sorted = sorted === column ? -1 : column;
      rows.forEach((row) => row.parentNode.appendChild(row));
      stripe(table);
    });
  });

  const digits = "零一二三四五六七八九";
  const chinese = (count) => {
    const tens = Math.floor(count / 10);
    const ten = tens ? (tens > 1 ? digits[tens] : "") + "十" : "";
    return ten + (count % 10 ? digits[count % 10] : "");
  };
  const marks = {
    num: (count) => count + ".",
    num1: (count) => count + ")",
    num2: (count) => "(" + count + ")",
    cn: (count) => chinese(count) + "、",
    cn1: (count) => chinese(count) + ")",
    cn2: (count) => "(" + chinese(count) + ")",
    dash: () => "—",
    dot: () => "•",
  };
  all("ul, ol").forEach((list) => {
    list.style.paddingLeft = listIndent + "px";
    const kind = /(?:^|\s)custom_(\w+)/.exec(list.className);
    const mark = kind && marks[kind[1]];
    if (mark) {
      list.style.listStyleType = "none";
      const first = Number(list.getAttribute("start")) || 1;
      Array.from(list.children).forEach((item, index) => {
        item.setAttribute("data-list-mark", mark(first + index));
      });
    } else if (!list.style.listStyleType) {
      list.style.listStyleType = list.nodeName === "OL" ? "decimal" : "disc";
    }
  });
}`;
