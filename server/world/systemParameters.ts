import type { World } from "./world";

/** The operator's system parameters, as the platform names them. */
export const systemParameters = (world: World): Record<string, unknown> => ({
  official_kefu_url: "/outside/kefu.html",
  is_open_try: "1",
  // Picture captcha; "100" and "101" are sliders. Due after so many wrong passwords, 0: always.
  sys_captcha_type: "0",
  z_huakuai_captchaId: "practice",
  login_need_captcha_error_count: "3",
  // Off until this server has the chat page, the check-in and the red bags to go with them.
  is_open_im: "0",
  is_open_sign: "0",
  is_open_red_bag: "0",
  lottery_is_show_luzi: "1",
  lottery_is_show_changlong: "1",
  lottery_type_show_style: 0,
  lottery_bet_cutoff_after_handle_style: "30",
  usdt_withdrawal_exchange_rate: "7.10",
  ...world.serviceConfig,
});
