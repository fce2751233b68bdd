/*
 * Writes the rule texts for two games that draw seven numbers, LHC from 49 and LSC from 60. The
 * ranges in `games` and the small helpers fill in whatever differs, and plays that only one game
 * has are spread in by condition. Some keys are patterns with "#", so looking up a plain code such
 * as `ZMT1` finds nothing until its number is replaced.
 */
import { sebo } from "@/domain/draws/waveColours";

/**
 * `big` stops at 48 for LHC because 49 is a tie. `bigSumFrom` is the lowest total that counts as
 * big, so the small range is written as one less: 175 and 174.
 */
const games = {
  LHC: { last: "49", big: "25至48", small: "01至24", bigSumFrom: 175 },
  LSC: { last: "60", big: "31至60", small: "01至30", bigSumFrom: 214 },
};

/**
 * Rule texts of LHC and LSC by play code. Plays that differ only in a number share one text, whose key
 * has "#" for the number: "ZMT#" serves `ZMT1` to `ZMT6`.
 */
export function sevenBallHelp(game: keyof typeof games): Record<string, string> {
  const { last, big, small, bigSumFrom } = games[game];
  // Only LHC has ties.
  const tie = (text: string) => (game === "LHC" ? `${text}为和局，退还本金。` : "");
  // Empty for LSC, where 49 is an ordinary big number; the texts can therefore append it without
  // asking for the game.
  const tie49 = tie("特码开出49");

  const wave = (colour: string) => {
    const numbers = sebo.find((entry) => entry.code === colour)?.list ?? [];
    // Compares texts, not numbers, which is right only while both sides have two digits: "09"
    // comes before "49", but "9" would come after it and be dropped.
    return numbers.filter((number) => number <= last).join("、");
  };
  const sets = (size: number, win: string) =>
    `从01至${last}中选择${size}至12个号码，每${size}个号码组成一注。${win}`;
  // Exactly `size` numbers, unlike `sets`, so the whole selection is the single bet. The counts
  // test has six numbers refused for `WBZ`.
  const missAll = (size: number) =>
    `从01至${last}中选择${size}个号码，组成一注。开出的七个号码都不在其中，即中奖。`;
  // States no upper limit; with size 3, four picked signs make 4 bets.
  const zodiacSets = (size: number) =>
    `选择至少${size}个生肖，每${size}个生肖组成一注。这${size}个生肖在开出的七个号码中全部出现，即中奖。`;
  const regularNumbers = "看六个正码（特码以外的号码）：";
  // Goes only with the two plays that compare how many regular numbers fall on each side, where a
  // 49 would belong to neither half of 01 to 48.
  const replaced49 = game === "LHC" ? "正码中开出49时，49不算，由特码补上。" : "";

  // Spreading `false` adds no key, so a play of the other game has no entry at all. In LHC, `2HX`
  // has its own text besides "#HX", which shows only if the exact code is tried before the
  // pattern.
  return {
    TM: "最后开出的号码是特码。所选号码与特码相同即中奖，每个号码为一注。",
    TBB: `投注特码的颜色加单双，或颜色加大小，例如红单、蓝大。特码两样都符合即中奖，每项为一注。${big}为大，${small}为小。${tie49}`,
    TX: "特码属于所选生肖即中奖，每个生肖为一注。",
    ZM: "先开出的六个号码是正码。所选号码与任意一个正码相同即中奖，每个号码为一注。",
    "ZMT#": `六个正码按开出的先后，依次为正码一至正码六。所选号码与该位置开出的号码相同即中奖，每个号码为一注。例如第一个开出${last}，在“正码特一”投注${last}即中奖。`,
    "ZM#": [
      `六个正码按开出的先后，依次为正码一至正码六。该位置开出的号码符合所选项即中奖，每项为一注。${tie("投注大、小、单、双而开出49")}`,
      `大：${big}`,
      `小：${small}`,
      "单：单数，例如01、35",
      "双：双数，例如08、16",
      "合单：两个数字相加是单数，例如01、14、36、47",
      "合双：两个数字相加是双数，例如02、11、33、44",
      `红波：${wave("red")}`,
      `蓝波：${wave("blue")}`,
      `绿波：${wave("green")}`,
    ].join("\n"),
    SZE: sets(3, "其中两个是正码，中“三中二”；三个都是正码，中“三中三”。"),
    SIQZ: sets(4, "四个都是正码即中奖。"),
    SQZ: sets(3, "三个都是正码即中奖。"),
    EQZ: sets(2, "两个都是正码即中奖。"),
    EZT: sets(2, "两个都是正码，中“中二”；一个是正码、另一个是特码，中“中特”。"),
    TC: sets(2, "一个是正码、另一个是特码即中奖。"),
    YX: "开出的七个号码中，有任意一个属于所选生肖即中奖，每个生肖为一注。同一生肖开出多个号码，只派奖一次。",
    WS: "尾数是号码的最后一个数字。开出的七个号码中，有任意一个是所选尾数即中奖，每个尾数为一注。同一尾数开出多个号码，只派奖一次。",
    ...(game === "LHC" && {
      "2HX": `选择至少2个生肖，每2个生肖组成一注。特码属于这2个生肖之一即中奖。${tie49}`,
    }),
    "#HX": `玩法名称里的数字是每注的生肖个数，例如“三合肖”每3个生肖组成一注。选得更多时，每一种组合为一注。特码属于这一注的任意一个生肖即中奖。${tie49}`,
    WBZ: missAll(5),
    LBZ: missAll(6),
    QBZ: missAll(7),
    BBZ: missAll(8),
    JBZ: missAll(9),
    SBZ: missAll(10),
    SYBZ: missAll(11),
    SEBZ: missAll(12),
    ELX: zodiacSets(2),
    SLX: zodiacSets(3),
    SILX: zodiacSets(4),
    WLX: zodiacSets(5),
    "LHD#V#":
      "比较两个位置开出的号码。玩法名称中，前一个位置是龙，后一个位置是虎，号码大的一方获胜。所选一方获胜即中奖，每项为一注。",
    ...(game === "LSC" && {
      WX: [
        "六十个号码分属金、木、水、火、土，各十二个。特码属于所选的一行即中奖，每项为一注。",
        "金：03、04、11、12、25、26、33、34、41、42、55、56",
        "木：07、08、15、16、23、24、37、38、45、46、53、54",
        "水：13、14、21、22、29、30、43、44、51、52、59、60",
        "火：01、02、09、10、17、18、31、32、39、40、47、48",
        "土：05、06、19、20、27、28、35、36、49、50、57、58",
      ].join("\n"),
    }),
    TDX: `特码${big}为大，${small}为小。每项为一注。${tie49}`,
    TDS: `特码是单数还是双数，例如21、35为单，08、16为双。每项为一注。${tie49}`,
    THDX:
      game === "LHC"
        ? "特码的两个数字相加，1至6为合小，7至12为合大。例如24为合小，34为合大。每项为一注。相加为13（即49）为和局，退还本金。"
        : "特码的两个数字相加，6或以下为合小，7或以上为合大。例如24为合小，34为合大。每项为一注。",
    THDS: `特码的两个数字相加，是单数为合单，是双数为合双。例如12、29为合单，11、48为合双。每项为一注。${tie49}`,
    TWDX: `特码的最后一个数字，5至9为尾大，0至4为尾小。每项为一注。${tie49}`,
    JQYS: `特码的生肖是牛、马、羊、鸡、狗、猪为家禽，是鼠、虎、兔、龙、蛇、猴为野兽。每项为一注。${tie49}`,
    ZHDX: `开出的七个号码相加，${bigSumFrom}或以上为总大，${bigSumFrom - 1}或以下为总小。每项为一注。`,
    ZHDS: "开出的七个号码相加，是单数为总单，是双数为总双。每项为一注。",
    HWDX: `特码的两个数字相加，看结果的最后一个数字：5至9为合尾大，0至4为合尾小。例如42（4加2得6）为合尾大，37（3加7得10）为合尾小。每项为一注。${tie("特码开出25")}`,
    TSB: "特码的颜色与所选颜色相同即中奖，每项为一注。",
    TDADS: `特码${big}中的单数为大单，双数为大双。每项为一注。${tie49}`,
    TXDS: `特码${small}中的单数为小单，双数为小双。每项为一注。${tie49}`,
    JIO: `${regularNumbers}单数有四个或更多为奇，双数有四个或更多为偶，各三个为和。每项为一注。${replaced49}`,
    ...(game === "LHC" && {
      SHANGX: `${regularNumbers}01至24有四个或更多为上，25至48有四个或更多为下，各三个为和。每项为一注。${replaced49}`,
    }),
    QSB: "七个号码中哪种颜色最多，投注该颜色即中奖：每个正码算1个，特码算1.5个。两种颜色各有三个正码、特码是第三种颜色时为和，这时投注“和”中奖，投注颜色不中奖。每项为一注。",
  };
}
