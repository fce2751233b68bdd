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

interface Row {
  code: string;
  name: string;
  kinds: GameKind[];
  /** Plays with the central wallet: nothing is moved there. */
  sharesWallet?: true;
}

/** In the order in which each kind lists them. */
const rows: Row[] = [
  { code: "BG", name: "BG大游", kinds: ["realman", "elegame", "fish"] },
  { code: "BBIN", name: "BBIN", kinds: ["realman", "elegame"] },
  { code: "EBET", name: "EBET", kinds: ["realman"] },
  { code: "DG", name: "DG", kinds: ["realman"] },
  { code: "CQ9", name: "CQ9", kinds: ["elegame", "chess", "fish"] },
  { code: "JDB", name: "JDB", kinds: ["elegame", "chess", "fish"] },
  { code: "MG", name: "MG", kinds: ["elegame"] },
  { code: "FG", name: "FG", kinds: ["elegame", "chess", "fish"] },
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

export const platforms: Platform[] = rows.map(({ code, name, kinds, sharesWallet }, index) => ({
  platformCode: code,
  platformName: name,
  isShowGame: 1,
  isShowTransfer: sharesWallet ? 0 : 1,
  isSupportTry: code === "CQ9" || code === "JDB" ? 1 : 0,
  supportBetRange: "",
  supportGameTypeCode: kinds.join(","),
  realmanHallGameCode: "hall",
  sportsHallGameCode: "hall",
  elesportsHallGameCode: "hall",
  ...Object.fromEntries(
    Object.entries(gameKinds).flatMap(([kind, word]) => [
      [`isSupport${word}`, kinds.includes(kind as GameKind) ? 1 : 0],
      [`${kind}OrderNum`, index + 1],
    ]),
  ),
}));
