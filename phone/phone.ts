import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import vm from "node:vm";
import { name } from "../app.json";
import { practiceOrigin } from "../src/platform/practiceOrigin";
import { expoGlobal } from "./expo";
import { createFabric } from "./fabric";
import { hasNative } from "./installed";
import { createLayout } from "./layout";
import { nativeModules } from "./nativeModules";

const folder = "dist-phone/_expo/static/js/android";
const [file = ""] = readdirSync(folder);
export const bundle = join(folder, file);
const script = new vm.Script(readFileSync(bundle, "utf8"), { filename: file });
const layout = createLayout();

type Timer = NodeJS.Timeout | number;

/** What Node's engine has and a phone's doesn't. */
const lacking = [
  "DisplayNames",
  "ListFormat",
  "Locale",
  "PluralRules",
  "RelativeTimeFormat",
  "Segmenter",
];

/** Views that React Native makes in C++. */
const ownViews = /^RCT(Raw|Virtual)Text$|^ViewManagerAdapter_/;

/**
 * Starts the app's Android bundle in an engine that holds nothing but the language, as a phone's
 * does, with this folder as its native side.
 */
export async function startPhone(server: string, secrets: Record<string, string> = {}) {
  const problems = new Set<string>();
  const report = (problem: string) => void problems.add(problem);
  const hasView = (view: string) => ownViews.test(view) || hasNative(view);
  const fabric = createFabric(report, hasView, await layout);
  let waiting = 0;
  const ask = async (url: string, request: RequestInit) => {
    waiting += 1;
    try {
      return await fetch(url.replace(practiceOrigin, server), request);
    } finally {
      waiting -= 1;
    }
  };

  /** Parts of the app that the native side calls. */
  const called = new Map<string, () => { emit(event: string, value: object): void }>();
  /** A keyboard that takes up the window's lower part. */
  const keyboard = { screenX: 0, screenY: 512, width: 375, height: 252 };

  /** What the phone tells of itself: of its keyboard, its back key and the app in front. */
  const tell = (event: string, value: object = {}) =>
    called.get("RCTDeviceEventEmitter")?.().emit(event, value);

  /** What has left the app. Beside the browser the phone has one payment app. */
  const opened: string[] = [];
  const openLink = async (link: string) => {
    if (!/^(https?|alipays):/.test(link)) throw new Error(`No app opens ${link}`);
    opened.push(link);
  };

  let appState = "active";
  const setAppState = (state: string) => {
    appState = state;
    tell("appStateDidChange", { app_state: state });
  };
  let reloads = 0;

  const timers = new Set<Timer>();
  const timed =
    (start: typeof setTimeout | typeof setInterval) =>
    (step: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) => {
      const timer = start(step, delay, ...values);
      timers.add(timer);
      return timer;
    };
  const stopTimer = (timer?: Timer) => clearTimeout(timer);
  const startTimer = timed(setTimeout);

  const phone = vm.createContext({
    console: Object.fromEntries(
      ["log", "info", "warn", "error", "debug"].map((kind) => [kind, () => {}]),
    ),
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: called.set.bind(called),
    nativePerformanceNow: () => performance.now(),
    setTimeout: startTimer,
    setInterval: timed(setInterval),
    clearTimeout: stopTimer,
    clearInterval: stopTimer,
    requestAnimationFrame: (step: (time: number) => void) =>
      startTimer(() => step(performance.now()), 16),
    cancelAnimationFrame: stopTimer,
    TextEncoder,
    btoa,
    atob,
    nativeFabricUIManager: fabric.manager,
    nativeModuleProxy: nativeModules(report, {
      openLink,
      appState: () => appState,
      measureInWindow: fabric.manager.measureInWindow,
    }),
    expo: {
      ...expoGlobal(report, secrets, ask),
      reloadAppAsync: async () => {
        if (appState !== "active") throw new Error("No window is in front");
        reloads += 1;
      },
    },
  });
  vm.runInContext(`for (const name of ${JSON.stringify(lacking)}) delete Intl[name]`, phone);
  script.runInContext(phone);
  const draw = (rootTag: number) =>
    phone.RN$AppRegistry.runApplication(name, { rootTag, initialProps: {}, fabric: true }, 1);
  draw(1);

  const find = (testId: string) => fabric.all().find(({ props }) => props.testID === testId);
  const send = (testId: string, event: string, payload?: object) => {
    const view = find(testId);
    if (!view) throw new Error(`Nothing on the phone is called ${testId}`);
    fabric.send(view, event, payload);
  };
  const isBusy = () => waiting > 0 || find("loading-view") || find("overlay-mask");
  return {
    problems,
    pages: fabric.pages,
    lost: fabric.display.lost,
    opened,
    reloads: () => reloads,
    leave: () => setAppState("background"),
    comeBack: () => setAppState("active"),
    /** As after another font size, display size or language. */
    drawAgain() {
      phone.RN$stopSurface(1);
      draw(11);
    },
    shows: (testId: string) => find(testId) !== undefined,
    isInView(testId: string) {
      const view = find(testId);
      return view !== undefined && fabric.display.isInView(view);
    },
    secrets,
    screens: () => fabric.all().filter(({ name }) => name === "RNSScreen").length,
    pressBack: () => tell("hardwareBackPress"),
    press: (testId: string) => send(testId, "topClick"),
    /** A finger presses the view at this place of the window. */
    async tap(testId: string, pageX: number, pageY: number) {
      const touch = { pageX, pageY, touches: [], changedTouches: [] };
      send(testId, "topTouchStart", touch);
      await new Promise((resolve) => setTimeout(resolve, 100));
      send(testId, "topTouchEnd", touch);
    },
    propsOf: (testId: string) => find(testId)?.props,
    /** The cursor goes into a field, and the keyboard opens. */
    focus(testId: string) {
      send(testId, "topFocus", {});
      tell("keyboardDidShow", { endCoordinates: keyboard });
    },
    testIds: () => fabric.all().map(({ props }) => String(props.testID)),
    type: (testId: string, text: string) => send(testId, "topChange", { text, eventCount: 1 }),
    /** Fields that the keyboard covers while it is open. */
    async coveredFields() {
      tell("keyboardDidShow", { endCoordinates: keyboard });
      await new Promise((resolve) => setTimeout(resolve, 30));
      const covered = fabric.fieldsWithoutRoom(keyboard.height);
      tell("keyboardDidHide");
      return covered.map(({ props }) => props.testID ?? props.placeholder);
    },
    /** Until nothing has been loading for a while. */
    async rest() {
      for (let calm = 0; calm < 10; calm += 1) {
        await new Promise((resolve) => setTimeout(resolve, 15));
        if (isBusy()) calm = 0;
      }
    },
    stop() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
