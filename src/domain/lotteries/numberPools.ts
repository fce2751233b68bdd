import { randomArray, randomNum, shuffleArray } from "@/common/logic/random";
import { numbers, twoDigits } from "../plays/numberTexts";
import type { LotteryTypeCode } from "./lotteryTypes";

const digits = numbers(0, 9).map(String);
const dice = numbers(1, 6).map(String);
const elevenPlain = numbers(1, 11).map(String);
const upTo = (last: number) => twoDigits(1, last);

const pools: Partial<Record<string, string[]>> = {
  SSC: digits,
  PCDD: digits,
  PL3: digits,
  "3D": digits,
  LHC: upTo(49),
  LSC: upTo(60),
  K3: dice,
  PK10: upTo(10),
  "11X5": upTo(11),
} satisfies Record<Exclude<LotteryTypeCode, TwoZoneType | "ZHISHU">, string[]>;

const twoZonePools: Record<string, [front: string[], back: string[]]> = {
  SSQ: [upTo(33), upTo(16)],
  DLT: [upTo(35), upTo(12)],
};

export type TwoZoneType = "SSQ" | "DLT";

/**
 * The numbers a draw of this lottery type can show; front and back zone for the two types
 * that have zones, nothing for a type without a pool.
 */
export function getLotteryNumbs(type: TwoZoneType): [front: string[], back: string[]];
export function getLotteryNumbs(
  type: string,
): string[] | [front: string[], back: string[]] | undefined;
export function getLotteryNumbs(type: string) {
  return pools[type] ?? twoZonePools[type];
}

const ascending = (numbers: string[]) => [...numbers].sort((a, b) => Number(a) - Number(b));

/** `front` and `back` different numbers of the two zones, each zone in rising order. */
function drawZones(type: TwoZoneType, front: number, back: number): string[] {
  const [frontPool, backPool] = getLotteryNumbs(type);
  return [
    ...ascending(shuffleArray(frontPool).slice(0, front)),
    ...ascending(shuffleArray(backPool).slice(0, back)),
  ];
}

/** Numbers that roll in a draw's place while it is awaited. They are never shown as a result. */
export function randLottery(type: string): string[] | undefined {
  switch (type) {
    case "SSC":
      return randomNum({ min: 0, max: 9, len: 5 });
    case "K3":
      return randomNum({ min: 1, max: 6, len: 3 });
    case "PCDD":
    case "PL3":
    case "3D":
      return randomArray(digits).slice(0, 3);
    case "LHC":
    case "LSC":
      return randomArray(pools[type] ?? []).slice(0, 7);
    case "PK10":
      return randomArray(pools.PK10 ?? []);
    case "11X5":
      // The rolling numbers carry no leading zero here, unlike the pool.
      return randomArray(elevenPlain).slice(0, 5);
    case "SSQ":
      return drawZones("SSQ", 6, 1);
    case "DLT":
      return drawZones("DLT", 5, 2);
    default:
      return undefined;
  }
}
