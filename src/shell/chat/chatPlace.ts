import { same } from "@/common/logic/isOn";

/** Where the operator shows the chat room, by the mode of `app_im_show_mode`. */
export const chatPlace = (mode: unknown): "panel" | "tab" | undefined => {
  if (mode === undefined || same(mode, 0) || same(mode, 3)) return "panel";
  return same(mode, 1) || same(mode, 2) ? "tab" : undefined;
};
