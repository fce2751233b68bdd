import { same } from "@/common/logic/isOn";
import { getRandomArrayItems } from "@/common/logic/random";

export type IdentityItem = "mobile_buquan_item" | "realname_buquan_item" | "bankcardno_buquan_item";

/** What the platform knows of the member, with "*" for every character that he must fill in. */
export type IdentityQuestion = Partial<Record<IdentityItem, string>> & {
  memberAccount: string;
  need_buquan_item_type?: unknown;
};

/** The completed texts, as the next login sends them. */
export interface CompletedItems {
  mobileBuquanItem?: string;
  realnameBuquanItem?: string;
  bankcardnoBuquanItem?: string;
}

const mobile = "mobile_buquan_item";
const realName = "realname_buquan_item";
const bankCard = "bankcardno_buquan_item";

/** In the order of the steps. */
const items: Record<IdentityItem, keyof CompletedItems> = {
  [mobile]: "mobileBuquanItem",
  [realName]: "realnameBuquanItem",
  [bankCard]: "bankcardnoBuquanItem",
};
const allItems = Object.keys(items) as IdentityItem[];

/** Items by the platform's completion type; a count draws that many of those there are. */
const types: { type: number; items: IdentityItem[]; count?: number }[] = [
  { type: 110, items: [mobile] },
  { type: 120, items: [realName] },
  { type: 130, items: [bankCard] },
  { type: 210, items: [mobile, realName] },
  { type: 220, items: [mobile, bankCard] },
  { type: 230, items: [realName, bankCard] },
  { type: 310, items: allItems, count: 1 },
  { type: 320, items: allItems, count: 2 },
  { type: 400, items: allItems },
];
const anyOne = { items: allItems, count: 1 };

export interface IdentityStep {
  item: IdentityItem;
  masked: string;
  /** How many characters are hidden. */
  hidden: number;
}

export function identitySteps(question: IdentityQuestion): IdentityStep[] {
  const wanted = types.find(({ type }) => same(type, question.need_buquan_item_type)) ?? anyOne;
  const known = wanted.items.filter((item) => question[item]);
  return getRandomArrayItems(known, wanted.count ?? known.length).map((item) => {
    const masked = String(question[item]);
    return { item, masked, hidden: masked.split("*").length - 1 };
  });
}

/** All Chinese characters, also those that few names have, and what stands between foreign ones. */
const nameCharacters = /^[\u3007\u3400-\u9FFF\u{20000}-\u{3FFFF}\-_·.•]+$/u;

/** Whether the step's entry may be confirmed; it is as long as what it fills, or absent. */
export const isStepDone = ({ item, hidden }: IdentityStep, entry = ""): boolean =>
  hidden === 0 || (entry !== "" && (item !== realName || nameCharacters.test(entry)));

/** Puts the entries in the place of the "*". */
export function completeItems(
  steps: IdentityStep[],
  entries: Partial<Record<IdentityItem, string>>,
): CompletedItems {
  const completed = steps.flatMap(({ item, masked }) => {
    const characters = [...(entries[item] ?? "")];
    if (characters.length === 0) return [];
    return [[items[item], masked.replace(/\*/g, () => characters.shift() ?? "*")]];
  });
  return Object.fromEntries(completed);
}

const pictographs =
  /[\u{2600}-\u{27BF}\u{1F300}-\u{1F64F}\u{1F680}-\u{1F7FF}\u{1F800}-\u{1FAFF}\u{1FBC0}-\u{1FBEF}]/gu;

/** What counts of the text typed into the cells. */
export const cellCharacters = (text: string): string[] => [
  ...text.replace(pictographs, "").replace(/\s/g, ""),
];
