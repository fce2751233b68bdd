/*
 * Builds the texts, table and worked examples that explain the balance income. The operator's
 * settings are first laid over the standard values, and every number in the wording is then drawn
 * from that one merged set, so the table and the examples agree.
 */
import { times } from "@/common/logic/decimal";
import type { BalanceIncomeRules } from "@/net/catalogue";

/**
 * minBalance has no standard value; without one the wording speaks of unmet conditions instead of
 * an amount.
 */
const standard = {
  incomeBetMultiple: 1,
  balanceBetMultiple: 1,
  moreMinScale: 3,
  moreMaxScale: 4,
  lessMinScale: 1,
  lessMaxScale: 2,
};

/** The balance that the worked example starts from. */
const example = 20_000;

/** What the operator has set, with the standard values where nothing is set. */
function completed(sent: BalanceIncomeRules) {
  // Null and undefined must go before the spread, or they would overwrite the standard values. A 0
  // is kept as a real setting.
  const set = Object.entries(sent).filter(([, value]) => value !== null && value !== undefined);
  return { ...standard, ...(Object.fromEntries(set) as BalanceIncomeRules) } as typeof standard &
    Pick<BalanceIncomeRules, "minBalance">;
}

/** The rules of the balance income in the operator's numbers and words. */
export function incomeRules(sent: BalanceIncomeRules, words: { amount: string; unit: string }) {
  const rules = completed(sent);
  const { minBalance, balanceBetMultiple: multiple } = rules;
  const { amount, unit } = words;
  const turnover = times(example, multiple);
  const more = `${rules.moreMinScale}‱~${rules.moreMaxScale}‱`;
  const less = `${rules.lessMinScale}‱~${rules.lessMaxScale}‱`;
  // A scale counts ten-thousandths: for 5 it is 20000 * 5 = 100000, times 0.0001 = 10, shown as
  // "20000*5‱=10元".
  const income = (scale: number) =>
    `${example}*${scale}‱=${times(times(example, scale), "0.0001")}${unit}`;
  // completed has dropped a null, so the test for undefined covers both cases.
  const tooLow = minBalance === undefined ? "若余额不满足条件" : `余额低于${minBalance}${unit}`;
  return {
    introduction:
      "1.现推出【余额生金】计划，符合条件的账户余额每日产生收益；随时游戏，非常灵活便捷。",
    notes: [
      `1.无需任何转入操作，系统于每日凌晨5点时，自动识别账户余额，${tooLow}，不参与【余额生金】计划；`,
      `2.【余额生金】收益需${rules.incomeBetMultiple}倍流水方可提款；`,
      "3.每日凌晨5点系统清算您应得的生金额度，返还到您的游戏账户，您可于用户中心 > 余额生金页，点击账单查看详情。",
      "以下规则针对所有生金用户：",
      `为了保持余额生金稳健运行，及维护生金用户的根本利益，【余额生金】每日计算生金${amount}无上限，存的越多，生金越多。`,
    ],
    table: [
      ["会员", "余额", "打码", "利率范围", "计算"],
      ["A", `${example}`, `≥${example}*${multiple}`, more, income(rules.moreMaxScale)],
      ["B", `${example}`, `<${example}*${multiple}`, less, income(rules.lessMaxScale)],
    ],
    examples: [
      `1.A账户余额${example}，计算日打码量为大于等于${turnover}，满足余额${multiple}倍流水要求所对应的利率范围为${more}`,
      `2.B账户余额${example}，计算日打码量为小于${turnover}，未满足余额${multiple}倍流水要求所对应的利率范围为${less}`,
      "请注意观察页面利率表，满足打码的利率和未满足打码的利率是不相同的，未满足打码要求则分配低利率计算，满足打码要求则分配高利率计算，力求达到公平性。",
    ],
  };
}
