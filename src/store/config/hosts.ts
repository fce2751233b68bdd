import { defaultConfiguration } from "./defaults";
import { configValue } from "./read";

const placeholder = "|-*replaceCdn*-|";

/** Host of the app's own pictures: the build's, whatever the operator says. */
export const getImgCdn = (): string => defaultConfiguration.site_config.cdn;

/** Operators write a placeholder where an address begins with the picture host. */
export const replaceCdn = <T>(text: T): T =>
  typeof text === "string" ? (text.split(placeholder).join(getImgCdn()) as T) : text;

/** Hosts of uploaded pictures of one storage kind. */
export function getUploadCdnByUrl(kind = "qiniu"): string[] {
  const { upload_cdn, cdn } = configValue("site_config");
  const hosts = upload_cdn ?? cdn;
  const domains =
    typeof hosts === "string" ? (kind === "qiniu" ? hosts : "") : hosts?.[kind]?.domains;
  return domains ? domains.split(",") : [];
}
