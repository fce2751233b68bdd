import { QueryClient } from "@tanstack/react-query";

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
