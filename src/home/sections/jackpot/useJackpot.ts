import { useIsInView } from "@/common/ui/useIsInView";
import { usePage } from "@/common/ui/usePage";
import { ApigetJackpot } from "@/net/catalogue";
import { dataOf } from "@/net/reply";

const load = async () => dataOf(await ApigetJackpot());

/**
 * The platform's jackpot and how many people are there, asked for every so many seconds while the
 * page can be seen. What fails leaves them as they are known.
 */
export function useJackpot(seconds: number) {
  const isInView = useIsInView();
  const { data } = usePage({ load, reload: "focus", every: isInView ? seconds * 1000 : 0 });
  return data ?? {};
}
