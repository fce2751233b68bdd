/*
 * Checks which tiles a list of entries gives for an offer read on an Android phone. The helpers
 * turn type names into entries and tiles into their keys, so each case compares plain lists.
 */
import { describe, expect, it } from "vitest";
import type { PayChannel } from "@/net/catalogue";
import { hasForm, readOffer, tilesOf } from "./tiles";

const channel = (id: number, payTypeCode: string, currencyType: string, more = {}): PayChannel => ({
  payChannelId: id,
  payChannelName: `${id}`,
  payTypeCode,
  currencyType,
  ...more,
});
/**
 * There are no coin accounts, and the only card is in TWD. Channel 5 is for iOS alone; 6 and 7
 * belong to wallets.
 */
const data = {
  dueBankcard: [
    {
      dueBankcardId: 1,
      bankCode: "A",
      bankName: "A",
      cardNo: "1",
      name: "甲",
      currencyType: "TWD",
    },
  ],
  dueScAccount: [{ dueScAccountId: 2 }],
  online: [
    channel(1, "ONLINE_USDT", "USDT"),
    channel(2, "ONLINE_ZFB", "CNY"),
    channel(3, "ONLINE_WY_TWD", "TWD"),
    channel(4, "ONLINE_ZFB", "THB"),
    channel(5, "ONLINE_ZFB", "CNY", { supportDeviceType: "ios" }),
    channel(6, "ONLINE_VIPNEIPAY", "CNY"),
    channel(7, "ONLINE_GOPAY", "CNY", { supportDeviceType: "ios,android" }),
  ],
};
const entry = (type: string) => ({ type, name: type });
const keysOf = (types: string[], offered: Parameters<typeof readOffer>[0] = data) =>
  tilesOf(types.map(entry), readOffer(offered, "android")).map(({ key }) => key);

describe("ways to deposit as tiles", () => {
  it("keep the operator's order, and leave out what nobody takes", () => {
    // "crypto" has no account and drops out; "bank" gives one tile, for TWD.
    expect(keysOf(["qrcode", "crypto", "bank", "gd"])).toEqual(["qrcode", "bankTWD", "gd"]);
    // "gd" is not in this list, since it gives a tile even when nothing is on offer.
    expect(keysOf(["bank", "qrcode", "online", "crypto", "other", "gopay"], {})).toEqual([]);
  });

  it("list the channels for this phone: CNY first, then TWD, then USDT; wallets apart", () => {
    // Channel 5 is missing because of the device, 6 and 7 because wallets have entries of their
    // own.
    expect(keysOf(["online"])).toEqual(["channel2", "channel4", "channel3", "channel1"]);
    expect(keysOf(["gopay", "okpay"])).toEqual(["channel7"]);
  });

  it("start with the first that is filled in on the page", () => {
    const tiles = tilesOf(["gd", "vipneipay", "gopay"].map(entry), readOffer(data, "android"));
    // The tiles before it lead elsewhere, so the first form is the third entry's.
    expect(tiles.find(hasForm)?.key).toBe("channel7");
  });
});
