import { useSyncExternalStore } from "react";
import type { LiveState } from "../logic/liveState";

/**
 * Live state as the caller shows it. With `read`, it is drawn again only when what that gives
 * changes: so a tapped ball redraws itself and the totals, and not the other balls.
 */
export function useLiveState<State extends object>(live: Followed<State>): State;
export function useLiveState<State extends object, Value>(
  live: Followed<State>,
  read: (state: State) => Value,
): Value;
export function useLiveState<State extends object>(
  live: Followed<State>,
  read: (state: State) => unknown = (state) => state,
): unknown {
  return useSyncExternalStore(live.subscribe, () => read(live.get()));
}

type Followed<State extends object> = Pick<LiveState<State>, "get" | "subscribe">;
