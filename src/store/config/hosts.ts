import { defaultConfiguration } from "./defaults";
import { configValue } from "./read";
import { uploadHostList } from "./uploadHosts";

const placeholder = "|-*replaceCdn*-|";

/** Host of the app's own pictures: the build's, whatever the operator says. */
export const getImgCdn = (): string => defaultConfiguration.site_config.cdn;

/** Operators write a placeholder where an address begins with the picture host. */
export const replaceCdn = <T>(text: T): T =>
  typeof text === "string" ? (text.split(placeholder).join(getImgCdn()) as T) : text;

/** Hosts of uploaded pictures of one storage kind. */
export const getUploadCdnByUrl = (kind?: string): string[] =>
  uploadHostList(configValue("site_config"), kind);

/** How the built-in portraits are named and how many there are. */
export const getPortraitsConfig = (): { prefix: string; limit: number } => {
  const { prefix, limit } = configValue("portraits_config") ?? {};
  return {
    prefix: prefix || "",
    limit: /^[1-9]\d{0,2}$/.test(String(limit)) ? Number(limit) : 60,
  };
};
