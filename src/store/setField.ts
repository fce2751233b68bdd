import type { PayloadAction } from "@reduxjs/toolkit";

/** For the many actions whose payload becomes one field of their slice. */
export const fieldSetter =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, action: PayloadAction<State[Field]>): void => {
    state[field] = action.payload;
  };
