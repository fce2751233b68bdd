import { isOn } from "@/common/logic/isOn";
import type { PlatformReply } from "@/net/catalogue";

/** The kinds of game that outside platforms offer, in the order in which screens list them. */
export const dsfTypes = ["realman", "elegame", "chess", "sports", "elegameSports", "fish"] as const;

interface KindFields {
  support: keyof PlatformReply;
  order: keyof PlatformReply;
  /** Of the game that opens the platform's hall. Kinds without one have a lobby screen. */
  hallGame?: keyof PlatformReply;
}

const esports: KindFields = {
  support: "isSupportElesports",
  order: "elesportsOrderNum",
  hallGame: "elesportsHallGameCode",
};

/** Where a platform record says what it offers of a kind. */
const fields: Record<string, KindFields | undefined> = {
  realman: {
    support: "isSupportRealman",
    order: "realmanOrderNum",
    hallGame: "realmanHallGameCode",
  },
  elegame: { support: "isSupportElegame", order: "elegameOrderNum" },
  chess: { support: "isSupportChess", order: "chessOrderNum" },
  sports: { support: "isSupportSports", order: "sportsOrderNum", hallGame: "sportsHallGameCode" },
  elegameSports: esports,
  dianjing: esports,
  fish: { support: "isSupportFish", order: "fishOrderNum" },
};

const numberOr = (value: unknown, fallback: number): number => {
  const number = value === null || value === "" ? Number.NaN : Number(value);
  return Number.isNaN(number) ? fallback : number;
};

/** The platforms with games of a kind, or of any of several, in the order of the first kind. */
export function platformsOfKind<P extends PlatformReply>(
  platforms: readonly P[],
  kinds: string | readonly string[],
): P[] {
  const asked = (Array.isArray(kinds) ? kinds : [kinds]).map((kind) => fields[kind]);
  const order = asked[0]?.order;
  const place = (platform: P) => numberOr(order && platform[order], Number.MAX_SAFE_INTEGER);
  return platforms
    .filter((platform) => asked.some((kind) => kind && isOn(platform[kind.support])))
    .sort((a, b) => place(a) - place(b));
}

/** The game that opens a platform's hall of a kind, where there is one. */
export const getGameCode = (platform: PlatformReply, kind = "realman"): string | undefined => {
  const field = fields[kind]?.hallGame;
  return (field && (platform[field] as string | undefined)) || undefined;
};
