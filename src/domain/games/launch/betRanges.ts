import { isOn } from "@/common/logic/isOn";
import { list, loose, number, record, text, type Value } from "@/common/logic/shape";
import type { PlatformReply } from "@/net/catalogue";

const ranges = list(
  record({ code: text.needed, label: text.or(""), sort: number.or(0), selected: loose }),
);

/** How high the bets at a live table may go. */
export type BetRange = NonNullable<Value<typeof ranges>>[number];

function read({ supportBetRange }: PlatformReply): BetRange[] {
  try {
    return ranges.fit(JSON.parse(supportBetRange ?? "")) ?? [];
  } catch {
    return [];
  }
}

/** The bet ranges that a platform offers, in their order of display. */
export const getSupportBetRange = (platform: PlatformReply): BetRange[] =>
  read(platform).sort((a, b) => a.sort - b.sort);

/** The one that is taken without asking. */
export const usualBetRange = (platform: PlatformReply): BetRange | undefined =>
  read(platform).find(({ selected }) => isOn(selected));
