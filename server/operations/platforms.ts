/*
 * Lists the game platforms, starts their games and moves money between a member's account and the
 * platform wallets. Moving in and moving out are one operation with the sign of the cents turned
 * round, and both are wrapped in forMembers. The jackpot is worked out from the clock alone and
 * stored nowhere: an hour after midnight UTC it stands at 326,000,000 + 3600 × 137 = 326,493,200
 * cents. The online number follows the minutes in the same way, between 1200 and 1296.
 */
import { type Call, type Fields, forMembers, type Operations, Refusal, text } from "../call";
import { gamePage } from "../gameRoutes";
import { Games, type ListedKind } from "../world/games";
import { GameTables } from "../world/gameTables";
import { centsOf, yuan } from "../world/money";
import { platforms } from "../world/platforms";
import { PlatformWallets } from "../world/wallets";

function askedPlatform(params: Fields): string {
  const code = text(params.platformCode);
  // Codes must match exactly, in upper and lower case too. An empty code is looked up like the
  // others.
  if (!platforms.some(({ platformCode }) => platformCode === code)) {
    throw new Refusal(30404, "游戏平台不存在");
  }
  return code;
}

/**
 * Takes the kind first and returns the handler, so the three lists differ by that word alone.
 */
const gameList =
  (kind: ListedKind) =>
  ({ world, params }: Call) =>
    world.part(Games).page(kind, params);

/** Platforms start their games in three ways: by an address, by fields for it, or by a whole page. */
const launch =
  (isTrial: boolean) =>
  ({ world, member, params, origin }: Call): string => {
    // Checked before a ticket is opened, so that no ticket exists for an unknown platform.
    const platformCode = askedPlatform(params);
    // The ticket is what ties the game to the member, the platform and the trial setting.
    // Whichever way the game starts, it is passed on.
    const ticket = world.part(GameTables).open(member, {
      platformCode,
      gameCode: text(params.gameCode),
      betRange: text(params.betRange),
      isTrial,
    });
    // The answer is a string in all three cases, here JSON text. The client has to know from the
    // platform which kind it got.
    if (platformCode === "PT") return JSON.stringify({ ticket, language: "zh-cn" });
    if (platformCode === "PG2") return gamePage(world, ticket, origin);
    return `${origin}/outside/game?ticket=${ticket}`;
  };

/** The pot grows by the second, and is a new one every day. */
const jackpot = (now: number) => ({
  totalJackpotAmount: yuan(326_000_000 + Math.floor((now / 1000) % 86_400) * 137),
  totalOnlineNum: 1200 + (Math.floor(now / 60_000) % 97),
});

export const platformOperations: Operations = {
  "bonuspool/getJackpot": ({ world }) => jackpot(world.now()),
  "dsfplatform/list": () => platforms,
  "dsfgame/getElegamePage": gameList("elegame"),
  "dsfgame/getChessPage": gameList("chess"),
  "dsfgame/getFishPage": gameList("fish"),
  "dsfplayer/lanuchGame": launch(false),
  "dsfplayer/tryLanuchGame": launch(true),
  "dsfplayer/balance": ({ world, member, params }) =>
    yuan(world.part(PlatformWallets).of(member, askedPlatform(params))),
  "dsfplayer/transferIn": forMembers(({ world, member, params }) =>
    world.part(PlatformWallets).move(member, askedPlatform(params), centsOf(params.amount)),
  ),
  "dsfplayer/transferOut": forMembers(({ world, member, params }) =>
    world.part(PlatformWallets).move(member, askedPlatform(params), -centsOf(params.amount)),
  ),
  "dsfplayer/transferToLocal": ({ world, member }) => world.part(PlatformWallets).empty(member),
};
