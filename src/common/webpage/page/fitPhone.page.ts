/** What a text itself says in pixels; 0 where it says nothing, or a share. */
const pixels = (size: string): number =>
  /^\s*[\d.]+(px)?\s*$/.test(size) ? Number.parseFloat(size) : 0;

/** Beside a long text, a picture in a table would shrink to nothing. */
const pictureShare = 0.3;

function fitPicture(image: HTMLImageElement): void {
  const width = image.style.width || image.getAttribute("width") || "";
  const height = image.style.height || image.getAttribute("height") || "";
  // The styles give it back its shape; a dot that is drawn out to a line has none.
  if (pixels(height)) image.style.maxHeight = `${pixels(height)}px`;
  const wanted = width || height ? pixels(width) : image.naturalWidth;
  if (wanted && image.closest("td, th")) {
    image.style.minWidth = `${Math.min(wanted, window.innerWidth * pictureShare)}px`;
  }
}

/** The styles know these. Each goes further than the one before, the last breaks numbers. */
const squeezes = [
  "cells",
  "cells pictures",
  "cells pictures letters",
  "cells pictures letters words",
];

function fitAll(): void {
  document.querySelectorAll("img").forEach(fitPicture);
  const edge = document.documentElement.clientWidth + 1;
  let wide = Array.from(document.querySelectorAll("table")).filter(
    (table) => !table.parentElement?.closest("table"),
  );
  for (const table of wide) table.removeAttribute("data-squeeze");
  for (const squeeze of squeezes) {
    wide = wide.filter((table) => table.getBoundingClientRect().right > edge);
    for (const table of wide) table.setAttribute("data-squeeze", squeeze);
  }
}

/**
 * Fits what was written on a wide screen to the phone's: pictures keep their shape, and a table is
 * squeezed only as far as it takes to show all its columns.
 */
export function fitPhone(): void {
  fitAll();
  let pending = 0;
  // Once for all pictures that come together.
  const fitAgain = () => {
    cancelAnimationFrame(pending);
    pending = requestAnimationFrame(fitAll);
  };
  // In the capture phase, so that pictures count.
  window.addEventListener("load", fitAgain, true);
  window.addEventListener("resize", fitAgain);
}
