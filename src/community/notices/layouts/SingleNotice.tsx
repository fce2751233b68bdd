/*
 * Shows the notice at the current place, with optional buttons for the one before and the next. It
 * keeps no state: a button sets the place in the popup, which renders this again with another
 * notice.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NoticeBody } from "../NoticeBody";
import type { NoticeParts } from "./NoticePages";

interface SingleNoticeProps extends NoticeParts {
  /** Offers the one before and the next one. */
  canTurn: boolean;
}

/** One notice that fills the box. */
export function SingleNotice({ notices, place, setPlace, close, canTurn }: SingleNoticeProps) {
  // Undefined when the place lies outside the array, which leaves the box empty. The place is also
  // the key of the body, so each turn builds a new web view instead of reusing the old one.
  const notice = notices[place];
  // Whether a notice exists at the target decides both the disabled state and the grey label. At
  // place 0 the way back leads to -1, where there is none, so turning stops at both ends.
  const turn = (label: string, to: number) => (
    <TouchableOpacity style={styles.button} disabled={!notices[to]} onPress={() => setPlace(to)}>
      <Text style={[styles.label, !notices[to] && styles.off]}>{label}</Text>
    </TouchableOpacity>
  );
  return (
    <>
      <View testID="notice" style={styles.body}>
        {notice ? <NoticeBody key={place} notice={notice} close={close} /> : null}
      </View>
      {canTurn ? (
        <View style={styles.buttons}>
          {turn("上一则", place - 1)}
          <View style={styles.line} />
          {turn("下一则", place + 1)}
        </View>
      ) : null}
    </>
  );
}

/**
 * The web view is given no width and so scrolls within its place; that place is what the row of
 * buttons leaves over.
 */
const styles = StyleSheet.create({
  body: { flex: 1, padding: Screen.width(20), paddingBottom: 0 },
  buttons: {
    height: Screen.width(110),
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: "#999",
  },
  button: { flex: 1, height: "100%", alignItems: "center", justifyContent: "center" },
  line: { width: StyleSheet.hairlineWidth, height: Screen.width(60), backgroundColor: "#999" },
  label: { color: "#333", fontSize: Screen.size(30) },
  off: { color: "#999" },
});
