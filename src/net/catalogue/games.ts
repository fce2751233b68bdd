import { amount, code, loose, record, text, type Value } from "@/common/logic/shape";
import type { DateQuery, LowerQuery, Num, PageQuery } from "./common";
import { post } from "./operation";
import { shown } from "./pages";

/** An outside game platform. */
const platform = record({
  platformCode: text.needed,
  platformName: text.or(""),
  isShowGame: loose,
  isShowTransfer: loose,
  supportGameTypeCode: text,
  isSupportRealman: loose,
  isSupportChess: loose,
  isSupportElegame: loose,
  isSupportSports: loose,
  isSupportElesports: loose,
  isSupportFish: loose,
  realmanOrderNum: amount,
  chessOrderNum: amount,
  elegameOrderNum: amount,
  sportsOrderNum: amount,
  elesportsOrderNum: amount,
  fishOrderNum: amount,
  realmanHallGameCode: text,
  sportsHallGameCode: text,
  elesportsHallGameCode: text,
  /** JSON text. */
  supportBetRange: text,
  isSupportTry: loose,
});
export type PlatformReply = Value<typeof platform>;

export interface GameQuery extends PageQuery {
  platformCode?: string;
  gameTypeCode?: string;
  gameSubTypeCode?: string;
  gameName?: string;
  isNew?: Num;
  isHot?: Num;
}

const game = record({
  gameCode: text.needed,
  gameName: text.or(""),
  /** May be missing among the games of one platform. */
  platformCode: text.or(""),
  platformName: text,
  /** Path under the content host. */
  mainPicUrl: text,
  isH5: loose,
  /** "hall" is the platform's lobby. */
  gameSubTypeCode: text,
});
export type Game = Value<typeof game>;

export interface LaunchParams {
  platformCode: string;
  gameCode?: string;
  /** 1 for trial play. */
  istry: number;
  betRange?: string;
  isMobile: number;
}

export interface PlatformTransferParams {
  platformCode: string;
  amount: Num;
}

export interface PlatformTransferQuery extends PageQuery {
  status?: Num | readonly Num[];
}

const platformTransfer = record({
  orderNo: shown,
  /** 1 into the platform, else back. */
  transferType: code,
  platformName: text.or(""),
  status: code,
  amount: shown,
  creationTime: shown,
});
export type PlatformTransfer = Value<typeof platformTransfer>;

export interface GameBetQuery extends PageQuery, DateQuery, LowerQuery {
  platformCode?: string;
}

const gameBet = record({
  orderId: code,
  gameName: text,
  /** Sports: 1 a single match, else a parlay. */
  betType: code,
  dsfBetId: text,
  memberAccount: shown,
  /** Sports: JSON text of the matches. */
  betContent: text,
  betAmount: shown,
  rewardAmount: amount,
  betValid: amount,
  gainAmount: amount,
  status: code,
  betTime: text,
  gameTime: text,
  settleTime: text,
  platformCode: text,
});
export type GameBet = Value<typeof gameBet>;

export const ApigetPlatformList = post("dsfplatform/list").list(platform);
export const ApigetChessHallPage = post<GameQuery>("dsfgame/getChessPage").page(game);
export const ApiGetElegamePage = post<GameQuery>("dsfgame/getElegamePage").page(game);
/** For a few games on a home page: a failure says nothing to the member. */
export const ApiGetElegameRow = post<GameQuery>("dsfgame/getElegamePage", "quiet").page(game);
export const ApiquerygetFishPage = post<GameQuery>("dsfgame/getFishPage").page(game);
export const ApigetRealmanPage = post<GameQuery>("dsfgame/getRealmanHallPage").page(game);
export const ApigetBalance = post<{ platformCode: string }>("dsfplayer/balance").gives(amount);
/** For what nobody has pressed for: a refusal would lie on what the member is being told. */
export const ApirefreshPlatformBalance = post<{ platformCode: string }>(
  "dsfplayer/balance",
  "quiet",
).gives(amount);
export const ApistartGame = post<LaunchParams>("dsfplayer/lanuchGame").gives(text);
export const ApitransferIn = post<PlatformTransferParams>("dsfplayer/transferIn");
export const ApitransferOut = post<PlatformTransferParams>("dsfplayer/transferOut");
export const ApitransferToLocal = post("dsfplayer/transferToLocal");
export const ApitryStartGame = post<LaunchParams>("dsfplayer/tryLanuchGame").gives(text);
export const ApiqueryPageChess = post<GameBetQuery>("dsfbet/queryPageChess").ownPage(gameBet);
export const ApiqueryPageElegame = post<GameBetQuery>("dsfbet/queryPageElegame").ownPage(gameBet);
export const ApiqueryPageRealman = post<GameBetQuery>("dsfbet/queryPageRealman").ownPage(gameBet);
export const ApiqueryPageSports = post<GameBetQuery>("dsfbet/queryPageSports").ownPage(gameBet);
export const ApiqueryPage = post<PlatformTransferQuery>("dsftransferrecord/queryPage").ownPage(
  platformTransfer,
);
