/*
 * Builds the credit table for three drawn digits, which PL3 and 3D share. Options are digits,
 * strings of two or three digits, sums, or words such as 大 and 单. Long lists of numbers are cut
 * into ten pickers by first digit, and these repeat one play code, so only their titles tell them
 * apart.
 */
import { digitTexts, numbers } from "../numberTexts";
import { coded, picker, plain, playType } from "./build";
import type { CreditOption, CreditPicker, CreditTable } from "./types";

const width = { pickerContentItemBox: "pcddPickerContent" } as const;

/** Pickers for numbers by their first digit, as many as there are digits. */
const heads = (
  name: string,
  code: string,
  optionsOf: (first: string) => string[],
): CreditPicker[] =>
  digitTexts.map((first) => picker(`${name}-${first}字头`, code, plain(optionsOf(first)), width));

/**
 * The digits from `first` upwards: "7" gives 7, 8 and 9. Used again for each further digit it
 * lists every unordered number once, with 011 but not 101, which makes 55 pairs and 220 triples.
 */
const from = (first: string) => digitTexts.slice(Number(first));

/** PL3 and 3D draw three digits. Numbers that leave the order open are written in rising digits. */
export const threeDigitTable = (): CreditTable => {
  const digits = plain(digitTexts);
  const sides = coded(
    ["大", "DA"],
    ["小", "XIAO"],
    ["单", "DAN"],
    ["双", "SHUANG"],
    ["质", "ZHI"],
    ["合", "HE"],
  );
  const ofTail = coded(
    ["和单", "HEDAN"],
    ["和双", "HESHUANG"],
    ["和尾大", "HEWEIDA"],
    ["和尾小", "HEWEIXIAO"],
    ["和尾质", "HEWEIZHI"],
    ["和尾合", "HEWEIHE"],
  );
  // The two size words come before the six tail words, so a picker with `ofSum` has 8 options.
  const ofSum = [...coded(["和大", "HEDA"], ["和小", "HEXIAO"]), ...ofTail];
  // Two digits add up to 0 to 18. The rare sums at both ends share an option, which leaves 11.
  const pairSums = plain(["0~4", ...numbers(5, 13), "14~18"]);
  // Three digits add up to 0 to 27, here in 16 options: 14 single sums and a range at each end.
  const threeSums = plain(["0~6", ...numbers(7, 20), "21~27"]);

  // The two places that a two-digit play looks at. In 二字定位 each pair has one picker with all 100
  // numbers, and ten more by first digit under the same code, which is how its tab finds them.
  const pairs = [
    ["百十", "BAISHI"],
    ["百个", "BAIGE"],
    ["十个", "SHIGE"],
  ] as const;
  const withWidth = (title: string, code: string, options: readonly CreditOption[]) =>
    picker(title, `${code}@XY`, options, width);

  return [
    playType("一字组合", "YZZH@XY", [
      withWidth("一字组合(独胆)", "YZZH_DD", digits),
      withWidth("佰(两面)", "YZZH_LM_BAI", sides),
      withWidth("拾(两面)", "YZZH_LM_SHI", sides),
      withWidth("个(两面)", "YZZH_LM_GE", sides),
    ]),
    playType(
      "二字组合",
      "EZZH@XY",
      heads("二字组合", "EZZH@XY", (a) => from(a).map((b) => a + b)),
    ),
    playType(
      "三字组合",
      "SANZZH@XY",
      heads("三字组合", "SANZZH@XY", (a) => from(a).flatMap((b) => from(b).map((c) => a + b + c))),
      { tabBar: true },
    ),
    playType("一字定位", "YZDW@XY", [
      withWidth("百位(定位)", "YZDW_BAI", digits),
      withWidth("十位(定位)", "YZDW_SHI", digits),
      withWidth("个位(定位)", "YZDW_GE", digits),
    ]),
    playType(
      "二字定位",
      "EZDW@XY",
      pairs.map(([name, code]) =>
        picker(
          `${name}(定位)`,
          `EZDW_${code}@XY`,
          plain(digitTexts.flatMap((a) => digitTexts.map((b) => a + b))),
        ),
      ),
      {
        tabBar: true,
        tabBarPickerTitle: pairs.flatMap(([name, code]) =>
          heads(`${name}(定位)`, `EZDW_${code}@XY`, (a) => digitTexts.map((b) => a + b)),
        ),
      },
    ),
    playType(
      "三字定位",
      "SANZDW@XY",
      heads("三字定位", "SANZDW@XY", (a) =>
        digitTexts.flatMap((b) => digitTexts.map((c) => a + b + c)),
      ),
      { tabBar: true },
    ),
    playType(
      "二字和数",
      "EZHS@XY",
      [
        ...pairs.map(([name, code]) => withWidth(`${name}(和数)`, `EZHS_${code}`, pairSums)),
        ...pairs.map(([name, code]) => withWidth(`${name}(和数尾数)`, `EZHS_${code}WEI`, digits)),
      ],
      { tabBar: true },
    ),
    playType("三字和数", "SANZHS@XY", [
      withWidth("三字和数", "SANZHS", threeSums),
      withWidth("三字和数尾数", "SANZHS_WEI", digits),
    ]),
    playType("跨度", "KD@XY", [withWidth("跨度", "KD", digits)]),
    playType("大小单双", "HZDXDS@XY", [withWidth("和值大小单双", "HZDXDS", ofSum)]),
    playType("两面", "LM@XY", [
      withWidth("百位", "LM_BAI", sides),
      withWidth("十位", "LM_SHI", sides),
      withWidth("个位", "LM_GE", sides),
      ...pairs.map(([name, code]) => withWidth(name, `LM_${code}`, ofTail)),
      withWidth("百十个", "LM_BAISHIGE", ofSum),
    ]),
  ];
};
