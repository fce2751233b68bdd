/*
 * Stands in for the phone's storage, device data, push and overlays under test. Everything lives
 * in module variables, so what one test leaves behind is there for the next one in the same run of
 * the module. Toasts and masks are kept as plain lists that a test can read.
 */
import { createKeyValueStore } from "@/platform/keyValueStore";

export * from "@/common/testing/appState";

let isFull = false;
export const setFull = (value: boolean) => {
  isFull = value;
};

/** The phone's services in memory, for tests that run without one. */
const memory = () => {
  const entries = new Map<string, string>();
  return {
    getItem: async (name: string) => entries.get(name) ?? null,
    setItem: async (name: string, text: string) => {
      // Only writing fails on a full phone: reading and removing still work, in the plain and the
      // secure part alike.
      if (isFull) throw new Error("The phone's store is full");
      entries.set(name, text);
    },
    removeItem: async (name: string) => entries.delete(name),
    getAllKeys: async () => [...entries.keys()],
  };
};

export const storage = createKeyValueStore({
  plain: memory(),
  secure: memory(),
  secretKeys: ["TOKEN", "USERACCOUNT"],
});

export const isAndroid = true;
export const appVersion = "1.0.0";
export const readUserAgent = async () => "test phone";
export const readUniqueId = async () => "phone-1";
export const readInstanceId = async () => "installation-1";

export const setPushAlias = async () => undefined;

export const toasts: string[] = [];
export const RT = {
  toast: (message: unknown) => {
    toasts.push(String(message));
  },
};

/** Texts of the spinners that cover the screen at this moment. */
export const masks: (string | undefined)[] = [];
export const showMaskLoading = (tips?: string) => {
  masks.push(tips);
  return () => {
    if (masks.includes(tips)) masks.splice(masks.indexOf(tips), 1);
  };
};
export const withMask = async (tips: string | undefined, work: () => unknown) => {
  const uncover = showMaskLoading(tips);
  try {
    // The await keeps the mask up until the work has settled; a bare return would uncover at once.
    return await work();
  } finally {
    uncover();
  }
};
