/*
 * Shows a web page inside the app, from the route's uri or else from its html. A load that fails
 * lays a panel over the page, which offers to try again, to open the address in the browser, to
 * copy it or to go back. The page stays mounted under the panel, because trying again reloads it
 * through its ref.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { getExternalHttpLink } from "@/common/webpage/addresses";
import { WebPage } from "@/common/webpage/WebPage";
import type { WebPageHandle } from "@/common/webpage/WebPage.types";
import { copy, openURLasync } from "@/shell/links";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { RetryView } from "@/shell/ui/RetryView";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTheme } from "@/store/config/theme";

/** The operator's customer service, or any page given, within the app. */
export function WebviewCs({ route }: ScreenProps<"WebviewCs">) {
  // A route without params still gives a titled, empty page. Where both uri and html are given,
  // the uri wins.
  const { title = "在线客服", uri, html = "" } = route.params ?? {};
  const page = useRef<WebPageHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  // With html alone there is no address to check, so it reloads straight away. A uri for which
  // getExternalHttpLink gives nothing returns early and leaves the panel standing.
  const retry = () => {
    // An address that may not be shown stays what it is.
    if (uri && !getExternalHttpLink(uri)) return;
    // Takes the panel away first; if the load fails again, onError brings it back.
    setHasFailed(false);
    page.current?.reload();
  };
  return (
    <PageView title={title} content="normal" right={null}>
      <WebPage
        ref={page}
        source={uri ? { uri } : { html }}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        mixedContentMode="always"
        scalesPageToFit={false}
        cover={<LoadingView />}
        onError={({ kind }) => {
          // Errors of another kind leave the page in view.
          if (kind === "load") setHasFailed(true);
        }}
      />
      {hasFailed ? <LoadFailure uri={uri} retry={retry} /> : null}
    </PageView>
  );
}

/**
 * Drawn after the page and filling the same space, so it hides what the failed load left there.
 */
function LoadFailure({ uri, retry }: { uri?: string; retry: () => void }) {
  const { buttonColor, buttonFrontColor } = useTheme();
  const close = useCloseScreen();
  return (
    <View testID="service-failure" style={styles.failure}>
      <View style={styles.retry}>
        <RetryView tips="打开网页遇到了错误，可尝试从浏览器中打开" onPress={retry} />
      </View>
      <LoadingButton
        title="浏览器打开"
        onClick={() => openURLasync(uri)}
        containerStyle={[styles.browser, { backgroundColor: buttonColor }]}
        textStyle={{ color: buttonFrontColor }}
      />
      <View style={styles.row}>
        <LoadingButton
          title="复制链接"
          onClick={() => copy(uri)}
          containerStyle={styles.small}
          textStyle={styles.smallText}
        />
        <LoadingButton
          title="返回"
          onClick={close}
          containerStyle={styles.small}
          textStyle={styles.smallText}
        />
      </View>
    </View>
  );
}

/**
 * The panel is absolute and opaque: it covers the page without changing its layout. The row is as
 * wide as the browser button, 500 units; its two buttons take 45% each, which leaves 50 between
 * them.
 */
const styles = StyleSheet.create({
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ededed",
  },
  retry: { height: Screen.width(360), paddingHorizontal: Screen.width(40) },
  browser: { width: Screen.width(500), marginTop: Screen.width(30), borderRadius: 8 },
  row: {
    width: Screen.width(500),
    flexDirection: "row",
    justifyContent: "space-between",
    marginTop: Screen.width(30),
  },
  small: {
    width: "45%",
    height: Screen.width(72),
    borderRadius: 8,
    backgroundColor: "#aaa",
  },
  smallText: { color: "#fff" },
});
