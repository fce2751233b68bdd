import type { EntryKey, GroupKey } from "@/domain/member/entries";

export interface Template {
  layout: "greeting" | "desk" | "pictures" | "menu";
  /** Shows the operator's groups of entries without these; absent: the usual groups. */
  leavesOut?: readonly (GroupKey | EntryKey)[];
  /** What the operator can hide with a switch of its own. */
  mayHide: readonly ("commission" | "checkRegister" | "redbag")[];
  /** Ends in a button that logs out; the others leave that to the settings. */
  logsOut?: boolean;
}

/** What really differs between the personal centres that operators choose from. */
export const templates = {
  sasani1: {
    layout: "greeting",
    leavesOut: [],
    mayHide: ["commission", "checkRegister", "redbag"],
  },
  Pasane: {
    layout: "greeting",
    leavesOut: ["clearStorage"],
    mayHide: ["checkRegister", "redbag"],
  },
  vesaqu: { layout: "desk", mayHide: ["commission"], logsOut: true },
  nisasi: { layout: "desk", mayHide: [], logsOut: true },
  posaga: {
    layout: "desk",
    leavesOut: ["amount", "checkRegister", "redbag", "clearStorage"],
    mayHide: [],
  },
  nesama: { layout: "pictures", mayHide: [] },
  lolofa: { layout: "menu", mayHide: ["redbag"] },
} satisfies Record<string, Template>;

export type TemplateName = keyof typeof templates;

/** The template that an operator's choice names; the first one for any other name. */
export function chosenTemplate(my: string | undefined): TemplateName {
  if (my === "losafa") return "lolofa";
  return my !== undefined && my in templates ? (my as TemplateName) : "sasani1";
}
