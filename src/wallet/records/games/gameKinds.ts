/*
 * Ties each type code to the request that loads its bets and to the platforms that its filter may
 * offer. A screen looks the kind up with gameKind and passes it to platformsOf with the stored
 * platform list.
 */
import { dsfWithoutDev } from "@/domain/games/platforms";
import {
  ApiqueryPageChess,
  ApiqueryPageElegame,
  ApiqueryPageRealman,
  ApiqueryPageSports,
} from "@/net/catalogue";
import type { Platform } from "@/store/dsf/state";

type PlatformsByKind = ReturnType<typeof dsfWithoutDev>;

export interface GameKind {
  /**
   * Typed by the chess request, so the requests of the other kinds must fit the same parameters
   * and reply.
   */
  load: typeof ApiqueryPageChess;
  platforms: (of: PlatformsByKind) => Platform[];
}

/** The kinds of game whose bets are recorded, each on its own. Fishing counts as electronic. */
const kinds: Partial<Record<string, GameKind>> = {
  realman: { load: ApiqueryPageRealman, platforms: ({ realman }) => realman },
  chess: { load: ApiqueryPageChess, platforms: ({ chess }) => chess },
  elegame: {
    load: ApiqueryPageElegame,
    // A platform object found in both groups is offered once: [a, b] and [b, c] give a, b, c.
    platforms: ({ elegame, fish }) => [...new Set([...elegame, ...fish])],
  },
  sports: { load: ApiqueryPageSports, platforms: ({ sports }) => sports },
};

export const gameKind = (code = ""): GameKind | undefined => kinds[code];

export const platformsOf = (kind: GameKind, list: readonly Platform[]) =>
  kind
    .platforms(dsfWithoutDev(list))
    .map(({ platformCode, platformName }) => ({ code: platformCode, name: platformName }));
