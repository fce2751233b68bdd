/*
 * Prepares a captcha's pictures for the card. Both are loaded side by side, the background is
 * drawn tile by tile onto a canvas, and the canvas is then scaled to the room on the card. The
 * scale is handed out with the shown size, so that picture pixels can be converted into shown
 * ones.
 */
import { setSize } from "./element";
import type { Captcha, Pictures } from "./types";

/** What the card leaves for the picture. */
const room = { width: 300, height: 180 };

/**
 * Never rejects: a missing or failed picture becomes undefined, and the other one is still used.
 */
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

function draw(canvas: HTMLCanvasElement, image: HTMLImageElement, captcha: Captcha): void {
  const brush = canvas.getContext("2d");
  // Without a shuffle the whole picture counts as one tile.
  const { x: columns, y: rows, pos } = captcha.data?.shuffle ?? { x: 1, y: 1, pos: [0] };
  const from = { width: image.naturalWidth / columns, height: image.naturalHeight / rows };
  const to = { width: canvas.width / columns, height: canvas.height / rows };
  // The index is the place to fill, the value the tile to take. With 2 columns, 2 rows and pos [3,
  // 0, 1, 2], place 0 at the top left gets tile 3 from the bottom right.
  pos.forEach((tile, place) => {
    brush?.drawImage(
      image,
      (tile % columns) * from.width,
      Math.floor(tile / columns) * from.height,
      from.width,
      from.height,
      (place % columns) * to.width,
      Math.floor(place / columns) * to.height,
      to.width,
      to.height,
    );
  });
}

/** Fetches the pictures of a captcha, and puts a background that comes in tiles in order. */
export async function loadPictures(captcha: Captcha): Promise<Pictures> {
  const [image, template] = await Promise.all([
    load(captcha.backgroundImage),
    load(captcha.templateImage),
  ]);
  const background = document.createElement("canvas");
  // A size of 0 counts as missing too, which keeps the division for the scale below finite.
  background.width = captcha.backgroundImageWidth || image?.naturalWidth || room.width;
  background.height = captcha.backgroundImageHeight || image?.naturalHeight || room.height;
  if (image) draw(background, image, captcha);

  // The tighter side decides, so proportions hold: 600 by 400 gives 0.45 and is shown as 270 by
  // 180. Smaller pictures are enlarged.
  const scale = Math.min(room.width / background.width, room.height / background.height);
  const size = { width: background.width * scale, height: background.height * scale };
  setSize(background, size);
  return { ...size, background, template, scale };
}
