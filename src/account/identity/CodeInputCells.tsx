/*
 * Draws a row of cells above one invisible input, which holds the focus and the text. `change`
 * stores what was typed, reports it to the owner and lowers the count of masked cells where
 * characters went away. A timer raises that count again once typing pauses, and each `Cell` is
 * drawn from this state alone.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, type KeyboardTypeOptions, Platform, Pressable, StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput, type TextInputHandle } from "@/common/ui/Text";
import { cellCharacters } from "./completion";

interface CodeInputCellsProps {
  /** Number of cells. */
  length: number;
  keyboardType?: KeyboardTypeOptions;
  /** Called on every change: with the text once every cell is filled, else without. */
  onComplete: (text?: string) => void;
}

const maskAfter = 800;

/** One cell for each character; what was typed stays readable for a moment. */
export function CodeInputCells({ length, keyboardType, onComplete }: CodeInputCellsProps) {
  const [text, setText] = useState("");
  // Counts the cells from the left that show a dot. With 2 masked and 3 typed, the third is still
  // readable.
  const [masked, setMasked] = useState(0);
  const input = useRef<TextInputHandle>(null);
  const characters = cellCharacters(text).slice(0, length);
  const typed = characters.length;

  useEffect(() => {
    // Every change starts the time anew, also one that leaves the number of characters as it was.
    if (text === "") return;
    const timer = setTimeout(() => setMasked(typed), maskAfter);
    // Also stops the timer when the cells go away.
    return () => clearTimeout(timer);
  }, [text, typed]);

  const change = (next: string) => {
    const cells = cellCharacters(next).slice(0, length);
    // Kept uncut, so the input gets back exactly what it reported; only the cells are cut to
    // length.
    setText(next);
    // Without this, deleting the third of three masked characters would leave the count at 3, and
    // the next one typed there would be a dot at once.
    setMasked(Math.min(masked, cells.length));
    // Surplus is dropped: "12345" in four cells reports "1234".
    onComplete(cells.length === length ? cells.join("") : undefined);
  };

  return (
    <Pressable testID="code-cells" style={styles.row} onPress={() => input.current?.focus()}>
      {Array.from({ length }, (_, place) => (
        <Cell
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={place}
          character={characters[place]}
          isMasked={place < masked}
          isNext={place === Math.min(typed, length - 1)}
        />
      ))}
      <TextInput
        ref={input}
        testID="code-input"
        style={styles.input}
        value={text}
        onChangeText={change}
        keyboardType={keyboardType}
        autoCorrect={false}
        caretHidden
      />
    </Pressable>
  );
}

/**
 * In a full row the last cell goes on counting as the next: four typed in four cells give min(4,
 * 3) = 3.
 */
function Cell(props: { character?: string; isMasked: boolean; isNext: boolean }) {
  const { character, isMasked, isNext } = props;
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!isNext) return;
    // The web has no native driver, so the animation runs in JavaScript there.
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 300, useNativeDriver: Platform.OS !== "web" });
    const pulse = Animated.loop(Animated.sequence([to(1.1), to(1)]));
    pulse.start();
    // Stopping alone would leave the cell at whatever size the pulse had just reached.
    return () => {
      pulse.stop();
      scale.setValue(1);
    };
  }, [isNext, scale]);

  return (
    <Animated.View style={[styles.cell, { transform: [{ scale }] }]}>
      {character === undefined ? null : isMasked ? (
        <Animated.View testID="masked-cell" style={styles.dot} />
      ) : (
        <Text style={styles.character}>{character}</Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  cell: {
    width: Screen.width(90),
    height: Screen.width(90),
    margin: Screen.width(5),
    borderWidth: Screen.width(3),
    borderColor: "#999999",
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
  },
  character: { fontSize: 16, color: "#333333" },
  dot: {
    width: Screen.width(25),
    height: Screen.width(25),
    borderRadius: Screen.width(13),
    backgroundColor: "#000000",
  },
  // Only holds the text: the cells show it.
  input: { position: "absolute", width: 1, height: 1, padding: 0, opacity: 0 },
});
