/*
 * Holds the folders of `src` to their layering by reading the source as text, so nothing that it
 * checks is compiled or run. The list of imports is built once, while the module loads, and both
 * tests filter it. `src` is found from the working directory, so the tests must run from the
 * project's root.
 */
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { expect, it } from "vitest";

/** From the ground up. A room imports from those before it; features stand side by side. */
const rooms = [
  ["platform"],
  ["common"],
  ["net"],
  ["store"],
  ["shell"],
  ["domain"],
  ["home", "lottery", "account", "wallet", "games", "community"],
  ["app"],
];

/**
 * A room that isn't listed gets -1, so whatever it imports from another room is reported.
 */
const floorOf = (room: string) => rooms.findIndex((floor) => floor.includes(room));
const roomOf = (file: string) => file.split("/")[0] ?? "";

/** Every import within `src`, relative ones too, as "importing file → imported file". */
const imports = readdirSync("src", { recursive: true, encoding: "utf8" })
  .filter((file) => /\/.*\.tsx?$/.test(file))
  .flatMap((file) =>
    [...readFileSync(`src/${file}`, "utf8").matchAll(/["'](@\/|\.\.?\/)([^"']+)["']/g)].map(
      ([, start = "", path = ""]) => ({
        file,
        target: start === "@/" ? path : join(dirname(file), start + path),
      }),
    ),
  );

const told = (found: typeof imports) => found.map(({ file, target }) => `${file} → ${target}`);

it("imports run downwards only, and never from one feature to another", () => {
  const upwards = imports.filter(({ file, target }) => {
    const [from, to] = [roomOf(file), roomOf(target)];
    // The same floor counts as upwards: wallet → games is 6 >= 6 and is reported, while store →
    // net is 2 >= 3 and passes.
    return to !== from && to !== ".." && floorOf(to) >= floorOf(from);
  });
  expect(told(upwards)).toEqual([]);
});

it("official and credit play never use each other, and bet/ uses neither", () => {
  // Paths outside these four folders give "", which drops the import from the check.
  const kindOf = (file: string) => /^lottery\/(official|credit|skins|bet)\//.exec(file)?.[1] ?? "";
  const allowed: Record<string, string[]> = {
    official: ["bet"],
    credit: ["bet"],
    bet: [],
    skins: ["bet", "official", "credit"],
  };
  const crossing = imports.filter(({ file, target }) => {
    const [from, to] = [kindOf(file), kindOf(target)];
    return from && to && from !== to && !allowed[from]?.includes(to);
  });
  expect(told(crossing)).toEqual([]);
});
