/*
 * Turns the play codes of two mark-six lotteries into rules that judge the text of a bet against a
 * draw of six regular numbers and then the special one. Plays on what is said of one number become
 * "numbers" rules, whose chances can be found by trying each number. Plays on signs, sets or
 * majorities become "draw" rules, for which oneIn gives no chance, so their odds must come from
 * elsewhere. The limits and ties of the game are fixed once per call of markSixRules, and the
 * judges made there share them.
 */
import { findNumbColor } from "@/domain/draws/waveColours";
import { any, type Draw, places, type Rule, type Rules, sum, upTo, type Verdict } from "./rule";

const SPECIAL = 6;
const colours = { red: "红", blue: "蓝", green: "绿", "": "" };
const colourOf = (number: string): string => colours[findNumbColor(number)];

/** What is said of a number: 特大, 合单, 尾小, 合尾大, 红波, 蓝双, 大单. */
function isTrue(text: string, number: string, bigFrom: number): boolean {
  // 合尾 stands before 合 and 尾 in the pattern, or 合尾大 would be read as 合 with 尾大 left over. What
  // follows the figure and the colour is taken sign by sign, and each sign must hold: 大单 needs
  // both.
  const [, of = "", colour = "", sides = ""] = /^特?(合尾|合|尾|)([红蓝绿]?)(.*)$/.exec(text) ?? [];
  // For "38" this is 3 + 8 = 11, so 合大 and 合单 hold, while 合尾 looks at the 1 and is small.
  const digits = Math.floor(Number(number) / 10) + (Number(number) % 10);
  const figures: Record<string, [figure: number, bigFrom: number]> = {
    合: [digits, 7],
    尾: [Number(number) % 10, 5],
    合尾: [digits % 10, 5],
  };
  // Without 合 or 尾 the number itself is judged, and only then does the limit of the game count.
  const [figure, big] = figures[of] ?? [Number(number), bigFrom];
  const says: Record<string, boolean> = {
    大: figure >= big,
    小: figure < big,
    单: figure % 2 === 1,
    双: figure % 2 === 0,
    波: true,
  };
  return (!colour || colour === colourOf(number)) && [...sides].every((side) => says[side]);
}

/** Which of two halves has more of the regular numbers; 49 gives its place to the special one. */
const majority =
  (isFirst: (number: number) => boolean, words: readonly [string, string]) =>
  (content: string, { numbers }: Draw, hasTies: boolean): boolean => {
    // In a game with ties, 03 12 20 31 40 49 with the special number 08 is counted as 03 12 20 31
    // 40 08. Four of these are below 25, so 上 wins; with 49 left in, three to three would have
    // made it 和.
    const regular = numbers
      .slice(0, SPECIAL)
      .map((number) => Number(hasTies && number === "49" ? numbers[SPECIAL] : number));
    const count = regular.filter(isFirst).length;
    return content === (count > 3 ? words[0] : count < 3 ? words[1] : "和");
  };

/** The colour that most numbers have; the special one counts for one and a half. */
function leadingColour(numbers: readonly string[]): string {
  const weights = new Map<string, number>();
  for (const [place, number] of numbers.entries()) {
    const colour = colourOf(number);
    weights.set(colour, (weights.get(colour) ?? 0) + (place === SPECIAL ? 1.5 : 1));
  }
  // Seven coloured numbers tie only when two colours have three regular ones each and the special
  // one is alone in the third: 3, 3 and 1.5. Otherwise the half point decides, as 3.5 against 3.
  const most = Math.max(...weights.values());
  const leading = [...weights.keys()].filter((colour) => weights.get(colour) === most);
  return leading.length === 1 ? `${leading[0]}波` : "和";
}

/** How many of the numbers of a set are regular ones, and whether one is the special number. */
function hitsOf(content: string, { numbers }: Draw) {
  const picked = content.split(" ");
  const regular = picked.filter(
    (one) => numbers.indexOf(one) > -1 && numbers.indexOf(one) < SPECIAL,
  );
  return {
    size: picked.length,
    regular: regular.length,
    special: picked.includes(numbers[SPECIAL] ?? ""),
  };
}

const onDraw = (judge: (content: string, draw: Draw) => Verdict): Rule => ({ kind: "draw", judge });

/** By the codes of credit play; "#" stands for any number. */
export function markSixRules(game: "LHC" | "LSC"): Rules {
  const hasTies = game === "LHC";
  // With 49 a tie, 1 to 24 and 25 to 48 are equal halves; of 60 numbers, 1 to 30 and 31 to 60 are.
  const bigFrom = hasTies ? 25 : 31;
  // Seven times the average number: 7 × 25 = 175, and 7 × 30.5 = 213.5, rounded up.
  const sumBigFrom = hasTies ? 175 : 214;
  const isTie = (number: string | undefined, tie = "49") => hasTies && number === tie;

  // The tie leaves equal halves. For 合尾, 25 of the 49 numbers are big and 24 small; 25 itself is
  // big with its 7, so taking it out leaves 24 to each side.
  const special = (tie?: string): Rule => ({
    kind: "numbers",
    places: [SPECIAL],
    // The check of `tie` comes first because isTie would replace an undefined one with "49", and
    // plays without a tie would give stakes back.
    judge: (content, [number = ""]) =>
      tie && isTie(number, tie) ? "tie" : isTrue(content, number, bigFrom),
  });
  // Each code needs a place of its own, so the codes are written out. A single name with "#" would
  // lose the place.
  const onPlaces = upTo(SPECIAL).map((place): [string, Rule] => [
    `ZHENGMA1-6_${place + 1}@XY`,
    {
      kind: "numbers",
      places: [place],
      // Only the four plain sides tie at 49. Other options are judged on it: its digits make 13,
      // so 合单 wins.
      judge: (content, [number = ""]) =>
        /^[大小单双]$/.test(content) && isTie(number) ? "tie" : isTrue(content, number, bigFrom),
    },
  ]);
  const bySign = (judge: (content: string, sign: string) => boolean, ties = true): Rule =>
    onDraw((content, { numbers, signs }) =>
      ties && isTie(numbers[SPECIAL]) ? "tie" : judge(content, signs[SPECIAL] ?? ""),
    );
  // The size comes from the bet, so one judge serves sets of two, three and four. A set completed
  // only by the special number loses.
  const allRegular = onDraw((content, draw) => {
    const { size, regular } = hitsOf(content, draw);
    return size === regular;
  });
  const odd = majority((number) => number % 2 === 1, ["奇", "偶"]);
  const upper = majority((number) => number < 25, ["上", "下"]);

  return {
    "TEMA@XY": sum([SPECIAL]),
    "TEMA_DA_XIAO@XY": special("49"),
    "TEMA_DAN_SHUANG@XY": special("49"),
    "TEMA_HE_DA_XIAO@XY": special("49"),
    "TEMA_HE_DAN_SHUANG@XY": special("49"),
    "TEMA_WEI_DA_XIAO@XY": special("49"),
    "TEMA_HEWEI_DA_XIAO@XY": special("25"),
    "TEMA_DADAN_DASHUANG@XY": special("49"),
    "TEMA_XIAODAN_XIAOSHUANG@XY": special("49"),
    "TEMA_SEBO@XY": special(),
    "SEBO@XY": special("49"),
    "ZONGHE_DA_XIAO@XY": sum(upTo(7), sumBigFrom),
    "ZONGHE_DAN_SHUANG@XY": sum(upTo(7), sumBigFrom),
    "ZHENGMA@XY": any(upTo(SPECIAL)),
    ...places("ZHENGMATE#@XY", SPECIAL),
    ...Object.fromEntries(onPlaces),

    "TEXIAO@XY": bySign((content, sign) => content === sign, false),
    "TEMA_JIAQIN_YESOU@XY": bySign(
      (content, sign) => (content === "家禽") === "牛马羊鸡狗猪".includes(sign),
    ),
    "HEXIAO_ZHONG_#@XY": bySign((content, sign) => content.split(" ").includes(sign)),
    "HEXIAO_BUZHONG_#@XY": bySign((content, sign) => !content.split(" ").includes(sign)),
    "YIXIAO@XY": onDraw((content, { signs }) => signs.includes(content)),
    "LIANXIAO_#@XY": onDraw((content, { signs }) =>
      content.split(" ").every((sign) => signs.includes(sign)),
    ),
    "WEISHU@XY": onDraw(([digit = ""], { numbers }) =>
      numbers.some((number) => number.endsWith(digit)),
    ),

    "LIANMA_4QUANZHONG@XY": allRegular,
    "LIANMA_3QUANZHONG3@XY": allRegular,
    "LIANMA_2QUANZHONG@XY": allRegular,
    "LIANMA_3ZHONG2@XY": onDraw((content, draw) => {
      const { regular } = hitsOf(content, draw);
      // Exactly one prize is named: three hits give 中三 and not 中二 as well.
      return regular === 3 ? ["中三"] : regular === 2 ? ["中二"] : false;
    }),
    "LIANMA_2ZHONGTE@XY": onDraw((content, draw) => {
      const { regular, special: hasSpecial } = hitsOf(content, draw);
      return regular === 2 ? ["中二"] : regular === 1 && hasSpecial ? ["中特"] : false;
    }),
    "LIANMA_TECHUAN@XY": onDraw((content, draw) => {
      const { regular, special: hasSpecial } = hitsOf(content, draw);
      return regular === 1 && hasSpecial;
    }),
    "ZIXUANBUZHONG_#@XY": onDraw((content, draw) => {
      const { regular, special: hasSpecial } = hitsOf(content, draw);
      // hitsOf leaves the special number out of `regular`, so it has to be ruled out separately.
      return regular === 0 && !hasSpecial;
    }),

    "JI_OU@XY": onDraw((content, draw) => odd(content, draw, hasTies)),
    "SHANG_XIA@XY": onDraw((content, draw) => upper(content, draw, hasTies)),
    "QISEBO@XY": onDraw((content, { numbers }) => content === leadingColour(numbers)),
  };
}
