/*
 * Draws the two panels that follow a promise: one for the switch to another line, one for the test
 * of all lines. Each hands its work to useOutcome and draws one of three states from what comes
 * back: running, done or failed. The panels start no work themselves; they report presses through
 * close, again and pick, and the caller answers with a new promise or another view. Panel,
 * Running, Tick and PanelButton are the parts that both share.
 */
import { type ReactNode, useEffect, useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";
import type { Line } from "./rules";

const green = "#3cb371";

/**
 * The work has already begun when a panel gets it. Pressing again asks the caller for a new
 * attempt, since a settled promise can't run twice.
 */
type PanelProps<T> = { work: Promise<T>; close: () => void; again: () => void };

/**
 * The value exists only in the done state, so it can't be read before the state has been checked.
 */
type Outcome<T> = { state: "running" } | { state: "done"; value: T } | { state: "failed" };

/**
 * Turns a promise into state that can be drawn. It has to be the same promise from draw to draw:
 * one made while drawing would be subscribed to anew each time.
 */
const useOutcome = <T,>(work: Promise<T>): Outcome<T> => {
  // Running is set only on mounting. A new attempt therefore needs a newly mounted panel to show
  // it; with a mere change of work the old outcome would stay until the new promise settles.
  const [outcome, setOutcome] = useState<Outcome<T>>({ state: "running" });
  // Both handlers go into one then, so a failed attempt counts as handled and becomes a state. Its
  // reason is dropped, as the panels show the same words for every failure.
  useEffect(() => {
    work.then(
      (value) => setOutcome({ state: "done", value }),
      () => setOutcome({ state: "failed" }),
    );
  }, [work]);
  return outcome;
};

/** How the search for another server line goes. */
export const LineSwitch = ({ work, close, again }: PanelProps<void>) => {
  // Only the state matters, as this work yields no value. A promise that is already fulfilled, as
  // after the member's own choice of a line, still draws running first and turns to done right
  // after.
  const { state } = useOutcome(work);
  return (
    <Panel close={close}>
      {state === "running" ? (
        <Running title="正在进行网络切换" tips="网络切换大概需要一分钟，请您耐心等待" />
      ) : null}
      {state === "done" ? (
        <>
          <Tick />
          <Text style={styles.title}>恭喜您</Text>
          <Text style={styles.line}>网络切换成功...</Text>
        </>
      ) : null}
      {state === "failed" ? (
        <>
          <Text style={styles.title}>网络切换失败</Text>
          <Text style={styles.line}>请重新尝试...</Text>
        </>
      ) : null}
      {state !== "running" ? (
        <View style={styles.buttons}>
          <PanelButton text="确定" onPress={close} />
          <PanelButton text="重新切换" onPress={again} />
        </View>
      ) : null}
    </Panel>
  );
};

type LineCheckProps = PanelProps<Line[]> & { pick: (address: string) => void };

/** How the test of all server lines goes, and then the lines, of which the member may take one. */
export const LineCheck = ({ work, close, again, pick }: LineCheckProps) => {
  // Kept whole and not taken apart, because the check of outcome.state is what gives access to
  // outcome.value.
  const outcome = useOutcome(work);
  const ip = useAppSelector((state) => state.App.ip);
  // The card widens from 540 to 640 only for the list, whose rows hold a name, a time, an icon and
  // a button. Rows keep the order of the answers, refused and dead lines included, so the line at
  // place 0 is number 1 and no number is skipped.
  return (
    <Panel close={close} wide={outcome.state === "done"}>
      {outcome.state === "running" ? (
        <Running title="正在进行网络诊断" ip={ip} tips="网络诊断大概需要一分钟，请您耐心等待" />
      ) : null}
      {outcome.state === "done" ? (
        <>
          <Tick />
          <Text style={styles.title}>网络诊断成功</Text>
          <Text style={styles.line}>{ip}</Text>
          <Text style={styles.line}>请选择网络线路</Text>
          <ScrollView style={styles.list}>
            {outcome.value.map((line, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
              <LineRow key={place} number={place + 1} line={line} pick={pick} />
            ))}
          </ScrollView>
        </>
      ) : null}
      {outcome.state === "failed" ? (
        <>
          <Text style={styles.title}>网络诊断失败</Text>
          <Text style={styles.line}>{ip}</Text>
          <Text style={styles.line}>请重新尝试...</Text>
        </>
      ) : null}
      {outcome.state !== "running" ? (
        <View style={styles.buttons}>
          <PanelButton text="重新诊断" onPress={again} />
        </View>
      ) : null}
    </Panel>
  );
};

type LineRowProps = { number: number; line: Line; pick: (address: string) => void };

const LineRow = ({ number, line, pick }: LineRowProps) => {
  // Only a good line has a domain and a time, and this check is what lets the code below read
  // them. With a time of 42 the row shows 42ms and a button. A dead line shows its timeout twice,
  // as time and in the grey pill; a refused one leaves the time empty and names the refusal in the
  // pill, which can't be pressed.
  const good = line.state === "good";
  return (
    <View style={styles.row} testID={`line-${line.state}`}>
      <Text style={styles.lineName}>线路{number}</Text>
      <Text style={styles.time}>
        {good ? `${line.time}ms` : line.state === "dead" ? "超时" : ""}
      </Text>
      <Icon name="cellular" size={Screen.size(30)} color={good ? green : "#e04a3f"} />
      {good ? (
        <TouchableOpacity style={styles.pill} onPress={() => pick(line.domain)}>
          <Text style={styles.pillText}>切换</Text>
        </TouchableOpacity>
      ) : (
        <View style={[styles.pill, styles.idlePill]}>
          <Text style={styles.pillText}>{line.state === "dead" ? "超时" : "访问受限"}</Text>
        </View>
      )}
    </View>
  );
};

type FrameProps = { close: () => void; wide?: boolean; children: ReactNode };

/**
 * The close button stands in every state, also while the work runs. Closing doesn't stop the work,
 * as nothing here cancels the promise. The button comes after the children, so it lies above them
 * where they overlap.
 */
const Panel = ({ close, wide, children }: FrameProps) => (
  <PopView animated={false}>
    <View style={[styles.card, wide && styles.wide]} testID="net-panel">
      {children}
      <TouchableOpacity testID="close-net-panel" style={styles.close} onPress={close}>
        <Icon name="guanbi1" size={Screen.size(36)} color="#999" />
      </TouchableOpacity>
    </View>
  </PopView>
);

/**
 * Without an address, or with an empty one, the line for it is left out and takes no room.
 */
const Running = ({ title, ip, tips }: { title: string; ip?: string; tips: string }) => (
  <>
    <ActivityIndicator size="large" color={green} />
    <Text style={styles.title}>{title}</Text>
    {ip ? <Text style={styles.line}>{ip}</Text> : null}
    <Text style={styles.tips}>{tips}</Text>
  </>
);

const Tick = () => (
  <View style={styles.tick}>
    <Icon name="checkmark" size={Screen.size(56)} color={green} />
  </View>
);

const PanelButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The list stretches because the card centres its children, and flexGrow 0 keeps it as low as its
 * rows. With rows of 60 and a maxHeight of 420, seven fit before it scrolls. In a row the time
 * takes the free width, which lines up icons and pills at the right.
 */
const styles = StyleSheet.create({
  card: {
    width: Screen.width(540),
    paddingVertical: Screen.height(60),
    paddingHorizontal: Screen.width(30),
    borderRadius: Screen.size(20),
    backgroundColor: "#fff",
    alignItems: "center",
  },
  wide: { width: Screen.width(640) },
  close: { position: "absolute", top: 0, right: 0, padding: Screen.size(22) },
  title: { marginTop: Screen.height(24), fontSize: Screen.size(32), color: "#333" },
  line: { marginTop: Screen.height(12), fontSize: Screen.size(28), color: "#666" },
  tips: { marginTop: Screen.height(20), fontSize: Screen.size(24), color: quietText },
  tick: {
    width: Screen.size(100),
    height: Screen.size(100),
    borderRadius: Screen.size(50),
    borderWidth: 2,
    borderColor: green,
    alignItems: "center",
    justifyContent: "center",
  },
  buttons: { flexDirection: "row", gap: Screen.width(30), marginTop: Screen.height(40) },
  button: {
    width: Screen.width(220),
    height: Screen.height(72),
    borderRadius: Screen.height(36),
    backgroundColor: green,
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { fontSize: Screen.size(28), color: "#fff" },
  list: {
    alignSelf: "stretch",
    flexGrow: 0,
    maxHeight: Screen.height(420),
    marginTop: Screen.height(20),
  },
  row: { flexDirection: "row", alignItems: "center", height: Screen.height(60) },
  lineName: { width: Screen.width(140), fontSize: Screen.size(28), color: "#333" },
  time: { flex: 1, fontSize: Screen.size(26), color: "#666" },
  pill: {
    width: Screen.width(130),
    height: Screen.height(44),
    marginLeft: Screen.width(24),
    borderRadius: Screen.height(22),
    backgroundColor: "#444",
    alignItems: "center",
    justifyContent: "center",
  },
  idlePill: { backgroundColor: "#bbb" },
  pillText: { fontSize: Screen.size(24), color: "#fff" },
});
