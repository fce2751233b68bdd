import { asMember } from "@/shell/asMember";
import { NavigationUtil } from "@/shell/navigation";
import type { Platform } from "@/store/dsf/state";
import { getGameCode } from "./categories";

export interface GameStart {
  platform: Platform;
  /** Kind of game: see `dsfTypes`. */
  dsfType?: string;
  gameCode?: string;
}

const lobbies: Record<string, "Elegame" | "Chess" | "Fish" | undefined> = {
  elegame: "Elegame",
  chess: "Chess",
  fish: "Fish",
};

/**
 * The way into every outside game: a named game, the lobby of the kinds that have one, or the
 * platform's hall. Live platforms always open their hall.
 */
export function dsfStartGame({ platform, dsfType, gameCode }: GameStart): void {
  const { platformCode } = platform;
  const lobby = dsfType && lobbies[dsfType];
  if (lobby && !gameCode) {
    NavigationUtil.goPage(lobby, { platformCode, back: true });
    return;
  }
  const named = dsfType === "realman" ? undefined : gameCode;
  enterGame(platform, named || getGameCode(platform, dsfType));
}

function enterGame(platform: Platform, gameCode: string | undefined): void {
  const { platformCode, platformName } = platform;
  asMember(() =>
    NavigationUtil.goPage("Webview", {
      title: platformName,
      platform,
      gameItem: { platformCode, gameCode },
    }),
  );
}
