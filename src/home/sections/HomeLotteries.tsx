/*
 * Shows the start of the lottery list from the store in a grid, with an entry that leads to the
 * hall of all lotteries. If the caller allows a choice, two buttons above the grid switch between
 * the hot ones and all. The choice is kept in this component alone and narrows the list at render;
 * the store is never changed.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryGrid } from "@/domain/lotteries/LotteryGrid";
import { _lotteryJump } from "@/shell/lotteryJump";
import { _navigateTo } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

interface HomeLotteriesProps {
  /** How many are shown before the way to all others. */
  count: number;
  /** Tells which play each opens on. */
  playMark?: boolean;
  /** Members choose between the hot ones, which come first, and all. */
  chooses?: boolean;
  textColor?: string;
}

/** The first lotteries of the operator's list, two to a row. */
export function HomeLotteries({ count, playMark, chooses = false, textColor }: HomeLotteriesProps) {
  const { bg1 } = useTheme();
  const { vmoreGame, vmoreGame2 } = useTranslateText();
  // Without the choice this starts as true and stays so, since the buttons that could change it
  // aren't drawn. With it, the hot ones come first.
  const [showsAll, setShowsAll] = useState(!chooses);
  const list = useAppSelector((state) => state.Lottery.lotteryList);
  // Filtered before it is cut to count, so hot ones from far down the list are found as well. With
  // 14 lotteries, 3 of them hot, and a count of 10, the hot view shows 3 and the full one 10.
  const shown = showsAll ? list : list.filter(({ isHot }) => same(isHot, 1));
  return (
    <View testID="home-lotteries" style={{ backgroundColor: bg1 }}>
      {chooses ? <Choice showsAll={showsAll} choose={setShowsAll} /> : null}
      <LotteryGrid
        lotteries={shown.slice(0, count)}
        look={{
          columns: 2,
          iconSize: 92,
          height: 140,
          beside: true,
          lines: true,
          periods: "wholeMinutes",
          playMark,
          placeholderColor: "#cfd8dc",
        }}
        textColor={textColor}
        onPress={(item) => _lotteryJump({ item })}
        more={{
          name: vmoreGame.name,
          text: vmoreGame2.name,
          open: () => _navigateTo("LotteryHall"),
        }}
      />
    </View>
  );
}

/**
 * One entry for each value of showsAll, so exactly one button is marked at a time.
 */
const choices = [
  { title: "热门推荐", all: false },
  { title: "全部彩种", all: true },
];

interface ChoiceProps {
  showsAll: boolean;
  choose: (showsAll: boolean) => void;
}

/**
 * Holds no state of its own: it marks what showsAll says and reports a press through choose.
 */
function Choice({ showsAll, choose }: ChoiceProps) {
  const { text333, borderColor } = useTheme();
  return (
    <View style={[styles.choices, { borderColor }]}>
      {choices.map(({ title, all }) => {
        const isChosen = all === showsAll;
        return (
          <Pressable
            key={title}
            testID={all ? "all-lotteries" : "hot-lotteries"}
            style={[styles.choice, { borderColor }, isChosen && styles.chosen]}
            onPress={() => choose(all)}
          >
            <Text style={[styles.choiceText, { color: isChosen ? "#fff" : text333 }]}>{title}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Two buttons of 44% leave 12% of the row, which space-evenly splits into three gaps of 4%. The
 * chosen style stands last in the button's list, so its border colour wins over the theme's.
 */
const styles = StyleSheet.create({
  choices: {
    paddingVertical: Screen.width(16),
    flexDirection: "row",
    justifyContent: "space-evenly",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  choice: {
    width: "44%",
    height: Screen.width(64),
    borderWidth: 1,
    borderRadius: Screen.width(32),
    alignItems: "center",
    justifyContent: "center",
  },
  chosen: { borderColor: "#db443c", backgroundColor: "#db443c" },
  choiceText: { fontSize: Screen.size(28) },
});
