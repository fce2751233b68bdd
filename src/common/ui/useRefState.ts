import { type RefObject, useRef, useState } from "react";

type Next<Value> = Value | ((newest: Value) => Value);

/**
 * State whose newest value can be read at once, before the next drawing: steps that follow each
 * other read `reference.current`, the screen draws `value`. Nothing is merged.
 */
export function useRefState<Value>(
  initial: Value,
): [value: Value, set: (next: Next<Value>) => void, reference: RefObject<Value>] {
  const [value, setValue] = useState(() => initial);
  const reference = useRef(value);
  const [set] = useState(() => (next: Next<Value>) => {
    const newest =
      typeof next === "function" ? (next as (newest: Value) => Value)(reference.current) : next;
    reference.current = newest;
    setValue(() => newest);
  });
  return [value, set, reference];
}
