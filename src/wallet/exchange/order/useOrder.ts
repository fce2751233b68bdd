import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { delay, inOrder } from "@/common/logic/timing";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT, withMask } from "@/common/overlay/RT";
import type { PageState } from "@/common/ui/pagedList";
import { useOnce } from "@/common/ui/useOnce";
import { usePage } from "@/common/ui/usePage";
import { useWatch } from "@/common/ui/useWatch";
import { refreshBalance } from "@/domain/money/sendMoney";
import type { OperationLogEntry } from "@/net/catalogue";
import { useCloseScreen } from "@/shell/useCloseScreen";
import type { Action, Outcome } from "./actions";
import { picturesOf } from "./logLines";
import type { Side } from "./sides";
import type { TradeOrder } from "./tradeOrder";

/** So long after it was first loaded, an order can be withdrawn at once. */
const settledAfter = 4000;
const waitBefore = 2000;

/** An order, its log, and the one way in which anything is done to it. */
export function useOrder(side: Side, orderNo: string) {
  const navigation = useNavigation();
  const close = useCloseScreen();
  const [log, setLog] = useState<readonly OperationLogEntry[]>([]);
  const [takeTurn] = useState(inOrder);
  const loadedAt = useRef(0);
  const logged = useRef<Promise<typeof log | undefined>>(undefined);
  const [shown, setShown] = useState<"order" | "loading" | "failed">("order");

  /** Newest step first. What is known stays where no answer comes. */
  const loadLog = async (order: TradeOrder): Promise<typeof log | undefined> => {
    const counts = takeTurn();
    try {
      const entries = [...((await side.loadLog(order)) ?? [])].reverse();
      if (counts()) setLog(entries);
      return entries;
    } catch {
      return undefined;
    }
  };

  const page = usePage({
    question: orderNo,
    load: async (orderNo) => {
      const order = await side.load(orderNo);
      logged.current = loadLog(order);
      if (side.needsLog && !(await logged.current)) throw new Error("The log is missing");
      loadedAt.current ||= Date.now();
      return order;
    },
  });
  const order = page.data;

  /** Behind what is shown; a failure changes nothing. */
  const refresh = async () => {
    if (await page.reload()) setShown("order");
  };
  const reload = async () => {
    setShown("loading");
    const loaded = await (side.staysInView ? withMask(undefined, page.reload) : page.reload());
    setShown(loaded ? "order" : "failed");
  };

  const isEnded = order !== undefined && side.ended.includes(order.status);
  useWatch(page, order !== undefined && !isEnded, refresh);
  // The money has come, or is back.
  useEffect(() => {
    if (isEnded) refreshBalance();
  }, [isEnded]);

  const send = async (action: Action, { wgdId }: TradeOrder): Promise<Outcome> => {
    if (action.waits && Date.now() - loadedAt.current < settledAfter) await delay(waitBefore);
    const answer = await action.send({ wgdId }).catch(() => undefined);
    // Without an answer it may have been done: only the order itself tells.
    if (answer?.code == null) return { next: "refresh" };
    return action.outcomes[Number(answer.code)] ?? action.otherwise;
  };

  /** One action at a time, with all that follows it. */
  const act = useOnce(async (action: Action) => {
    if (!order) return;
    let { status } = order;
    let steps = log;
    if (action.looksFirst) {
      await withMask(undefined, async () => {
        status = (await page.reload())?.status ?? status;
        steps = (await logged.current) ?? steps;
      });
      if (side.ended.includes(status)) return;
    }
    const hasVouchers = steps.some((step) => picturesOf(step).length > 0);
    let outcome: Outcome;
    do {
      const question = action.question?.(status, hasVouchers);
      if (question && !(await askConfirm(question))) return;
      outcome = await withMask(undefined, async () => {
        const outcome = await send(action, order);
        RT.toast(outcome.toast);
        if (outcome.next === "refresh") await refresh();
        if (outcome.next === "reload") await reload();
        return outcome;
      });
      // A login that has ended leads elsewhere, and takes the question along.
    } while (outcome.next === "askAgain" && navigation.isFocused());
    if (outcome.next === "close") close();
  });

  const pageState: PageState =
    shown === "failed" ? 3 : shown === "loading" && !side.staysInView ? 1 : page.pageState;
  return {
    order,
    log,
    pageState,
    reload,
    refresh,
    refreshLog: async () => (order ? loadLog(order) : undefined),
    act,
  };
}
