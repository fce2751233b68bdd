/*
 * Answers for React Native's native modules through a proxy that makes a module when its name is
 * first read and then keeps it. A name without Android source gives null, and a problem report
 * unless it is in the optional list. Members in played give the answers the app works with; other
 * members become functions that return undefined, or an empty object for getConstants. Callbacks
 * go through later, so a caller's own code finishes before its answer comes.
 */
import { hasNative } from "./installed";

/** The phone's window, between a status bar and three buttons. */
export const windowSize = { width: 375, height: 812 };
/**
 * These lie inside windowSize: 812 less 24 and 48 leaves a height of 740 between the bars.
 */
export const insets = { top: 24, right: 0, bottom: 48, left: 0 };

/** React Native and Expo look whether these are there. */
const optional = [
  "AccessibilityManager",
  "EXDevLauncher",
  "ExpoGo",
  "FrameRateLogger",
  "KeyboardObserver",
  "LinkingManager",
  "PlatformLocalStorage",
  "RNC_AsyncSQLiteDBStorage",
  "RNVectorIconsManager",
  "RNVectorIconsModule",
];

type Members = Record<string, unknown>;

type Done = (...answer: unknown[]) => void;
/**
 * Uses Node's own timer, not those that the phone keeps for the app, so stopping the phone doesn't
 * cancel an answer that is due.
 */
const later = (done: Done, ...answer: unknown[]) => void setTimeout(done, 0, ...answer);

type Animation = { iterations?: number; toValue?: number };

interface System {
  /** "active" for an app in front, else "background". */
  appState(): string;
  /**
   * A rejection reaches the app, since openURL is this very function.
   */
  openLink(link: string): Promise<void>;
  measureInWindow: unknown;
}

/** React Native's modules, as far as the app needs an answer of them. */
export function nativeModules(report: (problem: string) => void, system: System) {
  // Belongs to one call of nativeModules, so each started phone begins with an empty storage.
  const stored = new Map<string, string>();
  // Physical pixels: 375 by 812 points at scale 2 make 750 by 1624, and 320 dpi is twice Android's
  // base of 160.
  const window = {
    width: 2 * windowSize.width,
    height: 2 * windowSize.height,
    scale: 2,
    fontScale: 1,
    densityDpi: 320,
  };
  const played: Record<string, Members> = {
    NativePerformanceCxx: { now: () => performance.now() },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: { measureInWindow: system.measureInWindow },
    PlatformConstants: {
      getConstants: () => ({
        reactNativeVersion: { major: 0, minor: 85, patch: 3 },
        Version: 35,
        Release: "15",
        Model: "Practice 1",
        uiMode: "normal",
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window },
      }),
    },
    AppState: {
      getConstants: () => ({ initialAppState: system.appState() }),
      getCurrentAppState: (done: Done) => later(done, { app_state: system.appState() }),
    },
    IntentAndroid: { openURL: system.openLink },
    ExceptionsManager: {
      // The list of components around the failed one is long.
      reportException: ({ message }: { message: string }) =>
        report(message.split("\n").slice(0, 5).join("\n")),
    },
    NativeAnimatedModule: {
      // One that repeats without end never ends here either.
      startAnimatingNode(_id: number, _node: number, config: Animation, done: Done) {
        // Jumps to the end with no steps between: the callback gets toValue as the final value.
        if (config.iterations !== -1) later(done, { finished: true, value: config.toValue });
      },
      getValue: (_node: number, done: Done) => later(done, 0),
    },
    RNCAsyncStorage: {
      multiGet(keys: string[], done: Done) {
        // An unknown key keeps its pair, with null as the value, so the answer has the order and
        // length of the question.
        const pairs = keys.map((key) => [key, stored.get(key) ?? null]);
        // The first argument is the place for an error; null means success.
        later(done, null, pairs);
      },
      multiSet(pairs: [string, string][], done: Done) {
        for (const [key, value] of pairs) stored.set(key, value);
        later(done, null);
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) stored.delete(key);
        later(done, null);
      },
      getAllKeys: (done: Done) => later(done, null, [...stored.keys()]),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: "wifi", isConnected: true, isInternetReachable: true }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...windowSize } },
      }),
    },
  };
  const made = new Map<string, Members | null>();
  const make = (name: string): Members | null => {
    // hasNative searches Kotlin and Java sources only, so names with the C++ ending pass without
    // it.
    if (!name.endsWith("Cxx") && !hasNative(name)) {
      if (!optional.includes(name)) report(`no native module ${name}`);
      return null;
    }
    return new Proxy(played[name] ?? {}, {
      get: (members, key: string) =>
        members[key] ?? (() => (key === "getConstants" ? {} : undefined)),
    });
  };
  return new Proxy({} as Record<string, Members | null>, {
    get(_, name: string) {
      // null is a kept answer too, so an absent module is searched for and reported just once.
      if (!made.has(name)) made.set(name, make(name));
      return made.get(name);
    },
  });
}
