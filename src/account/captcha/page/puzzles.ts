import { addElement, setSize } from "./element";
import { followSlider, followTaps } from "./gestures";
import type { DragEffect } from "./kinds";
import type { Behaviour, Pictures } from "./types";

/** Of the slider, and of the card's pictures. */
const SLIDER_WIDTH = 300;

interface Puzzle {
  /** Where the slider or the button goes. */
  stage: HTMLElement;
  picture: HTMLElement;
  pictures: Pictures;
  onDone: (behaviour: Behaviour) => void;
}

const none = { width: 0, height: 0 };

/** Puts up the part of the picture that moves. Answers with how a distance moves it. */
function addMovingPart({ picture, pictures }: Puzzle, effect: DragEffect, travel: number) {
  const { template, scale } = pictures;
  const turn = (part: HTMLElement) => (distance: number) => {
    part.style.transform = `rotate(${distance / travel}turn)`;
  };
  if (effect === "turnAll") {
    picture.classList.add("round");
    return { size: none, move: turn(pictures.background) };
  }
  if (effect === "uncover") {
    const cover = addElement(picture, "cover");
    const move = (distance: number) => {
      cover.style.left = `${distance}px`;
    };
    return { size: none, move };
  }

  const piece = addElement(picture, "piece");
  const size = template
    ? { width: template.naturalWidth * scale, height: template.naturalHeight * scale }
    : none;
  setSize(piece, size);
  if (template) piece.appendChild(template);
  if (effect === "turnPiece") {
    piece.style.left = `${(pictures.width - size.width) / 2}px`;
    piece.style.top = `${(pictures.height - size.height) / 2}px`;
    return { size, move: turn(piece) };
  }
  if (effect === "wrap" && template) {
    // What leaves the picture on the right comes back on the left.
    const again = template.cloneNode() as HTMLImageElement;
    again.style.left = "-100%";
    piece.appendChild(again);
  }
  const move = (distance: number) => {
    piece.style.transform = `translateX(${distance}px)`;
  };
  return { size, move };
}

export function showSlider(puzzle: Puzzle, effect: DragEffect): void {
  const travel = effect === "uncover" ? 245 : 242;
  const { size, move } = addMovingPart(puzzle, effect, travel);
  const slider = addElement(puzzle.stage, "slider");
  const trail = addElement(slider, "trail");
  const button = addElement(slider, "button");
  button.style.width = `${SLIDER_WIDTH - travel}px`;

  const follow = (distance: number) => {
    button.style.transform = `translateX(${distance}px)`;
    trail.style.width = `${distance + (SLIDER_WIDTH - travel) / 2}px`;
    move(distance);
  };
  const { width, height } = puzzle.pictures;
  const turns = effect === "turnPiece" || effect === "turnAll";
  followSlider(button, travel, follow, (gesture) =>
    puzzle.onDone({
      ...gesture,
      // The platform reads an angle as a share of the whole way.
      width: turns ? travel : width,
      height,
      pieceWidth: size.width,
      pieceHeight: size.height,
    }),
  );
}

/** Without a number of taps, a button ends the captcha. */
export function showTaps({ stage, picture, pictures, onDone }: Puzzle, needed: number): void {
  const control = addElement(stage, needed ? "steps" : "confirm", needed ? "" : "确定");
  for (let step = 0; step < needed; step++) addElement(control, "step");

  const taps = followTaps(picture, (x, y, count) => {
    const mark = addElement(picture, "mark", `${count}`);
    mark.style.left = `${x}px`;
    mark.style.top = `${y}px`;
    control.classList.add("ready");
    control.children[count - 1]?.classList.add("done");
    if (count === needed) finish();
  });
  const finish = () => {
    const gesture = taps.end();
    if (!gesture) return;
    const { width, height } = pictures;
    onDone({ ...gesture, width, height, pieceWidth: 0, pieceHeight: 0 });
  };
  if (!needed) control.addEventListener("click", finish);
}
