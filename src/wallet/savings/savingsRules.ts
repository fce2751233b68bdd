interface RuleWords {
  /** The operator's words for "金额" and "元". */
  amount: string;
  unit: string;
  /** Interest is paid every hour, not every night. */
  isHourly: boolean;
}

/** How the savings wallet pays, as the introduction and the rules page tell it. */
export const savingsRules = ({ amount, unit, isHourly }: RuleWords) => ({
  lines: [
    `一个${isHourly ? "小时" : "自然日"}结息一次,当结息时,储蓄钱包余额必须大于等于1${unit}才给与结算利息,小于1${unit}的账户不结息。`,
    `会员获得的收益${isHourly ? "每小时结息" : "在每天凌晨2点整结息"}，发放后会加到储蓄钱包余额，${isHourly ? "下一小时" : "次日"}进行复利计算。收益${amount}≥0.01${unit}才结息。`,
    "每日储蓄钱包转入转出不限制次数。",
  ],
  formula: `利息 = 储蓄钱包账户留存${amount}*(万份收益/10000/(24*时*60分钟*60秒)) * (资金在储蓄钱包账户中的存放时间)`,
});
