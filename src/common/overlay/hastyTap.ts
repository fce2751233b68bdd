import { useLayoutEffect } from "react";
import { createListeners } from "../logic/listeners";

// The one rule for hasty taps: when something else has come under the finger, the place of the last
// touch is covered until 550 ms after that touch, as a second one is still meant for what was there
// before. What comes or goes without a touch covers everything for a moment.
//
// Screens, popups and panels keep to it by themselves; what opens within a page calls `useTapCover`.

/** How long after the first a hasty second tap may follow. */
const secondTap = 550;
/** How long a tap may still be meant for what has come or gone by itself, or with a spinner. */
const reaction = 300;

export interface Place {
  x: number;
  y: number;
}

const nowhere: Place = { x: -1000, y: -1000 };

let touched = nowhere;
/** Until when a second tap may follow. */
let touchLasts = 0;

/** What is covered: the surroundings of a place, or everything. */
let cover: Place | "everything" | undefined;
let coverLasts = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = createListeners();

export const currentCover = (): typeof cover => cover;
export const subscribeCover = listeners.add;

export const noteTouch = (place: Place): void => {
  touched = place;
  touchLasts = Date.now() + secondTap;
};

/** After a press that may be repeated at once, as that of a back key. */
export const forgetTouch = (): void => noteTouch(nowhere);

const uncoverAt = (moment: number) => {
  clearTimeout(timer);
  timer = setTimeout(() => {
    cover = undefined;
    listeners.tellAll();
  }, moment - Date.now());
};

const lay = (over: typeof cover, until: number) => {
  cover = over;
  coverLasts = until;
  uncoverAt(until);
  listeners.tellAll();
};

/** Something else has come under the finger. */
export const coverTouched = (): void => {
  const now = Date.now();
  if (now < touchLasts) lay(touched, touchLasts);
  else lay("everything", now + reaction);
};

/** A spinner has kept taps off by itself. What changes upon the answer still does so by the last touch. */
export const coverAfterSpinner = (): void => {
  const until = Date.now() + reaction;
  touchLasts = Math.max(touchLasts, until);
  lay(touched, until);
};

/** For what opens and closes within a page, as a filter does. */
export const useTapCover = (open: unknown = true): void =>
  useLayoutEffect(() => {
    if (!open) return;
    coverTouched();
    return coverTouched;
  }, [open]);

/** A touch that begins on the cover ends on it. */
export const holdCover = (): void => clearTimeout(timer);

/** A browser presses what lies under the finger only once that has left. */
export const releaseCover = (): void => uncoverAt(Math.max(coverLasts, Date.now() + 50));
