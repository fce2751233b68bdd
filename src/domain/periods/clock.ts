import { createListeners } from "@/common/logic/listeners";
import { inForeground } from "@/common/logic/poll";

/**
 * One clock for the whole app. It runs while at least one screen holds it and the app is in front: it
 * tells its listeners each new second and asks the server for the time now and then. What a second
 * changes is up to the listener, so that a tick redraws a few digits and not a screen.
 */
export interface ClockParts {
  /** Asks the server for its time; nothing when it gave none. */
  ask(): Promise<number | undefined>;
  /** Takes over the server's time, from an answer to a question `trip` milliseconds ago. */
  set(serverTime: number, trip: number): void;
  /** The server clock by the last answer, 0 before the first one. */
  read(): number;
}

export interface Clock {
  /** The time of the last tick: everything drawn within a second shows the same one. */
  now(): number;
  subscribe(listener: () => void): () => void;
  /** Keeps the clock running until the returned function is called. */
  hold(): () => void;
}

const second = 1000;
const askEvery = 20_000;

export function createClock(parts: ClockParts): Clock {
  const listeners = createListeners();
  let holders = 0;
  let stop: (() => void) | undefined;
  let time = 0;
  let asked = 0;
  let answered = 0;
  let run = 0;
  let tickTimer: ReturnType<typeof setTimeout> | undefined;

  function tick() {
    clearTimeout(tickTimer);
    const now = parts.read();
    // The next tick falls on the server's next full second, when periods open and close.
    tickTimer = setTimeout(tick, second - (now % second));
    if (now === time) return;
    time = now;
    listeners.tellAll();
  }

  async function askServer(ofRun: number) {
    asked += 1;
    const question = asked;
    const sent = performance.now();
    const serverTime = await parts.ask().catch(() => undefined);
    // A late answer to an older question would set the clock back; one after the stop, start it.
    if (!serverTime || ofRun !== run || question < answered) return;
    answered = question;
    parts.set(serverTime, performance.now() - sent);
    tick();
  }

  function start() {
    run += 1;
    const thisRun = run;
    const ask = () => askServer(thisRun);
    if (parts.read() > 0) tick();
    void ask();
    const askTimer = setInterval(ask, askEvery);
    return () => {
      run += 1;
      clearTimeout(tickTimer);
      clearInterval(askTimer);
    };
  }

  return {
    now: () => time,
    subscribe: listeners.add,
    hold() {
      holders += 1;
      if (holders === 1) stop = inForeground(start);
      let held = true;
      return () => {
        if (!held) return;
        held = false;
        holders -= 1;
        if (holders === 0) stop?.();
      };
    },
  };
}
