import { useConfig } from "@/store/config/read";
import { coursePictures } from "../outsideSites";

/** The host that the pictures of the wallet courses lie on. */
export function useHelpPictures(site: keyof typeof coursePictures = "help"): string {
  const { cdn } = useConfig("site_config");
  return coursePictures[site] || cdn;
}
