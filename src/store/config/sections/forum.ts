import { loose, name, record, text, type Value } from "@/common/logic/shape";

/** A lottery that the forum has posts about. */
export const forumLottery = record({
  lotteryCode: name.needed,
  lotteryTypeCode: text.or(""),
  lotteryName: text.or(""),
  lotteryThemeColor: text,
  lotterySecondaryColor: text,
  isEnable: loose,
});
export type ForumLottery = Value<typeof forumLottery>;

/** A lottery that the picture warehouse has charts of. */
export const pictureLottery = record({
  label: text.or(""),
  /** Its code there. */
  value: text.needed,
  lotteryTypeCode: text,
  /** The lottery's own code. */
  lotteryType: text,
});
export type PictureLottery = Value<typeof pictureLottery>;
