import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { delay } from "@/common/logic/timing";
import { MaskLoadingView } from "@/common/overlay/MaskLoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useScreenReturn } from "@/common/ui/useReturn";
import { getFasterOutsideSite } from "@/net/fasterWebsite";
import { onNetworkChange } from "@/platform/network";
import { initPush, setBadge } from "@/platform/push";
import { settings } from "@/platform/settings";
import { hideSplash } from "@/platform/splash";
import { updates } from "@/platform/updates";
import { useDoubleBackExit } from "@/shell/doubleBackExit";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { dispatch, useAppSelector } from "@/store";
import { setCodePushCurrenPackage } from "@/store/app/state";
import { LaunchImage } from "./LaunchImage";
import { packageText } from "./packageText";
import { startUp, useStartUp } from "./startUp";

/** How long a start may take before it shows. A phone's own start picture stands meanwhile. */
const patience = 600;

/** A platform that is down must not be asked in a circle. */
let hasStartedByItself = false;

function startByPress() {
  hasStartedByItself = false;
  startUp();
}

/** Once, until somebody presses. True: the app starts again. */
function startByItself(): boolean {
  if (hasStartedByItself) return false;
  hasStartedByItself = true;
  startUp();
  return true;
}

/** The first screen: it stands until the home takes its place, or says what keeps the app back. */
export function Welcome() {
  const { failure, updateFound } = useStartUp();
  const [takesLong, setTakesLong] = useState(false);
  useDoubleBackExit();

  useEffect(() => {
    // Also after the error page, which somebody has pressed on.
    hasStartedByItself = false;
    updates.startedWell();
    updates.getCurrentPackage().then(
      (current) => current && dispatch(setCodePushCurrenPackage(current)),
      () => {},
    );
    initPush();
    setBadge(0);
    const timer = setTimeout(() => setTakesLong(true), patience);
    return () => {
      clearTimeout(timer);
      hideSplash();
    };
  }, []);

  return takesLong || failure || updateFound ? <StartProgress /> : null;
}

/** How far the start has come, or why it went no further. */
function StartProgress() {
  const { tips, failure, updateFound } = useStartUp();
  const ip = useAppSelector((state) => state.App.ip);
  const running = useAppSelector((state) => state.App.codePushCurrenPackage);
  useEffect(hideSplash, []);

  // What lay above has gone, such as the notice of maintenance: the platform may be back.
  useScreenReturn(() => {
    if (failure) startByPress();
  });
  // A network that comes back is worth another try without a tap.
  useEffect(() => (failure ? onNetworkChange(startUp) : undefined), [failure]);

  return (
    <View style={styles.fill}>
      <LaunchImage dimmed={Boolean(failure)} />
      <PageView
        showHeader={false}
        content="normal"
        topInset={false}
        appBackgroundColor="transparent"
      >
        {failure ? (
          <View style={styles.failure} testID="start-failure">
            <RetryView tips={failure} subTips={ip} textColor="#fff" onPress={startByPress} />
            {updateFound ? (
              <TouchableOpacity style={styles.update} onPress={startByPress}>
                <Text style={styles.updateText}>检测到新版本,点击查看</Text>
              </TouchableOpacity>
            ) : null}
            <NetworkStatusLine />
          </View>
        ) : null}
        {running ? <Text style={styles.version}>{packageText(running)}</Text> : null}
      </PageView>
      {/* Part of the screen: an expired login, which a start may meet, closes all overlays. */}
      {failure ? null : <MaskLoadingView tips={tips} animated={false} />}
    </View>
  );
}

function NetworkStatusLine() {
  const [status, setStatus] = useState("检测中···");
  useEffect(() => {
    let isShown = true;
    const probe = async (): Promise<void> => {
      try {
        await getFasterOutsideSite(settings.probeSites);
      } catch {
        // The network was gone, not the platform: the app may start by itself once more.
        hasStartedByItself = false;
        setStatus("无网络");
        await delay(5000);
        return isShown ? probe() : undefined;
      }
      // The line may have come back since the start failed, as after a tunnel.
      if (isShown && !startByItself()) setStatus("网络正常");
    };
    probe();
    return () => {
      isShown = false;
    };
  }, []);
  return <Text style={styles.status}>网络状态:{status}</Text>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { flex: 1, paddingBottom: Screen.height(120), alignItems: "center" },
  update: {
    paddingHorizontal: Screen.width(40),
    paddingVertical: Screen.width(20),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    marginBottom: Screen.width(40),
  },
  updateText: { fontSize: Screen.size(28), color: "#333" },
  status: { fontSize: Screen.size(26), color: "#ddd" },
  version: {
    position: "absolute",
    bottom: Screen.height(40),
    alignSelf: "center",
    fontSize: Screen.size(22),
    color: "#ddd",
  },
});
