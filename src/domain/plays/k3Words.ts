import { type DxdsWords, defaultDxds } from "../draws/dxds";
import { host, type K3WordKey, type PlayHost } from "./host";

/** The operator's words for the K3 table. One that can't be read makes all five the built-in ones. */
export function readK3Words(appMyConfig: ReturnType<PlayHost["displayWords"]>): DxdsWords {
  const words = { ...defaultDxds };
  for (const key of Object.keys(defaultDxds) as K3WordKey[]) {
    const name = appMyConfig?.[key]?.name;
    if (!name) return defaultDxds;
    words[key] = String(name);
  }
  return words;
}

let words: DxdsWords | undefined;

/**
 * The words of the K3 tables: as they were when first asked for, so that the tables of both kinds
 * of play and the way back to the server's words agree.
 */
export function k3Words(): DxdsWords {
  words ??= readK3Words(host.displayWords());
  return words;
}
