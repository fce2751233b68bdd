import type { K3WordKey, PlayHost } from "./host";

export type K3Words = Record<K3WordKey, string>;

export const builtInK3Words: K3Words = {
  k3DA: "大",
  k3XIAO: "小",
  k3DAN: "单",
  k3SHUANG: "双",
  k3DXDSPickerTitle: "大小单双",
};

const keys = Object.keys(builtInK3Words) as K3WordKey[];

/** The operator's words. One that can't be read makes all five the built-in ones. */
export function readK3Words(appMyConfig: ReturnType<PlayHost["displayWords"]>): K3Words {
  const words = { ...builtInK3Words };
  for (const key of keys) {
    const name = appMyConfig?.[key]?.name;
    if (!name) return builtInK3Words;
    words[key] = String(name);
  }
  return words;
}

const options = ["k3DA", "k3XIAO", "k3DAN", "k3SHUANG"] as const;

/**
 * Replaces the first occurrence of each word. All at once: the words may contain or even swap each
 * other, and a bet must not change its meaning on the way to the server.
 */
function translate(text: string, from: K3Words, to: K3Words): string {
  const open = [...options].sort((a, b) => from[b].length - from[a].length);
  let result = "";
  let rest = text;
  while (rest) {
    const place = open.findIndex((key) => rest.startsWith(from[key]));
    const [key] = place < 0 ? [] : open.splice(place, 1);
    result += key ? to[key] : rest[0];
    rest = rest.slice(key ? from[key].length : 1);
  }
  return result;
}

/** A bet text or option in the words that the server knows. */
export const resetDXDSText = (text: string, words: K3Words): string =>
  translate(text, words, builtInK3Words);

/** A text of the server in the operator's words. */
export const parseDXDSText = (text: string, words: K3Words): string =>
  translate(text, builtInK3Words, words);
