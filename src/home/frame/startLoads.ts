import { type TaskFailure, taskFailure } from "./loadFailures";

/** One of the loads that a home page starts with. */
export interface InitTask {
  /** Names the load, also to the member when it fails. */
  key: string;
  run: () => Promise<unknown>;
}

/** 0 not started, 1 loading, 2 loaded, 3 failed. */
export type LoadState = 0 | 1 | 2 | 3;

export interface LoadProgress {
  loadStatu: LoadState;
  initLoadErrors: TaskFailure[];
}

type Load = () => Promise<unknown>;

interface Loads {
  getLoopimgList: Load;
  getLotteryList: Load;
  getPlatformList: Load;
  ApigetAdminlooprewardList: Load;
  getByscroll: Load;
  /** Member levels are loaded for members only. */
  getUserLevelList?: Load;
  token?: string;
}

/** What every home page loads, and what this one adds. */
export function buildIndexInitTasks(loads: Loads, extra: readonly InitTask[] = []): InitTask[] {
  const { getUserLevelList, token } = loads;
  return [
    { key: "getLoopimgList", run: loads.getLoopimgList },
    { key: "getLotteryList", run: loads.getLotteryList },
    { key: "getPlatformList", run: loads.getPlatformList },
    { key: "ApigetAdminlooprewardList", run: loads.ApigetAdminlooprewardList },
    { key: "getByscroll", run: loads.getByscroll },
    ...(token && getUserLevelList ? [{ key: "getUserLevelList", run: getUserLevelList }] : []),
    ...extra,
  ];
}

/** Runs all loads at once and tells which of them failed, in their order. Never rejects. */
export async function runIndexPageInit({
  tasks,
  updateMyState,
}: {
  tasks: readonly InitTask[];
  updateMyState: (progress: LoadProgress) => void;
}): Promise<{ ok: boolean; failures: TaskFailure[] }> {
  updateMyState({ loadStatu: 1, initLoadErrors: [] });
  const ends = await Promise.allSettled(tasks.map(async ({ run }) => run()));
  const failures = ends.flatMap((end, place) =>
    end.status === "rejected" ? [taskFailure(tasks[place]?.key ?? "", end.reason)] : [],
  );
  const ok = failures.length === 0;
  updateMyState({ loadStatu: ok ? 2 : 3, initLoadErrors: failures });
  return { ok, failures };
}
