import { Alert, Platform } from "react-native";
import { failureText } from "@/common/logic/failureText";
import { readIntentLink } from "@/common/logic/intentLink";
import { normalizeUrl } from "@/common/logic/text";
import { delay } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { getExternalHttpLink, isRefusedAddress } from "@/common/webpage/addresses";
import { readClipboard, setClipboard } from "@/platform/clipboard";
import { openSystemLink, openWithChooser } from "@/platform/openLink";

export type OpenUrlOptions = {
  /** Called in place of the messages when nothing on the phone opens the link. */
  onOpenFailed?: (link: string, reason: unknown) => void | Promise<void>;
};

/** Opens a link outside the app: true when opened, false when not, nothing for an empty link. */
export const openURLasync = async (
  address: unknown,
  options: OpenUrlOptions = {},
): Promise<boolean | undefined> => {
  const { link, fallback } = readIntentLink(normalizeUrl(address));
  if (!link) return undefined;
  if (isRefusedAddress(link)) {
    RT.toast("无法打开链接");
    return false;
  }
  try {
    await openSystemLink(link);
    return true;
  } catch (reason) {
    const page = getExternalHttpLink(fallback);
    if (page) return openURLasync(page, options);
    const isPage = Platform.OS !== "ios" && /^https?:\/\//i.test(link);
    if (
      isPage &&
      (await openWithChooser(link).then(
        () => true,
        () => false,
      ))
    )
      return true;
    if (options.onOpenFailed) await options.onOpenFailed(link, reason);
    else if (isPage) {
      await setClipboard(link).catch(() => undefined);
      RT.toast("无法唤起浏览器，链接已复制，请粘贴到浏览器中打开");
    } else {
      Alert.alert("错误", `发生错误：\n\n${link}\n\n🚨 ${failureText(reason)}`);
    }
    return false;
  }
};

/** Text worth copying; empty when there is none. */
const copyableText = (value: unknown): string => {
  const text = value === undefined || value === null ? "" : String(value).trim();
  return text === "undefined" || text === "null" ? "" : text;
};

/** Puts a text on the clipboard and says how it went. */
export const copy = async (value: unknown): Promise<void> => {
  const text = copyableText(value);
  if (!text) return RT.toast("暂无内容可复制");
  try {
    await setClipboard(text);
  } catch {
    return RT.toast("复制失败，请再次点击复制");
  }
  // Some Android phones refuse silently, so there the text is read back.
  if (Platform.OS === "android") {
    await delay(120);
    const held = await readClipboard().catch(() => text);
    if (held !== text) return RT.toast("复制失败，请再次点击复制");
  }
  RT.toast("复制成功");
};
