export interface MemberLevel {
  levelId: number | string;
  levelName?: string | null;
}

const colours = [
  "#deb87c",
  "#68dece",
  "#61d5e9",
  "#50c7fa",
  "#50a4ff",
  "#9171ef",
  "#9a44ee",
  "#b846ee",
  "#f24444",
  "#fc6248",
  "#ffae14",
  "#fedc02",
];

/**
 * The badge of a member's level. Its number is the level's place in the list, not the level's id;
 * drawings go up to 12. Nothing when the level isn't known or has no name.
 */
export function levelBadge(
  memberLevelId: number | string | null | undefined,
  memberLevelName: string | null | undefined,
  levelList: readonly MemberLevel[] | null = [],
): { level: number; name: string; colour: string } | undefined {
  const place = levelList?.findIndex(({ levelId }) => String(levelId) === String(memberLevelId));
  const number = place === undefined ? Number(memberLevelId) : place + 1;
  const name = place === undefined ? memberLevelName : levelList?.[place]?.levelName;
  if (!name || number === 0) return undefined;
  const level = Math.min(number, 12);
  return { level, name, colour: colours[level - 1] ?? "#eeaaaa" };
}
