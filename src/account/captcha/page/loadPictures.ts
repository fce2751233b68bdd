import type { Captcha, Pictures } from "./types";

/** Fetches the pictures of a captcha, and puts a shuffled background in order. */
export function loadPictures(captcha: Captcha): Promise<Pictures> {
  const room = { width: 300, height: 180 };
  const load = (source: string | undefined) =>
    new Promise<HTMLImageElement | undefined>((resolve) => {
      if (!source) return resolve(undefined);
      const image = new Image();
      image.draggable = false;
      image.onload = () => resolve(image);
      // The member sees that something is missing, and can ask for another captcha.
      image.onerror = () => resolve(undefined);
      image.src = source;
    });

  return Promise.all([load(captcha.backgroundImage), load(captcha.templateImage)]).then(
    (images) => {
      const image = images[0];
      const width = captcha.backgroundImageWidth || image?.naturalWidth || room.width;
      const height = captcha.backgroundImageHeight || image?.naturalHeight || room.height;
      const scale = Math.min(room.width / width, room.height / height);

      const canvas = document.createElement("canvas");
      canvas.width = width;
      canvas.height = height;
      canvas.style.width = `${width * scale}px`;
      canvas.style.height = `${height * scale}px`;
      const brush = canvas.getContext("2d");
      const shuffle = captcha.data?.shuffle;
      if (image && brush && shuffle) {
        const tileWidth = width / shuffle.x;
        const tileHeight = height / shuffle.y;
        const cutWidth = image.naturalWidth / shuffle.x;
        const cutHeight = image.naturalHeight / shuffle.y;
        shuffle.pos.forEach((tile, place) => {
          brush.drawImage(
            image,
            (tile % shuffle.x) * cutWidth,
            Math.floor(tile / shuffle.x) * cutHeight,
            cutWidth,
            cutHeight,
            (place % shuffle.x) * tileWidth,
            Math.floor(place / shuffle.x) * tileHeight,
            tileWidth,
            tileHeight,
          );
        });
      } else if (image && brush) brush.drawImage(image, 0, 0, width, height);

      return {
        width: width * scale,
        height: height * scale,
        background: canvas,
        template: images[1],
        scale,
      };
    },
  );
}
