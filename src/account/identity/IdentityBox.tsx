/*
 * Leads the member through one step for each item that is to be completed, and hands over all
 * results together at the end. The steps are chosen once, and `place` says which of them is shown.
 * `Step` passes on what its cells report, `entries` collects it by item, and the button stays
 * disabled until `isStepDone` accepts the entry. `go` swaps steps behind a short slide; on the
 * last step the button calls `completeItems` and then `onSuccess`.
 */
import { useState } from "react";
import { Animated, Platform, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { CodeInputCells } from "./CodeInputCells";
import {
  type CompletedItems,
  completeItems,
  type IdentityItem,
  type IdentityQuestion,
  type IdentityStep,
  identitySteps,
  isStepDone,
} from "./completion";

/**
 * `onSuccess` is called only from the last step, never in between.
 */
interface IdentityBoxProps {
  question: IdentityQuestion;
  onClose: () => void;
  onSuccess: (completed: CompletedItems) => void;
}

/**
 * Lead and item are kept apart because the item is printed in red.
 */
const prompts: Record<IdentityItem, { lead: string; item: string }> = {
  mobile_buquan_item: { lead: "请补全", item: "隐藏的手机号" },
  realname_buquan_item: { lead: "请补全您的", item: "真实姓名" },
  bankcardno_buquan_item: { lead: "请补全您的", item: "银行卡后四位" },
};

const shift = Screen.width(65);

/** Asks the member, step by step, for the characters that the platform hides. */
export function IdentityBox({ question, onClose, onSuccess }: IdentityBoxProps) {
  const theme = useTheme();
  // Held in state because the choice can be a random draw: asking again on each render could
  // change the questions under the member's hands. A new `question` therefore has no effect while
  // the box stays mounted.
  const [steps] = useState(() => identitySteps(question));
  const [place, setPlace] = useState(0);
  // An entry goes back to undefined as soon as one of its cells is empty again, which disables the
  // button.
  const [entries, setEntries] = useState<Partial<Record<IdentityItem, string>>>({});
  // At 1 the step is in place and opaque, at 0 it is invisible and shifted aside. Starting at 1
  // shows the first step without a slide.
  const [arrival] = useState(() => new Animated.Value(1));
  // The side on which the step stands while `arrival` is 0: 1 for the right, -1 for the left.
  const [direction, setDirection] = useState(1);
  // Undefined when there is nothing to ask; the panel then stays empty.
  const step = steps[place];
  const isLast = place === steps.length - 1;

  // Only builds the animation; the caller has to start it.
  const move = (toValue: number) =>
    Animated.timing(arrival, { toValue, duration: 200, useNativeDriver: Platform.OS !== "web" });
  // Going on by 1 sets the direction to -1, so the old step leaves to the left; then it becomes 1,
  // and the new step comes in from the right. Going back mirrors both.
  const go = (by: 1 | -1) => {
    setDirection(-by);
    move(0).start(({ finished }) => {
      // A second press during the slide starts a new animation on the same value, which ends the
      // first one unfinished. Returning here keeps two quick presses from moving two steps.
      if (!finished) return;
      // The step is exchanged while it is invisible, so the change itself is not seen.
      setPlace(place + by);
      setDirection(by);
      move(1).start();
    });
  };

  return (
    <View testID="identity-box" style={[styles.box, { backgroundColor: theme.themeColor }]}>
      <View style={styles.bar}>
        {place > 0 ? (
          <TouchableOpacity testID="previous-step" style={styles.corner} onPress={() => go(-1)}>
            <Icon name="U+E65C" size={Screen.width(36)} color="#ffffff" />
          </TouchableOpacity>
        ) : (
          <View style={styles.corner} />
        )}
        <Text numberOfLines={1} style={styles.title}>
          安全校验-{question.memberAccount}
        </Text>
        <TouchableOpacity testID="close-identity" style={styles.corner} onPress={onClose}>
          <Icon name="U+E618" size={Screen.width(40)} color="#ffffff" />
        </TouchableOpacity>
      </View>
      <View style={styles.panel}>
        {step ? (
          <Animated.View
            style={[
              styles.step,
              {
                opacity: arrival,
                transform: [
                  {
                    translateX: arrival.interpolate({
                      inputRange: [0, 1],
                      outputRange: [direction * shift, 0],
                    }),
                  },
                ],
              },
            ]}
          >
            <Step
              key={step.item}
              step={step}
              onEntry={(entry) => setEntries({ ...entries, [step.item]: entry })}
            />
            <StepButton
              title={isLast ? "确认" : "下一步"}
              colour={isStepDone(step, entries[step.item]) ? theme.themeColor : undefined}
              onPress={() => (isLast ? onSuccess(completeItems(steps, entries)) : go(1))}
            />
          </Animated.View>
        ) : null}
      </View>
    </View>
  );
}

interface StepProps {
  step: IdentityStep;
  onEntry: (entry?: string) => void;
}

/**
 * What was typed lives inside the cells. The key given to this component mounts a new one for each
 * item, so that characters of one step do not turn up in the next.
 */
function Step({ step: { item, masked, hidden }, onEntry }: StepProps) {
  const { lead, item: name } = prompts[item];
  const isName = item === "realname_buquan_item";
  const firstHidden = masked.indexOf("*");
  // With nothing hidden there are no cells and `onEntry` is never called; `isStepDone` accepts
  // such a step without an entry.
  const cells =
    hidden > 0 ? (
      <CodeInputCells
        length={hidden}
        keyboardType={isName ? "default" : "numeric"}
        onComplete={onEntry}
      />
    ) : null;
  // A name has the cells in the midst of its characters and scrolls sideways when it is too long;
  // "handled" lets a tap reach the cells while the keyboard is open. A number is shown whole, its
  // stars in red, with the cells below.
  return (
    <>
      <Text style={styles.text}>系统检测到您当前的登录环境与上次不同</Text>
      <Text style={styles.text}>
        {lead}
        <Text style={styles.red}>{name}</Text>，确保您的账户安全
      </Text>
      {isName ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.nameRow}
          contentContainerStyle={styles.name}
        >
          {[...masked].map((character, place) => {
            // In "*小*" both hidden characters share one row of two cells at place 0, and the star
            // at place 2 draws nothing.
            if (character === "*") {
              // The cells stand where the first hidden character does.
              return place === firstHidden ? <View key="cells">{cells}</View> : null;
            }
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a name may hold a character twice
              <Text key={place} style={styles.nameCharacter}>
                {character}
              </Text>
            );
          })}
        </ScrollView>
      ) : (
        <>
          <View style={styles.masked}>
            {[...masked].map((character, place) => (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: a number repeats its digits
                key={place}
                style={[styles.digit, character === "*" && styles.red]}
              >
                {character}
              </Text>
            ))}
          </View>
          {cells}
        </>
      )}
    </>
  );
}

/** Without a colour the step is not done yet. */
const StepButton = (props: { title: string; colour?: string; onPress: () => void }) => (
  <TouchableOpacity
    testID="confirm-step"
    disabled={props.colour === undefined}
    style={[styles.button, { backgroundColor: props.colour ?? "#eeeeee" }]}
    onPress={props.onPress}
  >
    <Text style={[styles.buttonText, props.colour === undefined && styles.buttonTextOff]}>
      {props.title}
    </Text>
  </TouchableOpacity>
);

/**
 * The padding of 3 lets the theme's colour show as a frame around the white panel. It also gives
 * the name's least width, 650 - 2 * 3 = 644, which centres a short name and still lets a long one
 * scroll. Corners of equal width on both sides keep the title in the middle, even where the first
 * is empty. The button is placed from the bottom, so it does not move with the height of a step.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(650),
    height: Screen.width(680),
    borderRadius: Screen.width(24),
    padding: Screen.width(3),
  },
  bar: { height: Screen.width(80), flexDirection: "row", alignItems: "center" },
  corner: {
    width: Screen.width(80),
    height: Screen.width(80),
    alignItems: "center",
    justifyContent: "center",
  },
  title: { flex: 1, textAlign: "center", color: "#ffffff", fontSize: Screen.size(32) },
  panel: {
    flex: 1,
    borderRadius: Screen.width(20),
    backgroundColor: "#ffffff",
    overflow: "hidden",
  },
  step: { flex: 1, alignItems: "center", paddingTop: Screen.width(48) },
  text: { color: "#777777", fontSize: Screen.size(28), lineHeight: Screen.width(46) },
  red: { color: "#ff4260" },
  masked: { flexDirection: "row", marginVertical: Screen.width(36), gap: Screen.width(4) },
  digit: { color: "#777777", fontSize: Screen.size(40) },
  nameRow: { flexGrow: 0, marginTop: Screen.width(60) },
  name: {
    minWidth: Screen.width(644),
    alignItems: "center",
    justifyContent: "center",
  },
  nameCharacter: {
    width: Screen.width(72),
    lineHeight: Screen.width(72),
    textAlign: "center",
    color: "#333333",
    fontSize: Screen.size(42),
  },
  button: {
    position: "absolute",
    bottom: Screen.width(48),
    width: Screen.width(250),
    height: Screen.width(80),
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#ffffff", fontSize: Screen.size(36), fontWeight: "bold" },
  buttonTextOff: { color: "#aaaaaa" },
});
