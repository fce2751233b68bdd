/*
 * Builds the stock buttons of several homes in the two shapes that homes use: menu options and
 * quick entries. The options start with a bare picture name in `img`, and a final `map` turns it
 * into a path in the home's folder. For the forum homes the same step sets the colour by label.
 */
import { deposit, entry, offers, pictured, records, service } from "./builtInEntries";
import { guests, members, option } from "./ownEntries";

/** The menu of most homes around the forum. `folder` has the pictures. */
const forumOptions = (folder: string, colours: Record<string, string>) =>
  [
    option("充值", "Wallet", "", "recharge"),
    option("登入/注册", "Login", "", "reg", { isNeedToken: guests }),
    option("投注记录", "BettingPlatform", "", "bet", { isNeedToken: members }),
    option("优惠活动", "Activities", "", "preferential"),
    option("在线客服", "", "", "service", { type: "kefu" }),
    option("个人中心", "My", "", "reg", { isNeedToken: members }),
    option("试玩", "", "", "try", { type: "tryPlay", isNeedToken: guests }),
  ].map((one) => ({
    ...one,
    color: colours[one.label] ?? colours.all,
    img: `${folder}/${one.img}.png`,
  }));

/**
 * Colours are found by label, so these keys must match the labels in the list above exactly. There
 * is no `all` here, so an option added without its own colour would get undefined.
 */
export const resaziOptions = forumOptions("app/template/resazi/images", {
  充值: "#82c445",
  "登入/注册": "#7ca5f4",
  投注记录: "#77674d",
  优惠活动: "#fd3331",
  在线客服: "#d95f2d",
  个人中心: "#7ca5f4",
  试玩: "#fb9801",
});

/**
 * No label is named, so `all` colours each one: 充值 ends with "#7e735d" and
 * "app/home/pasane/recharge.png".
 */
export const pasaneOptions = forumOptions("app/home/pasane", { all: "#7e735d" });

/** On the same home, until the operator sets a menu. */
export const pasaneEntries = pictured("pasane", [
  [deposit, "recharge"],
  [entry("Login", "登入/注册", "Login"), "reg"],
  [records, "bet"],
  [offers, "preferential"],
  [service, "service"],
  [entry("TryPlay", "试玩", "", { methods: "goTryLogin" }), "try"],
  [entry("PersonalCenter", "个人中心", "My"), "reg"],
]);

/** On a card beside the member. */
export const basaveOptions = [
  option("充值", "Wallet", "#333", "recharge"),
  option("提现", "Wallet", "#333", "withdrawal", { param: { type: "withdrawal" } }),
  option("优惠", "Activities", "#333", "preferential"),
].map((one) => ({ ...one, img: `app/template/basave3/images/${one.img}.png` }));
