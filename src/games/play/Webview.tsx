/*
 * Hosts a game in a web page that fills the screen, with a draggable button that opens the console
 * panel. Depending on whether there is something to load and whether it has failed, it shows
 * either the page under its loading cover or the error panel. Progress and failure are kept here,
 * fed by the page's callbacks and cleared by one reload function that both panels share. Leaving
 * goes through the same close function from either panel.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { normalizeUrl } from "@/common/logic/text";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { WebPage } from "@/common/webpage/WebPage";
import type { WebPageHandle } from "@/common/webpage/WebPage.types";
import { refreshBalance } from "@/domain/money/sendMoney";
import { useFreshMember } from "@/domain/money/useFreshMember";
import { DraggableFloat } from "@/shell/floating/DraggableFloat";
import { InsetFrame } from "@/shell/InsetFrame";
import type { ScreenProps } from "@/shell/routes";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useConfig } from "@/store/config/read";
import { GameConsolePanel } from "./GameConsolePanel";
import { GameLoadingView } from "./GameLoadingView";
import { WebviewErrorPanel } from "./WebviewErrorPanel";

/** An outside game, with a button over it that leads out of it and moves money into it. */
export function Webview({ route }: ScreenProps<"Webview">) {
  const { uri, html = "", platform, gameItem, query } = route.params ?? {};
  const address = normalizeUrl(uri);
  // An address wins over html sent along with it. When both are empty there is nothing to load,
  // and the error panel shows whatever the failure state says.
  const source = address || html;
  const game = { gameItem, platform, cdn: useConfig("site_config").cdn };
  const close = useCloseScreen();
  // The button may be dragged down to the window height less both insets: 800 with insets of 40
  // and 20 gives 740.
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const page = useRef<WebPageHandle>(null);
  // Kept within 0 to 1 by the progress callback, which also turns anything that is not a number
  // into 0, because the loading view uses it directly as a width.
  const [progress, setProgress] = useState(0);
  // Holds the source that failed rather than a flag, so a failure counts only for that source and
  // a screen given another one tries it afresh.
  const [failed, setFailed] = useState<string>();
  const [showsConsole, setShowsConsole] = useState(false);

  useFreshMember();
  // What was played with the central wallet shows when the member is back.
  useEffect(() => refreshBalance, []);

  // Serves two situations. From the console panel the page is usually mounted, and the ref reloads
  // it. From the error panel the page is unmounted and the ref is null, so clearing the failure is
  // what brings the page back and loads it.
  const reload = () => {
    setProgress(0);
    setFailed(undefined);
    page.current?.reload();
  };

  return (
    <View style={styles.screen}>
      <InsetFrame topInsetBackgroundColor="#000" barStyle="light-content">
        {source === "" || failed === source ? (
          <WebviewErrorPanel
            game={game}
            address={address}
            source={source}
            onReload={reload}
            onBack={close}
          />
        ) : (
          <WebPage
            ref={page}
            source={address ? { uri: address } : { html }}
            cover={<GameLoadingView game={game} progress={progress} />}
            onProgress={(part) => setProgress(Math.min(1, Math.max(0, Number(part) || 0)))}
            onError={({ kind }) => {
              // Only a failed load replaces the game with the error panel; errors of other kinds
              // leave the running page alone.
              if (kind === "load") setFailed(source);
            }}
            // Phones that are short of memory end a game first of all.
            onCrash={() => setFailed(source)}
            allowsInlineMediaPlayback
            mediaPlaybackRequiresUserAction={false}
            mixedContentMode="always"
            scalesPageToFit={false}
          />
        )}
        <DraggableFloat
          testID="DragButton"
          MINY={0}
          MAXY={height - top - bottom}
          onClick={() => setShowsConsole(true)}
        >
          <View style={styles.button}>
            <Icon name="U+E626" size={Screen.size(48)} color="#e5383b" />
          </View>
        </DraggableFloat>
      </InsetFrame>
      <GameConsolePanel
        visible={showsConsole}
        platformCode={query?.platformCode ?? platform?.platformCode ?? ""}
        isTrial={query?.istry === 1}
        onClose={() => setShowsConsole(false)}
        onExit={() => {
          // The panel is hidden before the screen closes, so it does not stay open over whatever
          // comes next.
          setShowsConsole(false);
          close();
        }}
        onReload={reload}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000" },
  button: {
    width: Screen.size(90),
    height: Screen.size(90),
    borderRadius: Screen.size(24),
    backgroundColor: "rgba(255,255,255,0.8)",
    alignItems: "center",
    justifyContent: "center",
  },
});
