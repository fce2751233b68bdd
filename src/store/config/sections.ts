import { list, loose, number, record, text, whole } from "@/common/logic/shape";
import { app } from "./sections/app";
import { common } from "./sections/common";
import { betButtons, betSuccess, lottery, lotteryHall, periodClosed } from "./sections/lottery";
import { notices } from "./sections/notices";
import { orderExchange } from "./sections/orderExchange";
import { payType } from "./sections/payTypes";
import { site } from "./sections/site";
import { texts } from "./sections/texts";

/**
 * Every setting of the operator that the app reads, by configuration key. (System parameters stand in
 * `sections/parameters.ts`.) To read another one, add a line for it to its section, here or in
 * `sections/`:
 *
 *     homeBannerSeconds: number.or(3),   // name, shape and what stands where the operator sets nothing
 *
 * That is all: `useConfig("app_config").homeBannerSeconds` has its type, and whatever arrives passes
 * through the shape first, so that no screen sees a value it doesn't expect. `common/logic/shape.ts`
 * tells which shapes there are.
 *
 * A section whose fields have an `or` each is filled up where the operator leaves one out. One with an
 * `or` of its own is replaced as a whole.
 */
export const sections = {
  site_config: site,
  app_config: app,
  common_config: common,
  app_my_config: texts,
  lottery_config: lottery,
  lotteryHall,
  lottery_betsetting_button_config: betButtons,
  lottery_betsetting_tips_config: betSuccess,
  lottery_time_end_tips_config: periodClosed,
  lottery_bet_rpbar_config: record({ visibility: text }).or({ visibility: "show" }),
  lottery_record_style_config: record({ template: text }),
  pend_recharge_config: orderExchange,
  account_type_config: record({
    type_config: list(record({ type: text.needed, change_name: text.needed })).or([]),
    msg_config: list(record({ value: text.needed, change_name: text.needed })).or([]),
    lottery_config: list(record({ title: text.needed, change_name: text.needed })).or([]),
  }),
  off_line_config: record({
    is_error_alter: text.or("n"),
    error_text: text.or("您已掉线，请重新登录"),
  }),
  lengthLimit: record({
    accountLoginLengthLimit: list(number),
    accountRegisterLengthLimit: list(number),
    passwordLengthLimit: list(number),
  }).or({
    accountLoginLengthLimit: [4, 32],
    accountRegisterLengthLimit: [6, 16],
    passwordLengthLimit: [9, 16],
  }),
  app_im_show_mode: record({
    mode: loose,
    floatBtnOpenIcon: text,
    floatBtnCloseIcon: text,
  }).or({ mode: 0, floatBtnOpenIcon: "", floatBtnCloseIcon: "" }),
  notice_config: notices,
  im_auto_open_config: record({
    app: record({ register: loose.or(0), login: loose.or(0) }),
  }),
  page_preferential: record({
    isShowMulcontent: loose.or("1"),
    isShowMulcontentApp: loose,
    isShowPreferentialListTimeApp: loose,
    isShowPreferentialListTime: loose.or("1"),
    isShowStatus: loose.or("1"),
  }),
  memberactivity_config: record({
    isShow: loose.or("0"),
    isShowApplyTips: loose.or(1),
    isShowApplyNumInfo: loose.or(1),
    submitCaseTips: text,
    submitCaseTipsColor: text,
  }),
  balance_format: record({ retention_length: whole(0, 8) }),
  /** Absent: homes show no slots beside the jackpot. */
  dsf_elegame: record({ tesavoHomeElePlatformCode: text.or("") }).optional,
  portraits_config: record({ prefix: text, limit: loose }),
  red_bag: record({ redBagSize: text, backgroundApp: text, backgroundColorApp: text }),
  /** What homes show of the forum: how many headlines and posts, 0 for none at all. */
  forum_config: record({
    showHomePlateRefreshBtn: loose.or(1),
    homeTopListLimit: whole().or(20),
    homeListLimit: whole().or(5),
  }),
  pay_type: list(payType).or([]),
  withdrawal_config: record({ needDamaValueShowMode: loose }),
  showPromoteLinkConfig: record({
    /** 1 the server's addresses, 2 under the platform's host, 3 under `showLinkDomainApp`. */
    showLinkModeApp: loose.or("1"),
    showLinkDomainApp: text.or(""),
  }),
};
