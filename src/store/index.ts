/*
 * Builds the store from four slices and derives from it the types and the ready `dispatch` that
 * operations and screens use. An action passes the standard middleware first, thunks included, so
 * `effects` sees plain actions, not functions.
 */
import { configureStore, type ThunkAction, type UnknownAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import { appReducer } from "./app/state";
import { dsfReducer } from "./dsf/state";
import { effects } from "./effects";
import { lotteryReducer } from "./lottery/state";
import { steadyListeners } from "./steadyListeners";
import { userReducer } from "./user/state";

/** The one shared state of the app. */
export const store = configureStore({
  reducer: {
    User: userReducer,
    App: appReducer,
    Lottery: lotteryReducer,
    Dsf: dsfReducer,
  },
  devTools: process.env.NODE_ENV !== "production",
  // The checks walk the whole state on every action, which the lottery lists make slow.
  middleware: (standard) =>
    standard({ serializableCheck: false, immutableCheck: false }).concat(effects),
  // Enhancers are composed with the first one outermost, so `steadyListeners` wraps the store that
  // the standard ones have built, middleware included.
  enhancers: (standard) => standard().prepend(steadyListeners),
});

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, UnknownAction>;

export const dispatch: AppDispatch = store.dispatch;
export const useAppSelector = useSelector.withTypes<RootState>();
