import { useSelector } from "react-redux";
import { type RootState, store } from "../index";
import { defaultConfiguration } from "./defaults";
import { defaultTexts } from "./defaults/texts";
import type { AnyConfiguration, AppConfig, CommonConfig, Texts } from "./types";

const valueIn = <K extends keyof AnyConfiguration>(config: AppConfig, key: K) =>
  (config[key]?.configValue ??
    (defaultConfiguration as AnyConfiguration)[key]) as AnyConfiguration[K];

/** The operator's value for a key, laid over the defaults. Absent only where no default exists. */
export const configValue = <K extends keyof AnyConfiguration>(key: K): AnyConfiguration[K] =>
  valueIn(store.getState().App.appConfig, key);

export const useConfig = <K extends keyof AnyConfiguration>(key: K): AnyConfiguration[K] =>
  useSelector((state: RootState) => valueIn(state.App.appConfig, key));

/** A value of `common_config`; one that is empty, 0 or false counts as not set. */
export const getCommonConfig = <K extends keyof CommonConfig>(key: K): CommonConfig[K] =>
  configValue("common_config")[key] || defaultConfiguration.common_config[key];

let texts: { from: Partial<Texts>; merged: Texts } | undefined;

const textsIn = (config: AppConfig): Texts => {
  const from = valueIn(config, "app_my_config");
  // One record for as long as the configuration stands, so that readers don't redraw for nothing.
  if (texts?.from !== from) texts = { from, merged: { ...defaultTexts, ...from } };
  return texts.merged;
};

/** The names of features, columns and units as the operator calls them. */
export const translateText = (): Texts => textsIn(store.getState().App.appConfig);

export const useTranslateText = (): Texts =>
  useSelector((state: RootState) => textsIn(state.App.appConfig));
