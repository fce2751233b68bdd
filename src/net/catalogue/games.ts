import type { DateQuery, LowerQuery, Num, PageQuery } from "./common";
import { post, unshaped } from "./operation";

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

export const ApigetPlatformList = post("dsfplatform/list").list(unshaped<PlatformReply>());
export const ApigetChessHallPage = post<GameQuery>("dsfgame/getChessPage").page(unshaped<Game>());
export const ApiGetElegamePage = post<GameQuery>("dsfgame/getElegamePage").page(unshaped<Game>());
export const ApiquerygetFishPage = post<GameQuery>("dsfgame/getFishPage").page(unshaped<Game>());
export const ApigetRealmanPage = post<GameQuery>("dsfgame/getRealmanHallPage").page(
  unshaped<Game>(),
);
export const ApigetBalance = post<{ platformCode: string }>("dsfplayer/balance").gives(
  unshaped<Num>(),
);
export const ApistartGame = post<LaunchParams>("dsfplayer/lanuchGame").gives(unshaped<string>());
export const ApitransferIn = post<PlatformTransferParams>("dsfplayer/transferIn");
export const ApitransferOut = post<PlatformTransferParams>("dsfplayer/transferOut");
export const ApitransferToLocal = post("dsfplayer/transferToLocal");
export const ApitryStartGame = post<LaunchParams>("dsfplayer/tryLanuchGame").gives(
  unshaped<string>(),
);
export const ApiqueryPageChess = post<GameBetQuery>("dsfbet/queryPageChess").page(
  unshaped<GameBet>(),
);
export const ApiqueryPageElegame = post<GameBetQuery>("dsfbet/queryPageElegame").page(
  unshaped<GameBet>(),
);
export const ApiqueryPageRealman = post<GameBetQuery>("dsfbet/queryPageRealman").page(
  unshaped<GameBet>(),
);
export const ApiqueryPageSports = post<GameBetQuery>("dsfbet/queryPageSports").page(
  unshaped<GameBet>(),
);
export const ApiqueryPage = post<PlatformTransferQuery>("dsftransferrecord/queryPage").page(
  unshaped<PlatformTransfer>(),
);
