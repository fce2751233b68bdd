import { openURLasync } from "@/shell/links";

/** Opens an address in the phone's browser. When none does, the page here is still in view. */
export const openOutside = (address: string): void => {
  openURLasync(address, { onOpenFailed: () => undefined });
};
