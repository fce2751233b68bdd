/*
 * Shows a report in place of the app after an error: where it happened, the route's params, the
 * message and the running version. ErrorPage draws Report within a boundary of its own, and if
 * Report fails as well, a flag puts the much plainer LastResort there. Both lead back through
 * onDismiss, with which the caller takes the page away.
 */
import { useEffect, useState } from "react";
import { Platform, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { appVersion } from "@/platform/deviceInfo";
import { reloadApp } from "@/platform/reloadApp";
import { hideSplash } from "@/platform/splash";
import { updates } from "@/platform/updates";
import { store } from "@/store";
import { ErrorBoundary } from "./ErrorBoundary";
import { errorMessage, errorPlace, paramsText } from "./errorText";
import { packageText } from "./packageText";

interface Props {
  error: unknown;
  errorSource?: "global" | "boundary";
  routeName: string;
  routeParams: object | null;
  onDismiss(): void;
}

/** Stands in place of the whole app, so it asks nothing of the providers that it replaces. */
export function ErrorPage(props: Props) {
  // Goes from false to true and not back, so Report is tried again only when this page is mounted
  // anew.
  const [failed, setFailed] = useState(false);
  if (failed) return <LastResort onPress={props.onDismiss} />;
  // ErrorBoundary draws its children again once it has told of an error. Without the flag set
  // here, a Report that fails each time would be drawn and fail in a circle.
  return (
    <ErrorBoundary onError={() => setFailed(true)}>
      <Report {...props} />
    </ErrorBoundary>
  );
}

/** For when even the error page fails. */
const LastResort = ({ onPress }: { onPress: () => void }) => (
  <View style={[styles.page, styles.lastResort]} testID="last-resort">
    <Text style={styles.title}>页面加载失败</Text>
    <Text style={styles.startAgain} onPress={() => onPress()}>
      继续尝试
    </Text>
  </View>
);

function Report({ error, errorSource, routeName, routeParams, onDismiss }: Props) {
  // Read straight from the store and not with a hook, since no Provider stands above this page. It
  // serves until the effect below has an answer.
  const [running, setRunning] = useState(store.getState().App.codePushCurrenPackage);

  // The error may come before the first screen has hidden the start picture, which would then go
  // on covering this page.
  useEffect(() => {
    hideSplash();
    // An answer without appVersion is ignored and a failure is swallowed, so what the store gave
    // stays on show.
    updates.getCurrentPackage().then(
      (current) => current?.appVersion && setRunning(current),
      () => {},
    );
  }, []);

  // Only a development build outside the web reloads. Elsewhere both buttons call onDismiss and
  // differ only in their words.
  const canReload = __DEV__ && Platform.OS !== "web";
  const params = paramsText(routeParams, routeName);
  // An empty text gives way to appVersion too, which ?? would not allow. If both are empty, the
  // version line is left out.
  const version = packageText(running) || appVersion;

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="error-page">
      <Text style={styles.title}>页面加载失败</Text>
      <Text style={styles.line}>请重新加载，如果问题依旧，请截图发送客服。</Text>
      <View style={styles.card}>
        <Text style={styles.label}>{errorPlace(routeName, errorSource)}</Text>
        {params ? (
          <Text selectable style={styles.value}>
            {params}
          </Text>
        ) : null}
        <Text style={styles.label}>错误信息</Text>
        <Text selectable style={styles.value}>
          {errorMessage(error)}
        </Text>
      </View>
      <View style={styles.buttons}>
        <TouchableOpacity
          style={[styles.button, styles.quiet]}
          onPress={canReload ? reloadApp : onDismiss}
        >
          <Text style={styles.buttonText}>{canReload ? "重新加载" : "关闭提示"}</Text>
        </TouchableOpacity>
        <TouchableOpacity style={styles.button} onPress={onDismiss}>
          <Text style={styles.buttonText}>继续尝试</Text>
        </TouchableOpacity>
      </View>
      <Text style={styles.hint}>
        {Platform.OS === "android"
          ? "如果持续出现，请结束后台后重新打开应用。"
          : "如果持续出现，请彻底退出后重新打开应用。"}
      </Text>
      {version ? <Text style={styles.hint}>版本号：{version}</Text> : null}
    </ScrollView>
  );
}

/**
 * Colours are written out here, not taken from the theme, so the page looks the same whatever
 * state the app is in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#17181c" },
  content: { padding: Screen.width(40), paddingVertical: Screen.height(140) },
  title: { color: "#fff", fontSize: Screen.size(40), fontWeight: "600" },
  line: { color: "#c9cbd1", fontSize: Screen.size(26), marginTop: Screen.width(16) },
  card: {
    marginTop: Screen.width(40),
    padding: Screen.width(28),
    borderRadius: Screen.width(16),
    backgroundColor: "#24262c",
  },
  label: { color: "#8d919c", fontSize: Screen.size(24), marginBottom: Screen.width(8) },
  value: {
    color: "#fff",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(38),
    marginBottom: Screen.width(20),
  },
  buttons: { flexDirection: "row", gap: Screen.width(24), marginTop: Screen.width(40) },
  button: {
    flex: 1,
    height: Screen.width(88),
    borderRadius: Screen.width(12),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#db443c",
  },
  quiet: { backgroundColor: "#3a3d46" },
  buttonText: { color: "#fff", fontSize: Screen.size(30) },
  lastResort: { alignItems: "center", justifyContent: "center" },
  startAgain: {
    marginTop: Screen.width(60),
    padding: Screen.width(28),
    backgroundColor: "#db443c",
    color: "#fff",
    fontSize: Screen.size(30),
  },
  hint: { color: "#8d919c", fontSize: Screen.size(24), marginTop: Screen.width(28) },
});
