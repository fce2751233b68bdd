/**
 * What a wheel picker offers: labels, or labels that each lead to the next column, as in
 * `[{ "2024年": [{ "3月": ["1日", "2日"] }] }]`.
 */
export type PickerData = readonly (string | number | { readonly [label: string]: PickerData })[];

export interface PickerColumns {
  columns: string[][];
  /** The chosen line of each column. */
  lines: number[];
}

/**
 * The columns that a choice opens. A label that a column doesn't have (31日 in a shorter month)
 * gives way to its nearest line. `at` tells equal labels apart: the lines that were chosen.
 */
export function pickerColumns(
  data: PickerData,
  chosen: readonly (string | number)[],
  at: readonly number[] = [],
): PickerColumns {
  const columns: string[][] = [];
  const lines: number[] = [];
  let level: PickerData | undefined = data;
  while (level && level.length > 0) {
    const labels: string[] = level.map((entry) =>
      typeof entry === "object" ? (Object.keys(entry)[0] ?? "") : String(entry),
    );
    const wanted = chosen[columns.length];
    const label = String(wanted ?? "");
    const known = at[columns.length] ?? -1;
    const found = labels[known] === label ? known : labels.indexOf(label);
    const line = found >= 0 ? found : nearestLine(labels, wanted);
    const entry: PickerData[number] | undefined = level[line];
    columns.push(labels);
    lines.push(line);
    level = typeof entry === "object" ? Object.values(entry)[0] : undefined;
  }
  return { columns, lines };
}

function nearestLine(labels: string[], wanted: string | number | undefined): number {
  const number = Number.parseInt(String(wanted ?? ""), 10);
  if (Number.isNaN(number)) return 0;
  const last = Number.parseInt(labels.at(-1) ?? "", 10);
  return number > last ? labels.length - 1 : 0;
}

export const chosenLabels = ({ columns, lines }: PickerColumns): string[] =>
  columns.map((labels, column) => labels[lines[column] ?? 0] ?? "");
