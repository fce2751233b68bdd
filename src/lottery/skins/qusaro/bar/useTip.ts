/*
 * Keeps one short text tied to one button and drops it after two seconds, so that a caller can
 * draw it over that button.
 */
import { useEffect, useRef, useState } from "react";

export interface Tips<Button extends string> {
  tip: { button: Button; text: string } | undefined;
  show: (button: Button, text: string) => void;
}

const shownFor = 2000;

/** A bubble over one of several buttons, which goes by itself. */
export function useTip<Button extends string>(): Tips<Button> {
  const [tip, setTip] = useState<{ button: Button; text: string }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    tip,
    show(button: Button, text: string) {
      // Otherwise the timer of an earlier tip would take the new one away early.
      clearTimeout(timer.current);
      setTip({ button, text });
      timer.current = setTimeout(() => setTip(undefined), shownFor);
    },
  };
}
