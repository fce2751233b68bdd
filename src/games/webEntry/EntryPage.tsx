/*
 * Shows a web page inside a tab, with a header for stepping back, switching entries, opening the
 * browser and refreshing. The page's events pass through pure history functions into a live state,
 * which the back button, the back key and the browser button rely on. Trouble and progress are
 * ordinary state, drawn over the page as an error panel and a thin bar. Refreshing does not reload
 * in place: it asks the parent to open the same entry again.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Platform, StyleSheet, TouchableOpacity, View } from "react-native";
import { liveState } from "@/common/logic/liveState";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import { getExternalHttpLink } from "@/common/webpage/addresses";
import { scriptValue } from "@/common/webpage/pageText";
import { WebPage } from "@/common/webpage/WebPage";
import type { WebPageHandle } from "@/common/webpage/WebPage.types";
import { onBackKey } from "@/platform/backKey";
import { BackButton } from "@/shell/header/BackButton";
import { PageView } from "@/shell/PageView";
import { useTheme } from "@/store/config/theme";
import type { TabLink } from "@/store/config/types";
import { ActionButtons } from "./ActionButtons";
import { EntrySwitch } from "./EntrySwitch";
import { addCacheBuster } from "./entryAddress";
import { openOutside } from "./openOutside";
import { PageError } from "./PageError";
import { afterLoad, afterMove, canStepBack, goTo, startAt, stepBack } from "./pageHistory";
import { type PageTrouble, reasonOf, troubleAtStart } from "./pageTrouble";

/**
 * Passed to the page on Android only; other platforms get undefined.
 */
const userAgent =
  "Mozilla/5.0 (Linux; Android 10; K) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0.6099.144 Mobile Safari/537.36";

/** A web page of the operator in a tab of the app, with its own way back and a choice of others. */
export function EntryPage({
  entry,
  entries,
  onOpen,
}: {
  entry: TabLink;
  entries: readonly TabLink[];
  /**
   * Must remount this component, even for the same entry, because the address and history are set
   * up only on mount. The tab does so by raising the number it uses as key.
   */
  onOpen: (entry: TabLink) => void;
}) {
  const theme = useTheme();
  const view = useRef<WebPageHandle>(null);
  // Computed once per mount. Built on each render, the time in it would change the address every
  // time and make the page load again and again.
  const [source] = useState(() => addCacheBuster(entry.href, Date.now()));
  // Events of the page follow each other faster than drawings.
  const [live] = useState(() => liveState(startAt(source)));
  // The drawn copy, for rendering. Handlers read live.get() instead, since several events can
  // arrive before the next render.
  const history = useLiveState(live);
  const [progress, setProgress] = useState(0);
  const [trouble, setTrouble] = useState<PageTrouble>();

  // Clears the error and restarts the bar ahead of a navigation that this component sets off
  // itself.
  const begin = () => {
    setTrouble(undefined);
    setProgress(0);
  };
  // The trailing true makes the script end in a plain value instead of the result of the statement
  // before it. Addresses go through scriptValue first, so that they stand in the script as values.
  const inject = (script: string) => view.current?.injectJavaScript(`${script};true;`);

  // Takes one step back and reports whether there was one. False changes nothing and lets the
  // caller of the back key handler know that the step was not taken here.
  const back = (): boolean => {
    const step = stepBack(live.get());
    if (!step) return false;
    // Stored before the page is told to move, so that the navigation events this causes are judged
    // against the history after the step.
    live.set(step.history);
    begin();
    // Without a target the web view's own history does the step. With one, replace() loads the
    // address in place of the current page and so adds no new entry that would lead forward again.
    if (step.to === undefined) view.current?.goBack();
    else inject(`window.location.replace(${scriptValue(step.to)})`);
    return true;
  };

  // The tab stays while others are in front; the back key is theirs then.
  const isFocused = useIsFocused();
  // Always runs the back function of the latest render, so the key handler need not be registered
  // again whenever something else changes.
  const onKey = useEffectEvent(back);
  useEffect(() => (isFocused ? onBackKey(() => onKey()) : undefined), [isFocused]);

  return (
    <PageView
      content="normal"
      left={canStepBack(history) ? <BackButton onPress={back} /> : null}
      center={<EntrySwitch entry={entry} entries={entries} onOpen={onOpen} />}
      right={
        <View style={styles.tools}>
          <TouchableOpacity
            testID="entry-browser"
            accessibilityLabel="在浏览器中打开当前网页"
            style={styles.tool}
            onPress={() => openOutside(history.current || source)}
          >
            <Icon name="globe-outline" size={Screen.size(40)} color={theme.headerColor} />
          </TouchableOpacity>
          <TouchableOpacity
            testID="entry-refresh"
            accessibilityLabel="刷新入口页"
            style={styles.tool}
            onPress={() => onOpen(entry)}
          >
            <Icon name="shuaxin" size={Screen.size(40)} color={theme.headerColor} />
          </TouchableOpacity>
        </View>
      }
    >
      <View style={styles.page}>
        <WebPage
          ref={view}
          source={{ uri: source }}
          userAgent={Platform.OS === "android" ? userAgent : undefined}
          allowsInlineMediaPlayback
          onStart={(url) => {
            // Decides from the trouble already known and the address now starting whether an error
            // stays, rather than clearing it at every start.
            setTrouble((known) => troubleAtStart(known, url));
            setProgress(0);
          }}
          onProgress={setProgress}
          onNavigate={(state) => live.set(afterMove(live.get(), state))}
          onLoad={(url) => {
            live.set(afterLoad(live.get(), url));
            setProgress(1);
          }}
          onError={(failure) => {
            // Not every failure names its address; the current page stands in for it, and before
            // there is one, the address the tab began with.
            const url = failure.url || live.get().current || source;
            // A failed load replaces the whole history with the failed address alone. Other
            // failures show their error but leave the history as it was.
            if (failure.kind === "load") live.set({ current: url });
            setTrouble({ url, reason: reasonOf(failure) });
            // A full value hides the bar, which is drawn only below 1 and would otherwise stay
            // stuck beside the error.
            setProgress(1);
          }}
          onOpenWindow={(url) => {
            // A page that asks for a new window gets it in this same view. Addresses that are not
            // external http links are dropped without a message.
            if (!getExternalHttpLink(url)) return;
            // Recorded before the script runs, so that the way back to the page that asked for the
            // window is known when the new page's events come in.
            live.set(goTo(live.get(), url));
            begin();
            inject(`window.location.href = ${scriptValue(url)}`);
          }}
        />
        {progress < 1 ? (
          <View
            style={[styles.bar, { width: `${progress * 100}%`, backgroundColor: theme.themeColor }]}
          />
        ) : null}
        {trouble ? (
          <PageError
            trouble={trouble}
            onRetry={() => {
              // An address that may not be shown stays what it is.
              if (!getExternalHttpLink(source)) return;
              // The error goes first, so that if the reload fails again, its new trouble is what
              // shows.
              begin();
              view.current?.reload();
            }}
          />
        ) : null}
      </View>
      <ActionButtons buttons={entry.actionButtons ?? []} />
    </PageView>
  );
}

/**
 * The bar lies over the top edge of the page, so the page does not move when the bar appears or
 * goes.
 */
const styles = StyleSheet.create({
  tools: { flexDirection: "row", paddingRight: Screen.width(12) },
  tool: {
    width: Screen.width(72),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
  page: { flex: 1, backgroundColor: "#fff" },
  bar: { position: "absolute", top: 0, left: 0, height: Screen.width(5) },
});
