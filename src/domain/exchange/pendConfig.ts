import { text } from "@/common/logic/shape";
import { ApigetPageconfig } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { dispatch, store, useAppSelector } from "@/store";
import { setPendRechargeConfig } from "@/store/app/state";
import { defaultConfiguration } from "@/store/config/defaults";
import { sections } from "@/store/config/sections";
import type { PendRechargeConfig } from "@/store/config/types";

const key = "pend_recharge_config";

function parsed(value: unknown): unknown {
  try {
    return JSON.parse(text.fit(value) ?? "");
  } catch {
    return undefined;
  }
}

/**
 * The operator's settings for the exchange. The first answer holds until the app ends. Rejects when
 * the platform refuses them; without an answer the usual ones serve, until the next call.
 */
export async function getPendConfig(): Promise<PendRechargeConfig> {
  const held = store.getState().App.pendRechargeConfig;
  if (held) return held;
  const reply = await ApigetPageconfig([key]).catch(() => undefined);
  if (!reply) return defaultConfiguration[key];
  const sent = (dataOf(reply) ?? []).find(({ configKey }) => configKey === key);
  const config = { ...defaultConfiguration[key], ...sections[key].fit(parsed(sent?.configValue)) };
  dispatch(setPendRechargeConfig(config));
  return config;
}

/** The same for what can't do without the operator's own: rejects without an answer, too. */
export async function needPendConfig(): Promise<PendRechargeConfig> {
  await getPendConfig();
  const held = store.getState().App.pendRechargeConfig;
  if (!held) throw new Error("The settings of the exchange did not arrive");
  return held;
}

/** The settings once they are there. */
export const usePendConfig = (): PendRechargeConfig | null =>
  useAppSelector((state) => state.App.pendRechargeConfig);
