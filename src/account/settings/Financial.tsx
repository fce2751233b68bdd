import type { ScreenProps } from "@/shell/routes";
import { OperatorText } from "./OperatorText";

/** Help with money: how to recharge, to withdraw, to transfer. */
export const Financial = ({ route }: ScreenProps<"Financial">) => (
  <OperatorText name={route.params?.menuName ?? ""} group="财务便捷" isPromised />
);
