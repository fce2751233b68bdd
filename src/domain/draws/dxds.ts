/** The words for big, small, odd and even as the server knows them, under the operator's keys. */
export const defaultDxds = {
  k3DA: "大",
  k3XIAO: "小",
  k3DAN: "单",
  k3SHUANG: "双",
  k3DXDSPickerTitle: "大小单双",
};

export type DxdsWords = typeof defaultDxds;

const words = ["k3DA", "k3XIAO", "k3DAN", "k3SHUANG"] as const;

/** Replaces each word once, all in one pass, so that no replacement is replaced again. */
function translate(text: string, from: DxdsWords, to: DxdsWords): string {
  const left = new Map<string, string>();
  for (const key of words) {
    if (from[key] && to[key] && !left.has(from[key])) left.set(from[key], to[key]);
  }
  const longestFirst = [...left.keys()].sort((a, b) => b.length - a.length);
  let result = "";
  for (let at = 0; at < text.length; ) {
    const word = longestFirst.find((known) => left.has(known) && text.startsWith(known, at));
    result += word ? left.get(word) : text[at];
    at += word?.length ?? 1;
    if (word) left.delete(word);
  }
  return result;
}

/** Default words to the operator's, for display. */
export const parseDXDSText = (text: string, configured: DxdsWords): string =>
  translate(text, defaultDxds, configured);

/** The operator's words back to the defaults, which the server expects. */
export const resetDXDSText = (text: string, configured: DxdsWords): string =>
  translate(text, configured, defaultDxds);
