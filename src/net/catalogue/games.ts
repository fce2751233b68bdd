import type { DateQuery, LowerQuery, Num, PageQuery } from "./common";
import { post } from "./operation";

/** An outside game platform. */
export interface PlatformReply {
  platformCode: string;
  platformName: string;
  isShowGame?: Num;
  isShowTransfer?: Num;
  supportGameTypeCode?: string;
  isSupportRealman?: Num;
  isSupportChess?: Num;
  isSupportElegame?: Num;
  isSupportSports?: Num;
  isSupportElesports?: Num;
  isSupportFish?: Num;
  realmanOrderNum?: Num;
  chessOrderNum?: Num;
  elegameOrderNum?: Num;
  sportsOrderNum?: Num;
  elesportsOrderNum?: Num;
  fishOrderNum?: Num;
  realmanHallGameCode?: string;
  sportsHallGameCode?: string;
  elesportsHallGameCode?: string;
  /** JSON text. */
  supportBetRange?: string;
  isSupportTry?: Num;
  [field: string]: unknown;
}

export interface GameQuery extends PageQuery {
  platformCode?: string;
  gameTypeCode?: string;
  gameSubTypeCode?: string;
  gameName?: string;
  isNew?: Num;
  isHot?: Num;
}

export interface Game {
  gameCode: string;
  gameName: string;
  platformCode: string;
  platformName?: string;
  /** Path under the content host. */
  mainPicUrl?: string;
  isH5?: Num;
  /** "hall" is the platform's lobby. */
  gameSubTypeCode?: string;
}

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

export interface PlatformTransfer {
  orderNo: string;
  /** 1 into the platform, else back. */
  transferType: Num;
  platformName: string;
  status: Num;
  amount: Num;
  creationTime: string;
}

export interface GameBetQuery extends PageQuery, DateQuery, LowerQuery {
  platformCode?: string;
}

export interface GameBet {
  orderId: Num;
  gameName?: string;
  /** Sports: 1 a single match, else a parlay. */
  betType?: Num;
  dsfBetId?: string;
  memberAccount: string;
  /** Sports: JSON text of the matches. */
  betContent?: string;
  betAmount: Num;
  rewardAmount?: Num;
  betValid?: Num;
  gainAmount?: Num;
  status: Num;
  betTime?: string;
  gameTime?: string;
  settleTime?: string;
  platformCode?: string;
}

export const ApigetPlatformList = post.list<PlatformReply>("dsfplatform/list");
export const ApigetChessHallPage = post.page<Game, GameQuery>("dsfgame/getChessPage");
export const ApiGetElegamePage = post.page<Game, GameQuery>("dsfgame/getElegamePage");
export const ApiquerygetFishPage = post.page<Game, GameQuery>("dsfgame/getFishPage");
export const ApigetRealmanPage = post.page<Game, GameQuery>("dsfgame/getRealmanHallPage");
export const ApigetBalance = post<Num, { platformCode: string }>("dsfplayer/balance");
export const ApistartGame = post<string, LaunchParams>("dsfplayer/lanuchGame");
export const ApitransferIn = post<unknown, PlatformTransferParams>("dsfplayer/transferIn");
export const ApitransferOut = post<unknown, PlatformTransferParams>("dsfplayer/transferOut");
export const ApitransferToLocal = post("dsfplayer/transferToLocal");
export const ApitryStartGame = post<string, LaunchParams>("dsfplayer/tryLanuchGame");
export const ApiqueryPageChess = post.page<GameBet, GameBetQuery>("dsfbet/queryPageChess");
export const ApiqueryPageElegame = post.page<GameBet, GameBetQuery>("dsfbet/queryPageElegame");
export const ApiqueryPageRealman = post.page<GameBet, GameBetQuery>("dsfbet/queryPageRealman");
export const ApiqueryPageSports = post.page<GameBet, GameBetQuery>("dsfbet/queryPageSports");
export const ApiqueryPage = post.page<PlatformTransfer, PlatformTransferQuery>(
  "dsftransferrecord/queryPage",
);
