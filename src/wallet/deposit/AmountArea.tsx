/*
 * Shows the amount field of a deposit, the lines on what the amount is worth, and a grid of
 * presets. The text and its conversion come from the caller; typing and tapping a preset both go
 * through the same `set`, and the new value returns as a prop. Nothing is validated here, and no
 * amount is held in local state.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { depositDecimals, isWb, type Limits, limitsText } from "./amount";
import { amountSign, conversionLines, type Piece } from "./conversionLines";
import type { TypedAmount } from "./useDepositAmount";

interface AmountAreaProps {
  /**
   * Carries the typed text, the conversion in force and the setter, so field, sign and lines can't
   * disagree.
   */
  amount: TypedAmount;
  /**
   * Texts that are put into the field unchanged, so they count in whatever currency the field
   * holds.
   */
  presets: readonly string[];
  /** Only the presets may be paid. */
  isFixed?: boolean;
  /** Bounds of the account, where the form doesn't show them itself. */
  range?: Limits;
  /** Guides beside the last two lines. */
  rateLink?: ReactNode;
  /**
   * Shown in every case, while `rateLink` appears only together with conversion lines.
   */
  bookedLink?: ReactNode;
}

/** Where the amount of a deposit is typed or picked, with what it is worth. */
export function AmountArea({
  amount,
  presets,
  isFixed = false,
  range,
  rateLink,
  bookedLink,
}: AmountAreaProps) {
  const { borderColor } = useTheme();
  // The configured word for an amount, used in the title, the hint and the note on booking.
  const word = useTranslateText().amount.name;
  const { value, conversion, set } = amount;
  // The note on the rate depends on this list as well and disappears when it is empty. The lines
  // are keyed by their first piece as text, so those first pieces have to differ.
  const lines = conversionLines(conversion, value);
  return (
    <View style={styles.area}>
      <Text style={styles.title}>{`充值${word}`}</Text>
      <View style={[styles.row, { borderBottomColor: borderColor }]}>
        <Text style={styles.sign}>{amountSign(conversion)}</Text>
        <MoneyField
          decimals={depositDecimals}
          testID="deposit-amount"
          value={value.typed}
          onChangeText={set}
          editable={!isFixed}
          placeholder={`${isFixed ? "请选择充值" : "请输入充值"}${word}`}
          placeholderTextColor="#bbb"
          style={[styles.field, !value.typed && styles.empty]}
        />
        <Text style={styles.code}>{isWb(conversion) ? conversion.currency : "CNY"}</Text>
      </View>
      {range ? (
        <Text style={styles.note}>{`可充值区间${limitsText(range, " - ")}人民币CNY`}</Text>
      ) : null}
      {lines.map((line) => (
        <Line key={String(line[0])} pieces={line} />
      ))}
      {lines.length > 0 && <NoteWithLink note="请以实际支付时的汇率为准" link={rateLink} />}
      <NoteWithLink note={`到账${word}为提交订单时的RMB${word}`} link={bookedLink} />
      <Presets presets={presets} chosen={value.typed} onChoose={set} />
    </View>
  );
}

/**
 * Plain strings take the quiet colour of the line, and pieces with a `figure` stand out in the
 * theme colour. Figures serve as keys, so the same one shouldn't occur twice in a line.
 */
const Line = ({ pieces }: { pieces: readonly Piece[] }) => {
  const { themeColor } = useTheme();
  return (
    <Text style={styles.note}>
      {pieces.map((piece) =>
        typeof piece === "string" ? (
          piece
        ) : (
          <Text key={piece.figure} style={{ color: themeColor }}>
            {piece.figure}
          </Text>
        ),
      )}
    </Text>
  );
};

/**
 * The note may shrink and wrap, which leaves room for the link on a narrow screen.
 */
const NoteWithLink = ({ note, link }: { note: string; link?: ReactNode }) => (
  <View style={styles.noteRow}>
    <Text style={[styles.note, styles.noteText]}>{note}</Text>
    {link}
  </View>
);

/** A link to a guide, at the end of a line. */
export const GuideLink = ({ title, onPress }: { title: string; onPress: () => void }) => {
  // The line of text is low, so the touch area reaches 16 design units beyond it.
  const { themeColor } = useTheme();
  return (
    <TouchableOpacity hitSlop={Screen.width(16)} onPress={onPress}>
      <Text style={[styles.note, { color: themeColor }]}>{`${title} >>`}</Text>
    </TouchableOpacity>
  );
};

/**
 * Draws the amounts four to a row and marks the one that equals the field. It keeps no choice of
 * its own: the mark follows `chosen`, so typing an amount by hand marks its preset too, and
 * changing it removes the mark.
 */
export function Presets({
  presets,
  chosen,
  onChoose,
}: {
  /**
   * Used as keys, so they have to be distinct.
   */
  presets: readonly string[];
  /** What stands in the field, in whatever currency that is. */
  chosen: string;
  /**
   * Gets the preset exactly as written, not as a number.
   */
  onChoose: (amount: string) => void;
}) {
  const { themeColor, borderColor } = useTheme();
  // Has to stay below the hook, which must run on every render even when there is nothing to show.
  if (presets.length === 0) return null;
  return (
    <View style={styles.presets}>
      {presets.map((preset) => {
        // Compared as numbers, so "100.00" in the field marks the preset "100". The empty text is
        // ruled out first because `Number("")` is 0 and would mark a preset of "0". Text that
        // isn't a number becomes NaN, which equals nothing.
        const isChosen = chosen !== "" && Number(preset) === Number(chosen);
        return (
          <View key={preset} style={styles.presetCell}>
            <TouchableOpacity
              testID={isChosen ? "preset-chosen" : "preset"}
              activeOpacity={0.8}
              style={[styles.preset, { borderColor: isChosen ? themeColor : borderColor }]}
              onPress={() => onChoose(preset)}
            >
              <Text
                numberOfLines={1}
                style={[styles.presetText, isChosen && { color: themeColor }]}
              >
                {preset}
              </Text>
            </TouchableOpacity>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The grid's negative margin of 8 cancels the padding of 8 around each cell, so the outer buttons
 * line up with the rest of the area.
 */
const styles = StyleSheet.create({
  area: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: { color: "#666", fontSize: Screen.size(26) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(100),
    marginBottom: Screen.width(12),
    borderBottomWidth: 1,
  },
  sign: { marginRight: Screen.width(12), color: "#333", fontSize: Screen.size(44) },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    padding: 0,
    color: "#333",
    fontSize: Screen.size(44),
  },
  // The hint is longer than most amounts.
  empty: { fontSize: Screen.size(32) },
  code: { marginLeft: Screen.width(12), color: "#333", fontSize: Screen.size(30) },
  note: { color: quietText, fontSize: Screen.size(24), lineHeight: Screen.size(38) },
  noteRow: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  noteText: { flexShrink: 1 },
  presets: {
    flexDirection: "row",
    flexWrap: "wrap",
    marginTop: Screen.width(12),
    marginHorizontal: -Screen.width(8),
  },
  presetCell: { width: "25%", padding: Screen.width(8) },
  preset: {
    height: Screen.width(68),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: Screen.width(8),
  },
  presetText: { color: "#333", fontSize: Screen.size(28) },
});
