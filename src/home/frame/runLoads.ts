import { homeState } from "./homeState";
import { type TaskFailure, taskFailure } from "./loadFailures";

/** One of the loads that a home page starts with. */
export interface InitTask {
  /** Names the load, also to the member when it fails. */
  key: string;
  run: () => Promise<unknown>;
}

/** The loads of the newest start. One that another has replaced says nothing any more. */
let latest: readonly InitTask[] | undefined;

/**
 * Runs all loads at once, and tells the home's state how far they are. Each keeps what it brings,
 * whatever becomes of the others.
 */
export async function runIndexPageInit(tasks: readonly InitTask[]): Promise<void> {
  const mine = [...tasks];
  latest = mine;
  const tell: typeof homeState.set = (news) => {
    if (latest === mine) homeState.set(news);
  };
  const failures: TaskFailure[] = [];
  tell({ loadStatu: 1 });
  await Promise.all(
    tasks.map(async ({ key, run }, place) => {
      try {
        await run();
      } catch (reason) {
        failures[place] = taskFailure(key, reason);
        // In the order of the loads, without the gaps of those that went well.
        tell({ loadStatu: 3, initLoadErrors: failures.filter(Boolean) });
      }
    }),
  );
  if (failures.length === 0) tell({ loadStatu: 2, initLoadErrors: [] });
}

/** Another try, with the same loads. */
export const repeatIndexPageInit = (): Promise<void> => runIndexPageInit(latest ?? []);

/** The home is gone: the next one starts anew. */
export function forgetIndexPageInit(): void {
  latest = undefined;
  homeState.set({ loadStatu: 0, initLoadErrors: [] });
}
