import { ActivityIndicator, StyleSheet, View } from "react-native";
import { withMask } from "@/common/overlay/RT";
import { globalStyle } from "@/common/ui/globalStyle";
import { Screen } from "@/common/ui/Screen";
import type { WebPageSource } from "@/common/webpage/WebPage.types";
import { baseUrl } from "@/net/client";
import { getFasterWebsite } from "@/net/fasterWebsite";
import { settings } from "@/platform/settings";
import { store } from "@/store";
import { configValue } from "@/store/config/read";
import { openCaptcha } from "./CaptchaPopup";
import { captchaPage, getZHuaiKuaiHtml } from "./captchaPages";
import { CARD_SIZE } from "./pageStyles";

/** The card has a fixed size, which a narrow phone's share of the design would cut. */
const side = (window: number, margin: number) =>
  Math.max(CARD_SIZE, Math.min(Screen.width(668), window - Screen.width(margin)));

/** The platform's own captcha: its page asks the platform itself, and hands out the whole answer. */
export const openSelfHostedCaptcha = async (): Promise<string | undefined> => {
  const reply = (await openCaptcha({
    source: { html: captchaPage(baseUrl()) },
    width: side(globalStyle.windowWidth, 24),
    height: side(globalStyle.windowHeight, 200),
    cover: (
      <View style={styles.cover}>
        <ActivityIndicator color="#aaaaaa" />
      </View>
    ),
  })) as { data?: { token?: string } } | undefined;
  return reply?.data?.token;
};

const PAGE = "/jump/tools/ZHuaiKuai.html";

/** The host that last had the page: it serves again when none answers. */
let cdnAddress = "";

async function findHost(): Promise<void> {
  try {
    cdnAddress = await getFasterWebsite(settings.cdnOrigins, `${PAGE}?${Date.now()}`);
  } catch {
    // The one before stays.
  }
}

/** The page's own address, where the service counts its failures; the phone mixes no schemes. */
const ownAddress = `${/^http:/i.test(settings.hostedCaptchaScript) ? "http" : "https"}://localhost/`;

const hostedPage = (captchaId: string): WebPageSource | undefined =>
  cdnAddress
    ? {
        uri: `${cdnAddress}${PAGE}?captchaId=${encodeURIComponent(captchaId)}`,
        headers: { "Cache-Control": "no-cache" },
      }
    : undefined;

/** The outside captcha service, on a page of our own or on the operator's copy of it. */
export const openHostedCaptcha = async (): Promise<string | undefined> => {
  const captchaId = store.getState().App.serviceConfig.z_huakuai_captchaId;
  const mode: unknown = configValue("common_config").zHuakuaiLoadMode;
  const isBuiltIn = mode === undefined || (mode !== null && Number(mode) === 0);
  if (!isBuiltIn) await withMask(undefined, findHost);

  const source = isBuiltIn
    ? { html: getZHuaiKuaiHtml(captchaId, settings.hostedCaptchaScript), baseUrl: ownAddress }
    : hostedPage(captchaId);
  const validate = await openCaptcha({ source, width: 282, height: 263, host: cdnAddress });
  return validate === undefined ? undefined : String(validate);
};

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "#ededed" },
});
