import { same } from "@/common/logic/isOn";

/**
 * How the operator lets members handle a field of their record. Modes: 0 hidden, 2 shown only, any
 * other open to change, as a field without a mode is.
 */
export interface ContactRule {
  mode?: unknown;
  /** 1 or 0: whether members may fill in what is empty, where the mode doesn't let them change it. */
  whenEmpty?: unknown;
}

export type Press = "edit" | "refuse" | "nothing";

const modeOf = (mode: unknown): number => (mode == null ? 1 : Number(mode));
const isEmpty = (value: unknown): boolean => String(value ?? "").trim() === "";

/** A hidden field shows as long as the member may fill it in. */
export const isShown = ({ mode, whenEmpty }: ContactRule, value?: unknown): boolean =>
  modeOf(mode) !== 0 || (isEmpty(value) && same(whenEmpty, 1));

/** What a press on a field does, whether it is empty or not. */
export function pressOf(mode: unknown): Press {
  if (modeOf(mode) === 2) return "refuse";
  return modeOf(mode) === 0 ? "nothing" : "edit";
}

/** The same for ways to reach the member: an empty one may be filled in unless that is ruled out. */
export function contactPress({ mode, whenEmpty }: ContactRule, value: unknown): Press {
  if (!isEmpty(value)) return pressOf(mode);
  return same(whenEmpty, 0) && modeOf(mode) !== 1 ? "refuse" : "edit";
}

/** The ends of a mobile number, for operators who don't want it shown in full. */
export const maskedMobile = (mobile: string | undefined): string =>
  mobile ? `${mobile.slice(0, 4)}****${mobile.slice(-3)}` : "";
