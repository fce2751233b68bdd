import { useEffect, useRef, useState } from "react";
import { once } from "../logic/timing";

/**
 * A press that may run once at a time: a second one does nothing until everything that the first
 * one started has ended. It always runs the newest version of `run`.
 */
export function useOnce<Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result> | Result,
): (...args: Args) => Promise<Result | undefined> {
  const newest = useRef(run);
  useEffect(() => {
    newest.current = run;
  });
  const [press] = useState(() => once((...args: Args) => newest.current(...args)));
  return press;
}
