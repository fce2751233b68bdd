import { NavigationUtil } from "@/shell/navigation";
import type { Platform } from "@/store/dsf/state";
import { getGameCode } from "./categories";
import { askBetRange } from "./launch/BetRangeSelectPop";
import { getSupportBetRange, usualBetRange } from "./launch/betRanges";
import { enterGame, oneLaunch, showDsfGameEnterMode } from "./launch/enterGame";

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
  if (dsfType === "realman") {
    oneLaunch(() => enterLiveHall(platform));
  } else if (lobby && !gameCode) {
    NavigationUtil.goPage(lobby, { platformCode, back: true });
  } else {
    showDsfGameEnterMode({ platform, gameCode: gameCode || getGameCode(platform, dsfType) });
  }
}

/** Where live tables differ in their bets, the member chooses first, unless one range is usual. */
async function enterLiveHall(platform: Platform): Promise<void> {
  const hall = { platform, gameCode: getGameCode(platform, "realman") };
  const usual = usualBetRange(platform);
  if (usual || getSupportBetRange(platform).length === 0) {
    await enterGame({ ...hall, betRange: usual?.code });
    return;
  }
  const choice = await askBetRange(platform);
  if (choice) await enterGame({ ...hall, ...choice });
}
