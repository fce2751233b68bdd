/*
 * Declares the shapes that lottery settings are read with, each beside its built-in values: how
 * lotteries are played and listed, the buttons of a bet and two messages. Fields without `.or`
 * name no default of their own.
 */
import { list, loose, name, number, record, text, whole } from "@/common/logic/shape";

/**
 * Keys become the `name` of a `zodiacBgList` entry, values the middle of its picture names: 鼠
 * gives `zodiac_shu` and `zodiac_shu_active`. The order here is the order of that built-in list.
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

export const lottery = record({
  supportPlayway: loose.or(3),
  defaultPlayway: loose.or(2),
  xyPlaywayDefaultBetAmountMode: loose.or(0),
  lhcQuickSelectionMode: text.or("zodiac"),
  zodiacBgList: list(record({ name: name.needed, bg: name.needed, bg_active: name.needed })).or(
    Object.entries(zodiacs).map(([name, picture]) => ({
      name,
      bg: `zodiac_${picture}`,
      bg_active: `zodiac_${picture}_active`,
    })),
  ),
  isShowLuzi: loose,
  luziLimit: whole(1, 500),
});

export const lotteryHall = record({
  /** 0 groups by lottery type, anything else by the operator's groups. */
  lotteryGroupMode: loose.or("0"),
  lotteryPeriodsListCount: whole(1, 500).or(3),
  lotteryOpenAnimationMode: loose,
  creditQuickAmountOptions: list(number),
  templateApp: text,
  template: text,
});

export const betButtons = list(record({ handleType: name.needed, label: text.or("") })).or([
  { handleType: "cancel", label: "取消" },
  { handleType: "shopingcar", label: "加入购彩篮" },
  { handleType: "order", label: "立即投注" },
]);

/**
 * The default hangs on the whole record, so neither text has one of its own.
 */
export const betSuccess = record({ title_label: text, tips: text }).or({
  title_label: "投注彩种",
  tips: "投注成功，预祝您中奖",
});

export const periodClosed = record({ isOpen: loose, tips: text }).or({
  isOpen: 9,
  tips: "当前期已封盘，请注意当前下注期号",
});
