import { useRef } from "react";
import { serverMoment } from "@/store/app/clock";

/**
 * Where a list ends that reaches up to now: the server's time when its first page is asked for. The
 * later pages keep it, since what happens meanwhile would push records from one page to the next.
 */
export function useListMoment(): (page: number) => number {
  const begun = useRef(0);
  return (page) => {
    if (page === 1) begun.current = serverMoment();
    return begun.current;
  };
}
