import { same } from "@/common/logic/isOn";
import { showDsfGameEnterMode } from "@/domain/games/launch/enterGame";
import type { Game } from "@/net/catalogue";
import { store } from "@/store";

/** Starts a game of a list or a banner, on its own platform; where it names none, on this one. */
export function openListedGame(game: Partial<Game>, platformCode?: string): void {
  const code = game.platformCode || platformCode;
  const { platformList } = store.getState().Dsf;
  showDsfGameEnterMode({
    platform: platformList.find((one) => same(one.platformCode, code)) ?? {
      platformCode: code,
      platformName: game.platformName,
    },
    gameItem: game,
    gameCode: game.gameCode,
  });
}
