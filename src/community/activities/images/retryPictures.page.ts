const loaded = "data-activity-image-loaded";
const tried = "data-minio-domains-attempted";

const settle = (picture: Element): void => picture.setAttribute(loaded, "true");

/** Where a picture may still be found; nothing when it has been tried everywhere. */
function nextAddress(picture: HTMLImageElement, hosts: readonly string[]): string | undefined {
  let failed: URL;
  try {
    failed = new URL(picture.currentSrc || picture.getAttribute("src") || "", document.baseURI);
  } catch {
    return undefined;
  }
  if (!hosts.includes(failed.origin)) return undefined;
  const attempted = new Set((picture.getAttribute(tried) ?? "").split("|").filter(Boolean));
  attempted.add(failed.origin);
  const next = hosts.find((host) => !attempted.has(host));
  if (!next) return undefined;
  picture.setAttribute(tried, Array.from(attempted).join("|"));
  return next + failed.pathname + failed.search + failed.hash;
}

/**
 * Tries a page's failing pictures on the storage's other hosts, and marks those that have come or
 * are given up. It has to stand in the page's head: errors that come before it are lost.
 */
export function retryPictures(hosts: readonly string[]): void {
  const follow = (event: "load" | "error", act: (picture: HTMLImageElement) => void) =>
    document.addEventListener(
      event,
      ({ target }) => {
        if (target instanceof HTMLImageElement) act(target);
      },
      true,
    );
  follow("load", settle);
  follow("error", (picture) => {
    const next = nextAddress(picture, hosts);
    if (!next) return settle(picture);
    picture.removeAttribute(loaded);
    picture.removeAttribute("srcset");
    picture.src = next;
  });

  const look = () => {
    for (const picture of Array.from(document.images)) {
      if (picture.complete) settle(picture);
      else picture.removeAttribute(loaded);
    }
  };
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", look);
  else look();
}
