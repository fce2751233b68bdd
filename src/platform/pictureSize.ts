export interface PictureSize {
  width: number;
  height: number;
}

/** Hands on how large a picture is by itself, which its view on a phone tells as soon as it has loaded. */
export const withOwnSize = (
  _address: string,
  told: PictureSize,
  use: (size: PictureSize) => void,
): void => use(told);
