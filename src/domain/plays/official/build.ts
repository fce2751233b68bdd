import type {
  BallList,
  BallOption,
  BetCountRule,
  PickConfig,
  PlayTable,
  PlayTextTable,
} from "./types";

/** A play as a table file writes it: the picker still lacks the table's defaults and texts. */
interface PlayDraft {
  code: string;
  name: string;
  picker: Partial<PickConfig>;
  rule?: BetCountRule;
  model?: number;
}

interface SubGroupDraft {
  code: string;
  name: string;
  plays: readonly PlayDraft[];
}

interface GroupDraft {
  code: string;
  name: string;
  subGroups: readonly SubGroupDraft[];
  model?: number;
}

export const play = (
  code: string,
  name: string,
  picker: Partial<PickConfig>,
  rule?: BetCountRule,
  model?: number,
): PlayDraft => ({ code, name, picker, rule, model });

export const sub = (code: string, name: string, plays: readonly PlayDraft[]): SubGroupDraft => ({
  code,
  name,
  plays,
});

export const group = (
  code: string,
  name: string,
  subGroups: readonly SubGroupDraft[],
  model?: number,
): GroupDraft => ({ code, name, subGroups, model });

/** A group whose only sub-group repeats its code and name. */
export const solo = (
  code: string,
  name: string,
  plays: readonly PlayDraft[],
  model?: number,
): GroupDraft => group(code, name, [sub(code, name, plays)], model);

interface TableDraft {
  /** What a play's own picker doesn't say. */
  defaults?: Partial<PickConfig>;
  texts: PlayTextTable;
  groups: readonly GroupDraft[];
  /** `model` of every node that names none itself. */
  model?: number;
}

const bare = { filterHandle: [], type: "ball", template: "ball", position: null } as const;

/** Lays every play's own picker over the defaults; a field that a play gives replaces the default's whole. */
export function buildTable({ defaults, texts, groups, model }: TableDraft): PlayTable {
  const kind = (own?: number) => {
    const value = own ?? model;
    return value === undefined ? undefined : { model: value };
  };
  return groups.map((g) => ({
    playwayTypeName: g.name,
    playwayTypeCode: g.code,
    ...kind(g.model),
    subNodes: g.subGroups.map((s) => ({
      playwayTypeName: s.name,
      playwayTypeCode: s.code,
      ...kind(g.model),
      subNodes: s.plays.map((p) => ({
        playwayName: p.name,
        playwayCode: p.code,
        ...kind(p.model ?? g.model),
        picker: { ...bare, ...defaults, ...p.picker, ...texts[p.code] },
        rule: p.rule,
      })),
    })),
  }));
}

/** Options from [text, code] pairs, the text being both label and value. */
export const options = (...pairs: readonly (readonly [string, string?])[]): BallOption[] =>
  pairs.map(([label, code]) => (code ? { label, val: label, code } : { label, val: label }));

/** Rows by title, all with the picker's options or all with the given ones. */
export const rows = (...titles: readonly string[]): Partial<PickConfig> => ({
  pickerTitle: titles.map((title) => ({ title })),
});

export const rowsOf = (ballList: BallList, ...titles: readonly string[]): Partial<PickConfig> => ({
  pickerTitle: titles.map((title) => ({ title, ballList })),
});

/** The member types entries made of these characters or numbers. */
export const typedEntry = (allowList: readonly string[]): Partial<PickConfig> => ({
  simplex: true,
  allowList,
});
