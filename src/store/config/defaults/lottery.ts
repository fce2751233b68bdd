/*
 * Gives constant values for six lottery sections, by configuration key. The list of zodiac
 * pictures is derived from a small table when the module loads; the rest is written out.
 */
import type { Configuration } from "../types";

/**
 * The order here becomes the order of `zodiacBgList`. The entry 鼠 turns into the name 鼠 with the
 * pictures `zodiac_shu` and `zodiac_shu_active`.
 */
const zodiacs = {
  鼠: "shu",
  牛: "niu",
  虎: "hu",
  兔: "tu",
  龙: "long",
  蛇: "she",
  马: "ma",
  羊: "yang",
  猴: "hou",
  鸡: "ji",
  狗: "gou",
  猪: "zhu",
};

/**
 * `satisfies` checks keys and values but keeps the exact type, so a section given here isn't typed
 * as possibly missing.
 */
export const lotteryDefaults = {
  lottery_config: {
    supportPlayway: 3,
    defaultPlayway: 2,
    xyPlaywayDefaultBetAmountMode: 0,
    lhcQuickSelectionMode: "zodiac",
    zodiacBgList: Object.entries(zodiacs).map(([name, picture]) => ({
      name,
      bg: `zodiac_${picture}`,
      bg_active: `zodiac_${picture}_active`,
    })),
  },
  lotteryHall: { lotteryGroupMode: "0", lotteryPeriodsListCount: 3 },
  lottery_betsetting_button_config: [
    { handleType: "cancel", label: "取消" },
    { handleType: "shopingcar", label: "加入购彩篮" },
    { handleType: "order", label: "立即投注" },
  ],
  lottery_betsetting_tips_config: { title_label: "投注彩种", tips: "投注成功，预祝您中奖" },
  lottery_time_end_tips_config: { isOpen: 9, tips: "当前期已封盘，请注意当前下注期号" },
  lottery_bet_rpbar_config: { visibility: "show" },
} satisfies Partial<Configuration>;
