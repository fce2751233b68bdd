/*
 * Tells how a play is won, folding long text behind a link, and adds what it pays. A single prize
 * is written into the same paragraph, while several go into a popup table opened by another link.
 * Folding and the popup each have their own state here, so one doesn't affect the other.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { SkinLook } from "../look";

interface HelpProps {
  text: string;
  look: SkinLook;
  /** What is paid where that doesn't stand on the options: for guessing what, and how much. */
  prizes?: readonly Prize[];
  /** They are told as odds, not as money. */
  inOdds?: boolean;
}

/**
 * The second entry is ready to show: it is printed as it comes, with the unit added beside it.
 */
type Prize = [name: string, odds: string];

/** About so many characters fill two lines. */
const twoLines = 46;

/** How a play is won, and what it pays where that doesn't stand on its options. */
export function Help({ text, look, prizes = [], inOdds = false }: HelpProps) {
  const [isWhole, setWhole] = useState(false);
  const [showsPrizes, setShowsPrizes] = useState(false);
  const isLong = text.length > twoLines;
  // Keeps 40 characters and an ellipsis, which leaves room for the link within the two lines. Line
  // breaks become spaces, as they would use up lines early. A text of 46 characters is still shown
  // whole, and one of 47 is cut to 40.
  const folded = `${text.replaceAll("\n", " ").slice(0, twoLines - 6)}…`;
  // Short or unfolded text keeps its own line breaks.
  const shown = isLong && !isWhole ? folded : text;
  // Stands after the hooks, which must run in the same order on every render. Prizes without any
  // text are still shown.
  if (!text && prizes.length === 0) return null;
  return (
    <Text style={[styles.text, { color: look.quiet }]} testID="play-help">
      {shown}
      {isLong && (
        <Link testID="fold-help" look={look} press={() => setWhole(!isWhole)}>
          {isWhole ? " 收起" : " 详细"}
        </Link>
      )}
      {prizes.length === 1 && (
        <>
          {inOdds ? "  赔率" : "  奖金  "}
          <Text style={{ color: look.figure }} testID="odds-line">
            {prizes[0]?.[1]}
          </Text>
          {inOdds ? "倍" : "元"}
        </>
      )}
      {prizes.length > 1 && (
        <Link testID="prizes" look={look} press={() => setShowsPrizes(true)}>
          {"  奖金详情"}
        </Link>
      )}
      <Prizes visible={showsPrizes} close={() => setShowsPrizes(false)} rows={prizes} />
    </Text>
  );
}

/**
 * A `Text` nested in the paragraph rather than a button, so that it flows on directly behind the
 * last word and wraps with it.
 */
const Link = ({
  testID,
  look,
  press,
  children,
}: {
  testID: string;
  look: SkinLook;
  press: () => void;
  children: ReactNode;
}) => (
  <Text testID={testID} style={{ color: look.link }} onPress={press}>
    {children}
  </Text>
);

interface PrizesProps {
  visible: boolean;
  close: () => void;
  rows: readonly Prize[];
}

/**
 * Lists one row per prize. The name is the row's key, so names must differ within a play. A touch
 * outside and the button at the bottom both call `close`.
 */
const Prizes = ({ visible, close, rows }: PrizesProps) => (
  <PopView visible={visible} testID="prize-table" onTouchOutside={close}>
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        <Text style={styles.cell}>猜中</Text>
        <Text style={styles.cell}>单注最高奖金</Text>
      </View>
      <ScrollView style={styles.rows}>
        {rows.map(([name, prize]) => (
          <View key={name} style={styles.row}>
            <Text style={styles.cell}>{name}</Text>
            <Text style={[styles.cell, styles.prize]}>{prize}元</Text>
          </View>
        ))}
      </ScrollView>
      <TouchableOpacity testID="close-prizes" style={styles.close} onPress={close}>
        <Text style={styles.cell}>确认</Text>
      </TouchableOpacity>
    </View>
  </PopView>
);

const line = "#eee";

/**
 * `rows` doesn't grow, so a short list gives a small popup. Beyond the maximum height it scrolls,
 * while the head and the button stay in place.
 */
const styles = StyleSheet.create({
  text: { marginBottom: Screen.width(16), fontSize: Screen.size(26), lineHeight: Screen.size(40) },
  table: {
    width: Screen.width(488),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  rows: { flexGrow: 0, maxHeight: Screen.height(640) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(72),
    borderBottomWidth: 1,
    borderBottomColor: line,
  },
  head: { backgroundColor: "#f7f7f7" },
  cell: { flex: 1, color: "#333", fontSize: Screen.size(28), textAlign: "center" },
  prize: { color: "#dc3b40" },
  close: { flexDirection: "row", alignItems: "center", height: Screen.width(88) },
});
