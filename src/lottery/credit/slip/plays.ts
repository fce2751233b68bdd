import { same } from "@/common/logic/isOn";
import type { CreditPickConfig } from "@/domain/plays/credit/types";
import type { PlaywayNode } from "@/net/catalogue";

/** PL3 and 3D: numbers by their first digit. All of them are one play, whatever the server lists. */
const playsByFirstDigit = ["EZZH@XY", "SANZZH@XY", "SANZDW@XY"];

/**
 * The groups of credit plays, out of all that a lottery offers. Of SSC every play of 整合 is a group
 * of its own as well.
 */
export function creditPlays(tree: readonly PlaywayNode[], lotteryTypeCode: string): PlaywayNode[] {
  const groups = tree
    .filter(({ model }) => same(model, 1))
    .map((group) => {
      const { playwayTypeCode = "", playwayTypeName } = group;
      if (!playsByFirstDigit.includes(playwayTypeCode)) return group;
      const play = { playwayCode: playwayTypeCode, playwayName: playwayTypeName, model: 1 };
      return { ...group, subNodes: [play] };
    });
  const merged = groups.find(({ playwayTypeCode }) => playwayTypeCode === "ZHENGHE");
  if (lotteryTypeCode !== "SSC" || !merged) return groups;
  const alone = (merged.subNodes ?? []).map((play) => ({
    playwayTypeCode: play.playwayCode,
    playwayTypeName: play.playwayName,
    model: merged.model,
    subNodes: [play],
  }));
  return [...groups, ...alone];
}

/**
 * The pickers of a group's plays on offer, in the server's order. Several may serve one play: those
 * of numbers with the same first digit. Tabs keep the order of the table.
 */
export function offeredPickers(
  config: CreditPickConfig,
  plays: readonly PlaywayNode[] | undefined,
): CreditPickConfig {
  if (!plays?.length) return config;
  const codes = new Set(plays.map(({ playwayCode }) => playwayCode ?? ""));
  return {
    ...config,
    pickerTitle: [...codes].flatMap((code) =>
      config.pickerTitle.filter((picker) => picker.code === code),
    ),
    renderList: config.renderList
      ?.map((tab) => ({ ...tab, labelList: tab.labelList.filter(({ code }) => codes.has(code)) }))
      .filter(({ labelList }) => labelList.length > 0),
  };
}
