import { type ComponentType, useEffect, useRef, useState } from "react";
import { Animated, Keyboard, Platform, StyleSheet, useWindowDimensions, View } from "react-native";
import { onBackKey } from "@/platform/backKey";
import { dispatch, useAppSelector } from "@/store";
import { setImPopNextRoute, setImPopShow } from "@/store/app/state";
import { useConfig } from "@/store/config/read";
import { isGuest } from "@/store/member";
import { getUserPermission } from "@/store/user/operations";
import { InsetFrame } from "../InsetFrame";
import { ChatButton } from "./ChatButton";
import { chatPlace } from "./chatPlace";
import type { ImWebViewHandle, ImWebViewProps } from "./ImWebView.types";

export interface ImPopProps {
  ImWebView: ComponentType<ImWebViewProps>;
  /** Milliseconds that the panel takes to slide in or out. */
  animaDuration?: number;
}

/** The chat room over every screen, where the operator doesn't show it as a tab. */
export function ImPop(props: ImPopProps) {
  const { mode } = useConfig("app_im_show_mode");
  if (chatPlace(mode) !== "panel") return null;
  return (
    <>
      <ChatPanel {...props} />
      <ChatButton />
    </>
  );
}

/** Follows `imPopShow`, whoever sets it. The room is loaded when it is first opened. */
function ChatPanel({ ImWebView, animaDuration = 250 }: ImPopProps) {
  const open = useAppSelector((state) => state.App.imPopShow);
  const [wanted, setWanted] = useState(open);
  if (open && !wanted) setWanted(true);

  const room = useRef<ImWebViewHandle>(null);
  const started = useRef(false);
  const receiveRoom = (handle: ImWebViewHandle | null) => {
    room.current = handle;
    if (!handle || started.current) return;
    started.current = true;
    handle.init();
  };
  const tell = (type: string) => room.current?.WebviewRef?.postMessage(JSON.stringify({ type }));

  const { width } = useWindowDimensions();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: open ? 1 : 0,
      duration: animaDuration,
      useNativeDriver: Platform.OS !== "web",
    });
    slide.start();
    return () => slide.stop();
  }, [open, shown, animaDuration]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: opening and closing happen once each
  useEffect(() => {
    if (!open) return;
    Keyboard.dismiss();
    tell("openAutoChatAck");
    if (!isGuest()) dispatch(getUserPermission()).catch(() => undefined);
    const releaseBackKey = onBackKey(() => {
      if (!room.current?.goBack()) dispatch(setImPopShow(false));
      return true;
    }, "panel");
    return () => {
      releaseBackKey();
      for (const type of ["inputBlur", "closeAutoChatAck", "ackActiveChat"]) tell(type);
      dispatch(setImPopNextRoute(""));
    };
  }, [open]);

  return (
    <View style={styles.layer}>
      <Animated.View
        testID="chat-panel"
        style={[
          styles.panel,
          {
            transform: [
              { translateX: shown.interpolate({ inputRange: [0, 1], outputRange: [width, 0] }) },
            ],
          },
        ]}
      >
        {wanted ? (
          <InsetFrame
            topInsetBackgroundColor={edge}
            bottomColor={edge}
            // Closed, the panel leaves the status bar to the screen below.
            barStyle={open ? "dark-content" : undefined}
          >
            <ImWebView
              ref={receiveRoom}
              onDocLoad={() => tell(open ? "openAutoChatAck" : "closeAutoChatAck")}
            />
          </InsetFrame>
        ) : null}
      </Animated.View>
    </View>
  );
}

const edge = "#ededed";

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    // What is hidden can be scrolled to in a browser: a field of the room that takes the focus while
    // the panel slides would leave it in view for good.
    overflow: Platform.select({ web: "clip" as "hidden", default: "hidden" }),
    pointerEvents: "box-none",
  },
  panel: { ...StyleSheet.absoluteFill, backgroundColor: "#fff" },
});
