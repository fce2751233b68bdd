/*
 * Wraps any content in a press that opens a popup with the whole ladder of levels. The wrapper
 * owns the open state, and a touch outside the popup closes it again. The popup takes the list
 * from the store and asks `standing` where the member is, what comes next and how much is missing,
 * then draws one row per level along a vertical line. The choice between the theme's two colours
 * passes from the wrapper down to the rows.
 */
import { type ReactNode, useState } from "react";
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useMember } from "@/shell/member";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { isTrial } from "@/store/member";
import { standing } from "./levels";

interface LevelPressProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** A trial account has no levels to climb. */
  closedToTrial?: boolean;
  /** What marks the levels has the theme's second colour. */
  isSecondary?: boolean;
}

/** Whatever names the member's level: a press explains the levels. */
export function LevelPress({
  children,
  style,
  closedToTrial = false,
  isSecondary = false,
}: LevelPressProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Whether the account is a trial is asked at the moment of the press, not at render. A trial is
  // turned away where `closedToTrial` is set; with the default false, `isTrial` isn't even called
  // and everybody gets the popup.
  const open = () => {
    if (!closedToTrial || !isTrial()) setIsOpen(true);
  };
  // The popup is a sibling of the touchable, not its child, so touches inside it don't count as
  // presses on the badge.
  return (
    <>
      <TouchableOpacity testID="member-level" style={style} onPress={open}>
        {children}
      </TouchableOpacity>
      <PopView visible={isOpen} onTouchOutside={() => setIsOpen(false)}>
        <MemberLevelPopup isSecondary={isSecondary} />
      </PopView>
    </>
  );
}

/** Every level with what it takes, and where the member stands. */
function MemberLevelPopup({ isSecondary }: { isSecondary: boolean }) {
  const levels = useAppSelector((state) => state.User.levelList);
  const { themeColor, secondaryColor, secondaryTransparentColor } = useTheme();
  // With the second colour, the mark of the current level gets the transparent shade and, further
  // down, dark letters in place of white ones.
  const tip = isSecondary ? secondaryTransparentColor : themeColor;
  const thread = isSecondary ? { backgroundColor: secondaryTransparentColor } : null;
  // Null leaves the choice to each row. With the second colour every dot is coloured, so the
  // current level stands out by its mark and its number; otherwise just the current dot takes the
  // theme colour and the rest stay grey.
  const dot = isSecondary ? { backgroundColor: secondaryColor } : null;
  // `target` may be missing, and then the line with the amount still to pay is left out.
  const { current, target, missing } = standing(levels, useMember());
  return (
    <View style={styles.box} testID="member-levels">
      <Text style={styles.title}>会员等级说明</Text>
      <ScrollView style={styles.list} contentContainerStyle={styles.levels}>
        {levels.map((level, place) => {
          // Compares object identity: `current` has to be the very element of `levels`, not a copy
          // with the same id, or no row is marked. This is why both come from the same store list
          // in one render.
          const isCurrent = level === current;
          return (
            <View key={level.levelId} style={styles.level}>
              <View style={styles.tip}>
                {isCurrent ? (
                  <Text
                    style={[styles.tipText, { backgroundColor: tip }, isSecondary && styles.dark]}
                  >
                    当前
                  </Text>
                ) : null}
              </View>
              <View style={styles.line}>
                <View
                  style={[
                    styles.thread,
                    thread,
                    place === 0 && styles.firstThread,
                    place === levels.length - 1 && styles.lastThread,
                  ]}
                />
                <View style={[styles.dot, dot ?? (isCurrent && { backgroundColor: themeColor })]} />
              </View>
              <View style={styles.about}>
                <View style={styles.names}>
                  <Text style={[styles.number, isCurrent && { color: themeColor }]}>
                    LV{place + 1}
                  </Text>
                  <Text numberOfLines={1} style={styles.name}>
                    {level.levelName}
                  </Text>
                </View>
                <Text style={styles.amount}>充值 {level.levelRechargeAmount}</Text>
                {isCurrent && target ? (
                  <Text style={[styles.amount, { color: themeColor }]}>
                    距离{target.levelName}还需充值{missing}
                  </Text>
                ) : null}
              </View>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The sizes of the line and the dot belong together. A dot starts 19 down and has a radius of 9,
 * so its centre is at 28. The first line begins at 28 and the last one is 28 high, so the ladder
 * starts and ends in a dot. `lastThread` also has to clear `bottom`, since the base style pins the
 * line to both edges. Change one of these numbers and the others must follow.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(620),
    paddingBottom: Screen.width(30),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: {
    paddingVertical: Screen.width(30),
    textAlign: "center",
    fontSize: Screen.size(34),
    fontWeight: "bold",
    color: "#333",
  },
  list: { maxHeight: Screen.height(834) },
  levels: { paddingRight: Screen.width(30) },
  level: { flexDirection: "row" },
  tip: { width: Screen.width(130), alignItems: "flex-end", paddingTop: Screen.width(10) },
  tipText: {
    paddingHorizontal: Screen.width(14),
    paddingVertical: Screen.width(5),
    borderRadius: Screen.width(20),
    overflow: "hidden",
    color: "#fff",
    fontSize: Screen.size(22),
  },
  dark: { color: "#4d3a00" },
  line: { width: Screen.width(70), alignItems: "center" },
  thread: { position: "absolute", top: 0, bottom: 0, width: 1, backgroundColor: "#ddd" },
  firstThread: { top: Screen.width(28) },
  lastThread: { bottom: undefined, height: Screen.width(28) },
  dot: {
    width: Screen.width(18),
    height: Screen.width(18),
    marginTop: Screen.width(19),
    borderRadius: Screen.width(9),
    backgroundColor: "#ccc",
  },
  about: { flex: 1, paddingTop: Screen.width(8), paddingBottom: Screen.width(28) },
  names: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(14) },
  number: { fontSize: Screen.size(26), color: quietText },
  name: { flexShrink: 1, fontSize: Screen.size(30), fontWeight: "bold", color: "#333" },
  amount: { marginTop: Screen.width(8), fontSize: Screen.size(24), color: quietText },
});
