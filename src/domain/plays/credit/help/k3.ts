/*
 * Builds the rule texts of the three-dice plays, keyed by the picker codes of the K3 table. The
 * argument supplies the words for big, small, odd and even, which go into the first text alone.
 * The boundaries stay fixed: 3 to 10 is small and 11 to 18 is big, whatever the words.
 */
import type { DxdsWords } from "@/domain/draws/dxds";
import type { CreditHelp } from "./types";

export const k3Help = ({
  k3DA: big,
  k3XIAO: small,
  k3DAN: odd,
  k3SHUANG: even,
}: DxdsWords): CreditHelp => ({
  DXDS2: {
    rule: `三个骰子的点数相加，和从3到18。投注${big}${small}：3至10为${small}，11至18为${big}。投注${odd}${even}：3、5、7、9、11、13、15、17为${odd}，4、6、8、10、12、14、16、18为${even}。`,
  },
  SanJ: {
    rule: "从1至6中选择点数，每个点数为一注。有骰子开出所选的点数即中奖；几个骰子开出，奖金就是几倍。",
    example: "开出1 1 3，投注1得两倍奖金，投注3得一倍。",
  },
  WT: {
    rule: "选择一种围骰，每种为一注。三个骰子都是所选的点数即中奖。",
    example: "开出111、333、666，分别是1、3、6的围骰。",
  },
  QT: {
    rule: "三个骰子的点数相同即中奖，不论是几点。",
    example: "开出1 1 1、2 2 2、3 3 3都中奖。",
  },
  DS: {
    rule: "三个骰子的点数相加，与所选点数相同即中奖。从3到18，每个点数为一注。",
    example: "投注8，开出1 1 6、2 3 3、1 3 4都中奖。",
  },
  CP: {
    rule: "选择两个不同的点数，为一注。这两个点数都开出即中奖。",
    example: "开出1 2 3，投注1 2、2 3、1 3都中奖。",
  },
  DP: {
    rule: "选择两个相同的点数，为一注。三个骰子中正好有两个是所选的点数即中奖；三个都相同不中奖。",
    example: "投注11，开出112、121、211都中奖。",
  },
});
