import { type DxdsWords, defaultDxds } from "../draws/dxds";
import type { K3WordKey, PlayHost } from "./host";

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
