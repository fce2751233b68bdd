import type { ComponentType } from "react";
import type { RouteName, RouteParams, ScreenProps } from "@/shell/routes";

/** What a payment screen was opened for. */
export interface OrderProps<Name extends RouteName> {
  order: NonNullable<RouteParams[Name]>;
}

/** A payment screen. Opened again for something else, it starts anew. */
export const forEachOrder =
  <Name extends RouteName>(Payment: ComponentType<OrderProps<Name>>) =>
  ({ route }: Pick<ScreenProps<Name>, "route">) => {
    const order = (route.params ?? {}) as OrderProps<Name>["order"];
    return <Payment key={JSON.stringify(order)} order={order} />;
  };
