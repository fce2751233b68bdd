import { useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { framedHtml } from "./frameBridge";
import type { FrameOrder } from "./pageMessages";
import { useRefusedSource } from "./useRefusedSource";
import type { WebPageProps } from "./WebPage.types";

/** Without `allow-same-origin`, so that a stranger's script reaches nothing of the app. */
const strangersMay =
  "allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox";

/** Whether a page comes from another origin than the app's. With that one it could reach the app. */
function isElsewhere(address: string): boolean {
  try {
    return new URL(address).origin !== location.origin;
  } catch {
    return false;
  }
}

/** The browser's form of the phone's web view. */
export function WebPage({
  ref,
  source,
  own = false,
  style = styles.fill,
  scrollEnabled = true,
  cover,
  injectedJavaScript,
  onMessage,
  onLoad,
  onError,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [round, setRound] = useState(0);
  const page = "uri" in source ? source.uri : framedHtml(source.html, source.baseUrl);
  const [loaded, setLoaded] = useState<string>();
  const refused = useRefusedSource(source, onError);
  // Games and customer service need their cookies and their store.
  const keepsOrigin = "uri" in source && isElsewhere(source.uri);

  const send = (message: string | FrameOrder) =>
    frame.current?.contentWindow?.postMessage(message, "*");
  const injectJavaScript = (run: string) => send({ run });

  useImperativeHandle(ref, () => ({
    postMessage: send,
    injectJavaScript,
    reload: () => {
      setLoaded(undefined);
      setRound((current) => current + 1);
    },
    // The frame shares its history with the app, so a step back could leave the screen.
    goBack: () => {},
    // A tap on the frame gives it the focus, and counts for the window around it too.
    wasTapped: () =>
      document.activeElement === frame.current && navigator.userActivation?.isActive !== false,
  }));

  // Before the page's first script can run.
  useLayoutEffect(() => {
    const listen = ({ source: sender, data }: MessageEvent<unknown>) => {
      if (sender === frame.current?.contentWindow && typeof data === "string") onMessage?.(data);
    };
    window.addEventListener("message", listen);
    return () => window.removeEventListener("message", listen);
  }, [onMessage]);

  const finish = () => {
    setLoaded(page);
    // A page of another address has no ear for scripts.
    if (injectedJavaScript && "html" in source) injectJavaScript(injectedJavaScript);
    onLoad?.("uri" in source ? source.uri : "about:blank");
  };

  return (
    <View style={style}>
      {!refused && (
        <iframe
          // A frame that changes its page would still load the next one by the rules of the last.
          key={`${round} ${keepsOrigin}`}
          ref={frame}
          title="web-page"
          {...("uri" in source ? { src: page } : { srcDoc: page })}
          sandbox={
            own ? undefined : keepsOrigin ? `${strangersMay} allow-same-origin` : strangersMay
          }
          scrolling={scrollEnabled ? undefined : "no"}
          allow="autoplay; fullscreen"
          style={{ border: 0, display: "block", width: "100%", height: "100%" }}
          onLoad={finish}
        />
      )}
      {cover && !refused && loaded !== page && <View style={StyleSheet.absoluteFill}>{cover}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
