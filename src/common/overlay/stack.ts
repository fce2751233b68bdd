import type { ReactElement } from "react";
import { createListeners } from "../logic/listeners";
import { coverAfterSpinner, coverTouched, forgetTouch } from "./hastyTap";

export type OverlayKey = number;

export interface Overlay {
  key: OverlayKey;
  element: ReactElement;
  /** A spinner that `RT` put up: only `RT` takes it away. */
  mask: boolean;
  /** The app below can be used: a notice, which guards its own place, or a panel that slides away. */
  letsThrough?: boolean;
}

export interface Toast {
  key: number;
  message: string;
}

/** What lies above the screens: oldest first, the last one is on top. */
let overlays: readonly Overlay[] = [];
let toast: Toast | undefined;
let lastKey = 0;
const listeners = createListeners();
/** What the top overlay does when the member touches beside it or presses the back key. */
const closeRequests = new Map<OverlayKey, () => void>();

/** What covers the app. */
export const inFront = (list: readonly Overlay[]): Overlay | undefined =>
  list.findLast(({ letsThrough }) => !letsThrough);

const change = (next: readonly Overlay[]) => {
  const before = inFront(overlays);
  const now = inFront(next);
  overlays = next;
  if (before?.mask && !isOverlayOpen(before.key)) coverAfterSpinner();
  else if (now?.key !== before?.key && !now?.mask) coverTouched();
  listeners.tellAll();
};

export const currentOverlays = (): readonly Overlay[] => overlays;
export const currentToast = (): Toast | undefined => toast;

export const isOverlayOpen = (key: OverlayKey): boolean =>
  overlays.some((overlay) => overlay.key === key);

export const subscribeOverlays = listeners.add;

/**
 * Tells once that an overlay is gone, whoever took it away: an ended login clears the screen, too.
 * Returns what calls this off.
 */
export function whenOverlayGone(key: OverlayKey, told: () => void): () => void {
  const stop = subscribeOverlays(() => {
    if (isOverlayOpen(key)) return;
    stop();
    told();
  });
  return stop;
}

const push = (element: ReactElement, kind: Pick<Overlay, "mask" | "letsThrough">): OverlayKey => {
  const key = ++lastKey;
  change([...overlays, { key, element, ...kind }]);
  return key;
};

export const removeOverlay = (key: OverlayKey): void => {
  if (!isOverlayOpen(key)) return;
  change(overlays.filter((overlay) => overlay.key !== key));
};

/** Draws an overlay anew, in its place. */
export function updateOverlay(key: OverlayKey, element: ReactElement): void {
  const held = overlays.find((overlay) => overlay.key === key);
  if (!held || held.element === element) return;
  change(overlays.map((overlay) => (overlay === held ? { ...held, element } : overlay)));
}

/** What a panel lay over can be pressed while it slides away, unless it comes back. */
export const letThrough = (key: OverlayKey, letsThrough: boolean): void =>
  change(overlays.map((overlay) => (overlay.key === key ? { ...overlay, letsThrough } : overlay)));

/** Those who asked for the spinner and still need it. */
const maskHolders = new Set<symbol>();

const removeMask = () => {
  const held = overlays.find((overlay) => overlay.mask);
  if (held) removeOverlay(held.key);
};

/** There is one spinner for all who ask. Each gets what ends its own need, however often called. */
export function holdMask(element: ReactElement): () => void {
  const holder = Symbol("mask");
  maskHolders.add(holder);
  const held = overlays.find((overlay) => overlay.mask);
  if (held) updateOverlay(held.key, element);
  else push(element, { mask: true });
  return () => {
    if (maskHolders.delete(holder) && maskHolders.size === 0) removeMask();
  };
}

/** Takes the spinner away whoever still waits behind it, as when the login has expired. */
export function dropMask(): void {
  maskHolders.clear();
  removeMask();
}

export const ROVirivir = {
  /** Puts an element above everything. Whoever shows it keeps the key and closes with it. */
  show(element: ReactElement, callback?: () => void): OverlayKey {
    const key = push(element, { mask: false });
    callback?.();
    return key;
  },
  showNotice: (element: ReactElement): OverlayKey =>
    push(element, { mask: false, letsThrough: true }),
  /** Closes this overlay; does nothing when it is gone. Without a key: the newest. */
  hide(key?: OverlayKey): void {
    const target = key ?? overlays.findLast((overlay) => !overlay.mask)?.key;
    if (target !== undefined) removeOverlay(target);
  },
  hideAll(): void {
    change(overlays.filter((overlay) => overlay.mask));
  },
};

export const setToast = (next: Toast | undefined): void => {
  toast = next;
  change(overlays);
};

/** Takes everything away, spinners and toast too: for a start over. */
export function clearOverlays(): void {
  toast = undefined;
  maskHolders.clear();
  change([]);
}

export function setCloseRequest(key: OverlayKey, close: () => void): () => void {
  closeRequests.set(key, close);
  return () => {
    if (closeRequests.get(key) === close) closeRequests.delete(key);
  };
}

/** The back key belongs to the top overlay. One that offers no way out stays, and so does the key. */
export function backKeyOnOverlays(): boolean {
  forgetTouch();
  const top = overlays.at(-1);
  if (!top) return false;
  closeRequests.get(top.key)?.();
  return true;
}
