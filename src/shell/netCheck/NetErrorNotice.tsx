/*
 * Shows that the network failed, with two ways out, and times its own end. One state, step, is
 * moved on by timers; it decides whether the shield covers the box and whether the box can still
 * be seen. The buttons and the last timer only call what was passed in, so taking the notice away
 * is left to close.
 */
import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { TapShield } from "@/common/overlay/TapCover";
import { useCloseRequest } from "@/common/overlay/useCloseRequest";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";

type Props = { close: () => void; onSwitch: () => void; onCheck: () => void };

/**
 * A small notice that leaves the screen below usable and goes away by itself. As it comes and goes
 * it guards its own place, so that no tap meant for the screen or for it presses the other one.
 */
export const NetErrorNotice = ({ close, onSwitch, onCheck }: Props) => {
  // Read from the store, so an address that arrives while the notice stands is drawn into its
  // title.
  const ip = useAppSelector((state) => state.App.ip);
  useCloseRequest(close);
  const [step, setStep] = useState<"comes" | "stands" | "goes">("comes");
  useEffect(() => {
    // Counted from mounting: shielded until 300 ms, open to taps until 3000, then invisible but
    // still laid out under the shield for another 400 ms, until close at 3400.
    const timers = [
      setTimeout(() => setStep("stands"), 300),
      setTimeout(() => setStep("goes"), 3000),
      setTimeout(close, 3400),
    ];
    // A notice that is taken away early must not call close later, when another view may stand in
    // its place. A new close function would start the times again, so it has to stay the same
    // between draws.
    return () => timers.forEach(clearTimeout);
  }, [close]);
  return (
    <View style={styles.layer}>
      <View style={styles.place}>
        <View style={[styles.box, step === "goes" && styles.over]} testID="net-error">
          <Text style={styles.title}>请检查网络连接！{ip}</Text>
          <View style={styles.buttons}>
            <NoticeButton icon="git-network-outline" text="线路切换" onPress={onSwitch} />
            <NoticeButton icon="wifi" text="网络诊断" onPress={onCheck} />
          </View>
        </View>
        {step !== "stands" && <TapShield style={StyleSheet.absoluteFill} />}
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

/**
 * The layer fills the screen; box-none lets taps beside the box through to what lies below.
 */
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
  // Below the middle, where the failed screen's own toast stands.
  place: { marginTop: Screen.height(360) },
  box: {
    padding: Screen.size(30),
    borderRadius: Screen.size(16),
    backgroundColor: "rgba(0,0,0,0.95)",
  },
  over: { opacity: 0 },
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
