import type { World } from "./world";

/** The ways to take money out, in the operator's order: code and name. */
const withdrawTypes = [
  { 2: "银行卡" },
  { 10: "USDT" },
  { 20: "支付宝" },
  { 30: "微信" },
  { 40: "GOPay" },
  { 50: "OKPay" },
  { 850: "聚合钱包" },
  { 1000: "挂单提现", is_enable: "1" },
];

/** The lotteries that the picture warehouse holds charts of. */
const pictureLotteries = [
  { label: "香港", value: "HKLHC" },
  { label: "澳门", value: "AMLHC" },
].map((button) => ({ ...button, lotteryTypeCode: "LHC", lotteryType: button.value }));

/** The operator's system parameters, as the platform names them. */
export const systemParameters = (world: World): Record<string, unknown> => ({
  web_name: "练习站",
  official_kefu_url: "/outside/kefu.html",
  is_open_try: "1",
  // Picture captcha; "100" and "101" are sliders. Due after so many wrong passwords, 0: always.
  sys_captcha_type: "0",
  z_huakuai_captchaId: "practice",
  login_need_captcha_error_count: "3",
  is_open_im: "0",
  is_open_sign: "1",
  is_open_red_bag: "1",
  is_open_lucky_wheel: "1",
  member_sign_in_rule:
    "<p>每天可签到一次，每次获得10积分；连续签到七天再奖励50积分。</p><p>积分可在会员中心兑换彩金。</p>",
  lottery_is_show_luzi: "1",
  lottery_is_show_changlong: "1",
  lottery_type_show_style: 0,
  is_allow_lottery_cancel: "1",
  recharge_query_date_range: "30",
  withdraw_query_date_range: "30",
  presonal_bet_report_query_date_range: "30",
  team_bet_report_query_date_range: "30",
  lottery_bet_cutoff_after_handle_style: "30",
  lottery_chase_max_num: "50",
  support_withdraw_type: JSON.stringify(withdrawTypes),
  usdt_recharge_exchange_rate: "7.20",
  twd_cny_exchange_rate_recharge: "4.5",
  thb_cny_exchange_rate_recharge: "4.9",
  usdt_withdrawal_exchange_rate: "7.10",
  twd_cny_exchange_rate_withdrawal: "4.35",
  thb_cny_exchange_rate_withdrawal: "4.80",
  member_bind_many_cards_count: "5",
  is_allow_update_bankcard: "1",
  is_open_mtzc: "1",
  is_open_transfer: "1",
  // Agents open accounts of both kinds, at once and by links.
  is_open_porxy_create_user: "1",
  is_account_as_promote_code: "0",
  porxy_create_user_member_type: "1,2",
  is_open_yeb: "1",
  is_open_balance_income: "1",
  forum_post_is_tip: "1",
  forum_post_tip_money: "2,5,10,20,50",
  picture_search_button: JSON.stringify(pictureLotteries),
  ...world.serviceConfig,
});
