import type { SiteConfig } from "@/store/config/types";
import { uploadHostList, uploadHosts } from "@/store/config/uploadHosts";

/**
 * Address of a picture that the operator names: as a whole, or by its path in a folder of the picture
 * host. Slashes may stand or be missing where the parts meet.
 */
export const hostedPicture = (cdn: string, path: string, folder = ""): string =>
  /^https?:/i.test(path)
    ? path
    : [cdn, folder, path]
        .map((part) => part.replace(/^\/+|\/+$/g, ""))
        .filter(Boolean)
        .join("/");

/**
 * Addresses of uploaded pictures. The platform stores "address@,@file type@,@storage kind"; each
 * kind of storage has its own hosts and its own way to ask for a thumbnail.
 */
export type ImageKind =
  "minHeadImage" | "maxHeadImage" | "minImageImage" | "minGdImage" | "maxGdImage";

/** What the pictures that fall back from host to host take. */
export type HostedImage = { uploadCdn: string[]; urlMainProcessed: string };

export const splitImageUrl = (site: Partial<SiteConfig>, stored: string | null | undefined) => {
  const [urlMain = "", urlFileType = "", mark] = (stored ?? "").split("@,@");
  const urlCdnMark = mark?.trim().toLowerCase() || "qiniu";
  const urlParamType = uploadHosts(site)[urlCdnMark]?.paramType ?? "query";
  return { urlMain, urlFileType, urlCdnMark, urlParamType };
};

/** Asks the picture host for a thumbnail where the kind is a small one. */
export const sizedImageUrl = (address = "", scheme = "query", kind?: ImageKind): string => {
  if (!address || (kind !== "minHeadImage" && kind !== "minGdImage")) return address;
  if (scheme === "query") {
    return `${address}${address.includes("?") ? "&" : "?"}imageView2/1/w/100/h/100/q/75`;
  }
  return scheme === "path" ? `${address}/ImageView/100x100,q75` : address;
};

export const hostedImage = (
  site: Partial<SiteConfig>,
  stored: string | null | undefined,
  kind?: ImageKind,
): HostedImage => {
  const { urlMain, urlCdnMark, urlParamType } = splitImageUrl(site, stored);
  return {
    uploadCdn: uploadHostList(site, urlCdnMark),
    urlMainProcessed: sizedImageUrl(urlMain, urlParamType, kind),
  };
};

const wholeNumber = /^[1-9]\d*$/;
const builtInPortrait =
  /^((?:(?:[a-z][a-z\d+.-]*:)?\/\/[^/?#]*)?\/pc\/images\/userManagement\/portraits\/)([^/?#]*?)(\.[^./?#]*)?([?#].*)?$/i;

/**
 * The built-in portraits are numbered files. An operator may have a set of its own, under a prefix
 * and of another size; numbers beyond its size start over.
 */
export const portraitUrl = (
  address: string,
  { prefix, limit }: { prefix: string; limit: number },
): string => {
  const parts = builtInPortrait.exec(address);
  if (!parts) return address;
  const [, directory = "", file = "", extension = "", rest = ""] = parts;
  const name =
    wholeNumber.test(file) && Number(file) > limit ? String(Number(file) % limit || 1) : file;
  return `${directory}${prefix ? `${prefix}_` : ""}${name}${extension}${rest}`;
};
