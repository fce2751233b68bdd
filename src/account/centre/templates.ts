import type { EntryKey, GroupKey } from "@/domain/member/entries";

export interface Template {
  /** The screen that arranges it: see `My`. */
  layout: "greeting" | "desk" | "pictures" | "menu";
  /** Shows the operator's groups of entries without these; absent: the usual groups. */
  leavesOut?: readonly (GroupKey | EntryKey)[];
  /** What the operator can hide with a switch of its own. */
  mayHide: readonly ("commission" | "checkRegister" | "redbag")[];
}

/**
 * What really differs between the personal centres that operators choose from. Those with the usual
 * groups take the operator's words for the entries, not for the help pages behind them.
 */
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
  vesaqu: { layout: "desk", mayHide: ["commission"] },
  nisasi: { layout: "desk", mayHide: [] },
  posaga: {
    layout: "desk",
    leavesOut: ["amount", "checkRegister", "redbag", "clearStorage"],
    mayHide: [],
  },
  nesama: { layout: "pictures", mayHide: [] },
  /** Shows the operator's menu in place of groups. */
  lolofa: { layout: "menu", mayHide: ["redbag"] },
} satisfies Record<string, Template>;

export type TemplateName = keyof typeof templates;
type Layout = Template["layout"];

/** The templates that one screen arranges. */
export type TemplateOf<L extends Layout> = {
  [N in TemplateName]: (typeof templates)[N]["layout"] extends L ? N : never;
}[TemplateName];

/** The template that an operator's choice names; the first one for any other name. */
export function chosenTemplate(my: string | undefined): TemplateName {
  if (my === "losafa") return "lolofa";
  return my !== undefined && Object.hasOwn(templates, my) ? (my as TemplateName) : "sasani1";
}
