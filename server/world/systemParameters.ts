import type { World } from "./world";

/** The operator's system parameters, as the platform names them. */
export const systemParameters = (world: World): Record<string, unknown> => ({
  is_open_im: "1",
  official_kefu_url: "/outside/kefu.html",
  usdt_withdrawal_exchange_rate: "7.10",
  lottery_type_show_style: 0,
  lottery_bet_cutoff_after_handle_style: "30",
  ...world.serviceConfig,
});
