import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { askOverlay } from "@/common/overlay/ask";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { originalinstance } from "@/net/client";
import { heartbeat } from "@/net/lineSelection";
import { updates } from "@/platform/updates";
import type { UpdatePackage } from "@/platform/updates.types";
import { dispatch } from "@/store";
import { getIp } from "@/store/app/operations";
import { useTheme } from "@/store/config/theme";
import { startedInstallation, withProgress, withStep } from "./progress";

interface Options {
  codepushUpdate: UpdatePackage;
  /** What goes on when the member puts the update off, or the popup is taken away. */
  getAppCode?: () => void;
}

/** Installs a found update at once. It can be left only when the installation has ended in vain. */
export async function showHotReloadPop({ codepushUpdate, getAppCode }: Options): Promise<void> {
  await askOverlay((answer) => (
    <PopView>
      <HotReloadPop downloadUrl={codepushUpdate.downloadUrl} postpone={() => answer()} />
    </PopView>
  ));
  getAppCode?.();
}

/** How long the download host takes to answer; nothing when it doesn't. */
async function measure(downloadUrl: string): Promise<number | undefined> {
  const sent = Date.now();
  try {
    await originalinstance.get(new URL(downloadUrl).origin + heartbeat);
    return Date.now() - sent;
  } catch {
    return undefined;
  }
}

function Diagnosis({ downloadUrl }: { downloadUrl: string }) {
  const [ip, setIp] = useState("");
  const [timing, setTiming] = useState("检测中");
  useEffect(() => {
    dispatch(getIp()).then(setIp, () => {});
    measure(downloadUrl).then((ms) => setTiming(ms === undefined ? "超时" : `${ms}ms`));
  }, [downloadUrl]);
  return (
    <Text style={styles.diagnosis}>
      ip:{ip} {timing}
    </Text>
  );
}

interface Props {
  downloadUrl: string;
  postpone(): void;
}

function HotReloadPop({ downloadUrl, postpone }: Props) {
  const { themeColor } = useTheme();
  const [state, setState] = useState(startedInstallation);
  const [signed, setSigned] = useState<UpdatePackage>();

  const install = () => {
    setState(startedInstallation);
    updates.install({
      onSigned: setSigned,
      onStep: (step) => setState((before) => withStep(before, step)),
      onProgress: (progress) => setState((before) => withProgress(before, progress)),
    });
  };
  // The member is not asked first: an old app may not be able to talk to the platform any more.
  useEffect(install, []);

  return (
    <View style={styles.box} testID="update-popup">
      <View style={[styles.picture, { backgroundColor: themeColor }]}>
        <Icon name="rocket" size={Screen.width(88)} color="#fff" />
      </View>
      <Text style={styles.title}>
        发现新版本
        {signed ? (
          <Text style={styles.version}>
            {" "}
            {signed.appVersion}-{signed.label}
          </Text>
        ) : null}
      </Text>
      {state.ended ? <Diagnosis downloadUrl={downloadUrl} /> : null}
      {signed ? (
        <>
          <Text style={styles.label}>更新内容:</Text>
          <ScrollView style={styles.description}>
            <Text style={styles.text}>{signed.description}</Text>
          </ScrollView>
        </>
      ) : null}
      {state.ended ? (
        <>
          <Text style={styles.hint}>更新失败,请再次尝试更新,或放弃本次更新</Text>
          <View style={styles.buttons}>
            <TouchableOpacity style={[styles.button, styles.quiet]} onPress={postpone}>
              <Text style={styles.quietText}>以后再说</Text>
            </TouchableOpacity>
            <TouchableOpacity
              style={[styles.button, { backgroundColor: themeColor }]}
              onPress={install}
            >
              <Text style={styles.buttonText}>立即更新</Text>
            </TouchableOpacity>
          </View>
        </>
      ) : (
        <>
          <Text style={styles.progress}>
            {state.message} {state.percent}%
          </Text>
          <View style={styles.bar}>
            <View
              style={[styles.filled, { width: `${state.percent}%`, backgroundColor: themeColor }]}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: Screen.width(600),
    padding: Screen.width(40),
    borderRadius: Screen.width(24),
    backgroundColor: "#fff",
  },
  picture: {
    width: Screen.width(160),
    height: Screen.width(160),
    borderRadius: Screen.width(80),
    marginTop: -Screen.width(110),
    marginBottom: Screen.width(24),
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: Screen.width(10),
    borderColor: "#fff",
  },
  title: { fontSize: Screen.size(36), fontWeight: "600", color: "#333", textAlign: "center" },
  version: { fontSize: Screen.size(26), fontWeight: "400", color: quietText },
  diagnosis: { marginTop: Screen.width(12), fontSize: Screen.size(24), color: quietText },
  label: { marginTop: Screen.width(28), fontSize: Screen.size(28), color: "#333" },
  description: { maxHeight: Screen.height(300), marginVertical: Screen.width(12) },
  text: { fontSize: Screen.size(26), lineHeight: Screen.size(40), color: "#666" },
  progress: { marginTop: Screen.width(16), fontSize: Screen.size(24), color: "#666" },
  bar: {
    height: Screen.width(16),
    marginTop: Screen.width(12),
    borderRadius: Screen.width(8),
    backgroundColor: "#eee",
    overflow: "hidden",
  },
  filled: { height: "100%" },
  hint: { marginTop: Screen.width(12), fontSize: Screen.size(24), color: "#e33" },
  buttons: { flexDirection: "row", gap: Screen.width(24), marginTop: Screen.width(28) },
  button: {
    flex: 1,
    height: Screen.width(80),
    borderRadius: Screen.width(40),
    alignItems: "center",
    justifyContent: "center",
  },
  quiet: { backgroundColor: "#f0f0f0" },
  quietText: { fontSize: Screen.size(28), color: "#666" },
  buttonText: { fontSize: Screen.size(28), color: "#fff" },
});
