import { QueryCache, QueryClient, type QueryKey } from "@tanstack/react-query";

const minute = 60_000;

/**
 * For a page that goes back and forth between questions: what each brought is kept for a while. Going
 * back to one asks again, behind what is shown, only when so many milliseconds have passed.
 */
export const keptFresh = (freshFor: number | undefined) =>
  freshFor === undefined ? undefined : { gcTime: 10 * minute, staleTime: freshFor };

/**
 * Screens ask the server when they open and when the member asks again, never by themselves: so no
 * silent retries, and nothing is served from an earlier visit.
 */
export const queryClient = new QueryClient({
  // The client tells of requests that fail. An `Error` is a fault of the code, behind the same 加载失败.
  queryCache: new QueryCache({
    onError: (failure) => {
      if (failure instanceof Error) console.error(failure);
    },
  }),
  defaultOptions: {
    queries: {
      retry: false,
      gcTime: 0,
      staleTime: 0,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      networkMode: "always",
    },
  },
});

/**
 * Changes what a query shows. An answer under way was asked for before, and may not know of it: there
 * the change is made once more, so one that an answer knows already must leave it as it is.
 */
export function changeShown<Data>(
  client: QueryClient,
  queryKey: QueryKey,
  change: (held: Data) => Data,
): void {
  const make = () => {
    client.setQueryData<Data>(queryKey, (held) => held && change(held));
  };
  make();
  const query = client.getQueryCache().find({ queryKey, exact: true });
  // While it is under way, this starts nothing, and waits for the same answer.
  if (query && query.state.fetchStatus !== "idle") query.fetch().then(make, () => undefined);
}
