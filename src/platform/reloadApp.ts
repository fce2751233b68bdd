import { reloadAppAsync } from "expo";

/** Ends the running scripts, and starts the app from its beginning. */
export const reloadApp = (): void => {
  reloadAppAsync().catch(() => undefined);
};
