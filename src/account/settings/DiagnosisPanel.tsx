/*
 * Gathers details of the phone and its connection and shows them as selectable lines that one
 * button copies together. Each value has its own load, so a slow or failed one doesn't hold up the
 * others. The same lines feed the screen and the clipboard.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { PullPanel } from "@/common/overlay/PullPanel";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { getFasterWebsite } from "@/net/fasterWebsite";
import { appVersion, deviceName, readInstallationTime, readUserAgent } from "@/platform/deviceInfo";
import { updates } from "@/platform/updates";
import { copy } from "@/shell/links";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch } from "@/store";
import { getIp } from "@/store/app/operations";
import { getUploadCdnByUrl } from "@/store/config/hosts";
import { packageName } from "./packageName";

/** What the support wants to know about this phone and its connection. */
export function DiagnosisPanel({ visible, close }: { visible: boolean; close: () => void }) {
  // The top inset keeps the panel clear of the status bar or notch.
  const { top } = useSafeAreaInsets();
  return (
    <PullPanel visible={visible} onTouchOutside={close} containerStyle={{ top }}>
      <PanelHeader title="调试信息" onClose={close} />
      <Diagnosis />
    </PullPanel>
  );
}

/**
 * Without an installed update package, the version of the app itself is shown.
 */
const readVersion = async () => {
  const installed = await updates.getCurrentPackage();
  return installed ? packageName(installed) : appVersion;
};

const readDevice = async () => [await readUserAgent(), ...deviceName].join("/");

/** The upload host of a kind that answers first. */
const fastestHost = (kind: string, checkFile: string) => async () => {
  // The hosts are read when the load runs, not when `qiniu` and `minio` are made at import.
  const files = getUploadCdnByUrl(kind).map((host) => host + checkFile);
  // `origin` cuts off the path of the check file. An answer that is no absolute URL makes `new
  // URL` throw, so the load fails.
  return new URL(await getFasterWebsite(files)).origin;
};
const qiniu = fastestHost("qiniu", "/checknet.txt");
const minio = fastestHost("minio", "/online/checknet.txt");

function Diagnosis() {
  const ip = usePage({ load: () => dispatch(getIp()) });
  const version = usePage({ load: readVersion });
  const installedAt = usePage({ load: readInstallationTime });
  const device = usePage({ load: readDevice });
  const firstQiniu = usePage({ load: qiniu });
  const firstMinio = usePage({ load: minio });

  // Data wins over the page's state. Without a second argument a failed load still reads "检测中";
  // only the two host lines change to "超时".
  const found = (page: { data?: string; pageState: number }, failed = "检测中") =>
    page.data ?? (page.pageState === 3 ? failed : "检测中");
  // The text before the first colon becomes the React key, so labels must differ and must not
  // depend on the loaded value.
  const lines = [
    `ip:${found(ip)}`,
    `版本:${found(version)}`,
    `首次安装时间:${installedAt.data ?? "..."}`,
    `设备信息:${found(device)}`,
    `qny:${found(firstQiniu, "超时")}`,
    `minio:${found(firstMinio, "超时")}`,
  ];
  return (
    <ScrollView contentContainerStyle={styles.lines} testID="diagnosis">
      {lines.map((line) => (
        <Text key={line.split(":")[0]} selectable style={styles.line}>
          {line}
        </Text>
      ))}
      <View style={styles.copy}>
        <LoadingButton
          title="复制信息"
          textStyle={styles.copyText}
          onClick={() => copy(lines.map((line) => `@${line}`).join(""))}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  lines: { padding: Screen.width(30) },
  line: {
    paddingVertical: Screen.width(16),
    fontSize: Screen.size(27),
    lineHeight: Screen.size(40),
    color: "#333",
  },
  copy: { width: Screen.width(300), marginTop: Screen.width(40), alignSelf: "center" },
  copyText: { fontSize: Screen.size(30) },
});
