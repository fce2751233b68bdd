import { same } from "@/common/logic/isOn";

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

/** A level counts by its place in the list, not by its id. There are pictures for the first twelve. */
export const levelMark = (
  levels: { levelId: number | string; levelName: string }[] | null | undefined,
  id: number | string | undefined,
  ownName?: string,
) => {
  const place = levels?.findIndex((level) => same(level.levelId, id)) ?? Number(id) - 1;
  const name = levels ? levels[place]?.levelName : ownName;
  if (!name) return undefined;
  const level = Math.min(place + 1, colours.length);
  return { level, name, colour: colours[level - 1] ?? "#eeaaaa" };
};
