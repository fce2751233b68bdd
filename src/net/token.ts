import { waitAtMost } from "@/common/logic/timing";
import { storage } from "@/platform/storage";
import { currentLogin } from "./login";
import { parts } from "./parts";

const key = "TOKEN";

/**
 * Brings the saved token into an empty store, and answers whether one was ever saved (an empty one
 * counts). Nothing that goes wrong here stops a request.
 */
export const restoreToken = async (): Promise<boolean> => {
  if (parts().getToken()) return true;
  const login = currentLogin();
  try {
    const saved = await storage.load<string>({ key });
    // A login or logout meanwhile knows better.
    if (saved && currentLogin() === login && !parts().getToken()) parts().setToken(saved);
    return true;
  } catch {
    return false;
  }
};

/** The answer that brought the token may tell of a payment: a store that hangs doesn't withhold it. */
export const renewToken = async (value: string): Promise<void> => {
  parts().setToken(value);
  await waitAtMost(1000, storage.save({ key, data: value }));
};
