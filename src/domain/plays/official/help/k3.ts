/*
 * Supplies the question, example and help of the plays on three dice, keyed by play code.
 * `buildTable` lays an entry over the picker of the play with that code, so a mistyped key raises
 * no error and just leaves the play without its texts.
 */
import type { DxdsWords } from "@/domain/draws/dxds";
import type { PlayTextTable } from "../types";

export function k3Texts(words: DxdsWords): PlayTextTable {
  // Only the `DXDS` entry uses these words; the other texts are fixed. Its example adds up: 2 + 5
  // + 5 = 12 lies in 11 to 18 and is therefore `big`.
  const { k3DA: big, k3XIAO: small, k3DAN: odd, k3SHUANG: even } = words;
  return {
    STHTX: {
      question: "三个骰子的点数相同即中奖。",
      example: "投注通选，开出222中奖。",
      help: "投注全部六种三同号：111、222、333、444、555、666，共为一注。开出其中任意一种即中奖。",
    },
    STHDX: {
      question: "选择三个相同的点数。",
      example: "投注222，开出222中奖。",
      help: "选择三个相同的点数，例如222，每种为一注。三个骰子都是所选的点数即中奖。",
    },
    ETHFX: {
      question: "选择两个相同的点数。",
      example: "投注11，开出112中奖。",
      help: "选择两个相同的点数，例如11，每种为一注。三个骰子中正好有两个是所选的点数即中奖；三个都相同不中奖。",
    },
    ETHDX: {
      question: "选择两个相同的点数和一个不同的点数。",
      example: "投注112，开出121中奖。",
      help: "选择两个相同的点数（同号）和一个不同的点数（不同号），各取一个组成一注，例如11和2。三个骰子的点数与这一注相同即中奖，先后不限：112、121、211都中奖。",
    },
    HZ: {
      question: "选择三个骰子的点数之和。",
      example: "投注和值4，开出112中奖。",
      help: "和值是三个骰子的点数相加的结果，从3到18。开出所选的和值即中奖，每个和值为一注。",
    },
    SLH: {
      question: "三个骰子的点数相连即中奖。",
      example: "投注通选，开出234中奖。",
      help: "投注全部四种三连号：123、234、345、456，共为一注。开出其中任意一种即中奖，先后不限。",
    },
    SBTH: {
      question: "选择至少3个不同的点数。",
      example: "投注2、5、6，开出652中奖。",
      help: "选择至少3个点数，每3个不同的点数组成一注。三个骰子的点数与这一注相同即中奖，先后不限。",
    },
    EBTH: {
      question: "选择至少2个不同的点数。",
      example: "投注2、5，开出254中奖。",
      help: "选择至少2个点数，每2个不同的点数组成一注。三个骰子中这两个点数都出现即中奖。",
    },
    DXDS: {
      question: `选择${big}、${small}、${odd}、${even}。`,
      example: `投注${big}，开出255中奖。`,
      help: `把三个骰子的点数相加：11至18为${big}，3至10为${small}；和为单数是${odd}，和为双数是${even}。符合所选项即中奖，每项为一注。`,
    },
  };
}
