/*
 * Checks the lookups that turn codes and settings from the server into ways to withdraw, wallets,
 * names, icons and a voucher text. The cases are mostly tables of input and expected result, and
 * codes come both as numbers and as text, since both must find the same entry.
 */
import { describe, expect, it, vi } from "vitest";
import { getWithdrawTypes, walletName } from "./labels";
import { serializePaymentVouchers } from "./vouchers";
import { walletIcon } from "./walletIcons";
import {
  getMultiWallets,
  getMultiWalletWithdrawWallets,
  getNetworkWallets,
  getWalletByRechargeChannel,
} from "./walletRules";
import { readWithdrawTypes } from "./withdrawTypes";

vi.mock("@/platform/storage", () => import("@/store/testing/phone"));

it("reads the ways to withdraw, whatever order their fields have", () => {
  const setting = JSON.stringify([
    { is_enable: "0", "2": "银行卡", tips: "慢" },
    { "40": "GO", subName: "快" },
    { "190": "易币付" },
    { "400": "内" },
    { "850": "聚合" },
    { name: "无" },
    "?",
  ]);
  // The numeric key is the code and its value the name. An entry without such a key, or one that
  // is no object, is dropped, and a missing `is_enable` counts as enabled.
  const types = readWithdrawTypes(setting);
  expect(types.map(({ code, name, isEnabled }) => [code, name, isEnabled])).toEqual([
    ["2", "银行卡", false],
    ["40", "GO", true],
    ["190", "易币付", true],
    ["400", "内", true],
    ["850", "聚合", true],
  ]);
  expect(types[0]?.tips).toBe("慢");
  // Neither a USDT wallet, nor the platform's own, nor the one that stands for all can be bound.
  expect(getMultiWalletWithdrawWallets(types)).toMatchObject([
    { walletType: 40, displayName: "GO" },
  ]);
  // An object instead of a list, broken JSON and no setting at all each give an empty list rather
  // than an error.
  expect(["{}", "no json", undefined].map(readWithdrawTypes)).toEqual([[], [], []]);
});

describe("the outside wallets", () => {
  it.each([
    ["the outside world", 40, true, true],
    ["the outside world that pays in USDT", 190, true, false],
    ["the platform itself", 750, false, false],
    ["the platform itself, as only its name tells", 150, false, false],
    ["all others", 850, false, false],
  ])("know a wallet of %s", (_name, type, isNetwork, isInCny) => {
    const isAmong = (wallets: ReturnType<typeof getNetworkWallets>) =>
      wallets.some(({ walletType }) => walletType === type);
    expect([isAmong(getNetworkWallets()), isAmong(getMultiWallets())]).toEqual([
      isNetwork,
      isInCny,
    ]);
  });

  // In the first row the type 400 leads to no wallet although the description reads like wallet
  // 40. In the sixth an empty description gives way to the channel's name.
  it.each([
    [{ walletType: "400", payChannelDesc: "GOPay" }, undefined],
    [{ payTypeIcon: "ONLINE_MULTI_WALLET", payTypeCode: "ONLINE_GOPAY" }, 40],
    [{ payTypeCode: "ONLINE_GUADANPLUS" }, undefined],
    [{ payChannelDesc: "XPay" }, 610],
    [{ payChannelDesc: "No钱包" }, 290],
    [{ payChannelDesc: "", payChannelName: "GO Pay 钱包" }, 40],
    [{}, undefined],
  ])("are found behind the channel %j", (channel, walletType) => {
    expect(getWalletByRechargeChannel(channel)?.walletType).toBe(walletType);
  });

  it("are named and drawn by their code", () => {
    // 40 and 290 are not in the fixed list of labels, so their text is built from the wallet's own
    // names. 7 is in neither and stays empty.
    expect(["10", 40, 290, 590, 1010, 7].map(getWithdrawTypes)).toEqual([
      "USDT提现",
      "GOPay钱包提现",
      "No钱包钱包提现",
      "支付宝钱包提现",
      "挂单提现plus",
      "",
    ]);
    expect([1010, "400", undefined].map(walletName)).toEqual(["银行卡", "GDPay(内)", ""]);
    expect([850, "10", 1000, 5].map((code) => walletIcon("cdn", code))).toEqual([
      "cdn/pay_icon/deposit/multi_wallet.png",
      "cdn/pay_icon/ww/USDT.png",
      "cdn/pay_icon/ww/gd.png",
      "",
    ]);
  });
});

it("sends three vouchers at most", () => {
  // Empty entries go before the cut to three; cut first, the result would be "/a,/b".
  expect(serializePaymentVouchers(["/a", "", "/b", "/c", "/d"])).toBe("/a,/b,/c");
});
