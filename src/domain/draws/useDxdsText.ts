import { useTranslateText } from "@/store/config/read";
import { readK3Words } from "../plays/k3Words";
import { parseDXDSText, resetDXDSText } from "./dxds";

/** The operator's words for big, small, odd and even, and the way from and to the server's own. */
export function useDxdsText() {
  const words = readK3Words(useTranslateText());
  return {
    getDXDSConfigText: () => words,
    parseDXDSText: (text: string) => parseDXDSText(text, words),
    resetDXDSText: (text: string) => resetDXDSText(text, words),
  };
}
