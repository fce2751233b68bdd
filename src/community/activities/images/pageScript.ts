import { pageCall } from "@/common/webpage/pageText";
import type { retryPictures } from "./retryPictures.page";
import bundle from "./retryPictures.page.json";

export const pictureRetryScript = (hosts: readonly string[]): string =>
  pageCall<typeof retryPictures>(bundle, hosts);

/** A picture that is still to come is a grey block with a light band running over it. */
export const pictureLoadingStyle = `
img:not([data-activity-image-loaded="true"]) {
  min-height: 120px !important;
  background-color: #eeeeee !important;
  background-image: linear-gradient(90deg, #eeeeee 25%, #dddddd 37%, #eeeeee 63%) !important;
  background-repeat: no-repeat !important;
  background-size: 400% 100% !important;
  animation: activity-image-loading 1.4s ease infinite !important;
}
@keyframes activity-image-loading {
  0% { background-position: 100% 0 }
  100% { background-position: 0 0 }
}
`;
