import type { SiteConfig, UploadHosts } from "./types";

/** Hosts of uploaded pictures by storage kind. A bare text names those of the first kind. */
export const uploadHosts = (site: Partial<SiteConfig>): Record<string, UploadHosts | undefined> => {
  const hosts = site.upload_cdn ?? site.cdn ?? {};
  return typeof hosts === "string" ? { qiniu: { domains: hosts, paramType: "query" } } : hosts;
};

export const uploadHostList = (site: Partial<SiteConfig>, kind = "qiniu"): string[] => {
  const domains = uploadHosts(site)[kind]?.domains;
  return domains ? domains.split(",") : [];
};
