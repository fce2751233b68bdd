import { useState } from "react";

/**
 * How many times the screen has been opened anew, as a key for what it holds: it may still stand below
 * the menu or the screen that opens it. Each time its parameters are new ones.
 */
export function useOpening(params: object | undefined): number {
  const [opened, setOpened] = useState({ params, times: 0 });
  if (opened.params !== params) setOpened({ params, times: opened.times + 1 });
  return opened.times;
}
