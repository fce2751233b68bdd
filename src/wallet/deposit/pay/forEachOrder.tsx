import type { ComponentType } from "react";
import type { RouteName, RouteParams, ScreenProps } from "@/shell/routes";

type OrderOf<Name extends RouteName> = NonNullable<RouteParams[Name]>;

/** A payment screen. Opened again for something else, it starts anew. */
export const forEachOrder =
  <Name extends RouteName>(Payment: ComponentType<{ order: OrderOf<Name> }>) =>
  ({ route }: Pick<ScreenProps<Name>, "route">) => {
    const order = (route.params ?? {}) as OrderOf<Name>;
    return <Payment key={JSON.stringify(order)} order={order} />;
  };
