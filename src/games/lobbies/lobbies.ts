interface Filter {
  title: string;
  query: { isNew?: number; isHot?: number; gameSubTypeCode?: string };
}

/** What tells one lobby from another. */
export interface Lobby {
  /** Kind of game, for the platforms, the requests and the search. */
  gameTypeCode: "chess" | "fish" | "elegame";
  title: string;
  /** Where the operator sets banners; below the picture host lie those that stand otherwise. */
  pageConfig: "chess_page_config" | "fish_page_config" | "egame_page_config";
  banners: string[];
  filters: Filter[];
  /** Codes of platforms that go by another one here. */
  renamed?: Record<string, string>;
}

const filters: Filter[] = [
  { title: "全部", query: {} },
  { title: "最新", query: { isNew: 1 } },
  { title: "热门", query: { isHot: 1 } },
];

const pictures = (folder: string, names: (string | number)[]) =>
  names.map((name) => `/app/dsf_game/${folder}/banner/${name}.png`);

export const chess: Lobby = {
  gameTypeCode: "chess",
  title: "棋牌娱乐",
  pageConfig: "chess_page_config",
  banners: pictures("chess", ["chess0", "chess1", "chess2", "chess3", "chess4"]),
  filters,
};

export const fish: Lobby = {
  gameTypeCode: "fish",
  title: "捕鱼游戏",
  pageConfig: "fish_page_config",
  banners: pictures("fish", [1, 2, 3]),
  filters,
};

export const elegame: Lobby = {
  gameTypeCode: "elegame",
  title: "电子游艺",
  pageConfig: "egame_page_config",
  banners: pictures("elegame", [1, 2, 3, 4, 5, 6]),
  filters: [
    ...filters,
    { title: "老虎机", query: { gameSubTypeCode: "tiger" } },
    { title: "街机", query: { gameSubTypeCode: "arcade" } },
  ],
  renamed: { PG: "PG2" },
};

/** The code by which a lobby knows a platform. */
export const codeIn = ({ renamed }: Lobby, platformCode: string | undefined) =>
  (platformCode && renamed?.[platformCode]) ?? platformCode;
