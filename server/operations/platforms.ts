import { type Fields, type Operations, Refusal, text } from "../call";
import { centsOf, yuan } from "../world/money";
import { platforms } from "../world/platforms";
import { PlatformWallets } from "../world/wallets";

function askedPlatform(params: Fields): string {
  const code = text(params.platformCode);
  if (!platforms.some(({ platformCode }) => platformCode === code)) {
    throw new Refusal(30404, "游戏平台不存在");
  }
  return code;
}

export const platformOperations: Operations = {
  "dsfplatform/list": () => platforms,
  "dsfplayer/balance": ({ world, member, params }) =>
    yuan(world.part(PlatformWallets).of(member, askedPlatform(params))),
  "dsfplayer/transferIn": ({ world, member, params }) =>
    world.part(PlatformWallets).move(member, askedPlatform(params), centsOf(params.amount)),
  "dsfplayer/transferOut": ({ world, member, params }) =>
    world.part(PlatformWallets).move(member, askedPlatform(params), -centsOf(params.amount)),
  "dsfplayer/transferToLocal": ({ world, member }) => world.part(PlatformWallets).empty(member),
};
