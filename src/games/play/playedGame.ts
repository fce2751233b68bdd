import type { Game } from "@/net/catalogue";
import type { PlatformParams } from "@/shell/routes";

/** The game on screen, as its loading view and its error panel name it. */
export interface PlayedGame {
  gameItem?: Partial<Game>;
  platform?: PlatformParams;
  cdn: string;
}

export const gamePicture = ({ gameItem, cdn }: PlayedGame): string | undefined =>
  gameItem?.mainPicUrl && `${cdn}/${gameItem.mainPicUrl}`;

/** The platform; where no picture shows the game, with the game's code. */
export const gameTitle = (game: PlayedGame): string => {
  const code = !gamePicture(game) && game.gameItem?.gameCode;
  return `${game.platform?.platformName ?? ""}${code ? `(${code})` : ""}`;
};
