import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { askOverlay } from "@/common/overlay/ask";
import { PopView } from "@/common/overlay/PopView";
import { globalStyle } from "@/common/ui/globalStyle";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { WebPage } from "@/common/webpage/WebPage";
import type { WebPageSource } from "@/common/webpage/WebPage.types";
import { RetryView } from "@/shell/ui/RetryView";
import { store } from "@/store";
import { readMessage } from "./messages";

export interface CaptchaWindow {
  /** Nothing when no host has the page: the member then sees that loading failed. */
  source: WebPageSource | undefined;
  /** Of the page, in layout units. */
  width: number;
  height: number;
  /** Lies over the page while it loads. */
  cover?: ReactNode;
  /** Told beside the reason of a failure. */
  host?: string;
}

/** Shows a captcha page over everything. Answers with what the page hands out, or with nothing. */
export const openCaptcha = (captcha: CaptchaWindow): Promise<unknown> =>
  askOverlay<unknown>((answer) => <CaptchaPopup {...captcha} onEnd={answer} />);

interface CaptchaPopupProps extends CaptchaWindow {
  onEnd: (validate?: unknown) => void;
}

function CaptchaPopup({ source, width, height, cover, host, onEnd }: CaptchaPopupProps) {
  const [failure, setFailure] = useState(source ? undefined : "没有可用的线路");
  const close = () => onEnd();

  const receive = (text: string) => {
    const message = readMessage(text);
    if (message?.type === "onVerify") onEnd(message.params?.validate);
    if (message?.type === "onClose") close();
    if (message?.type === "onError") setFailure(message.params?.description ?? "");
  };

  return (
    // The content covers the window, so that only the back key counts as a touch outside.
    <PopView onTouchOutside={close}>
      <View style={styles.window} testID="captcha">
        <View style={{ width, height }}>
          {source && (
            <WebPage
              source={source}
              cover={cover}
              scrollEnabled={false}
              cacheEnabled={false}
              sharedCookiesEnabled
              thirdPartyCookiesEnabled
              onMessage={receive}
              onError={({ code, description }) => setFailure(`${code} ${description}`)}
            />
          )}
          {failure !== undefined && (
            <View style={styles.failure}>
              <RetryView
                tryTips="请关闭窗口，重新尝试登录"
                tips={`ip:${store.getState().App.ip ?? ""}`}
                subTips={`加载失败:错误码: ${failure}${host === undefined ? "" : ` \n ${host} `}`}
                onPress={close}
              />
            </View>
          )}
        </View>
        <View style={styles.closeRow}>
          <TouchableOpacity onPress={close} hitSlop={12} testID="captcha-close">
            <Icon name="close-circle-outline" size={Screen.width(60)} color="#fff" />
          </TouchableOpacity>
        </View>
      </View>
    </PopView>
  );
}

const styles = StyleSheet.create({
  window: {
    width: globalStyle.windowWidth,
    height: globalStyle.windowHeight,
    alignItems: "center",
    justifyContent: "center",
  },
  failure: { ...StyleSheet.absoluteFill, paddingHorizontal: 12, backgroundColor: "#ededed" },
  closeRow: { height: Screen.width(80), alignItems: "center", justifyContent: "center" },
});
