import { type Amount, movable } from "@/common/logic/decimal";
import { wholeMoney } from "@/common/logic/money";

/** All that can be moved of a balance. */
export const wholeAmount = (balance: Amount): string => wholeMoney(movable(balance));
