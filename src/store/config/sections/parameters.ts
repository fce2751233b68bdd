import { amount, loose, number, positive, record, Shape, text, whole } from "@/common/logic/shape";

/** A number that is 0 where the operator has emptied the field. */
const emptyIsZero = new Shape(
  (value) => number.fit(typeof value === "string" && value.trim() === "" ? 0 : value),
  undefined,
);

/**
 * The system parameters, which the server sends flat and mostly as text: every one that the app reads.
 * Another one is a line here, and `App.serviceConfig` has it.
 */
export const parameters = record({
  /** What the site calls itself. */
  web_name: text,
  web_domain_host: text,
  /** Where the app is to be had. */
  app_address_fixed: text,
  official_kefu_url: text,
  is_open_im: loose,
  is_open_red_bag: loose,
  is_open_sign: loose,
  is_open_lucky_wheel: loose,
  /** The rules of signing in every day, as a page. */
  member_sign_in_rule: text.or(""),
  /** The platform's own page of activities. */
  act_handle_hall_url: text,
  admin_activity_show_style: loose,

  // Logging in and opening accounts
  is_open_try: loose,
  /** 100 and 101 are sliders, anything else a picture. */
  sys_captcha_type: loose,
  z_huakuai_captchaId: text.or(""),
  /** After so many wrong passwords a captcha is due; 0: always. */
  login_need_captcha_error_count: emptyIsZero,
  is_forbid_sym_account_reg: loose,
  is_must_start_with_eng_reg: loose,
  is_open_porxy_create_user: loose,
  is_account_as_promote_code: loose,
  /** The kinds of account that agents may open, joined by commas. */
  porxy_create_user_member_type: text,

  // Lotteries
  /** 0 titles the results by lottery type, anything else by the lotteries' tags. */
  lottery_type_show_style: amount.or(0),
  /** A bet on a closed period: 10 refuse, 20 ask, 30 take the newest period. */
  lottery_bet_cutoff_after_handle_style: positive.or("30"),
  /** 1 all units of money, 2 yuan and jiao, 3 yuan alone. */
  lottery_bet_amount_unit_model: loose,
  lottery_is_show_luzi: loose,
  lottery_is_show_changlong: loose,
  lottery_chase_max_num: number,
  is_allow_lottery_cancel: loose,
  /** Three flags for outside games: in the browser, in the app, as a copied link. */
  dsf_open_style: text,

  // Money
  /** Why a member may not deposit or withdraw. */
  isDeposit_permission_type_tip: text,
  isWithdrawals_permission_type_tip: text,
  /** Read with `readWithdrawTypes`. */
  support_withdraw_type: text,
  /** `CurrencyTable` tells which rate is whose. */
  usdt_recharge_exchange_rate: positive,
  twd_cny_exchange_rate_recharge: positive,
  thb_cny_exchange_rate_recharge: positive,
  usdt_withdrawal_exchange_rate: positive,
  twd_cny_exchange_rate_withdrawal: positive,
  thb_cny_exchange_rate_withdrawal: positive,
  member_bind_many_cards_count: number,
  is_allow_update_bankcard: loose,
  is_open_mtzc: loose,
  is_open_transfer: loose,
  is_open_balance_income: loose,
  is_open_yeb: loose,
  yeb_in_is_need_approve: loose,
  yeb_out_is_need_approve: loose,
  /** 1: interest is paid every hour. */
  yeb_task_mode: loose,
  /** How many days back records and reports reach. */
  recharge_query_date_range: number,
  withdraw_query_date_range: number,
  presonal_bet_report_query_date_range: number,
  team_bet_report_query_date_range: number,

  // The forum and its pictures
  /** Read with `getForumLotteryList`. */
  forum_support_lottery: text,
  forum_post_is_tip: loose,
  /** The amounts that members may tip, joined by commas. */
  forum_post_tip_money: text.or(""),
  /** How many periods show their recommended material; without one or with 0, all. */
  recommend_periods_limit: whole().or(0),
  picture_search_button: text,
});
