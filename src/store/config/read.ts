import { useSelector } from "react-redux";
import { type RootState, store } from "../index";
import { defaultConfiguration } from "./defaults";
import type { CommonConfig, Configuration, Texts } from "./types";

type Key = keyof Configuration;

/** The operator's value for a key, or what stands where there is none. */
export const configValue = <K extends Key>(key: K): Configuration[K] =>
  store.getState().App.appConfig[key].configValue;

export const useConfig = <K extends Key>(key: K): Configuration[K] =>
  useSelector((state: RootState) => state.App.appConfig[key].configValue);

/** A value of `common_config`; one that is empty, 0 or false counts as not set. */
export const getCommonConfig = <K extends keyof CommonConfig>(key: K): CommonConfig[K] =>
  configValue("common_config")[key] || defaultConfiguration.common_config[key];

/** The names of features, columns and units as the operator calls them. */
export const translateText = (): Texts => configValue("app_my_config");

export const useTranslateText = (): Texts => useConfig("app_my_config");
