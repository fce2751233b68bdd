const silenced = ["info", "log", "assert", "warn", "debug", "error", "time", "timeEnd"] as const;

/** A released app writes nothing to the phone's log: replies and members' data pass through it. */
export function silenceConsole() {
  for (const name of silenced) console[name] = () => {};
}
