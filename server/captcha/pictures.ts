import { asSource, svg } from "../pictures/svg";
import { HEIGHT, WIDTH } from "./scenery";

export interface Shuffle {
  x: number;
  y: number;
  pos: number[];
}

export const picture = (body: string, width = WIDTH, height = HEIGHT): string =>
  asSource(svg(width, height, body));

/** In an order that nobody can foresee. */
export function shuffled<T>(list: readonly T[], random: (below: number) => number): T[] {
  const rest = [...list];
  return list.map(() => rest.splice(random(rest.length), 1)[0] as T);
}

/** The picture cut into tiles that lie in a wrong order, and how the page puts them right. */
export function cutPicture(body: string, random: (below: number) => number) {
  const [x, y] = [5, 2];
  const [width, height] = [WIDTH / x, HEIGHT / y];
  const corner = (tile: number) => [(tile % x) * width, Math.floor(tile / x) * height];
  const pos = shuffled([...Array(x * y).keys()], random);
  const tiles = pos.map((tile, place) => {
    const [left, top] = corner(tile);
    return `<svg x="${left}" y="${top}" width="${width}" height="${height}" viewBox="${corner(place).join(" ")} ${width} ${height}"><use href="#whole"/></svg>`;
  });
  const shuffle: Shuffle = { x, y, pos };
  return {
    backgroundImage: picture(`<defs><g id="whole">${body}</g></defs>${tiles.join("")}`),
    data: { shuffle },
  };
}
