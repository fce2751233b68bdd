/*
 * Plays the native side of Expo for the app's bundle. The modules proxy makes a module when its
 * name is first read and keeps it, so later reads get the same object. A module exists only if
 * expoSource finds its Android source; members that aren't played here are answered from what that
 * text defines. Requests leave through the caller's send function, and the secure store works
 * directly on the caller's secrets object, so both sides see each change.
 */
import { expoSource } from "./installed";

class EventEmitter {
  addListener = () => ({ remove() {} });
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount = () => 0;
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

type Send = (url: string, request: RequestInit) => Promise<Response>;

/** Requests go to the practice server. */
function fetchClasses(send: Send) {
  class NativeResponse extends SharedObject {
    /**
     * Unset until start has its answer; till then the getters and both body readers give
     * undefined.
     */
    answer?: Response;
    bodyUsed = false;
    redirected = false;
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    get status() {
      return this.answer?.status;
    }
    get url() {
      return this.answer?.url;
    }
    text = () => this.answer?.text();
    arrayBuffer = () => this.answer?.arrayBuffer();
  }
  class NativeRequest extends SharedObject {
    private readonly stop = new AbortController();
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(
      url: string,
      init: { method: string; headers: [string, string][] },
      body?: Uint8Array,
    ) {
      const { method, headers } = init;
      const signal = this.stop.signal;
      // slice copies the bytes at the call, so the app may reuse its buffer afterwards. The signal
      // lets cancel end the request.
      this.response.answer = await send(url, { method, headers, body: body?.slice(), signal });
    }
    cancel = () => this.stop.abort();
  }
  return { NativeRequest, NativeResponse };
}

/** Expo's part of the native side: only what the Android sources define can be called. */
export function expoGlobal(
  report: (problem: string) => void,
  secrets: Record<string, string>,
  send: Send,
) {
  const played: Record<string, object> = {
    NativeModulesProxy: { exportedMethods: {}, modulesConstants: {} },
    ExpoFetchModule: fetchClasses(send),
    ExpoApplication: { nativeApplicationVersion: "1.0.0", nativeBuildVersion: "1" },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets[key] ?? null,
      // The value comes first here, the key second.
      setValueWithKeyAsync: async (value: string, key: string) => {
        secrets[key] = value;
      },
      deleteValueWithKeyAsync: async (key: string) => {
        delete secrets[key];
      },
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (url: string) => url },
  };
  const modules = new Map<string, object | undefined>();
  const make = (name: string) => {
    const source = expoSource(name);
    if (!source) return undefined;
    return new Proxy(Object.assign(new NativeModule(), played[name]), {
      get(module, key) {
        // "in" also finds inherited members, so played ones and the emitter's own win over the
        // source search.
        if (typeof key !== "string" || key in module) return Reflect.get(module, key);
        if (new RegExp(`Function(<.*>)?\\(\\s*"${key}"`).test(source)) return async () => undefined;
        if (source.includes(`${key}::class`)) return class extends SharedObject {};
        if (key.endsWith("Async")) report(`no native ${name}.${key}`);
        return undefined;
      },
    });
  };
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: new Proxy(
      {},
      {
        get(_, name: string) {
          // Asks has, not get, because an absent module is kept as undefined and would otherwise
          // be searched for at each read.
          if (!modules.has(name)) modules.set(name, make(name));
          return modules.get(name);
        },
      },
    ),
    uuidv4: () => crypto.randomUUID(),
    getViewConfig(module: string) {
      if (!/\bView\(/.test(expoSource(module) ?? "")) report(`no native view of ${module}`);
      return { validAttributes: {}, directEventTypes: {} };
    },
  };
}
