import { same } from "@/common/logic/isOn";

export interface UnitOption {
  label: string;
  mode: number;
}

/** The money units that the operator offers: 1 all, 2 without fen, 3 yuan alone. */
export function unitOptions(unitModel: unknown, yuan: string): UnitOption[] {
  const all = [
    { label: yuan, mode: 1 },
    { label: "角", mode: 10 },
    { label: "分", mode: 100 },
  ];
  if (same(unitModel, 3)) return all.slice(0, 1);
  return same(unitModel, 2) ? all.slice(0, 2) : all;
}
