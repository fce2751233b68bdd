import { copyOf } from "../copy";
import { sections } from "./sections";
import { parameters } from "./sections/parameters";
import type { AppConfig, Configuration, ServiceConfig } from "./types";

/** The configuration that stands where the operator sets nothing. Shared: never write into it. */
export const defaultConfiguration = Object.fromEntries(
  Object.entries(sections).map(([key, section]) => [key, section.absent]),
) as Configuration;

/** A table as readers expect it, from values by configuration key. */
export const configTable = (values: Configuration): AppConfig =>
  Object.fromEntries(
    Object.entries(values).map(([configKey, configValue]) => [
      configKey,
      { configKey, configValue },
    ]),
  ) as AppConfig;

/** The default configuration in a copy of its own. */
export const getConfig = (): AppConfig => configTable(copyOf(defaultConfiguration));

export const defServiceConfig: Readonly<ServiceConfig> = parameters.absent;
