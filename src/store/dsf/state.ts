import { createAction, createReducer, original } from "@reduxjs/toolkit";
import { same } from "@/common/logic/isOn";
import type { PlatformReply } from "@/net/catalogue";

/** An outside game platform with what the member has there. */
export interface Platform extends PlatformReply {
  /** Null until fetched. */
  balance: number | string | null;
  /** Set by screens while they fetch the balance. */
  loading: boolean;
}

export interface DsfState {
  /** Whether the list has come. The operator may have no platform at all. */
  isListed: boolean;
  platformList: Platform[];
  platfromisShowGameList: Platform[];
  platfromisShowTransferList: Platform[];
}

export const initialDsfState: DsfState = {
  isListed: false,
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
  isListed: true,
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
