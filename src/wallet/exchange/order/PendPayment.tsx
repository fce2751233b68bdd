/*
 * Opens the order page for the buyer; the key makes another order number start with fresh state.
 */
import type { ScreenProps } from "@/shell/routes";
import { BuyerSteps } from "./BuyerSteps";
import { OrderPage } from "./OrderPage";
import { buyer } from "./sides";

/** The buyer's page of an order. */
export function PendPayment({ route }: ScreenProps<"PendPayment">) {
  const { orderNo = "" } = route.params ?? {};
  return <OrderPage key={orderNo} side={buyer} orderNo={orderNo} Body={BuyerSteps} />;
}
