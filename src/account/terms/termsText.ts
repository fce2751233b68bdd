/**
 * The terms of service that a new member accepts. An operator with terms of its own replaces this
 * text; `site` is its name. Limits, fees and the turnover are said where they apply, on the
 * withdrawal page, and not here.
 */
export interface TermsSection {
  heading: string;
  paragraphs: string[];
}

export const termsOf = (site: string): TermsSection[] => [
  {
    heading: "一、会员账户",
    paragraphs: [
      `1. 在${site}完成注册，即表示您已阅读并同意本条款以及${site}公布的各项游戏规则。`,
      `2. 购彩和游戏有风险，结果无法预知，您可能损失投入的全部金额。请只使用自己能够承受的资金，${site}不对输赢结果作任何保证。`,
      "3. 注册资料和银行资料须真实、完整，并在变更后及时更新；因资料有误造成的延误或损失由会员自行承担。",
      "4. 账户姓名须与身份证件及提款银行卡的户名一致，否则无法办理提款。",
      `5. 每位会员只应持有一个账户。同一人使用多个账户的，${site}可以合并或停用多余的账户。`,
      `6. 会员违反本条款或游戏规则的，${site}可以暂停其账户，并在查明情况后通知处理结果。`,
      `7. 对账户使用有争议时，以${site}系统保存的记录为依据，由${site}作出最终决定。`,
    ],
  },
  {
    heading: "二、存款与提款",
    paragraphs: [
      "1. 转账时请按页面提示填写附言。漏填或填错附言的存款无法自动到账，请保留凭证并联系客服核实。",
      "2. 通过第三方支付存款后未到账的，请提供订单号和付款凭证，由客服向支付服务方查询。",
      "3. 每日可提款的次数以及可能产生的手续费，以提现页面显示的内容为准。",
      "4. 单笔最低提款金额和每日提款总额，以提现页面显示的内容为准。",
      "5. 提现前须完成规定的打码量，尚需完成的数额会显示在提现页面。",
    ],
  },
  {
    heading: "三、优惠活动",
    paragraphs: [
      "1. 除活动另有说明外，每位会员只能以一个账户参加同一项优惠。",
      `2. 以团体或多个账户套取优惠的，${site}可以取消其参加资格，并收回由此取得的优惠金额。`,
      `3. 对参加资格有争议时，${site}可以要求会员提供身份证明；未能提供的，不发放该项优惠。`,
      `4. ${site}可以调整或结束优惠活动，恕不另行通知；已经符合条件的申请按原规则处理。`,
      `5. 优惠活动的解释和最终裁定由${site}负责。`,
    ],
  },
];
