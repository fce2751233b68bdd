/*
 * Draws activity titles, prizes and the parts of the prize wheel as SVG text. Each entry of
 * activityRules pairs a test on name and folder with a Draw, and the caller uses the first pair
 * whose test holds. In the wheel's folder the name then picks from wheelPictures, with the ground
 * for every other name. Folders are tested by their ends, so the longer "/activity/prize" and the
 * plain "/activity" don't collide.
 */
import { coloursOf, fitted, gradient, label, svg } from "./svg";
import { type SymbolName, symbol, symbolFor } from "./symbols";

type Draw = (name: string, folder: string) => string;

/** What a title picture says, by the start of its name. */
const titles: Record<string, [title: string, line: string, drawing: SymbolName]> = {
  deposit: ["充值有礼", "首充即享加赠彩金", "wallet"],
  lottery: ["彩票加奖", "每日达标 天天有礼", "ticket"],
  elegame: ["电子狂欢", "越玩越多 周周派奖", "game"],
  friends: ["呼朋唤友", "邀请好友 一起赢奖", "people"],
  newyear: ["新年快乐", "红包福袋 开门见喜", "gift"],
  winter: ["暖冬福利", "一碗汤圆 一份心意", "gift"],
  fish: ["捕鱼达人", "积分冲榜 大奖等你", "fish"],
  birthday: ["生日快乐", "专属礼金 准时送达", "gift"],
  chess: ["棋牌高手", "每局对战都有礼", "cards"],
  wheel: ["幸运大转盘", "每天五次 转转有喜", "compass"],
};

const title: Draw = (name) => {
  // Only the part before the first hyphen chooses the words, so "deposit-2" shows those of
  // deposit. The colours below are derived from the whole name instead.
  const [words, line, drawing] = titles[name.split("-")[0] ?? ""] ?? ["精彩活动", "", "gift"];
  return svg(
    702,
    230,
    `${gradient(coloursOf(`activity${name}`))}<rect width="702" height="230" fill="url(#g)"/>
<g fill="#fff" fill-opacity=".12"><circle cx="590" cy="60" r="150"/><circle cx="470" cy="230" r="80"/></g>
${symbol(drawing, 500, 50, 130)}
<g transform="translate(96 0)"><text y="112" font-size="56" font-weight="700" fill="#fff">${words}</text><text y="162" font-size="26" fill="#fff" fill-opacity=".9">${line}</text></g>`,
  );
};

const prizes: Record<string, [colour: string, drawing: SymbolName]> = {
  money: ["#e0483e", "wallet"],
  points: ["#e9962b", "trophy"],
  phone: ["#4a78d0", "live"],
  card: ["#2f9d77", "ticket"],
  gift: ["#c34c8d", "gift"],
  smile: ["#8d95a3", "message"],
};

const prize: Draw = (name) => {
  // The whole name has to match here: "money" finds its wallet, but "money-1" gets the grey gift.
  const [colour, drawing] = prizes[name] ?? ["#8d95a3", "gift"];
  return svg(
    90,
    90,
    `<circle cx="45" cy="45" r="40" fill="${colour}"/>${symbol(drawing, 19, 19, 52)}`,
  );
};

const sectors = 8;

/** The wheel's face: sectors by turns, the first with its middle at the top. */
const panel: Draw = () => {
  // Turns a fraction of a full circle into a point around 350,350. The quarter taken off puts turn
  // 0 at the top, and since y grows downwards in SVG, turns run clockwise: at(0, 318) is "350.0
  // 32.0" and at(0.25, 318) is "668.0 350.0".
  const at = (turn: number, radius: number) => {
    const angle = 2 * Math.PI * turn - Math.PI / 2;
    return `${(350 + radius * Math.cos(angle)).toFixed(1)} ${(350 + radius * Math.sin(angle)).toFixed(1)}`;
  };
  // Each wedge reaches half a sector to either side of its place, so place 0 runs from turn
  // -0.0625 to 0.0625. The two fills alternate, which needs an even number of sectors: with seven,
  // places 6 and 0 would touch in the same colour.
  const wedges = Array.from(
    { length: sectors },
    (_, place) =>
      `<path d="M350 350L${at((place - 0.5) / sectors, 318)}A318 318 0 0 1 ${at((place + 0.5) / sectors, 318)}Z" fill="${place % 2 ? "#ffe1a8" : "#fff6e0"}"/>`,
  );
  // The lamps sit on the rim between the wedges, which end at 318, and the edge of the disc at
  // 350. At radius 334 and 7 in size they span 327 to 341.
  const lamps = Array.from({ length: 24 }, (_, place) => {
    // Relies on at joining its two numbers with a single space.
    const [x, y] = at(place / 24, 334).split(" ");
    return `<circle cx="${x}" cy="${y}" r="7" fill="${place % 2 ? "#fff" : "#ffd34d"}"/>`;
  });
  return svg(
    700,
    700,
    `<circle cx="350" cy="350" r="350" fill="#d8383a"/>${wedges.join("")}${lamps.join("")}`,
  );
};

/** Lies behind the wheel, and tells what the number under it is. */
const ground: Draw = (name) => {
  // Only "bg-2" is violet. Any other name that isn't in wheelPictures ends here and gets the red
  // ground.
  const colours =
    name === "bg-2" ? (["#5b46c9", "#2c1f7a"] as const) : (["#f0553d", "#b3202c"] as const);
  return svg(
    750,
    1516,
    `${gradient(colours, true)}<rect width="750" height="1516" fill="url(#g)"/>
<g fill="#fff" fill-opacity=".08"><circle cx="640" cy="240" r="230"/><circle cx="60" cy="480" r="170"/><circle cx="700" cy="1300" r="200"/></g>
${label("幸运大转盘", 375, 330, 104, 'fill="#ffe9a8" font-weight="700"')}${label("转动好运 惊喜不断", 375, 430, 38)}
<rect x="215" y="1372" width="320" height="122" rx="26" fill="#000" fill-opacity=".22"/>${label("剩余抽奖次数", 375, 1464, 30)}`,
  );
};

const heading: Draw = () =>
  svg(
    360,
    84,
    `<rect width="360" height="84" rx="42" fill="#ffcf5c"/>${label("活动规则", 180, 43, 40, 'fill="#a5301f" font-weight="700"')}`,
  );

/**
 * Takes won once, while wheelPictures is being built, and returns a Draw that ignores name and
 * folder.
 */
const outcome =
  (won: boolean): Draw =>
  () =>
    svg(
      600,
      600,
      `<rect x="60" y="70" width="480" height="470" rx="40" fill="${won ? "#fff4dc" : "#f2f3f6"}"/><path d="M60 190V110a40 40 0 0 1 40-40h400a40 40 0 0 1 40 40v80q-240 70-480 0Z" fill="${won ? "#e0483e" : "#7d8797"}"/>
${label(won ? "恭喜中奖" : "很遗憾", 300, 134, 56)}${won ? "" : label("这次没有中奖，再接再厉", 300, 320, 34, 'fill="#666"')}`,
    );

const button =
  (text: string): Draw =>
  () =>
    svg(
      300,
      90,
      `${gradient(["#f5a83c", "#e0483e"])}<rect width="300" height="90" rx="45" fill="url(#g)"/>${label(text, 150, 46, fitted(text, 240, 38))}`,
    );

/**
 * Has to stand below outcome and button, because they are constants that are called while this
 * table is built.
 */
const wheelPictures: Record<string, Draw> = {
  panel,
  rules: heading,
  win: outcome(true),
  nowin: outcome(false),
  draw: button("开心收下"),
  confirm: button("知道了"),
};

/** A small mark in the corner of an activity's title picture. */
const groupIcon: Draw = (name) =>
  svg(
    56,
    56,
    `<path d="M0 0h56v28a28 28 0 0 1-28 28H0Z" fill="#e0483e"/>${symbol(symbolFor(name) ?? "gift", 10, 10, 34)}`,
  );

/** Pictures of offers, activities and prize wheels. */
export const activityRules: [(name: string, folder: string) => boolean, Draw][] = [
  [(_, folder) => folder.endsWith("/activity/prize"), prize],
  [(_, folder) => folder.endsWith("/activity"), title],
  [
    (_, folder) => folder.endsWith("/images/prize_wheel"),
    (name, folder) => (wheelPictures[name] ?? ground)(name, folder),
  ],
  [(_, folder) => folder.includes("/memberactivity/group_icon"), groupIcon],
];
