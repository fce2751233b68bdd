/*
 * Turns the numbers of a draw into the short text or badges beside them. The look's summary kind
 * picks one of three forms: a sum with its size and parity, a bare total above its caption, or the
 * first two places with a trend between them. The arithmetic comes from the summary module; here
 * its readings only get words, colours and layout. Numbers that yield no reading show nothing.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { IndexDigit, TrendBadge } from "./IndexDigit";
import type { DrawLook } from "./looks";
import { readIndex, readSum, sumOf } from "./summary";
import { useDxdsText } from "./useDxdsText";

/** What a sum summary tells; all of it by default. */
export interface SumParts {
  showTotal?: boolean;
  /** Big or small, odd or even. */
  showDx?: boolean;
  showDs?: boolean;
}

interface DrawSummaryProps extends SumParts {
  look: DrawLook;
  /** The numbers of a draw that exists. */
  list: string[];
  textColor: string;
}

/** What the numbers of a draw add up to. */
export function DrawSummary(props: DrawSummaryProps) {
  const { look, list, textColor } = props;
  switch (look.summary) {
    case "sum":
      return <Sum {...props} />;
    case "total":
      return (
        <View style={styles.total}>
          <Text style={[styles.totalNumber, { color: textColor }]}>{sumOf(list)}</Text>
          <Text style={[styles.totalWord, { color: textColor }]}>总和</Text>
        </View>
      );
    case "index":
      return <IndexSummary list={list} />;
    // A look with any other summary kind, or with none, shows its numbers alone.
    default:
      return null;
  }
}

function Sum({
  look,
  list,
  textColor,
  showTotal = true,
  showDx = true,
  showDs = true,
}: DrawSummaryProps) {
  // This config may be absent, in which case the style matches no template. All three hooks have
  // to run before the early return below, so that their order is the same on each render.
  const recordStyle = useConfig("lottery_record_style_config")?.template;
  const hall = useConfig("lotteryHall").template;
  const { parseDXDSText } = useDxdsText();
  const read = readSum(list, look.bigFrom ?? 0);
  if (!read) return null;
  // The look itself or either of two operator templates asks for badges; otherwise the marks are
  // plain text.
  const inBadges = look.badges || recordStyle === "rusemi34" || hall === "losafa";
  // Only a look with badges of its own passes its words through parseDXDSText. Where a template
  // alone asks for badges, they show the words as readSum gives them.
  const word = look.badges ? parseDXDSText : (text: string) => text;
  // Size comes before parity. Hidden marks are dropped before the join, so with showDx off the
  // text is the parity word without a stray "|". The four colours differ, which lets the badges
  // use them as keys.
  const marks = [
    { shown: showDx, text: word(read.size), color: read.big ? "#3366cc" : "#71C671" },
    { shown: showDs, text: word(read.parity), color: read.even ? "#CDAD00" : "#5CACEE" },
  ].filter(({ shown }) => shown);
  return (
    <View style={styles.line}>
      {showTotal ? (
        <Text style={[styles.text, styles.sum, { color: textColor }]}>{`和值:${read.sum}  `}</Text>
      ) : null}
      {inBadges ? (
        marks.map(({ text, color }) => <Badge key={color} text={text} color={color} />)
      ) : (
        <Text style={[styles.text, { color: textColor }]}>
          {marks.map(({ text }) => text).join("|")}
        </Text>
      )}
    </View>
  );
}

const Badge = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Text style={styles.badgeText}>{text}</Text>
  </View>
);

function IndexSummary({ list }: { list: string[] }) {
  // The trend badge stands between the two places that it is read with; a list that gives no
  // reading leaves no empty line behind.
  const read = readIndex(list);
  if (!read) return null;
  return (
    <View style={styles.line}>
      <IndexDigit place="冠:" reading={read.champion} style={[styles.text, styles.digit]} />
      <TrendBadge trend={read.trend} />
      <IndexDigit place="亚:" reading={read.runnerUp} style={[styles.text, styles.digit]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", marginLeft: Screen.width(8) },
  text: { fontSize: Screen.width(26) },
  // As wide with one digit as with two, so that the rows of a list stand in line.
  sum: { minWidth: Screen.width(106) },
  digit: { color: "#666", marginLeft: Screen.width(12) },
  badge: {
    marginRight: Screen.width(8),
    minWidth: Screen.width(38),
    height: Screen.width(38),
    paddingHorizontal: Screen.width(6),
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { color: "#fff", fontSize: Screen.width(24) },
  total: { alignItems: "center" },
  totalNumber: {
    fontSize: Screen.width(28),
    height: Screen.width(52),
    lineHeight: Screen.width(52),
  },
  totalWord: {
    marginTop: Screen.width(4),
    fontSize: Screen.width(22),
    lineHeight: Screen.width(28),
  },
});
