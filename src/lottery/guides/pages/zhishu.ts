/*
 * Builds the guide sections of the index lottery, one list for official plays and one for credit
 * plays, by handing titles and play codes to an entry maker bound to the matching help.
 */
import { creditHelp } from "@/domain/plays/credit/help/creditHelp";
import { zhishuHelp } from "@/domain/plays/official/help/zhishu";
import { type GuideSection, officialEntry, playEntry } from "../guide";

export function zhishuGuide(): GuideSection[] {
  // Both samples use the index 3021.58: its first decimal, 5, wins 冠军 and its second, 8, wins 亚军.
  const play = officialEntry(zhishuHelp());
  return [
    {
      title: "定位胆",
      entries: [
        play("冠军", "DWD", "冠军选5，指数为3021.58中奖。"),
        play("亚军", "DWD", "亚军选8，指数为3021.58中奖。"),
      ],
    },
  ];
}

export function zhishuCreditGuide(): GuideSection[] {
  const play = playEntry(creditHelp("ZHISHU"));
  return [
    {
      title: "两面",
      entries: [
        play("冠军", "LM_GUANJUN@XY"),
        play("亚军", "LM_YAJUN@XY"),
        play("牛熊", "LM_NIUXIONG@XY"),
      ],
    },
  ];
}
