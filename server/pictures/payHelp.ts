/*
 * Draws the pictures of payment pages and wallet courses as SVG: words, cards, grounds, phone
 * screens and patterns that resemble scan codes. The first fitting entry of payHelpRules wins, so
 * narrow tests stand before wide ones: "section2" becomes a card before its place in titles could
 * make it a title, and "bg" in the usdt folder becomes a banner before it could become a plain
 * ground. The tables titles and grounds are read through wholeName.
 */
import { coloursOf, fitted, gradient, label, svg } from "./svg";
import { symbol, symbolFor } from "./symbols";

type Draw = (name: string, folder: string) => string;

/** Words that lie on the picture host as pictures, by the start of the file's name. */
const titles: Record<string, string> = {
  virtual_img_title1: "什么是虚拟货币",
  virtual_img_title2: "虚拟货币的优点",
  virtual_img_title3: "认识USDT",
  virtual_img_title4: "在哪里购买",
  title1: "什么是USDT",
  title2: "USDT的特点",
  title: "OKPay 钱包教程",
  hl: "了解泰达币",
  section2: "从买币到提款，一步一步来",
  virtual_safe_tip: "资金有储备支持",
  virtual_convenient_tip: "随时随地转账",
  logo_index: "OKPay",
  logo: "TOPay",
};

/** Grounds that texts stand on: their colours. */
const grounds: [RegExp, readonly [string, string]][] = [
  [/^bg$/, ["#1f9d7a", "#0d5f58"]],
  [/^section3$/, ["#0f6f66", "#0b4f4b"]],
  [/^section4$/, ["#149174", "#0b5650"]],
  [/^section5$/, ["#f4fbf8", "#e3f3ec"]],
  [/^virtual_bg$/, ["#dfe6fb", "#cfd9f7"]],
  [/^mian1-bj$/, ["#fff3f6", "#ffe3ea"]],
  [/^(bj|mian3-bj)$/, ["#f4527f", "#c9245a"]],
  [/^(bannerm|tutorial_head|texturem)$/, ["#4c4955", "#2c2a31"]],
  [/^index_large_icon_1$/, ["#2c2b35", "#1f1e25"]],
];

/**
 * Cuts a last part of lowercase hex digits off the name, so "title1.3fa2b" finds the entry
 * "title1". A name without such a part stays as it is.
 */
const wholeName = (name: string): string => name.replace(/\.[0-9a-f]+$/, "");
/**
 * Gives undefined when no pattern fits, and payHelpRules uses just that to decide whether a name
 * is a ground at all.
 */
const groundOf = (name: string) => grounds.find(([fits]) => fits.test(wholeName(name)))?.[1];

const title: Draw = (name) => {
  const text = titles[wholeName(name)] ?? "";
  // The dollar sign binds to "title" alone: that name and all that start with "logo" get white
  // words, while "title1" gets green ones.
  const isLight = /^(title$|logo)/.test(wholeName(name));
  const colour = isLight ? "#fff" : "#26805f";
  // The picture is as wide as its words need, with 50 units a character for green ones and 34 for
  // white. The seven characters of "title1" make 7 * 50 + 20 = 370.
  const width = text.length * (isLight ? 34 : 50) + 20;
  return svg(
    width,
    64,
    label(text, width / 2, 34, fitted(text, width - 10, 46), `fill="${colour}" font-weight="700"`),
  );
};

/** A card that lies over the edge of the picture above it. */
const card: Draw = (name) =>
  svg(
    690,
    178,
    `<rect width="690" height="178" rx="20" fill="#fff"/>${label(titles[wholeName(name)] ?? "", 345, 90, 40, 'fill="#26805f" font-weight="700"')}`,
  );

/** Fills its box, whatever the box's proportions. */
const stretched = (drawing: string): string =>
  drawing.replace("<svg ", '<svg preserveAspectRatio="none" ');

/**
 * The rule that leads here has already found a ground for the name, so the pair of colours after
 * ?? only satisfies the type.
 */
const ground: Draw = (name) =>
  stretched(
    svg(
      750,
      600,
      `${gradient(groundOf(name) ?? ["#fff", "#eee"], true)}<rect width="750" height="600" fill="url(#g)"/>
<g fill="#fff" fill-opacity=".06"><circle cx="650" cy="90" r="190"/><circle cx="70" cy="480" r="160"/></g>`,
    ),
  );

const usdtBanner: Draw = (name) =>
  svg(
    750,
    834,
    `${gradient(groundOf(name) ?? ["#fff", "#eee"], true)}<rect width="750" height="834" fill="url(#g)"/>
<circle cx="375" cy="270" r="130" fill="#fff" fill-opacity=".14"/>${label("₮", 375, 270, 150)}
${label("USDT充值教程", 375, 490, 72)}${label("新手入门，轻松上手", 375, 580, 36)}`,
  );

/**
 * Both the colours and the drawing follow from the name; a name that suggests no symbol shows the
 * transfer sign.
 */
const illustration: Draw = (name) =>
  svg(
    600,
    600,
    `${gradient(coloursOf(name), true)}<rect width="600" height="600" fill="url(#g)"/>
<circle cx="470" cy="150" r="180" fill="#fff" fill-opacity=".1"/>${symbol(symbolFor(name) ?? "transfer", 180, 180, 240)}`,
  );

/** A step of a lesson: a phone with a form on it, upright or lying as the course shows it. */
const screenshot: Draw = (name, folder) => {
  // The folder decides the format: 495 by 800 upright, or 750 by 440 lying. The rule for
  // "huobihelp" passes "/help/usdt" instead of the real folder, so its pictures come out upright.
  const [width, height] = /usdt|okpay/.test(folder) ? [495, 800] : [750, 440];
  // The folder is part of the seed, so steps with the same name can differ in colour between
  // courses.
  const [from] = coloursOf(folder + name);
  // Centres the phone, which is 300 wide: it starts at 97.5 on the upright picture and at 225 on
  // the lying one.
  const left = width / 2 - 150;
  // Four lines are what the lower format holds. The last ends at 304 and the button begins at 348;
  // a fifth would run from 334 to 360, into the button.
  const lines = [0, 1, 2, 3].map(
    (line) =>
      `<rect x="${left + 24}" y="${110 + line * 56}" width="${line % 2 ? 170 : 252}" height="26" rx="6" fill="#e6e9ef"/>`,
  );
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="#f4f6fa"/><rect x="${left}" y="24" width="300" height="${height - 48}" rx="28" fill="#fff" stroke="#cfd5e0" stroke-width="4"/>
<rect x="${left + 2}" y="26" width="296" height="60" rx="26" fill="${from}"/>${lines.join("")}<rect x="${left + 24}" y="${height - 92}" width="252" height="44" rx="22" fill="${from}"/>`,
  );
};

/** Looks like a code to scan; there is nothing in it. */
const scanCode: Draw = (name) => {
  const side = 25;
  // The pattern starts from the name, not from chance, so that the same name draws the same code
  // at every request.
  let noise = [...name].reduce((sum, sign) => (sum * 33 + sign.charCodeAt(0)) % 65_521, 5);
  // Keeps three corners free, eight cells each way: seven for the mark and one as a gap. On the
  // right that means columns 17 to 24, with the mark beginning at 18.
  const inCorner = (x: number, y: number) => ((x < 8 || x > 16) && y < 8 ? true : x < 8 && y > 16);
  const dots: string[] = [];
  for (let y = 0; y < side; y++) {
    for (let x = 0; x < side; x++) {
      // Steps for every cell, those in the corners too, so the dots elsewhere don't depend on how
      // much the corners cover. The remainder keeps the value below 65,537.
      noise = (noise * 75 + 74) % 65_537;
      if (noise % 2 && !inCorner(x, y)) dots.push(`M${x} ${y}h1v1h-1z`);
    }
  }
  // Three squares inside each other, 7, 5 and 3 cells wide. The evenodd rule below leaves the
  // middle one empty, which makes a frame, a gap and a core.
  const corner = (x: number, y: number) =>
    `M${x} ${y}h7v7h-7zM${x + 1} ${y + 1}v5h5v-5zM${x + 2} ${y + 2}h3v3h-3z`;
  // The 25 cells at 14 units make 350, and the shift of 25 leaves an equal white margin on all
  // sides.
  return svg(
    400,
    400,
    `<rect width="400" height="400" fill="#fff"/><path transform="translate(25 25) scale(14)" fill="#222" fill-rule="evenodd" d="${corner(0, 0)}${corner(18, 0)}${corner(0, 18)}${dots.join("")}"/>`,
  );
};

/**
 * Restricts common names such as "title", "logo" or "bg" to the folders of courses, so that the
 * same names elsewhere reach later rules.
 */
const isCourse = (folder: string): boolean =>
  /\/app\/help\/|\/pay_icon\/vc\/|\/(static|testclient)\/img$/.test(folder);

/** Pictures of payments and of the courses on wallets. */
export const payHelpRules: [(name: string, folder: string) => boolean, Draw][] = [
  [(name) => /^(qrcode|index_qr)/.test(name), scanCode],
  [(name, folder) => isCourse(folder) && wholeName(name) === "section2", card],
  [(name, folder) => isCourse(folder) && wholeName(name) in titles, title],
  [(name, folder) => folder.endsWith("/help/usdt") && wholeName(name) === "bg", usdtBanner],
  [(name, folder) => isCourse(folder) && groundOf(name) !== undefined, ground],
  [(name) => name.startsWith("huobihelp"), (name) => screenshot(name, "/help/usdt")],
  [
    (name, folder) =>
      /\/pay_icon\/(okpay|topay)/.test(folder) ||
      (folder.endsWith("/help/usdt") && /^[A-F]\d/.test(name)) ||
      (folder.endsWith("/help/gopay") && !/^mian/.test(name)),
    screenshot,
  ],
  [(name) => /^(mian[23]-|earth_bg|real1|service1m)/.test(name), illustration],
];
