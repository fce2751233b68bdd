import { QueryClient } from "@tanstack/react-query";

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
