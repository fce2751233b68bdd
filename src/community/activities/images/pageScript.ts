import { pageCall } from "@/common/webpage/pageText";

/**
 * Tries a page's failing pictures on the storage's other hosts, and marks those that have come or
 * are given up. It has to stand in the page's head: errors that come before it are lost.
 */
const retryPictures = `function (hosts) {
  var mark = "data-activity-image-loaded";
  var tried = "data-minio-domains-attempted";
  var settle = function (picture) { picture.setAttribute(mark, "true"); };

  var nextAddress = function (picture) {
    var failed = new URL(picture.currentSrc || picture.getAttribute("src"), document.baseURI);
    if (hosts.indexOf(failed.origin) < 0) return "";
    var attempted = (picture.getAttribute(tried) || "").split("|").filter(Boolean);
    if (attempted.indexOf(failed.origin) < 0) attempted.push(failed.origin);
    var next = hosts.filter(function (host) { return attempted.indexOf(host) < 0; })[0];
    if (!next) return "";
    picture.setAttribute(tried, attempted.join("|"));
    return next + failed.pathname + failed.search + failed.hash;
  };

  document.addEventListener("load", function (event) {
    if (event.target.nodeName === "IMG") settle(event.target);
  }, true);
  document.addEventListener("error", function (event) {
    var picture = event.target;
    if (picture.nodeName !== "IMG") return;
    var next = "";
    try {
      next = nextAddress(picture);
    } catch (error) {
      // An address that can't be read has no other host.
    }
    if (!next) return settle(picture);
    picture.removeAttribute(mark);
    picture.removeAttribute("srcset");
    picture.src = next;
  }, true);

  var look = function () {
    Array.prototype.forEach.call(document.images, function (picture) {
      if (picture.complete) settle(picture);
      else picture.removeAttribute(mark);
    });
  };
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", look);
  else look();
}`;

export const pictureRetryScript = (hosts: readonly string[]): string =>
  pageCall(retryPictures, hosts);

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
