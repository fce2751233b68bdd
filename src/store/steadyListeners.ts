import type { StoreEnhancer } from "@reduxjs/toolkit";
import { tell } from "@/common/logic/listeners";

/** A listener that throws stops neither the others nor whoever has changed the state. */
export const steadyListeners: StoreEnhancer = (create) => (reducer, initial) => {
  const store = create(reducer, initial);
  return { ...store, subscribe: (listener) => store.subscribe(() => tell(listener)) };
};
