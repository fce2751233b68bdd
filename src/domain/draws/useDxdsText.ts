import { useTranslateText } from "@/store/config/read";
import { type DxdsWords, parseDXDSText, resetDXDSText } from "./dxds";

/** The operator's words for big, small, odd and even, and the way from and to the server's own. */
export function useDxdsText() {
  const texts = useTranslateText();
  const words: DxdsWords = {
    k3DA: texts.k3DA.name,
    k3XIAO: texts.k3XIAO.name,
    k3DAN: texts.k3DAN.name,
    k3SHUANG: texts.k3SHUANG.name,
    k3DXDSPickerTitle: texts.k3DXDSPickerTitle.name,
  };
  return {
    getDXDSConfigText: () => words,
    parseDXDSText: (text: string) => parseDXDSText(text, words),
    resetDXDSText: (text: string) => resetDXDSText(text, words),
  };
}
