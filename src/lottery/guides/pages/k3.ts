/*
 * Builds the official and the credit guide of K3. Both look up rule texts by play code in tables
 * made from the operator's words, then add titles and examples of their own. Where a way of
 * betting is given no code, `entry` gets its rule written out in place. Nothing is kept between
 * calls, so other words simply give another guide.
 */
import type { DxdsWords } from "@/domain/draws/dxds";
import { k3Help } from "@/domain/plays/credit/help/k3";
import { k3Texts } from "@/domain/plays/official/help/k3";
import { entry, type GuideSection, officialEntry, playEntry } from "../guide";

export function k3Guide(words: DxdsWords): GuideSection[] {
  const play = officialEntry(k3Texts(words));
  // These words go into the heading and the example as well as the rules, so all of them name the
  // forms alike. In that example 255 adds up to 12, which counts as big.
  const { k3DA: big, k3DXDSPickerTitle: forms } = words;
  return [
    {
      title: "二同号复选",
      entries: [play("直选（复式）", "ETHFX", "选11，开出112、211、121都中奖，开出111不中奖。")],
    },
    {
      title: "三不同号",
      entries: [
        play("标准选号", "SBTH", "选2、5、6，开出256、652等都中奖。"),
        entry(
          "和值选号",
          "",
          "选择一个或多个和值。开出三个不同的点数，相加等于所选的和值即中奖。",
          "选和值13，开出256中奖。",
        ),
      ],
    },
    { title: "三同号单选", entries: [play("三同号单选", "STHDX", "选222，开出222中奖。")] },
    { title: "三同号通选", entries: [play("三同号通选", "STHTX", "投注通选，开出444中奖。")] },
    { title: "和值", entries: [play("和值", "HZ", "选和值4，开出112中奖。")] },
    {
      title: "二不同号",
      entries: [
        play("标准选号", "EBTH", "选2、5，开出254中奖。"),
        entry(
          "手动输入",
          "",
          "手动输入号码，每注至少2个不同的点数，从1至6。三个骰子中出现其中两个不同的点数即中奖。",
          "输入25，开出254中奖。",
        ),
      ],
    },
    {
      title: "二同号单选",
      entries: [
        play("标准选号", "ETHDX", "同号选11，不同号选2，开出112、121、211都中奖。"),
        entry(
          "手动输入",
          "",
          "手动输入号码，每注两个相同的点数和一个不同的点数。三个骰子的点数与这一注相同即中奖，先后不限。",
          "输入112，开出112、121、211都中奖。",
        ),
      ],
    },
    { title: "三连号通选", entries: [play("三连号通选", "SLH", "投注通选，开出234中奖。")] },
    { title: forms, entries: [play(forms, "DXDS", `选${big}，开出255为${big}，中奖。`)] },
  ];
}

export function k3CreditGuide(words: DxdsWords): GuideSection[] {
  const play = playEntry(k3Help(words));
  // Borrows just the rule of this play, hence the empty title; the entry below sets its own title
  // and adds the winning condition as a second rule. Without the default, a play with no rules
  // would put undefined into the entry.
  const [rule = ""] = play("", "DXDS2").rules;
  return [
    {
      title: "大小骰宝",
      lead: "如：",
      entries: [
        entry(words.k3DXDSPickerTitle, "DXDS2", [rule, "与开奖结果一致即中奖。"]),
        play("三军", "SanJ"),
        play("围骰", "WT"),
        play("全骰", "QT"),
        play("点数", "DS"),
        play("长牌", "CP"),
        play("短牌", "DP"),
      ],
    },
  ];
}
