/*
 * Builds the guides of PL3 and 3D. The official PL3 guide is the base, and the 3D one is the same
 * guide without the entries that have no code, so an edit to PL3 shows up in 3D as well. The
 * credit guide is a single function for both lotteries and reads the texts of PL3. Its entries
 * often list several codes, separated by spaces, to gather the rules of related plays.
 */
import { creditHelp } from "@/domain/plays/credit/help/creditHelp";
import { threeDigitTexts } from "@/domain/plays/official/help/pcdd";
import { entry, type GuideSection, officialEntry, playEntry } from "../guide";
import { all, anywhere, firstTwo, lastTwo, threeDigits, twoDigits, twoForms } from "./digits";

/**
 * An empty code keeps an entry out of 3D: `threeDGuide` drops it, and with it the section 特码,
 * whose entries all lack one. A new play that 3D is to show therefore needs a code.
 */
export function pl3Guide(): GuideSection[] {
  const play = officialEntry(threeDigitTexts());
  const { direct, three, six, mixed, sum } = threeDigits(play, "", all);
  // The names follow the order of `direct`, which `as const` makes a tuple, so each of the three
  // is known to exist.
  const [picked, typed, directSum] = direct;
  // Under the heading 直选 the first two plays get the shorter titles 复式 and 单式, set on copies.
  return [
    { title: "组选", entries: [three, six, mixed, sum] },
    { title: "不定位", entries: anywhere(play, "", all) },
    { title: "前二", entries: twoDigits(play, "QE", "前二", firstTwo) },
    {
      title: "大小单双",
      entries: [
        play("和值大小单双", "HZDXDS", "选双，开出123，相加得6，是双数，中奖。"),
        ...twoForms(play, ["前二大小单双", "后二大小单双"], [firstTwo, lastTwo]),
      ],
    },
    {
      title: "直选",
      lead: "如：",
      entries: [{ ...picked, title: "复式" }, { ...typed, title: "单式" }, directSum],
    },
    { title: "后二", entries: twoDigits(play, "HE", "后二", lastTwo) },
    { title: "定位胆", entries: [play("定位胆", "DWD", "百位选1，开出1**中奖。")] },
    {
      title: "特码",
      entries: [
        entry("特码", "", "把开出的三个数字相加，与所选的和值相同即中奖。"),
        entry("特码包三", "", "选择三个和值，组成一注。开出的三个数字相加，是其中一个即中奖。"),
        entry("极值", "", "开出的三个数字相加，和值属于所选的极大或极小即中奖。"),
        entry("波色", "", "开出的三个数字相加，和值属于所选的颜色即中奖。"),
        entry("豹子", "", "开出的三个数字都相同即中奖。"),
      ],
    },
  ];
}

/** 3D has the plays of PL3, but for those without a code. */
export const threeDGuide = (): GuideSection[] =>
  pl3Guide()
    .map((section) => ({
      ...section,
      entries: section.entries.filter(({ codes }) => codes.length > 0),
    }))
    .filter(({ entries }) => entries.length > 0);

/** PL3 and 3D have the same credit plays. */
export function threeDigitCreditGuide(): GuideSection[] {
  const play = playEntry(creditHelp("PL3"));
  // Joins the rules of two codes for the one entry 三字和数. The titles are empty because just the
  // rules are kept; any examples of the two plays are left behind.
  const sums = play("", "SANZHS@XY").rules.concat(play("", "SANZHS_WEI@XY").rules);
  // 二字和数 has six codes: three pairs of places, each with a plain code and one ending in WEI.
  return [
    {
      title: "双面",
      entries: [
        play("百、十、个", "LM_BAI@XY LM_SHI@XY LM_GE@XY"),
        play("百十、百个、十个", "LM_BAISHI@XY LM_BAIGE@XY LM_SHIGE@XY"),
        play("百十个", "LM_BAISHIGE@XY"),
      ],
    },
    { title: "大小单双", entries: [play("和值大小单双", "HZDXDS@XY")] },
    {
      title: "一字组合",
      entries: [
        play("独胆", "YZZH_DD@XY"),
        play("佰(两面)", "YZZH_LM_BAI@XY"),
        play("拾(两面)", "YZZH_LM_SHI@XY"),
        play("个(两面)", "YZZH_LM_GE@XY"),
      ],
    },
    { title: "二字组合", entries: [play("二字组合", "EZZH@XY")] },
    { title: "三字组合", entries: [play("三字组合", "SANZZH@XY")] },
    {
      title: "一字定位",
      entries: [play("一字定位", "YZDW_BAI@XY YZDW_SHI@XY YZDW_GE@XY")],
    },
    {
      title: "二字定位",
      entries: [play("二字定位", "EZDW_BAISHI@XY EZDW_BAIGE@XY EZDW_SHIGE@XY")],
    },
    { title: "三字定位", entries: [play("三字定位", "SANZDW@XY")] },
    {
      title: "二字和数",
      entries: [
        play(
          "二字和数",
          "EZHS_BAISHI@XY EZHS_BAIGE@XY EZHS_SHIGE@XY EZHS_BAISHIWEI@XY EZHS_BAIGEWEI@XY EZHS_SHIGEWEI@XY",
        ),
      ],
    },
    { title: "三字和数", entries: [entry("三字和数", "SANZHS@XY SANZHS_WEI@XY", sums)] },
    { title: "跨度", entries: [play("跨度", "KD@XY")] },
  ].map((section) => ({ ...section, lead: "举例：" }));
}
