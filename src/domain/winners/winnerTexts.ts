import type { Texts } from "@/store/config/types";

/** Enough of an account for its holder to know it, and for nobody else. */
export const maskedAccount = (account: string | null | undefined): string =>
  `${String(account ?? "").slice(0, 4)}***`;

/** What somebody has won, as the server says it; nothing where it says nothing. */
export function wonText(
  amount: number | string | null | undefined,
  texts: Pick<Texts, "herolistRtext1" | "amountUnit">,
): string {
  if (amount == null) return "";
  const [verb = ""] = (texts.herolistRtext1.name || "喜中").split(",");
  return `${verb}${amount}${texts.amountUnit.name}`;
}
