import { getUploadCdnByUrl } from "@/store/config/hosts";
import { createPictureHosts } from "./createPictureHosts";

/** The hosts of all activity pictures, for as long as the app runs. */
export const pictureHosts = createPictureHosts(() => getUploadCdnByUrl("minio"));
