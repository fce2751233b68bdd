import { createAction, createReducer, original } from "@reduxjs/toolkit";
import { same } from "@/common/logic/isOn";

/** An outside game platform. Flags come as number or text. */
export interface Platform {
  platformCode: string;
  platformName: string;
  isShowGame?: number | string;
  isShowTransfer?: number | string;
  /** Game-type codes joined by ",". */
  supportGameTypeCode?: string;
  isSupportRealman?: number | string;
  isSupportChess?: number | string;
  isSupportElegame?: number | string;
  isSupportSports?: number | string;
  isSupportElesports?: number | string;
  isSupportFish?: number | string;
  realmanOrderNum?: number | string;
  chessOrderNum?: number | string;
  elegameOrderNum?: number | string;
  sportsOrderNum?: number | string;
  elesportsOrderNum?: number | string;
  fishOrderNum?: number | string;
  realmanHallGameCode?: string;
  sportsHallGameCode?: string;
  elesportsHallGameCode?: string;
  supportBetRange?: unknown;
  isSupportTry?: number | string;
  /** The member's balance there; null until fetched. */
  balance: number | string | null;
  /** Set by screens while they fetch the balance. */
  loading: boolean;
  [field: string]: unknown;
}

export interface DsfState {
  platformList: Platform[];
  platfromisShowGameList: Platform[];
  platfromisShowTransferList: Platform[];
}

export const initialDsfState: DsfState = {
  platformList: [],
  platfromisShowGameList: [],
  platfromisShowTransferList: [],
};

/** Publishes the full list: the lists for games and transfers follow from it. */
export const setPlatformList = createAction<Platform[]>("SET_PLATFORMLIST");
/** Changes one platform wherever it is listed, for example its `loading`. */
export const updatePlatform = createAction<Pick<Platform, "platformCode"> & Partial<Platform>>(
  "UPDATE_PLATFORM",
);

const listed = (platformList: Platform[]): DsfState => ({
  platformList,
  platfromisShowGameList: platformList.filter((platform) => same(platform.isShowGame, 1)),
  platfromisShowTransferList: platformList.filter((platform) => same(platform.isShowTransfer, 1)),
});

export const dsfReducer = createReducer(initialDsfState, (builder) => {
  builder
    .addCase(setPlatformList, (_state, { payload }) => listed(payload))
    .addCase(updatePlatform, (state, { payload }) =>
      listed(
        original(state.platformList).map((platform) =>
          platform.platformCode === payload.platformCode ? { ...platform, ...payload } : platform,
        ),
      ),
    );
});
