import { isOff, same } from "@/common/logic/isOn";

/** What the member record holds for a built-in portrait, whatever the operator's set looks like. */
export const builtInPortrait = (number: number): string =>
  `/pc/images/userManagement/portraits/${number}.png`;

/** The path under which an uploaded picture is kept: hosts may change. */
export const storedPath = (address: string): string =>
  address.replace(/^(?:[a-z][a-z\d+.-]*:)?\/\/[^/?#]*/i, "");

export interface UploadRule {
  /** Whether the portrait says that it can be replaced. */
  invites: boolean;
  press: "upload" | "refuse" | "nothing";
}

/** What the operator's `uploadHeadIconMode` means. */
export function uploadRule(mode: unknown): UploadRule {
  if (same(mode, 1)) return { invites: true, press: "upload" };
  if (same(mode, 2)) return { invites: true, press: "refuse" };
  return { invites: !isOff(mode), press: "nothing" };
}
