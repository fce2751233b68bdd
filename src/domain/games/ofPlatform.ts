import type { Game } from "@/net/catalogue";

/** Games as they can be started: one that names no platform is of the one that was asked for. */
export const ofPlatform = (games: readonly Game[], asked = ""): Game[] =>
  games
    .map((one) => (one.platformCode ? one : { ...one, platformCode: asked }))
    .filter(({ platformCode }) => platformCode);
