import { usePagedList } from "@/common/ui/usePagedList";
import { ofPlatform } from "@/domain/games/ofPlatform";
import {
  ApiGetElegamePage,
  ApigetChessHallPage,
  ApiquerygetFishPage,
  type GameQuery,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";

const requests: Record<string, typeof ApiGetElegamePage | undefined> = {
  elegame: ApiGetElegamePage,
  chess: ApigetChessHallPage,
  fish: ApiquerygetFishPage,
};

interface Asked {
  /** "elegame", "chess" or "fish". */
  kind?: string;
  query: GameQuery;
  /** Counts up for the same question asked again. */
  turn?: number;
}

/** One platform's games of a kind, without the halls that stand among them. */
export const useGames = (asked: Asked, options: { enabled: boolean }) =>
  usePagedList({
    ...options,
    filter: asked,
    load: async (page, { kind = "", query }) => {
      const answer = await (requests[kind] ?? ApiGetElegamePage)({ ...query, limit: 32, page });
      const games = dataOf(answer);
      return games && { ...games, list: ofPlatform(games.list, query.platformCode) };
    },
    keyOf: ({ platformCode, gameCode }) => `${platformCode} ${gameCode}`,
    shows: ({ gameSubTypeCode }) => gameSubTypeCode !== "hall",
  });
