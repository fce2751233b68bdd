/*
 * Opens the order page for the seller; the key makes another order number start with fresh state.
 */
import type { ScreenProps } from "@/shell/routes";
import { OrderPage } from "./OrderPage";
import { SellerPart } from "./SellerPart";
import { seller } from "./sides";

/** The seller's page of an order. */
export function PendWithdrawalRecord({ route }: ScreenProps<"PendWithdrawalRecord">) {
  const { orderNo = "" } = route.params ?? {};
  return <OrderPage key={orderNo} side={seller} orderNo={orderNo} Body={SellerPart} />;
}
