/** An option that official and credit play offer under the same code. */
type SharedOption = readonly [label: string, code: string];

/** The signs of LHC and LSC. */
export const zodiacSigns: readonly SharedOption[] = [
  ["鼠", "SHU"],
  ["牛", "NIU"],
  ["虎", "HU"],
  ["兔", "TU"],
  ["龙", "LONG"],
  ["蛇", "SHE"],
  ["马", "MA"],
  ["羊", "YANG"],
  ["猴", "HOU"],
  ["鸡", "JI"],
  ["狗", "GOU"],
  ["猪", "ZHU"],
];

/** What the sum of PCDD can be. */
export const sumForms: readonly SharedOption[] = [
  ["大", "D"],
  ["小", "X"],
  ["单", "DAN"],
  ["双", "S"],
  ["大单", "DDAN"],
  ["大双", "DS"],
  ["小单", "XDAN"],
  ["小双", "XS"],
  ["极大", "JD"],
  ["极小", "JX"],
];
