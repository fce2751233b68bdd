/*
 * Builds a row of tabs from the lottery list in the store and shows the lotteries of the selected
 * tab in a grid. The first tab gathers the hot ones, and the others come from the types that
 * belong to the given section. The section also goes along with a press, so the lottery opens for
 * that way of betting.
 */
import { useState } from "react";
import { View } from "react-native";
import { same } from "@/common/logic/isOn";
import { TabBar } from "@/common/ui/TabBar";
import { type GridSection, typeSections } from "@/domain/lotteries/gridRules";
import { LotteryGrid } from "@/domain/lotteries/LotteryGrid";
import { openFromGrid } from "@/domain/lotteries/openLottery";
import { hostedPicture } from "@/shell/imageUrls";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/** The hot lotteries, and those of a section by their types, behind tabs in a row. */
export function TypedLotteries({ section }: { section: GridSection }) {
  const { bg1, text333, themeColor } = useTheme();
  const { cdn } = useConfig("site_config");
  const { homeTabLotteryNum } = useConfig("app_config");
  const list = useAppSelector((state) => state.Lottery.lotteryList);
  const types = useAppSelector(({ Lottery }) =>
    section === "LotteryPurchase" ? Lottery.lotteryOfficialType : Lottery.lotteryCreditType,
  );
  // Holds a position and not a key. If the tabs become fewer and the position no longer exists,
  // the grid falls back to the hot lotteries.
  const [selected, setSelected] = useState(0);
  const hot = {
    key: "hot",
    title: "热门",
    icon: hostedPicture(cdn, "app/home/sisake75/hot.gif"),
    lotteries: list.filter(({ isHot }) => same(isHot, 1)),
  };
  const tabs = [hot, ...typeSections(list, types, section)];
  // The configured number caps the grid for whichever tab is selected; were it undefined, slice
  // would keep the whole list.
  return (
    <View style={{ backgroundColor: bg1 }}>
      <TabBar
        tabs={tabs}
        selected={selected}
        onSelect={setSelected}
        look={{
          height: 76,
          background: bg1,
          color: text333,
          selectedColor: themeColor,
          mark: { color: themeColor, height: 4 },
          fitTitles: true,
        }}
      />
      <LotteryGrid
        lotteries={(tabs[selected] ?? hot).lotteries.slice(0, homeTabLotteryNum)}
        look={{ columns: 3, iconSize: 120, height: 210, lines: true, placeholderColor: "#cfd8dc" }}
        onPress={(lottery) => openFromGrid(lottery, section)}
      />
    </View>
  );
}
