/*
 * Checks the credit tables from the outside, through `creditPlayTables`. One test compares the
 * number of pickers and picks in each play with a written summary and looks for doubled options.
 * Another covers the shared and the unknown type. The last pins single options by their position,
 * so that a changed order, title or code shows up.
 */
import { expect, test } from "vitest";
import { creditPlayTables } from "./tables";
import type { CreditPicker, CreditTable } from "./types";

/** By play type, in order: the pickers, and what can be picked in all of them. */
const counts: Record<string, string> = {
  SSC:
    "ZH 1/4, Q5Z1 1/10, WW 1/14, QW 1/14, BW 1/14, SW 1/14, GW 1/14, QSAN 1/5, ZSAN 1/5, " +
    "HSAN 1/5, ZHENGHE 9/89, LHD 10/30",
  LHC:
    "TEMA@XY 1/49, LIANGMIAN@XY 14/31, SEBO@XY 1/12, TEXIAO@XY 1/12, ZHENGMA@XY 1/49, " +
    "ZHENGMATE@XY 6/294, ZHENGMA1_6@XY 6/54, LIANMA@XY 6/294, YIXIAO@XY 2/16, WEISHU@XY 1/10, " +
    "HEXIAO@XY 22/264, ZIXUANBUZHONG@XY 8/392, LIANXIAO@XY 4/48, LHD@XY 21/42",
  LSC:
    "TEMA@XY 1/60, LIANGMIAN@XY 13/28, SEBO@XY 1/12, TEXIAO@XY 1/12, ZHENGMA@XY 1/60, " +
    "ZHENGMATE@XY 6/360, ZHENGMA1_6@XY 6/54, LIANMA@XY 6/360, YIXIAO@XY 2/16, WEISHU@XY 1/10, " +
    "HEXIAO@XY 22/264, ZIXUANBUZHONG@XY 8/480, LIANXIAO@XY 4/48, LHD@XY 21/42",
  PK10: "ZH 11/54, D1_10 10/100, GYHZ2 2/21, GYZH 1/45",
  "11X5": "LM 6/26, LHD 10/20, D1Q 1/11, D2Q 1/11, D3Q 1/11, D4Q 1/11, D5Q 1/11, Q5Z1 1/11",
  PL3:
    "YZZH@XY 4/28, EZZH@XY 10/55, SANZZH@XY 10/220, YZDW@XY 3/30, EZDW@XY 3/300, " +
    "SANZDW@XY 10/1000, EZHS@XY 6/63, SANZHS@XY 2/26, KD@XY 1/10, HZDXDS@XY 1/8, LM@XY 7/44",
  ZHISHU: "LM@XY 3/10",
  K3: "DXZB 7/54",
  PCDD: "HH 1/10, TM 5/45, ZH 3/16, TMBS 1/1, BS 1/3, BZ 1/3",
  SSQ: "BUCHM@XY 2/49, BICHM@XY 2/49, LM@XY 7/14",
  DLT: "BUCHM@XY 2/47, BICHM@XY 2/47, LM@XY 7/14",
};

/**
 * With a `ballList` the balls are what is picked and `labelList` only names the odds, so the balls
 * are counted.
 */
const picksOf = ({ ballList, labelList }: CreditPicker) => ballList ?? labelList;

test.each(Object.entries(counts))("%s has its plays and options", (type, expected) => {
  const table = creditPlayTables(type) as CreditTable;
  // Each play becomes "code pickers/picks", for example "ZHENGHE 9/89" for SSC: 5 places of 14,
  // the sum's 4 and 3 pickers of 5.
  const found = table.map(({ playwayTypeCode, picker: { pickerTitle } }) => {
    const picks = pickerTitle.reduce((sum, picker) => sum + picksOf(picker).length, 0);
    return `${playwayTypeCode} ${pickerTitle.length}/${picks}`;
  });
  // Joined in table order, so a play that moved fails as well as one with a wrong count.
  expect(found.join(", ")).toBe(expected);

  // Pickers that stand only under tabs aren't in the counts above, but their options must be
  // distinct too.
  for (const { picker } of table) {
    const tabs = picker.renderList?.flatMap(({ labelList }) => labelList) ?? [];
    for (const one of [...picker.pickerTitle, ...(picker.tabBarPickerTitle ?? []), ...tabs]) {
      // Without a `ballList` both entries are the same list, which is then simply checked twice.
      for (const options of [one.labelList, picksOf(one)]) {
        // A bet sends `content` word for word, so two equal ones in a picker couldn't be told
        // apart.
        expect(new Set(options.map(({ content }) => content)).size, one.title).toBe(options.length);
        // Odds are found by `oddsCode`, so a double would give two options the same odds.
        expect(new Set(options.map(({ oddsCode }) => oddsCode)).size).toBe(options.length);
      }
    }
  }
});

test("3D plays by the table of PL3, and unknown types have none", () => {
  // `toBe` asks for the very same object: the maker of 3D returns the PL3 table that is already
  // kept.
  expect(creditPlayTables("3D")).toBe(creditPlayTables("PL3"));
  // "toString" is inherited by every plain object, so a lookup without the own-key check would
  // find a function.
  expect(creditPlayTables("toString")).toBeUndefined();
});

/** Title, code, and one option with its odds code, as the server knows them. */
test.each([
  ["SSC", "ZHENGHE", 0, "万位 WW", 0, "大 D"],
  ["SSC", "ZHENGHE", 5, "总和 ZH", 3, "总双 S"],
  ["SSC", "LHD", 7, "百十 第三球VS第四球 BSLHD", 1, "和 HE"],
  ["LHC", "LIANGMIAN@XY", 10, "特合尾大小 TEMA_HEWEI_DA_XIAO@XY", 0, "合尾大 TEMA_HE_WEI_DA"],
  ["LHC", "ZHENGMA1_6@XY", 2, "正码三 ZHENGMA1-6_3@XY", 4, "合单 HE_DAN"],
  ["LHC", "LIANMA@XY", 3, "三全中 LIANMA_3QUANZHONG3@XY", 0, "三全中 3QUANZHONG"],
  ["LHC", "HEXIAO@XY", 13, "合肖不中三肖 HEXIAO_BUZHONG_3@XY", 0, "合肖三肖不中 HEXIAO_BUZHONG_3"],
  ["LHC", "ZIXUANBUZHONG@XY", 7, "十二不中 ZIXUANBUZHONG_12@XY", 0, "十二不中 ZIXUANBUZHONG_12"],
  ["LHC", "LIANXIAO@XY", 0, "二连肖 LIANXIAO_2@XY", 11, "猪 LIANXIAO_2_猪"],
  ["LHC", "LHD@XY", 5, "正码一VS特码 LHD1V7@XY", 1, "虎 HU"],
  ["LHC", "WEISHU@XY", 0, "尾数 WEISHU@XY", 9, "0尾 0"],
  ["PK10", "ZH", 5, "第五名 D5M", 4, "5V6龙 L"],
  ["PK10", "D1_10", 1, "亚军 YJ2", 2, "03 03"],
  ["PK10", "GYZH", 0, "冠亚组合 GYZH", 44, "09 10 09 10"],
  ["11X5", "LHD", 5, "球二VS球四 LHD2V4", 1, "虎 H"],
  ["11X5", "D3Q", 0, "第三球 D3Q", 0, "1 1"],
  ["PL3", "EZZH@XY", 1, "二字组合-1字头 EZZH@XY", 0, "11 11"],
  ["PL3", "SANZZH@XY", 0, "三字组合-0字头 SANZZH@XY", 10, "011 011"],
  ["PL3", "SANZDW@XY", 9, "三字定位-9字头 SANZDW@XY", 0, "900 900"],
  ["PL3", "EZHS@XY", 5, "十个(和数尾数) EZHS_SHIGEWEI@XY", 9, "9 9"],
  ["PL3", "SANZHS@XY", 0, "三字和数 SANZHS@XY", 15, "21~27 21~27"],
  ["K3", "DXZB", 0, "大小单双 DXDS2", 2, "单 DAN"],
  ["K3", "DXZB", 2, "围骰 WT", 2, "3 3 3 3"],
  ["PCDD", "TM", 1, "混合 HH", 5, "大双 DS"],
  ["SSQ", "BUCHM@XY", 0, "红球不出 BUCHM_RED@XY", 32, "33 NO-RED-33"],
  ["DLT", "BICHM@XY", 1, "黄球必出 BICHM_YELLOW@XY", 11, "12 YELLOW-12"],
])("%s %s, picker %i is %s, option %i %s", (type, play, place, name, at, option) => {
  // The empty object lets an unknown play fail at the comparison below, as "undefined undefined",
  // and not while destructuring.
  const { picker } = creditPlayTables(type)?.find((one) => one.playwayTypeCode === play) ?? {};
  const found = picker?.pickerTitle[place];
  expect(`${found?.title} ${found?.code}`).toBe(name);
  expect(`${found?.labelList[at]?.content} ${found?.labelList[at]?.oddsCode}`).toBe(option);
});
