import { createListeners } from "../logic/listeners";

/** An app that a test puts into the background, in place of `platform/appState`. */
let foreground = true;
const listeners = createListeners();

export const isForeground = () => foreground;

export const onForegroundChange = (changed: (foreground: boolean) => void) =>
  listeners.add(() => changed(foreground));

export const setForeground = (value: boolean) => {
  if (value === foreground) return;
  foreground = value;
  listeners.tellAll();
};

export const whenForeground = (run: () => void) => {
  if (foreground) return run();
  const stop = onForegroundChange(() => {
    stop();
    run();
  });
};
