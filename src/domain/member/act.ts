/*
 * Carries out the action of a pressed entry: customer service, clearing the cache, an outside
 * address or a page.
 */
import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { openURLasync } from "@/shell/links";
import { _navigateTo } from "@/shell/navigation";
import { storageClearAll } from "@/store/clearCache";
import type { Action } from "./entries";

/** Does what an entry of the personal centre stands for. */
export function act(action: Action): void {
  // The two words are compared first, because `in` throws on a string.
  if (action === "customerService") openKefuUrl();
  else if (action === "clearCache") askToClearCache();
  else if ("browse" in action) openURLasync(action.browse);
  else _navigateTo<string>(action.open, action.params);
}

/**
 * Nothing is cleared without a yes; `act` doesn't wait for the answer.
 */
async function askToClearCache() {
  const clears = await askConfirm({
    title: "提示",
    text: "是否要清除app缓存？",
    confirmText: "清除",
    cancelText: "取消",
  });
  if (!clears) return;
  storageClearAll();
  RT.toast("清除缓存成功");
}
