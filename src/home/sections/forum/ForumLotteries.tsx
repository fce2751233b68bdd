import { View } from "react-native";
import { TabBar, type TabBarLook } from "@/common/ui/TabBar";
import { useTheme } from "@/store/config/theme";
import { chooseLottery, useForumLottery } from "./forumState";

/** What a row of lotteries looks like, given the colour of the chosen one and the site's. */
export interface LotteriesLook {
  /** How many fill the row; more of them scroll. */
  perScreen: number;
  tabs: (colour: string, themeColor: string) => TabBarLook;
}

/** The lotteries of the forum. A press shows the part of another one everywhere on the page. */
export function ForumLotteries({ look }: { look: LotteriesLook }) {
  const { lotteries, lottery, place } = useForumLottery();
  const { themeColor } = useTheme();
  const tabs = lotteries.map(({ lotteryCode, lotteryName }) => ({
    key: lotteryCode,
    title: lotteryName,
  }));
  return (
    <View testID="forum-lotteries">
      <TabBar
        tabs={tabs}
        selected={place}
        onSelect={(next) => chooseLottery(tabs[next]?.key ?? "")}
        look={{
          ...look.tabs(lottery.lotteryThemeColor || themeColor, themeColor),
          shareBar: tabs.length <= look.perScreen,
          tabWidth: 750 / look.perScreen,
        }}
      />
    </View>
  );
}

const grey = "#eee";
const base = { height: 88, background: "#fff", color: "#333", selectedColor: "#333" };

/** A thick edge in the lottery's colour over the chosen one. */
export const edgedLotteries: LotteriesLook = {
  perScreen: 4,
  tabs: (colour) => ({
    ...base,
    card: { color: grey, selectedColor: "#fff", edge: grey, selectedEdge: colour },
  }),
};

/** Frames around the names. */
export const framedLotteries: LotteriesLook = {
  perScreen: 4,
  tabs: () => ({
    height: 76,
    background: "transparent",
    color: "#333",
    selectedColor: "#2f3fe4",
    button: { color: "#f5f7fa", selectedColor: "#e4e7ff", selectedFrame: "#2f3fe4" },
  }),
};

/** Edges on dark ground. */
export const darkLotteries: LotteriesLook = {
  perScreen: 3,
  tabs: (colour, themeColor) => ({
    height: 88,
    background: "#2b221b",
    color: themeColor,
    selectedColor: themeColor,
    card: { color: "#2b221b", selectedColor: "#342a21", edge: "#342a21", selectedEdge: colour },
  }),
};

/** A short line in the lottery's colour under the chosen one. */
export const underlinedLotteries: LotteriesLook = {
  perScreen: 3,
  tabs: (colour) => ({
    ...base,
    height: 96,
    card: { color: grey, selectedColor: "#fff", edge: grey, selectedEdge: "#fff" },
    mark: { color: colour, height: 8, width: 60, bottom: 10 },
  }),
};
