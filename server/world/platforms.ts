/** A kind of game, as the flags and order numbers of a platform name it. */
export const gameKinds = {
  realman: "Realman",
  elegame: "Elegame",
  chess: "Chess",
  sports: "Sports",
  elesports: "Elesports",
  fish: "Fish",
} as const;

export type GameKind = keyof typeof gameKinds;

/** Kinds that `supportGameTypeCode` calls otherwise. */
const typeCodes: Partial<Record<GameKind, string>> = { elesports: "dianjing" };

/** The game that opens a platform's hall of a kind. */
export const hallGames = { realman: "live-hall", sports: "sports-hall", elesports: "esports-hall" };

interface Row {
  code: string;
  name: string;
  kinds: GameKind[];
  /** Highest bets at the live tables; members choose unless one is usual. */
  betRanges?: { highest: number[]; usual?: number };
  /** Plays with the central wallet: nothing is moved there. */
  sharesWallet?: true;
}

/** In the order in which each kind lists them. */
const rows: Row[] = [
  {
    code: "BG",
    name: "BG大游",
    kinds: ["realman", "elegame", "fish"],
    betRanges: { highest: [500, 2000, 5000, 20_000, 50_000] },
  },
  { code: "BBIN", name: "BBIN", kinds: ["realman", "elegame"] },
  { code: "EBET", name: "EBET", kinds: ["realman"] },
  {
    code: "DG",
    name: "DG",
    kinds: ["realman"],
    betRanges: { highest: [1000, 5000, 20_000], usual: 5000 },
  },
  { code: "CQ9", name: "CQ9", kinds: ["elegame", "chess", "fish"] },
  { code: "JDB", name: "JDB", kinds: ["elegame", "chess", "fish"] },
  { code: "MG", name: "MG", kinds: ["elegame"] },
  { code: "FG", name: "FG", kinds: ["elegame", "chess", "fish"] },
  { code: "PT", name: "PT", kinds: ["elegame"] },
  { code: "PG2", name: "PG", kinds: ["elegame"] },
  { code: "KY", name: "开元", kinds: ["chess"] },
  { code: "VG", name: "VG", kinds: ["chess"] },
  { code: "SB", name: "沙巴", kinds: ["sports", "elesports"] },
  { code: "BTI", name: "BTI", kinds: ["sports", "elesports"], sharesWallet: true },
  { code: "IM", name: "IM", kinds: ["sports"] },
  { code: "AVIA", name: "泛亚", kinds: ["elesports"] },
];

export interface Platform {
  platformCode: string;
  platformName: string;
  isShowGame: 0 | 1;
  isShowTransfer: 0 | 1;
  isSupportTry: 0 | 1;
  supportBetRange: string;
  /** Kinds of game, joined by commas. */
  supportGameTypeCode: string;
  realmanHallGameCode: string;
  sportsHallGameCode: string;
  elesportsHallGameCode: string;
  /** `isSupportRealman`, `realmanOrderNum` and the same for every other kind. */
  [flag: string]: unknown;
}

const betRangeText = ({ highest, usual }: NonNullable<Row["betRanges"]>): string =>
  JSON.stringify(
    highest.map((limit, sort) => ({
      code: `R${limit}`,
      label: String(limit),
      sort,
      selected: limit === usual ? 1 : 0,
    })),
  );

export const platforms: Platform[] = rows.map((row, index) => {
  const { code, name, kinds, betRanges, sharesWallet } = row;
  return {
    platformCode: code,
    platformName: name,
    isShowGame: 1,
    isShowTransfer: sharesWallet ? 0 : 1,
    isSupportTry: ["BG", "CQ9", "JDB"].includes(code) ? 1 : 0,
    supportBetRange: betRanges ? betRangeText(betRanges) : "",
    supportGameTypeCode: kinds.map((kind) => typeCodes[kind] ?? kind).join(","),
    realmanHallGameCode: hallGames.realman,
    sportsHallGameCode: hallGames.sports,
    elesportsHallGameCode: hallGames.elesports,
    ...Object.fromEntries(
      Object.entries(gameKinds).flatMap(([kind, word]) => [
        [`isSupport${word}`, kinds.includes(kind as GameKind) ? 1 : 0],
        [`${kind}OrderNum`, index + 1],
      ]),
    ),
  };
});
