/** The route that was opened last, which error reports name. */
export type LastRoute = { name: string; params: object | null };

/** As much of a navigator's state as tells which route has the focus. */
type StackState = {
  index?: number;
  routes: readonly { name: string; params?: object; state?: StackState }[];
};

let lastRoute: LastRoute = { name: "", params: null };

export const getAppLastRoute = (): LastRoute => lastRoute;

export const setAppLastRoute = (name: string, params?: object | null): void => {
  if (name) lastRoute = { name, params: params ?? null };
};

/** The innermost focused route. A tab opened without parameters counts with those of its holder. */
export const focusedRoute = (state: StackState | undefined): LastRoute | undefined => {
  const route = state?.routes[state.index ?? 0];
  if (!route) return undefined;
  const inner = focusedRoute(route.state);
  const params = route.params ?? null;
  return inner?.name
    ? { name: inner.name, params: inner.params ?? params }
    : { name: route.name, params };
};

/** Going back and switching tabs change the route too, so the container reports every change. */
export const syncAppLastRouteFromNavigation = (container: {
  getRootState: () => StackState | undefined;
}): void => {
  const route = focusedRoute(container.getRootState());
  if (route) setAppLastRoute(route.name, route.params);
};
