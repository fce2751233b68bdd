import { findNumbColor, sebo } from "@/domain/draws/waveColours";
import type { Lottery } from "./lotteries";
import { period } from "./periods";

interface Guess {
  label: string;
  words: readonly string[];
  /** The word that the special number bears. */
  wordOf: (special: string) => string;
  /** How many words are named at once. */
  names: number;
}

const waves = { red: "红波", blue: "蓝波", green: "绿波" };
const tail = (special: string) => Number(special) % 10;

/** Each names words for the special number; one of them may turn out right. */
const guesses: readonly Guess[] = [
  {
    label: "特码大小",
    words: ["大", "小"],
    wordOf: (special) => (Number(special) > 24 ? "大" : "小"),
    names: 1,
  },
  {
    label: "特码单双",
    words: ["单", "双"],
    wordOf: (special) => (Number(special) % 2 ? "单" : "双"),
    names: 1,
  },
  {
    label: "两波",
    words: sebo.map(({ code }) => waves[code]),
    wordOf: (special) => waves[findNumbColor(special) || "red"],
    names: 2,
  },
  {
    label: "五尾",
    words: Array.from({ length: 10 }, (_, digit) => `${digit}尾`),
    wordOf: (special) => `${tail(special)}尾`,
    names: 5,
  },
];

/** What the staff recommends for a period, and once that is drawn, what of it was right. */
export function recommended(lottery: Lottery, index: number, now: number) {
  if (lottery.lotteryTypeCode !== "LHC") return [];
  const special = period(lottery, index, now).drawingNumber?.split(",").at(-1);
  // Some periods have fewer than others.
  return guesses.slice(0, 2 + (index % 3)).map(({ label, words, wordOf, names }, place) => {
    const first = (index * 7 + place * 3) % words.length;
    const named = Array.from({ length: names }, (_, at) => words[(first + at) % words.length]);
    return {
      recommendId: index * 10 + place,
      label,
      content: named.join("、"),
      isBingo: special && named.includes(wordOf(special)) ? 1 : 0,
    };
  });
}

/** The operator's text below the forum of a lottery; some have none. */
export const footers: Partial<Record<string, string>> = {
  HKLHC: `<h3>香港六合彩小知识</h3>
<p>每期从 <b>49</b> 个号码中开出六个正码和一个特码，每晚 21:30 开奖。</p>
<table border="1"><tr><th>波色</th><th>个数</th></tr><tr><td>红波</td><td>17</td></tr>
<tr><td>蓝波</td><td>16</td></tr><tr><td>绿波</td><td>16</td></tr></table>
<p>每一期都是独立的，走势不能预测下一期。更多请看<a href="/preferential">优惠活动</a>。</p>`,
  FFLHC: "<p>一分六合彩全天每分钟一期。请量力而行。</p>",
};
