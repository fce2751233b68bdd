/*
 * Builds the style sheet and the HTML body of an article on virtual currency as two strings, both
 * from the host of the pictures. The texts are constants that small template helpers wrap into
 * rows, and those rows fill four white sections. Style sheet and markup depend on each other
 * through class names, so a class has to be renamed in both.
 */
import { escapeHtml } from "@/common/webpage/pageText";

/**
 * Also the shape of the exchanges below, which are laid out differently.
 */
interface Advantage {
  picture: string;
  title: string;
  text: string;
}

/**
 * These texts go into the markup as they stand, so a `<` or `&` in them would be read as HTML.
 */
const basics = [
  "虚拟货币又称数字货币，是以密码学和区块链技术为基础、在网络上发行和记账的货币，没有纸币和硬币。",
  "它可以通过互联网在全球自由转账。常见的币种有泰达币（USDT）、比特币（BTC）和以太币（ETH）。",
  "您可以先在交易所买入虚拟货币，再在本站用它充值。按提交订单时的汇率折算为人民币，到账后即可用于游戏。",
];

const advantages: Advantage[] = [
  {
    picture: "virtual_icon_lock",
    title: "高度加密",
    text: "转账只需要钱包地址，不需要姓名和卡号，个人敏感信息不会外泄。",
  },
  {
    picture: "virtual_icon_quick",
    title: "交易快速",
    text: "没有清算中心，转账由网络直接确认，到账较快。",
  },
  {
    picture: "virtual_icon_center",
    title: "去中心化",
    text: "不由任何一家央行发行，钱包里的资金由您自由支配。",
  },
];

/**
 * Unlike `text` above, `tip` names a picture, drawn to the right of the title.
 */
const qualities = [
  { picture: "virtual_safe_icon", title: "安全", tip: "virtual_safe_tip" },
  { picture: "virtual_convenient_icon", title: "便捷", tip: "virtual_convenient_tip" },
];

const exchanges: Advantage[] = [
  {
    picture: "virtual_icon_bian",
    title: "币安",
    text: "币种齐全的大型交易所，支持用人民币向其他用户买币。",
  },
  { picture: "virtual_icon_mix", title: "Mixpay", text: "操作简单，适合第一次买币的用户。" },
  { picture: "virtual_icon_zb", title: "中币", text: "较早成立的交易所，提供中文客服。" },
];

/**
 * Calls `picture`, a constant declared further down, which works because the call happens only
 * after the module has loaded. Text of 12px at a line height of 1.7 makes lines of about 20px, so
 * a 10px bullet needs the 5px margin to sit in the middle of the first line. The automatic height
 * under `.wide > img` overrides the height attribute, so a picture squeezed on a narrow screen
 * keeps its proportions.
 */
export const virtualCurrencyStyles = (cdn: string): string => `
body { padding: 0; font-size: 12px; color: #666; background: #e9eefb url("${picture(cdn, "virtual_bg")}") repeat-y top / 100% auto; }
main { padding: 14px; }
section { margin-bottom: 10px; padding: 14px; border-radius: 5px; background: #fff; }
img { display: block; }
.title { width: 240px; height: 30px; margin: 0 auto 12px; }
p, h3 { margin: 0; }
p { font-size: 12px; line-height: 1.7; }
h3 { color: #333; font-size: 16px; font-weight: bold; }
.row { display: flex; align-items: center; gap: 10px; margin-top: 10px; }
.point { align-items: flex-start; }
.point img { margin-top: 5px; flex: none; }
.wide { justify-content: space-between; }
.wide div { text-align: center; }
.wide > img { flex: 0 1 210px; min-width: 0; height: auto; }
.end { margin-top: 14px; text-align: center; color: #bbb; }
`;

/**
 * The host is escaped because it lands inside quoted attributes; the names are constants of this
 * module.
 */
const picture = (cdn: string, name: string): string =>
  `${escapeHtml(cdn)}/pay_icon/vc/h5/${name}@2x.png`;

/** The article on virtual currency, with its pictures on the operator's host. */
export function virtualCurrencyArticle(cdn: string): string {
  // Square unless a height is given: 80 gives 80 by 80, while the tips pass 210 and 92.
  const image = (name: string, width: number, height = width) =>
    `<img src="${picture(cdn, name)}" width="${width}" height="${height}" alt="">`;
  // The headings are pictures too, numbered 1 to 4 like the sections.
  const title = (number: number) =>
    `<img class="title" src="${picture(cdn, `virtual_img_title${number}`)}" alt="">`;
  const point = (text: string, size = 10) =>
    `<div class="row point">${image("virtual_icon_point", size)}<p>${text}</p></div>`;
  // Each list is joined with an empty string, since an array put straight into a template would
  // show commas between its rows.
  return `<main>
<section>${title(1)}${basics.map((text) => point(text)).join("")}</section>
<section>${title(2)}${advantages
    .map(
      (one) =>
        `<div class="row">${image(one.picture, 80)}<div><h3>${one.title}</h3><p>${one.text}</p></div></div>`,
    )
    .join("")}</section>
<section>${title(3)}${point("泰达币（USDT）与美元挂钩，1枚约等于1美元，是规模最大的稳定币，也是本站主要使用的币种。")}${qualities
    .map(
      (one) =>
        `<div class="row wide"><div>${image(one.picture, 70)}<h3>${one.title}</h3></div>${image(one.tip, 210, 92)}</div>`,
    )
    .join("")}</section>
<section>${title(4)}${exchanges
    .map(
      (one) =>
        `<div class="row">${image(one.picture, 24)}<h3>${one.title}</h3></div>${point(one.text, 8)}`,
    )
    .join("")}<p class="end">您也可以使用其他任意交易所</p></section>
</main>`;
}
