import { accMul } from "@/common/logic/decimal";
import { playsOf } from "@/lottery/official/picker/picks";
import type { MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import { isCredit } from "./groups";

/** A play of K3 to choose: one of official play, or a whole group of credit play. */
export interface PlayCard {
  code: string;
  name: string;
  group: PlaywayNode;
  play?: PlaywayNode;
}

export const cardsOf = (groups: readonly PlaywayNode[]): PlayCard[] =>
  groups.flatMap((group): PlayCard[] => {
    const { playwayTypeCode = "", playwayTypeName = "" } = group;
    if (isCredit(group)) return [{ code: playwayTypeCode, name: playwayTypeName, group }];
    return playsOf(group).map((play) => ({
      code: play.playwayCode ?? "",
      name: play.playwayName ?? "",
      group,
      play,
    }));
  });

/** The odds on a card, or from where to where they go. `factor` is that of official play. */
export function cardOdds(
  records: readonly MemRewardSeekBarVo[],
  factor: number,
  cut: (odds: number) => string | number,
): string {
  const odds = records.map(({ maxMemOdds }) => Number(maxMemOdds));
  if (odds.length === 0) return "";
  const [lowest, highest] = [Math.min(...odds), Math.max(...odds)].map((one) =>
    cut(accMul(one, factor)),
  );
  return lowest === highest ? `赔率${lowest}倍` : `${lowest}-${highest}倍`;
}

const pictures: Record<string, string | undefined> = {
  DXDS: "6112",
  DXDS2: "6112",
  WT: "111",
  QT: "111",
  STHTX: "111",
  STHDX: "111",
  CP: "112",
  DP: "112",
  DS: "1+2+3",
  HZ: "1+2+3",
  ETHFX: "113",
  ETHDX: "113",
  EBTH: "144",
};

/** What the play looks like on the table: dice by their points, and "+" between some. */
export const cardPicture = (code: string): string[] => [...(pictures[code] ?? "123")];
