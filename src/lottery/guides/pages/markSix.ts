/*
 * Builds the four guides of LHC and LSC, official and credit, from one table of rows. A row names
 * its section, its title and the codes the play has in each kind. `markSixGuide` picks the rule
 * texts for the game and the kind, turns each row into an entry and groups the entries by section.
 * The order of the rows sets the order of the guide, and a row that yields no rules drops out.
 */
import { markSixHelp } from "@/domain/plays/credit/help/lhc";
import { numbers } from "@/domain/plays/numberTexts";
import { sevenBallHelp } from "@/domain/plays/official/help/lhc";
import { type GuideEntry, type GuideSection, playEntry } from "../guide";

/** The codes of plays that differ in a number. */
const numbered = (code: string, first: number, last: number): string =>
  numbers(first, last)
    .map((n) => code.replace("#", String(n)))
    .join(" ");

/** Every two of the seven places of a draw. */
const duels = numbers(1, 6).flatMap((a) => numbers(a + 1, 7).map((b) => `LHD${a}V${b}`));

/**
 * Codes are separated by spaces, so one row can cover a family of plays: `numbered("ZMT#", 1, 6)`
 * gives "ZMT1 ZMT2 ZMT3 ZMT4 ZMT5 ZMT6".
 */
interface Row {
  section: string;
  title: string;
  /** Codes of the play in both kinds of play; a guide leaves out what its kind lacks. */
  official?: string;
  credit?: string;
  /**
   * An example that goes into both kinds of guide, so it must hold for either.
   */
  more?: string;
}

/**
 * Both codes are required arguments that may be undefined: a row has to say outright that a kind
 * lacks the play, as 五行 does for credit.
 */
const one = (
  section: string,
  title: string,
  official: string | undefined,
  credit: string | undefined,
  more?: string,
): Row => ({ section, title, official, credit, more });

/**
 * For 自选不中 the index ties three lists together: 0 gives 五不中, WBZ and ZIXUANBUZHONG_5, and 7 gives
 * 十二不中, SEBZ and ZIXUANBUZHONG_12. The short codes must therefore stay in this order.
 */
const rows: readonly Row[] = [
  one("特码", "特码", "TM", "TEMA@XY"),
  one("色波", "特半波", "TBB", "SEBO@XY"),
  one("特肖", "特肖", "TX", "TEXIAO@XY"),
  one("正码", "正码", "ZM", "ZHENGMA@XY"),
  one("正特", "正特1-6", numbered("ZMT#", 1, 6), numbered("ZHENGMATE#@XY", 1, 6)),
  one("正码1-6", "正码1-6", numbered("ZM#", 1, 6), numbered("ZHENGMA1-6_#@XY", 1, 6)),
  one("连码", "三中二", "SZE", "LIANMA_3ZHONG2@XY"),
  one("连码", "四全中", "SIQZ", "LIANMA_4QUANZHONG@XY"),
  one("连码", "三全中", "SQZ", "LIANMA_3QUANZHONG3@XY"),
  one("连码", "二全中", "EQZ", "LIANMA_2QUANZHONG@XY"),
  one("连码", "二中特", "EZT", "LIANMA_2ZHONGTE@XY"),
  one("连码", "特串", "TC", "LIANMA_TECHUAN@XY"),
  one("一肖", "一肖", "YX", "YIXIAO@XY"),
  one("一肖", "七色波", undefined, "QISEBO@XY"),
  one("尾数", "尾数", "WS", "WEISHU@XY"),
  one(
    "合肖",
    "合肖",
    // The text of 2HX speaks of two signs alone.
    `${numbered("#HX", 3, 11)} 2HX`,
    `${numbered("HEXIAO_ZHONG_#@XY", 1, 11)} ${numbered("HEXIAO_BUZHONG_#@XY", 1, 11)}`,
  ),
  ...["WBZ", "LBZ", "QBZ", "BBZ", "JBZ", "SBZ", "SYBZ", "SEBZ"].map((code, i) =>
    one(
      "自选不中",
      `${["五", "六", "七", "八", "九", "十", "十一", "十二"][i]}不中`,
      code,
      `ZIXUANBUZHONG_${i + 5}@XY`,
    ),
  ),
  one("连肖", "二连肖", "ELX", "LIANXIAO_2@XY"),
  one("连肖", "三连肖", "SLX", "LIANXIAO_3@XY"),
  one("连肖", "四连肖", "SILX", "LIANXIAO_4@XY"),
  one("连肖", "五连肖", "WLX", "LIANXIAO_5@XY"),
  one(
    "龙虎斗",
    "龙虎斗",
    duels.join(" "),
    duels.map((code) => `${code}@XY`).join(" "),
    "七个位置（正码一至正码六和特码）两两成组，共21组，例如正码一对正码二、正码一对正码五、正码六对特码。",
  ),
  one("五行", "五行", "WX", undefined),
  one("两面", "特大小", "TDX", "TEMA_DA_XIAO@XY"),
  one("两面", "特单双", "TDS", "TEMA_DAN_SHUANG@XY"),
  one("两面", "特合大小", "THDX", "TEMA_HE_DA_XIAO@XY"),
  one("两面", "特合单双", "THDS", "TEMA_HE_DAN_SHUANG@XY"),
  one("两面", "特尾大小", "TWDX", "TEMA_WEI_DA_XIAO@XY"),
  one("两面", "家禽", "JQYS", "TEMA_JIAQIN_YESOU@XY"),
  one(
    "两面",
    "总和大小",
    "ZHDX",
    "ZONGHE_DA_XIAO@XY",
    "例如开出02、08、17、28、39、46、25，相加得165，为总小。",
  ),
  one(
    "两面",
    "总和单双",
    "ZHDS",
    "ZONGHE_DAN_SHUANG@XY",
    "例如相加得115、183为总单，得108、162为总双。",
  ),
  one("两面", "特合尾大小", "HWDX", "TEMA_HEWEI_DA_XIAO@XY"),
  one("两面", "特色波", "TSB", "TEMA_SEBO@XY"),
  one("两面", "特大单双", "TDADS", "TEMA_DADAN_DASHUANG@XY"),
  one("两面", "特小单双", "TXDS", "TEMA_XIAODAN_XIAOSHUANG@XY"),
  one("两面", "奇偶", "JIO", "JI_OU@XY"),
  one("两面", "上下", "SHANGX", "SHANG_XIA@XY"),
  one("两面", "七色波", "QSB", undefined),
];

/** LHC and LSC are one game with other numbers, which the rules of the plays know. */
export function markSixGuide(game: "LHC" | "LSC", kind: "official" | "credit"): GuideSection[] {
  // `playEntry` takes an object with a `rule` under each code. The credit table is passed as it
  // is; the official one maps a code straight to its rule, so each rule is wrapped first.
  const play = playEntry(
    kind === "credit"
      ? markSixHelp(game)
      : Object.fromEntries(
          Object.entries(sevenBallHelp(game)).map(([code, rule]) => [code, { rule }]),
        ),
  );
  const sections = new Map<string, GuideEntry[]>();
  for (const { section, title, more, ...codes } of rows) {
    // `codes` holds what is left of the row, `official` and `credit`, so `kind` serves as the key.
    const entry = play(title, codes[kind] ?? "", more);
    // Only one of the two has 上下, and only the other one 五行.
    if (entry.rules.length === 0) continue;
    // A section comes into being with its first surviving entry, so the credit guide gets no empty
    // 五行 heading. The Map keeps insertion order, and later rows of a known section join it
    // wherever they stand in the table.
    sections.set(section, [...(sections.get(section) ?? []), entry]);
  }
  return [...sections].map(([title, entries]) => ({ title, entries, lead: "" }));
}
