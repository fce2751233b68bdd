import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useTapCover } from "@/common/overlay/hastyTap";
import { onBackKey } from "@/platform/backKey";

/**
 * What drops down over a bet screen, and is no overlay, closes with the back key, too. Behind another
 * screen it stays: the key belongs to that one.
 */
export function useClosedByBack(close: () => void): void {
  const isFocused = useIsFocused();
  useTapCover();
  useEffect(() => {
    if (!isFocused) return;
    return onBackKey(() => {
      close();
      return true;
    });
  }, [close, isFocused]);
}
