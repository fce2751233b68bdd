/*
 * Pins down the labels and values that deposit and withdrawal records are turned into. Each case
 * builds a plain record, runs it through one of the two line builders and folds the result into an
 * object by label. Sparse records stand beside full ones, so the cases cover what is dropped as
 * well as what is converted.
 */
import { expect, it } from "vitest";
import type { DetailLine } from "../DetailCard";
import { rechargeLines, withdrawalLines } from "./moneyDetails";

/**
 * Folding by label loses the order of the lines, and of two lines with the same label just the
 * last would be seen.
 */
const said = (lines: DetailLine[]) =>
  Object.fromEntries(lines.map(({ label, value }) => [label, value]));

it("tells what a withdrawal came to, and leaves out what the record lacks", () => {
  const usdt = {
    withdrawalType: 10,
    withdrawalAmount: 650,
    currencyType: "USDT",
    bankName: "USDT-TRC20",
    bankcardNo: "TQn9Y2khEsLJ",
  };
  const whole = said(
    withdrawalLines(
      { ...usdt, vcWithdrawalAmount: 99.5, exchangeRate: 6.5, drawalFee: "3.25" },
      "元",
    ),
  );
  expect(whole).toMatchObject({
    提现金额: "650元(99.50USDT)",
    提现汇率: 6.5,
    手续费: "3.25元",
    类型: "USDT-TRC20\n(TQn9 **** **** EsLJ)",
  });
  // Without vcWithdrawalAmount the bracket after the amount goes, and a missing fee counts as 0,
  // while rate and remark leave no line at all.
  const bare = said(withdrawalLines(usdt, "元"));
  expect(bare).toMatchObject({ 提现金额: "650元", 手续费: "0元" });
  expect(bare).not.toHaveProperty("提现汇率");
  expect(bare).not.toHaveProperty("提现备注");

  // The type comes as the string "2" here and as a number above; both forms have to be recognised.
  const card = { withdrawalType: "2", withdrawalAmount: "100.00", isMtzc: 1, bankName: "台湾银行" };
  expect(
    said(
      withdrawalLines(
        { ...card, currencyType: "TWD", currencyActualWithdrawalAmount: "435", exchangeRate: 4.35 },
        "元",
      ),
    ),
  ).toMatchObject({
    提现金额: "100.00元(435.00新台币TWD)",
    提现汇率: 4.35,
    支付方式: "银行卡转账提现(免提直充)",
  });
});

it("tells what a deposit was paid with", () => {
  const yuan = said(
    rechargeLines(
      { rechargeType: 2, rechargeAmount: 100, currencyType: "CNY", currencyExchangeRate: 1 },
      "元",
    ),
  );
  expect(yuan).toMatchObject({ 充值金额: "100元", 赠送金额: "0元", 支付方式: "银行转账" });
  expect(yuan).not.toHaveProperty("充值汇率");
  expect(
    said(
      rechargeLines(
        {
          rechargeType: 1,
          rechargeAmount: 100,
          currencyType: "THB",
          currencyActualPayAmount: 490,
          currencyExchangeRate: 4.9,
          givenAmount: "8.00",
          givenIntegral: 15,
          showPayType: "泰国银行",
        },
        "元",
      ),
    ),
  ).toMatchObject({
    充值金额: "100元(490.00泰铢THB)",
    充值汇率: 4.9,
    赠送金额: "8.00元",
    赠送积分: 15,
    支付方式: "泰国银行",
  });
  // Type 5 takes its amount and rate from the adminDueVc fields and needs no currencyType.
  expect(
    said(
      rechargeLines(
        {
          rechargeType: 5,
          rechargeAmount: 700,
          adminDueVcActualPayCoinAmount: 100,
          adminDueVcExchangeRate: 7,
        },
        "元",
      ),
    ),
  ).toMatchObject({ 充值金额: "700元(100.00USDT)", 充值汇率: 7 });
  // "x" is no number, so no bracket is added, and with rechargeAmount missing too just the unit is
  // left.
  expect(
    said(rechargeLines({ rechargeType: 5, adminDueVcActualPayCoinAmount: "x" }, "元")).充值金额,
  ).toBe("元");
});
