import { record } from "@/common/logic/shape";
import { objectToKeyVal } from "@/common/logic/text";
import { settings } from "@/platform/settings";

/** Where a game is played: an address, or a whole page as text. */
export type GamePage = { uri: string } | { html: string };

/** PT's own page, which starts the game that these fields name. */
export const getPTLink = (fields: object): string =>
  `${settings.ptLaunchPage}?${objectToKeyVal({ ...fields }).slice(0, -1)}`;

function readFields(data: string): object | undefined {
  try {
    return record({}).fit(JSON.parse(data));
  } catch {
    return undefined;
  }
}

/** PG2 sends a line feed inside a script's text, where none may stand. */
const brokenJoin = 'A.innerText].join("\n")';
const mended = 'A.innerText].join("\\n")';

/** Reads what a platform sends to start a game; nothing when there is no game in it. */
export function gamePage(
  platformCode: string | undefined,
  data: unknown,
  inApp: boolean,
): GamePage | undefined {
  if (typeof data !== "string" || !data.trim()) return undefined;
  if (data.includes("<html")) {
    return { html: platformCode === "PG2" ? data.replace(brokenJoin, mended) : data };
  }
  if (platformCode !== "PT") return { uri: data };
  const fields = readFields(data);
  return fields && { uri: getPTLink(inApp ? { ...fields, clientPlatform: "mobile" } : fields) };
}
