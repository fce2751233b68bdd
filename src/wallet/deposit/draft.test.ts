/*
 * Checks how a draft's texts turn into an online order's remark and extra parameters. One shared
 * draft goes through three sets of questions: one about the bank card, one about the sending
 * address, and one about nothing. The second test blanks or spoils single fields of that draft and
 * expects the message for the member instead of an order.
 */
import { expect, it } from "vitest";
import { onlineOrderTexts, questionsOf } from "./draft";

/**
 * The bank code holds a full-width 8 and a trailing space, so the expected 812 also proves that it
 * gets cleaned.
 */
const draft = {
  depositorName: "",
  transterType: "",
  remark: "abc",
  bankCode: "８12 ",
  bankNumber: "123456",
  coinAddress: "",
  walletAddress: "T1",
  vouchers: [],
  cards: {},
};
const taiwanese = questionsOf({}, { payTypeCode: "ONLINE_WY_TWD", currencyType: "TWD" });
const byAddress = questionsOf({ payPlatformCode: "Pologa", currencyType: "USDT" });
/**
 * The same platform as above, but in TWD: without USDT there is no question about the address, so
 * the typed T1 stays out of the order.
 */
const plain = questionsOf({ payPlatformCode: "Pologa", currencyType: "TWD" });

it("tells the platform where a payment comes from, with the order that it belongs to", () => {
  expect(onlineOrderTexts(draft, taiwanese)).toEqual({
    remarks: "支付银行卡信息：812-123456\n\n备注：abc",
    payExtraParamVo: { sulifu_playerPayBankCode: "812", sulifu_playerPayAcc: "123456" },
  });
  expect(onlineOrderTexts(draft, byAddress)).toEqual({
    remarks: "abc",
    payExtraParamVo: { recharge_address: "T1" },
  });
  expect(onlineOrderTexts(draft, plain)).toEqual({ remarks: "abc", payExtraParamVo: {} });
});

it("asks for what is missing", () => {
  const empty = { ...draft, bankNumber: "", walletAddress: "" };
  expect(onlineOrderTexts(empty, taiwanese)).toEqual({ missing: "请输入银行卡号" });
  expect(onlineOrderTexts(empty, byAddress)).toEqual({ missing: "请输入充值钱包地址" });
  // By another number than the card's, the platform wouldn't find the payment.
  const message = { ...draft, bankNumber: "822123456789(手机0912345678)" };
  expect(onlineOrderTexts(message, taiwanese)).toEqual({ missing: "请输入正确的银行卡号" });
});
