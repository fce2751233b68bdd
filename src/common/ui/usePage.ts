import { useQuery } from "@tanstack/react-query";
import { useId } from "react";
import { type PageState, pageState } from "./pagedList";
import { changeShown, keptFresh, queryClient } from "./queryClient";
import { usePoll } from "./usePoll";
import { useReturn, useScreenReturn } from "./useReturn";

type PageOptions<Data, Question> = {
  /** Rejects when the server refuses (`dataOf` does that). */
  load: (question: Question) => Promise<Data>;
  /** False: nothing is loaded yet. */
  enabled?: boolean;
  /** "focus": loads again, behind what is shown, whenever the member comes back from another screen. */
  reload?: "focus";
  /** Asks again after so many milliseconds, behind what is shown; 0: never. */
  every?: number;
  /** Keeps the answers to other questions, as in `usePagedList`. */
  keepsFresh?: number;
} & (undefined extends Question ? { question?: Question } : { question: Question });

/**
 * What a screen loads before it can be drawn:
 *
 *     const page = usePage({ question: id, load: async (id) => dataOf(await ApiDetail({ id })) });
 *     <PageView pageLoadingState={page.pageState} reloadHandle={page.retry}> … page.data …
 *
 * Another question loads anew, and an answer to the one before changes nothing.
 */
export function usePage<Data, Question = undefined>(options: PageOptions<Data, Question>) {
  const question = options.question as Question;
  const queryKey = [useId(), question];
  const isEnabled = options.enabled ?? true;
  const { data, error, isFetching, isError, refetch } = useQuery(
    {
      ...keptFresh(options.keepsFresh),
      queryKey,
      // Held in a record, because an answer may well be empty.
      queryFn: async () => ({ answer: await options.load(question) }),
      enabled: isEnabled,
    },
    queryClient,
  );
  const reload = async (): Promise<Data | undefined> => {
    const result = await refetch();
    return result.isError ? undefined : result.data?.answer;
  };
  // An answer still under way is as good.
  usePoll(() => refetch({ cancelRefetch: false }), isEnabled ? (options.every ?? 0) : 0);
  useScreenReturn(() => {
    if (options.reload === "focus" && isEnabled) reload();
  });
  return {
    data: data?.answer,
    error,
    isFetching,
    pageState: pageState({ hasData: data !== undefined, isFetching, isError }),
    /** Loads again, and drops an answer still under way. Gives what came, nothing after a failure. */
    reload,
    retry: reload,
    /** Changes what is shown, after something that the server has accepted. */
    change: (change: (data: Data) => Data): void => {
      changeShown<{ answer: Data }>(queryClient, queryKey, ({ answer }) => ({
        answer: change(answer),
      }));
    },
  };
}

/** A page that others change meanwhile: each return loads it again, to the screen and to the app. */
export function useFreshPage<Data, Question = undefined>(options: PageOptions<Data, Question>) {
  const page = usePage(options);
  useReturn(() => {
    if (options.enabled !== false) page.reload();
  });
  return page;
}

export interface PageProgress {
  pageState: PageState;
  error: unknown;
  isFetching: boolean;
  retry: () => void;
}

/**
 * The state of a page that must not go by what it knew before, as one that money leaves by: a reload
 * that fails offers the retry, and while there is nothing to show yet, it loads.
 */
export function strictState(
  { pageState, error, isFetching }: PageProgress,
  isEmpty: boolean,
): PageState {
  if (pageState !== 2) return pageState;
  if (isFetching && (error || isEmpty)) return 1;
  return error ? 3 : 2;
}
