import { same } from "@/common/logic/isOn";
import { platformsOfKind } from "@/domain/games/categories";
import { gameCategory, gameTabs } from "@/domain/games/gameTabs";
import { type PlatformLook, PlatformTile } from "@/domain/games/PlatformTiles";
import type { GridSection } from "@/domain/lotteries/gridRules";
import { LotteryCard } from "@/domain/lotteries/LotteryCard";
import { openFromGrid } from "@/domain/lotteries/openLottery";
import { useLotteryGroups } from "@/domain/lotteries/useLotteryGroups";
import { _lotteryJumpTo } from "@/shell/lotteryJump";
import { templatePictures } from "@/shell/siteImages";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import type { LotteryItem } from "@/store/lottery/types";
import type { LinkedSection } from "./LinkedLists";

const folder = "lysalo";
const platformLook: PlatformLook = { pictures: folder, caption: "over", captionColor: "#fff" };

const lotteryCells = (
  lotteries: readonly LotteryItem[],
  open: (lottery: LotteryItem) => void,
  wholeMinutes = false,
): LinkedSection["cells"] =>
  lotteries.map((lottery) => ({
    key: lottery.lotteryCode,
    render: () => (
      <LotteryCard
        lottery={lottery}
        pictures={folder}
        showsName
        wholeMinutes={wholeMinutes}
        style={{ height: "100%" }}
        onPress={() => open(lottery)}
      />
    ),
  }));

/** The operator's picture of a lottery type, in two colours. */
function useTypeMark() {
  const { cdn } = useConfig("site_config");
  return (type: string) => (isChosen: boolean) => ({
    picture: `${templatePictures(cdn)}/${folder}/lotteryIcon/${type}${isChosen ? "-act" : ""}.png`,
  });
}

/** The lotteries of a section of the hall, in the operator's groups. */
export function useLotterySections(section: GridSection): LinkedSection[] {
  const typeMark = useTypeMark();
  return useLotteryGroups(section).map(({ key, title, lotteryTypeCode = key, lotteryList }) => ({
    key,
    title,
    mark: typeMark(lotteryTypeCode),
    cells: lotteryCells(lotteryList, (lottery) => openFromGrid(lottery, section)),
  }));
}

const usualGames = gameTabs({
  hotLottery: "热门",
  realman: "真人",
  elegame: "电游",
  chess: "棋牌",
  sports: "体育",
  elegameSports: "电竞",
});

/** Outside games by kind, with hot lotteries, and types of lottery where the operator lists some. */
export function useGameSections(): LinkedSection[] {
  const typeMark = useTypeMark();
  const { gameTabRoutes, qusaroTabRoutes } = useConfig("app_config");
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  const platformList = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  // The operator sets this list and that of the tabs together, or none of them.
  const routes = (qusaroTabRoutes.value && gameTabRoutes.value) || usualGames;
  return routes.map(({ key, title, type }) => {
    const { kind, icon } = gameCategory(key);
    const mark = type === "lottery" ? typeMark(key) : () => ({ glyph: icon });
    const lotteries = lotteryList.filter((one) =>
      key === "hotLottery" ? same(one.isHot, 1) : one.lotteryTypeCode === key,
    );
    const cells = kind
      ? platformsOfKind(platformList, kind).map((platform) => ({
          key: platform.platformCode,
          render: () => <PlatformTile kind={kind} platform={platform} look={platformLook} />,
        }))
      : lotteryCells(lotteries, (item) => _lotteryJumpTo({ item }), true);
    return { key, title, mark, cells };
  });
}
