import { resetDXDSText } from "@/domain/draws/dxds";
import { optionValue } from "./selection";
import { findPlay } from "./tables";

export interface PlayOfType {
  lotteryTypeCode: string;
  playwayCode: string;
}

/**
 * The words of a bet as the server knows them. Operators may rename big, small, odd and even of K3:
 * its table holds their words, as they were when it was built.
 */
export function serverText({ lotteryTypeCode, playwayCode }: PlayOfType, text: string): string {
  if (lotteryTypeCode !== "K3" || playwayCode !== "DXDS") return text;
  const [row] = findPlay(lotteryTypeCode, undefined, playwayCode)?.picker.pickerTitle ?? [];
  const [k3DA = "", k3XIAO = "", k3DAN = "", k3SHUANG = ""] = (row?.ballList ?? []).map((option) =>
    String(optionValue(option)),
  );
  return resetDXDSText(text, { k3DA, k3XIAO, k3DAN, k3SHUANG, k3DXDSPickerTitle: "" });
}
