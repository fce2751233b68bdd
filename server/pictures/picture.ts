/*
 * Turns a picture's address into an SVG drawn on the spot. drawPicture splits the path into folder
 * and bare name, walks the rules from the top and lets the first one that fits draw; what fits
 * none becomes a tile. The order of the rules is therefore part of the behaviour, and a new rule
 * has to stand above any wider one that would catch its names. Many drawings derive their colours
 * from the name, and none keeps state between calls.
 */
import { escapeHtml } from "@/common/webpage/pageText";
import { walletName } from "@/domain/money/labels";
import { lotteries } from "../world/lotteries";
import { platforms } from "../world/platforms";
import { activityRules } from "./activities";
import { chart } from "./chart";
import { lotteryIcon, lotteryTile, writesNames } from "./lotteryIcon";
import { payHelpRules } from "./payHelp";
import { coloursOf, fitted, gradient, label, stretched, svg } from "./svg";
import { type SymbolName, symbol, symbolFor } from "./symbols";

const PICTURE = /\/([^/]+?)(?:@[23]x)?\.(?:png|jpe?g|gif|webp|svg|ico)(?:\/ImageView\/[^/]*)?$/i;

type Draw = (name: string, folder: string) => string;

const bannerTexts: Record<string, [title: string, line: string]> = {
  welcome: ["欢迎回来", "三十余种彩票，每分钟开奖"],
  lottery: ["购彩大厅", "时时彩 · 快三 · 六合彩 · 赛车"],
  message: ["消息中心", "公告与站内信都在这里"],
};

/** Banners of the game lobbies lie in a folder of their kind. */
const lobbyTexts: Record<string, [title: string, line: string]> = {
  chess: ["棋牌娱乐", "斗地主 · 牛牛 · 二十一点"],
  fish: ["捕鱼游戏", "深海湖湾，随时开局"],
  elegame: ["电子游艺", "老虎机与街机"],
};

const banner: Draw = (name, folder) => {
  // The lobby is the folder above the last one, "chess" in "/chess/banner". In a shallower path it
  // is empty or undefined, and no lobby is found.
  const lobby = folder.split("/").at(-2) ?? "";
  // The file's own name wins over the lobby, and a banner known by neither gets a general title
  // without a second line.
  const [title, line] = bannerTexts[name] ?? lobbyTexts[lobby] ?? ["精选推荐", ""];
  // Lobbies have more room for theirs.
  const height = lobbyTexts[lobby] ? 320 : 284;
  return stretched(
    750,
    height,
    `${gradient(coloursOf(`banner${name}`))}<rect width="750" height="${height}" fill="url(#g)"/>
<g fill="#fff" fill-opacity=".1"><circle cx="640" cy="60" r="150"/><circle cx="560" cy="250" r="90"/><circle cx="730" cy="240" r="70"/></g>
${symbol(symbolFor(name) ?? symbolFor(lobby) ?? "trophy", 520, 72, 140)}
<g transform="translate(48 0)" text-anchor="start"><text y="130" font-size="54" font-weight="700" fill="#fff">${title}</text>
<text y="184" font-size="26" fill="#fff" fill-opacity=".88">${line}</text></g>`,
  );
};

/**
 * Shared by the favicon and the logo. It is centred in a box of 112 by 120: the white square spans
 * 18 to 94 across and 22 to 98 down.
 */
const mark = `<rect x="18" y="22" width="76" height="76" rx="22" fill="#fff"/><path d="M38 48h36M56 48v30" stroke="#d8383a" stroke-width="11" stroke-linecap="round"/><circle cx="74" cy="76" r="7" fill="#f5a83c"/>`;

const pageIcon: Draw = () => svg(112, 120, mark);

/**
 * The word begins at 116, right of the mark, and is white, so the picture needs a darker ground
 * behind it.
 */
const logo: Draw = () =>
  svg(
    324,
    120,
    `${mark}<text x="116" y="62" font-size="58" font-weight="700" fill="#fff" dominant-baseline="central" letter-spacing="2">tolvek</text>`,
  );

/** Lies behind a whole screen, under white text. */
const backdrop: Draw = () =>
  svg(
    750,
    1624,
    `${gradient(["#2b3a67", "#131a33"], true)}<rect width="750" height="1624" fill="url(#g)"/>
<g fill="#8fa8ff" fill-opacity=".09"><circle cx="640" cy="210" r="260"/><circle cx="90" cy="760" r="210"/><circle cx="560" cy="1330" r="330"/></g>
<path d="M0 1490q190-90 390-20t360-30v184H0Z" fill="#0c1124" fill-opacity=".6"/>`,
  );

/**
 * The keys are folder names as well: isKind recognises a home's game folders by them, and gameTile
 * reads its second line from here.
 */
const kinds: Record<string, string> = {
  realman: "真人视讯",
  elegame: "电子游艺",
  chess: "棋牌游戏",
  sports: "体育赛事",
  elegameSports: "电子竞技",
  fish: "捕鱼游戏",
};

/** Homes whose tiles have a shape of their own. */
const tileSizes: Record<string, [width: number, height: number] | undefined> = {
  posaga: [339, 280],
  rolodu: [218, 260],
};
/**
 * The home is the folder above the kind: "/template/rolodu/chess" gives 218 by 260, and a home
 * that isn't listed gets 330 by 230.
 */
const tileSize = (folder: string) => tileSizes[folder.split("/").at(-2) ?? ""] ?? [330, 230];

/** A tile for a game platform, or for one of its games. */
const gameTile: Draw = (name, folder) => {
  // The last folder is the kind. It chooses the symbol and the second line, and joins the name in
  // the seed of the colours, so one platform can look different in each kind.
  const kind = folder.split("/").at(-1) ?? "";
  // An unlisted code comes back just as it stood in the address, which is why the title passes
  // through escapeHtml before it enters the markup.
  const title = writesNames(folder) ? "" : platformNamed(name);
  const [width, height] = tileSize(folder);
  return stretched(
    width,
    height,
    `${gradient(coloursOf(name + kind))}<rect width="${width}" height="${height}" rx="18" fill="url(#g)"/>
<circle cx="${width - 60}" cy="${height - 60}" r="92" fill="#fff" fill-opacity=".1"/>${symbol(symbolFor(kind) ?? "game", width - 116, height - 116, 104, "#ffffff99")}
<g transform="translate(28 0)"><text y="82" font-size="${fitted(title, width - 60, 46)}" font-weight="700" fill="#fff">${escapeHtml(title)}</text>
<text y="122" font-size="23" fill="#fff" fill-opacity=".85">${kinds[kind] ?? "游戏"}</text></g>`,
  );
};

/**
 * hasOwn accepts only the listed kinds and not the names that every object inherits.
 */
const isKind = (folder: string) => Object.hasOwn(kinds, folder.split("/").at(-1) ?? "");
/** Homes that show platforms by small pictures over their names. */
const hasLogos = (folder: string) => /\/(balove|sisake75\/dsf_game)\/\w+$/.test(folder);

/** Fills a row of platforms. */
const comingSoon: Draw = (_name, folder) => {
  // Takes the size of the game tiles in the same home, so that the row stays even.
  const [width, height] = tileSize(folder);
  return stretched(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="18" fill="#dfe3ea"/>${label("敬请期待", width / 2, height / 2, 44, 'fill="#8b93a3" font-weight="700"')}`,
  );
};

/** Lies behind a jackpot's digits. */
const jackpotFrame: Draw = () =>
  svg(
    728,
    169,
    `${gradient(["#a3160f", "#e8421f"])}<rect x="3" y="3" width="722" height="163" rx="24" fill="url(#g)" stroke="#f4c460" stroke-width="6"/>
${label("JACKPOT", 364, 34, 32, 'fill="#ffe08a" font-weight="700"')}<rect x="160" y="60" width="408" height="72" rx="14" fill="#3b0a07"/>`,
  );

/**
 * Falls back to the code itself, so that a platform missing from the list still has words on its
 * picture.
 */
const platformNamed = (code: string): string =>
  platforms.find(({ platformCode }) => platformCode === code)?.platformName ?? code;

const platformLogo: Draw = (name) => {
  // The ending is cut only to find the platform. The colours below still come from the full name,
  // "-min" included.
  const title = platformNamed(name.replace(/-min$/, ""));
  return svg(
    200,
    200,
    `${gradient(coloursOf(`logo${name}`))}<rect width="200" height="200" rx="36" fill="url(#g)"/>
<circle cx="160" cy="166" r="62" fill="#fff" fill-opacity=".12"/>${label(title, 100, 102, fitted(title, 164, 72))}`,
  );
};

/** What the games of a kind show, by turns. */
const gameSymbols: Record<string, SymbolName[]> = {
  elegame: ["trophy", "gift", "game", "compass", "home", "chart", "ticket"],
  chess: ["cards", "people", "list"],
  fish: ["fish", "compass", "trophy"],
};

/** One game of a platform, "chess-12". */
const gameIcon: Draw = (name, folder) => {
  // "chess-12" gives the kind "chess" and the number "12"; parts after a second hyphen are
  // ignored.
  const [kind = "", number = ""] = name.split("-");
  const drawings = gameSymbols[kind] ?? ["game"];
  // The number goes round the kind's drawings: for "chess-12", 12 % 3 is 0 and picks the cards. A
  // missing number counts as 0, and one that isn't numeric finds nothing and ends in "game".
  const drawing = drawings[Number(number) % drawings.length] ?? "game";
  // The light circle moves with the number, so that games sharing a symbol still differ. Number 12
  // gives 40 + 444 % 120 = 124, and whole numbers from 0 up stay between 40 and 159.
  return svg(
    200,
    200,
    `${gradient(coloursOf(folder + name), true)}<rect width="200" height="200" fill="url(#g)"/>
<circle cx="${40 + ((Number(number) * 37) % 120)}" cy="44" r="70" fill="#fff" fill-opacity=".13"/><circle cx="150" cy="170" r="54" fill="#000" fill-opacity=".09"/>
${symbol(drawing, 46, 46, 108)}`,
  );
};

/**
 * The colours depend on the portrait's name alone; the figure is the same on all of them.
 */
const portrait: Draw = (name) =>
  svg(
    200,
    200,
    `${gradient(coloursOf(`portrait${name}`), true)}<rect width="200" height="200" fill="url(#g)"/>
<circle cx="100" cy="82" r="36" fill="#fff" fill-opacity=".92"/><path d="M32 200c4-48 30-68 68-68s64 20 68 68Z" fill="#fff" fill-opacity=".92"/>`,
  );

const hotBadge: Draw = () =>
  svg(86, 86, `<path d="M0 0h70a16 16 0 0 1 16 16v70Z" fill="#e5383b"/>${label("热", 58, 30, 30)}`);

/** Stands at the top of the notices' popup. */
const noticeBar: Draw = () =>
  svg(
    700,
    100,
    `${gradient(["#f2784b", "#d9433f"])}<rect width="700" height="100" fill="url(#g)"/>
<circle cx="90" cy="110" r="80" fill="#fff" fill-opacity=".1"/>${label("平台公告", 350, 52, 42)}`,
  );

/**
 * Must keep the order of zodiacNames below, since zodiacIcon finds a word's place there and reads
 * the sign here: "long" is at place 4, and so is 龙.
 */
const zodiac = [..."鼠牛虎兔龙蛇马羊猴鸡狗猪"];
const zodiacNames = "shu niu hu tu long she ma yang hou ji gou zhu".split(" ");

const zodiacIcon: Draw = (name) => {
  // Takes the part between the first two underscores, so "zodiac_long" and "zodiac_long_active"
  // name the same sign and differ only in colour.
  const [, word = ""] = name.split("_");
  const on = name.endsWith("_active");
  // A word that isn't in the list has the place -1, which reads undefined and shows the general 肖.
  return svg(
    120,
    120,
    `<circle cx="60" cy="60" r="57" fill="${on ? "#d8383a" : "#fbeeea"}" stroke="#d8383a" stroke-width="3"/>
${label(zodiac[zodiacNames.indexOf(word)] ?? "肖", 60, 60, 62, `fill="${on ? "#fff" : "#d8383a"}" font-weight="700"`)}`,
  );
};

/** Tab icons are lines without a ground: grey, or coloured for the selected tab. */
const tabIcon: Draw = (name) =>
  svg(
    96,
    96,
    symbol(symbolFor(name) ?? "game", 8, 8, 80, name.endsWith("-act") ? "#d8383a" : "#8a8f99"),
  );

/** Anything else: a coloured tile with a drawing that fits the name, or its first character. */
const tile: Draw = (name) => {
  const fitting = symbolFor(name);
  // Names of letters with optional digits are shown whole up to four characters, so "abc1" becomes
  // "ABC1". All others are cut to their first character, "W" for "window-2". The mark is used only
  // when no drawing fits the name.
  const mark = name.slice(0, /^[a-z]+\d*$/i.test(name) && name.length < 5 ? 4 : 1).toUpperCase();
  return svg(
    160,
    160,
    `${gradient(coloursOf(name))}<rect width="160" height="160" rx="40" fill="url(#g)"/>
${fitting ? symbol(fitting, 34, 34, 92) : label(mark, 80, 82, fitted(mark, 110, 80))}`,
  );
};

/** A kind of account under its code: a bank card, an outside wallet. */
const accountKind: Draw = (code, folder) => tile(walletName(code) || code, folder);

/**
 * Lets a lottery's code be recognised in any folder. It belongs to the last rule, so folders with
 * a meaning of their own are decided before it.
 */
const isLottery = (name: string) => lotteries.some(({ lotteryCode }) => lotteryCode === name);

/**
 * Several places in this order matter. The logo and games folders stand before the plain
 * "/dsf_game", which their paths contain as well. "developing" stands before the rule for a home's
 * game folders, which would otherwise draw it as a platform. The payment rules come early, so a
 * name that starts with "qrcode" is a scan code in any folder the activities don't claim.
 */
const rules: [(name: string, folder: string) => boolean, Draw][] = [
  [(name) => name === "favicon", pageIcon],
  ...activityRules,
  ...payHelpRules,
  [(_, folder) => folder.startsWith("/charts"), chart],
  [(name) => name === "loginbg", backdrop],
  [(_, folder) => folder.endsWith("/notice"), noticeBar],
  [(_, folder) => folder.startsWith("/project"), logo],
  [(name, folder) => /banner/.test(folder) || /^banner/.test(name), banner],
  [(_, folder) => folder.endsWith("/portraits"), portrait],
  [(name) => /^(tesavo-)?hot$/.test(name), hotBadge],
  [(name) => name.startsWith("zodiac_"), zodiacIcon],
  [(_, folder) => folder.endsWith("/bottom"), tabIcon],
  [(name, folder) => folder.endsWith("/pay_icon/ww") && /^\d+$/.test(name), accountKind],
  [(_, folder) => folder.endsWith("/dsf_game/logo") || hasLogos(folder), platformLogo],
  [(_, folder) => folder.includes("/dsf_game/games"), gameIcon],
  [(_, folder) => folder.includes("/dsf_game"), gameTile],
  [(name) => name === "jackPotBg", jackpotFrame],
  [(_, folder) => /\/template\/[^/]+\/lottery$/.test(folder), lotteryTile],
  [(name) => name === "developing", comingSoon],
  [(_, folder) => /\/template\/[^/]+\/\w+$/.test(folder) && isKind(folder), gameTile],
  [(name, folder) => folder.includes("/lottery_images") || isLottery(name), lotteryIcon],
];

/** The picture that stands for any picture address, or nothing when the path names no picture. */
export function drawPicture(path: string): string | undefined {
  // PICTURE has no global flag, so exec keeps no position from one call to the next.
  const match = PICTURE.exec(path);
  if (!match) return undefined;
  const name = match[1] ?? "";
  // The match begins at the slash before the name, so the folder has no slash at its end, and the
  // endsWith tests of the rules depend on that. Repeated slashes become one: "/a//chess/x.png"
  // gives "/a/chess". A picture at the root has an empty folder.
  const folder = path.slice(0, match.index).replace(/\/{2,}/g, "/");
  // Each test sees the same name and folder that the drawing then receives. With tile as the last
  // resort, every path that names a picture gets one.
  const draw = rules.find(([fits]) => fits(name, folder))?.[1] ?? tile;
  return draw(name, folder);
}
