import { useEffect, useRef, useState } from "react";

const shownFor = 2000;

/** A bubble over one of several buttons, which goes by itself. */
export function useTip<Button extends string>() {
  const [tip, setTip] = useState<{ button: Button; text: string }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    tip,
    show(button: Button, text: string) {
      clearTimeout(timer.current);
      setTip({ button, text });
      timer.current = setTimeout(() => setTip(undefined), shownFor);
    },
  };
}
