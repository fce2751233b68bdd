import { useEffect } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useCloseRequest } from "@/common/overlay/useCloseRequest";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";

type Props = { close: () => void; onSwitch: () => void; onCheck: () => void };

/** A small notice that leaves the screen below usable and goes away by itself. */
export const NetErrorNotice = ({ close, onSwitch, onCheck }: Props) => {
  const ip = useAppSelector((state) => state.App.ip);
  useCloseRequest(close);
  useEffect(() => {
    const timer = setTimeout(close, 3000);
    return () => clearTimeout(timer);
  }, [close]);
  return (
    <View style={styles.layer}>
      <View style={styles.box} testID="net-error">
        <Text style={styles.title}>请检查网络连接！{ip}</Text>
        <View style={styles.buttons}>
          <NoticeButton icon="git-network-outline" text="线路切换" onPress={onSwitch} />
          <NoticeButton icon="wifi" text="网络诊断" onPress={onCheck} />
        </View>
      </View>
    </View>
  );
};

type ButtonProps = { icon: string; text: string; onPress: () => void };

const NoticeButton = ({ icon, text, onPress }: ButtonProps) => (
  <TouchableOpacity style={styles.button} onPress={onPress}>
    <Icon name={icon} size={Screen.size(30)} color="#fff" />
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  layer: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "box-none",
  },
  box: {
    // Below the middle, where the failed screen's own toast stands.
    marginTop: Screen.height(360),
    padding: Screen.size(30),
    borderRadius: Screen.size(16),
    backgroundColor: "rgba(0,0,0,0.95)",
  },
  title: { fontSize: Screen.size(28), color: "#fff", textAlign: "center" },
  buttons: { flexDirection: "row", gap: Screen.width(24), marginTop: Screen.height(26) },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    width: Screen.width(220),
    height: Screen.height(64),
    borderRadius: Screen.height(32),
    borderWidth: 1,
    borderColor: "#fff",
  },
  buttonText: { marginLeft: Screen.width(10), fontSize: Screen.size(26), color: "#fff" },
});
