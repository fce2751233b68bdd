import { createListeners } from "./listeners";

export interface LiveState<State extends object> {
  get(): State;
  set(changes: Partial<State>): void;
  subscribe(listener: () => void): () => void;
}

/**
 * State that steps without React read and write at any moment, and that a screen follows with
 * `useLiveState`.
 */
export function liveState<State extends object>(initial: State): LiveState<State> {
  let state = initial;
  const listeners = createListeners();
  return {
    get: () => state,
    set(changes) {
      state = { ...state, ...changes };
      listeners.tellAll();
    },
    subscribe: listeners.add,
  };
}
