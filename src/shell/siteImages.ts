import { candidateAddresses } from "@/common/logic/imageHosts";
import { getPortraitsConfig } from "@/store/config/hosts";
import { configValue, useConfig } from "@/store/config/read";
import type { SiteConfig } from "@/store/config/types";
import { type HostedImage, hostedImage, type ImageKind, portraitUrl } from "./imageUrls";

/** Folders of the picture host, which `useConfig("site_config").cdn` names. */
export const lotteryPictures = (cdn: string, folder: string | undefined): string =>
  `${cdn}/${folder || "app/lottery_images/"}`;
export const templatePictures = (cdn: string): string => `${cdn}/app/template`;
export const gamePictures = (cdn: string): string => `${cdn}/app/dsf_game`;
export const bankPictures = (cdn: string): string => `${cdn}/bank_icon`;

export const logoUrl = ({ cdn, project_name, app_logo }: SiteConfig): string => {
  const file = app_logo?.[0]?.url;
  return file ? `${cdn}/project/${project_name}/${file}` : "";
};

/** The operator's logo, which also stands where a picture is missing. */
export const useLogoUrl = (): string => logoUrl(useConfig("site_config"));

const site = (): SiteConfig => configValue("site_config");

/** Where an uploaded picture lies, for `DomainFallbackImage`. */
export const _getUploadCdnAndParseCdnImageUrlByUrl = (
  stored?: string | null,
  kind?: ImageKind,
): HostedImage => hostedImage(site(), stored, kind);

/**
 * The one address of a stored picture, for web pages: they can't try one host after another. A whole
 * address that somebody wrote stays as it is.
 */
export const pageImageUrl = (stored: string): string => {
  if (/^https?:/i.test(stored) && !stored.includes("@,@")) return stored;
  const { uploadCdn, urlMainProcessed } = hostedImage(site(), stored);
  return candidateAddresses(urlMainProcessed, uploadCdn)[0] || urlMainProcessed;
};

/** The same for a member's portrait, which may be one of the built-in ones. */
export const _getPortraitsParseCdnImageUrl = (
  stored?: string | null,
  kind: ImageKind = "minHeadImage",
): HostedImage => {
  const { uploadCdn, urlMainProcessed } = hostedImage(site(), stored, kind);
  return { uploadCdn, urlMainProcessed: portraitUrl(urlMainProcessed, getPortraitsConfig()) };
};

/** The addresses of an uploaded picture in full size, for `PictureViewer`. */
export function uploadedPicture(stored: string | undefined): string[] {
  const { uploadCdn, urlMainProcessed } = hostedImage(site(), stored, "maxGdImage");
  return candidateAddresses(urlMainProcessed, uploadCdn);
}
