export const delay = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The last thing that a press waits for after a success, where its button stays in view: a hasty
 * second tap is still about what has just been done.
 */
export const secondTapOver = (): Promise<void> => delay(800);

/** Waits for work that goes on by itself: until it has ended or failed, and never longer than `ms`. */
export const waitAtMost = (ms: number, work: Promise<unknown>): Promise<void> =>
  Promise.race([work, delay(ms)]).then(
    () => undefined,
    () => undefined,
  );

/**
 * Runs at once when the last run is at least `interval` ago. A call that comes sooner replaces the
 * waiting one and runs `interval` later, so the last call of a burst always counts.
 */
export function throttle<Args extends unknown[]>(
  interval: number | undefined,
  run: (...args: Args) => void,
): (...args: Args) => void {
  const gap = interval || 500;
  let last: number | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    const now = Date.now();
    if (last === undefined || now >= last + gap) {
      last = now;
      run(...args);
      return;
    }
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      last = now;
      run(...args);
    }, gap);
  };
}

/** Runs the last call of a burst, `wait` after it. */
export function debounce<Args extends unknown[]>(
  wait: number,
  run: (...args: Args) => void,
): (...args: Args) => void {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    clearTimeout(waiting);
    waiting = setTimeout(() => run(...args), wait);
  };
}

/**
 * For presses that send money, a form or a grab: while one run is under way, waits included,
 * further calls do nothing and resolve with nothing.
 */
export function once<Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result> | Result,
): (...args: Args) => Promise<Result | undefined> {
  let running = false;
  return async (...args) => {
    if (running) return undefined;
    running = true;
    try {
      return await run(...args);
    } finally {
      running = false;
    }
  };
}

/**
 * Takes a row out of its list. The next one moves to its place, and a hasty second tap must not take
 * that one, too.
 */
export const takeOut = once(async (remove: () => void) => {
  remove();
  await delay(300);
});

/** The same for each key apart: while a run is under way, only others with its key do nothing. */
export function oncePer<Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result>,
  keyOf: (...args: Args) => string,
): (...args: Args) => Promise<Result | undefined> {
  const running = new Set<string>();
  return async (...args) => {
    const key = keyOf(...args);
    if (running.has(key)) return undefined;
    running.add(key);
    try {
      return await run(...args);
    } finally {
      running.delete(key);
    }
  };
}

/**
 * For questions whose answers may overtake each other. Ask for a turn with every question; an answer
 * counts unless one to a later question has counted before it.
 */
export function inOrder(): () => () => boolean {
  let asked = 0;
  let counted = 0;
  return () => {
    const turn = ++asked;
    return () => {
      if (turn < counted) return false;
      counted = turn;
      return true;
    };
  };
}
