import { list, name, record, text } from "@/common/logic/shape";
import { configTable, defaultConfiguration } from "./defaults";
import { replaceCdn } from "./hosts";
import { sections } from "./sections";
import type { AppConfig, Configuration } from "./types";

/** Base64 to text. Bytes that are no UTF-8 stand for one character each. */
export function decodeText(base64: string): string {
  const bytes = atob(base64);
  const escaped = bytes.replace(
    /[%\x80-\xff]/g,
    (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, "0")}`,
  );
  try {
    return decodeURIComponent(escaped);
  } catch {
    return bytes;
  }
}

const settings = list(record({ configKey: name.needed, configValue: text.needed }));

/** What arrives under the configuration keys, as screens may rely on it; see `sections.ts`. */
export function readSections(received: Record<string, unknown>): AppConfig {
  const values = Object.fromEntries(
    Object.entries(sections).map(([key, section]) => [key, section.read(received[key])]),
  ) as Configuration;
  const { app_config, site_config } = values;
  const usual = defaultConfiguration;
  const sentHosts = record({}).fit(site_config.upload_cdn);
  return configTable({
    ...values,
    // The left drawer shows the same menu, unless only that one is set.
    app_config:
      app_config.sideMenu === usual.app_config.sideMenu
        ? app_config
        : { ...app_config, zisasa: app_config.sideMenu },
    // Hosts belong to the build: the operator's may not lead pictures elsewhere.
    site_config: {
      ...site_config,
      cdn: usual.site_config.cdn,
      upload_cdn: { ...sentHosts, ...record({}).fit(usual.site_config.upload_cdn) },
    },
  });
}

/** One configuration set as the server sends it. */
export function readConfigSet(base64: string): AppConfig {
  const sent = settings.fit(JSON.parse(decodeText(base64)));
  if (!sent) throw new Error("No list of settings");
  return readSections(
    Object.fromEntries(
      sent.map(({ configKey, configValue }) => [configKey, JSON.parse(replaceCdn(configValue))]),
    ),
  );
}

/** A build with a configuration of its own takes its look and its invite code from there. */
export function withSiteSet(general: AppConfig, site: AppConfig): AppConfig {
  const { promoteCodeConfig } = site.common_config.configValue;
  const { common_config } = general;
  return {
    ...general,
    app_config: site.app_config,
    common_config: promoteCodeConfig?.defPromoteCode
      ? { ...common_config, configValue: { ...common_config.configValue, promoteCodeConfig } }
      : common_config,
  };
}
