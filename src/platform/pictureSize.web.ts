import type { PictureSize } from "./pictureSize";

/**
 * Safari tells the size that an SVG is drawn in. A picture that stands on no page has only its own;
 * the browser has it already, and doesn't fetch it again.
 */
export function withOwnSize(
  address: string,
  told: PictureSize,
  use: (size: PictureSize) => void,
): void {
  const picture = new window.Image();
  picture.onload = () => use({ width: picture.naturalWidth, height: picture.naturalHeight });
  picture.onerror = () => use(told);
  picture.src = address;
}
