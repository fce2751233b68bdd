/*
 * Builds the official and the credit guide of PCDD. The official one takes most of its plays from
 * the shared digit helpers, with an empty prefix for those on all three digits and QE or HE for
 * those on two. In the credit guide five 混合 entries share the code HH, so each is handed its own
 * text instead of a lookup by code.
 */
import { creditHelp } from "@/domain/plays/credit/help/creditHelp";
import { sumForms } from "@/domain/plays/credit/help/pcdd";
import { threeDigitTexts } from "@/domain/plays/official/help/pcdd";
import { entry, type GuideSection, officialEntry, playEntry } from "../guide";
import { all, anywhere, firstTwo, lastTwo, threeDigits, twoDigits, twoForms } from "./digits";

export function pcddGuide(): GuideSection[] {
  const play = officialEntry(threeDigitTexts());
  const { direct, three, six, sum, mixed } = threeDigits(play, "", all);
  // Adds the payout to a copy and leaves the entry from the helper alone. With the sum 6, a draw
  // of 114 pays the highest odds and 015 half of that.
  const groupSum = {
    ...sum,
    rules: [...sum.rules, "开出组三，按最高赔率派奖；开出组六，奖金是它的一半。"],
  };
  return [
    { title: "三码直选", lead: "如：", entries: direct },
    { title: "三码组选", lead: "如：", entries: [three, six, groupSum, mixed] },
    { title: "不定位", entries: anywhere(play, "", all) },
    {
      title: "二码",
      lead: "如：",
      entries: [
        ...twoDigits(play, "QE", "前二", firstTwo),
        ...twoDigits(play, "HE", "后二", lastTwo),
      ],
    },
    {
      title: "定位胆",
      lead: "如：",
      entries: [
        play("百位", "DWD", "百位选1，开出1**中奖。"),
        play("十位", "DWD", "十位选4，开出*4*中奖。"),
        play("个位", "DWD", "个位选5，开出**5中奖。"),
      ],
    },
    { title: "大小单双", entries: twoForms(play, ["前二", "后二"], [firstTwo, lastTwo]) },
  ];
}

export function pcddCreditGuide(): GuideSection[] {
  const play = playEntry(creditHelp("PCDD"));
  return [
    { title: "特码", entries: [play("特码", "TM"), play("特码包三", "TMBS")] },
    {
      title: "整合",
      entries: [
        entry("混合\n大小", "HH", sumForms.size),
        entry("混合\n单双", "HH", sumForms.parity),
        entry("混合\n大小单双", "HH", sumForms.both),
        entry("混合\n极大", "HH", sumForms.highest),
        entry("混合\n极小", "HH", sumForms.lowest),
        play("波色", "BS"),
        play("豹子、顺子、对子", "BZ"),
      ],
    },
  ];
}
