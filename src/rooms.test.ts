import { readdirSync, readFileSync } from "node:fs";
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

const floorOf = (room: string) => rooms.findIndex((floor) => floor.includes(room));

it("imports run downwards only, and never from one feature to another", () => {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" });
  const upwards = files
    .filter((file) => /\/.*\.tsx?$/.test(file))
    .flatMap((file) => {
      const room = file.split("/")[0] ?? "";
      return [...readFileSync(`src/${file}`, "utf8").matchAll(/"@\/([a-z]+)\/?[^"]*"/g)]
        .filter(([, to = ""]) => to !== room && floorOf(to) >= floorOf(room))
        .map(([path]) => `${file}: ${path}`);
    });
  expect(upwards).toEqual([]);
});
