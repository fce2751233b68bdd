import type { Game } from "@/net/catalogue";
import { type Fields, pageOf, text } from "../call";
import { type GameKind, gameKinds, hallGames, platforms } from "./platforms";

/** Kinds whose games are listed one by one. */
export type ListedKind = "elegame" | "chess" | "fish";

type Words = { first: string[]; second: string[] };

const names: Record<ListedKind, Words> = {
  elegame: {
    first: "金穗 福气 海岛 雨林 宝石 水果 竹林 月光 火山 雪原 星河 麦田 灯笼 茶馆 古堡 风车".split(
      " ",
    ),
    second: "连线 转轮 宝箱 派对 奇遇".split(" "),
  },
  chess: {
    first:
      "斗地主 三公 二八杠 抢庄牛牛 十三水 二十一点 龙虎 红黑 炸金花 百人牛牛 跑得快 麻将".split(
        " ",
      ),
    second: ["", "·经典", "·极速"],
  },
  fish: {
    first: "珊瑚湾 冰海 深蓝 月牙湖 沉船 暖流 礁石 晨雾".split(" "),
    second: ["捕鱼", "寻宝", "大丰收"],
  },
};

/** What else a slot machine may be. */
const subTypes = ["tiger", "tiger", "arcade"];

export type ListedGame = Game & { isNew: 0 | 1; isHot: 0 | 1 };

/** The games on offer. */
export class Games {
  /** How many each platform lists for a kind; by default as many as there are names. */
  count: number | undefined;

  /** A page of one platform's games, by the filters that the lobbies and the search send. */
  page(kind: ListedKind, params: Fields) {
    const wanted = (["isNew", "isHot", "gameSubTypeCode"] as const).filter((name) => params[name]);
    const sought = text(params.gameName).trim();
    const found = this.of(kind, text(params.platformCode)).filter(
      (game) =>
        wanted.every((name) => text(game[name]) === text(params[name])) &&
        game.gameName.includes(sought),
    );
    return pageOf(found.length, params, (index) => found[index] as ListedGame);
  }

  private of(kind: ListedKind, platformCode: string): ListedGame[] {
    const platform = platforms.find((one) => one.platformCode === platformCode);
    if (platform?.[`isSupport${gameKinds[kind]}`] !== 1) return [];
    const { first, second } = names[kind];
    const all = first.length * second.length;
    return Array.from({ length: this.count ?? all }, (_, place) => {
      const round = Math.floor(place / all);
      const name = `${first[place % first.length]}${second[Math.floor(place / first.length) % second.length]}`;
      const gameCode = `${kind}-${place + 1}`;
      return {
        gameCode,
        gameName: round ? `${name}${round + 1}` : name,
        platformCode,
        platformName: platform.platformName,
        mainPicUrl: `app/dsf_game/games/${platformCode}/${gameCode}.png`,
        isH5: 1,
        // The hall stands among the games, and the app leaves it out.
        gameSubTypeCode: place === 0 ? "hall" : kind === "elegame" ? subTypes[place % 3] : "",
        isNew: place % 5 === 1 ? 1 : 0,
        isHot: place % 4 === 1 ? 1 : 0,
      };
    });
  }

  /** What a game's code says about it. */
  find(platformCode: string, gameCode: string): { kind: GameKind; gameName: string } | undefined {
    for (const kind of Object.keys(names) as ListedKind[]) {
      const game = this.of(kind, platformCode).find((one) => one.gameCode === gameCode);
      if (game) return { kind, gameName: game.gameName };
    }
    const halls = Object.entries(hallGames) as [GameKind, string][];
    const hall = halls.find(([, code]) => code === gameCode)?.[0];
    return hall && { kind: hall, gameName: hallNames[hall] ?? "" };
  }
}

const hallNames: Partial<Record<GameKind, string>> = {
  realman: "真人大厅",
  sports: "体育大厅",
  elesports: "电竞大厅",
};
