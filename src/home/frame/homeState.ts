import { liveState } from "@/common/logic/liveState";
import { useLiveState } from "@/common/ui/useLiveState";
import type { Banner, Offer, Winner } from "@/net/catalogue";
import type { TaskFailure } from "./loadFailures";

/** A line of the running notices. */
export interface NoticeLine {
  label: number;
  value: string;
}

/** What the sections of whichever home is shown find here. Lotteries and platforms are in the store. */
export interface HomeState {
  /** 0 not started, 1 loading, 2 loaded, 3 failed. */
  loadStatu: 0 | 1 | 2 | 3;
  /** Why the last start failed. They stand until a new one has succeeded. */
  initLoadErrors: readonly TaskFailure[];
  bannerList: readonly Banner[];
  looprewardList: readonly Winner[];
  noticeScrolList: readonly NoticeLine[];
  /** The newest one, on homes that ask for it. */
  firstActivity?: Offer;
}

export const homeState = liveState<HomeState>({
  loadStatu: 0,
  initLoadErrors: [],
  bannerList: [],
  looprewardList: [],
  noticeScrolList: [],
});

/** Draws again only when what `read` gives changes. */
export const useHomeState = <Value>(read: (home: HomeState) => Value): Value =>
  useLiveState(homeState, read);
